/*
 * Works out, slot by slot, what the character or one of its allies wears and what could go there.
 * The context of the creature is chosen first, then the ids of everything in the places where it
 * keeps things are gathered once. Both answers that come back rest on those ids, so an outfit
 * shows the belongings as they were when it was made and has to be made again after they change.
 */
import type { Objet } from '../../model/objet';
import type { Perso } from '../../model/perso';
import { allySlots } from '../../model/tables/creature-slots';
import { type EquipmentSlot, emptySlotItem } from '../../model/tables/equipment-slots';
import { storagePlaces } from '../../model/tables/storage-places';
import { inOrder } from '../../platform/store';
import { Objets } from '../../store/items';
import { readEntries } from '../../text/item-entries';
import { languageSuffix } from '../../text/language';
import { contextOf } from '../character-context';
import { creatureRecord } from '../creature-records';
import { slotsOf } from '../items/body-slots';
import { isA } from '../items/categories';
import { chosenItem } from '../items/equip';
import { getEquipBaseMonstre } from '../items/equipped-items';
import { type ListField, listAt } from '../items/places';
import { recalculate } from '../recalculation/recalculate';
import { contextOfSlot } from '../slots/slots';

/** What a creature has on, and what it could put on. */
export interface Outfit {
  slots: readonly EquipmentSlot[];
  /** The item in a slot. What the creature has no more does not show. */
  worn: (slot: EquipmentSlot) => number;
  /** The items that fit into a slot, after the one that leaves it empty. */
  offered: (slot: EquipmentSlot) => readonly Objet[];
}

/** The outfit of the character (0) or of the ally in a slot. */
export function outfitOf(perso: Perso, creature: number): Outfit | undefined {
  const ally = allySlots.find(({ number }) => number === creature);
  // This has to come before the ally's context is taken, so that the context reads recalculated
  // figures. The character's own outfit is read as it stands.
  if (ally) recalculate(perso);
  const c = ally ? contextOfSlot(perso, ally) : contextOf(perso);
  if (!c) return undefined;
  const body = (ally && creatureRecord(Number(c.allies?.[ally.name]))) ?? c.record;
  const places: readonly ListField[] = ally ? [`${ally.prefix}possessions`] : storagePlaces.map(({ field }) => field);
  // As a set, an item that lies in two places is still offered once.
  const ids = new Set(places.flatMap((place) => readEntries(listAt(perso, place))).map(({ id }) => id));
  // The empty-slot item is left out of the sorted list because it goes in front of it, whatever
  // its name.
  const things = inOrder(
    Objets.where(({ id }) => ids.has(id) && id !== emptySlotItem),
    [`nomCS_${languageSuffix(perso.langue)}`],
  );
  const nothing = Objets.where(({ id }) => id === emptySlotItem);
  return {
    slots: slotsOf(body.type_de_corps, body.nbmains),
    worn(slot) {
      const item = ally ? getEquipBaseMonstre(c, slot) : chosenItem(c, slot);
      return ids.has(item) ? item : emptySlotItem;
    },
    offered: (slot) => [...nothing, ...things.filter((item) => fits(item, slot))],
  };
}

function fits(item: Objet, slot: EquipmentSlot): boolean {
  // One digit at the end is dropped, so a slot named "doigt2" would take what "doigt" takes.
  const place = slot === 'cou_anneau' ? 'doigt' : slot.replace(/\d$/, '');
  switch (place) {
    case 'armure':
      return isA(item, 'armour') || item.emplacement === place;
    case 'bouclier':
      return isA(item, 'shield');
    case 'arme':
      return isA(item, 'weapon');
    default:
      return item.emplacement === place;
  }
}
