import { findStudiedAlliesPer } from '../../app/studied';
import { slotField } from '../../model/allies-per';
import type { Perso } from '../../model/perso';
import { Entrepot } from '../../model/pick-list-entries';
import { allySlots } from '../../model/tables/creature-slots';
import { type StoragePlace, type Store, storagePlaces } from '../../model/tables/storage-places';
import { Entrepots } from '../../store/pick-lists';
import { creatureName } from '../creatures/targets';
import type { ListField } from './places';

/** The places that pickers offer: those of the character, then the allies that have things of their own. */

/** The place that the player names, can put into a fixed one and can leave behind; none for any other place. */
export function storeOf(place: ListField): Store | undefined {
  return storagePlaces.find((one: StoragePlace): one is Store => one.field === place && !('label' in one));
}

const isFixed = ({ codeEnt }: Entrepot) => storagePlaces.some((place) => place.field === codeEnt && 'label' in place);

export function listPlaces(perso: Perso): void {
  const stores = storagePlaces.flatMap((place) => {
    if ('label' in place) return [];
    const name = perso[`${place.field}_nom`];
    return [new Entrepot({ id: place.pickerId, nom_EN: name, nom_FR: name, codeEnt: place.field })];
  });
  const allies = findStudiedAlliesPer(perso);
  const withThings = allySlots.filter(
    ({ name, prefix }) => allies?.[name] && slotField(allies, prefix, 'personalisation_possetequip'),
  );
  const ofAllies = withThings.map((slot, place) => {
    const name = allies ? creatureName(slot, allies, perso.langue) : '';
    const id = storagePlaces.length + 1 + place;
    return new Entrepot({ id, nom_EN: name, nom_FR: name, codeEnt: `${slot.prefix}possessions` });
  });
  Entrepots.replace([...Entrepots.where(isFixed), ...stores, ...ofAllies]);
}
