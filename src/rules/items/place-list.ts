import { findStudiedAlliesPer } from '../../app/studied';
import { namedPlaces } from '../../data/pick-lists';
import { slotField } from '../../model/allies-per';
import type { Perso } from '../../model/perso';
import { Entrepot } from '../../model/pick-list-entries';
import { allySlots } from '../../model/tables/creature-slots';
import { type StoragePlace, type Store, storagePlaces } from '../../model/tables/storage-places';
import { Entrepots } from '../../store/pick-lists';
import { creatureRecord } from '../creature-records';
import { creatureName } from '../texts/creature-names';
import { labelOf } from '../texts/names';
import type { ListField } from './places';

/** A place that the player names, can put into another one, and can leave behind; none for any other place. */
export function storeOf(place: ListField): Store | undefined {
  return storagePlaces.find((one: StoragePlace): one is Store => one.field === place && !('label' in one));
}

/** Puts the places of a character into the pick list: its own, then the allies that have things of their own. */
export function listPlaces(perso: Perso): void {
  const fixed = Entrepots.where(({ codeEnt }) => storagePlaces.some((one) => one.field === codeEnt && 'label' in one));
  const own = [...fixed, ...storesOf(perso)];
  Entrepots.replace([...own, ...alliesOf(perso, own)]);
}

function storesOf(perso: Perso): Entrepot[] {
  return namedPlaces.map((place) => {
    const name = perso[`${place.codeEnt}_nom` as `${Store['field']}_nom`];
    return new Entrepot(name === place.nom_EN ? place : { ...place, nom_EN: name, nom_FR: name });
  });
}

/** An animal without a name, such as "Mount", can be called as a place is: then its kind follows. */
function alliesOf(perso: Perso, places: readonly Entrepot[]): Entrepot[] {
  const allies = findStudiedAlliesPer(perso);
  if (!allies) return [];
  return allySlots
    .filter(({ name, prefix }) => allies[name] && slotField(allies, prefix, 'personalisation_possetequip'))
    .map((slot, place) => {
      const called = creatureName(slot, allies, perso.langue);
      const creature = creatureRecord(allies[slot.name]);
      const isPlace = places.some((one) => labelOf(one, perso.langue) === called);
      const name = isPlace && creature ? `${called} - ${labelOf(creature, perso.langue)}` : called;
      const id = storagePlaces.length + 1 + place;
      return new Entrepot({ id, nom_EN: name, nom_FR: name, codeEnt: `${slot.prefix}possessions` });
    });
}
