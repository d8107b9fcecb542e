/** Equipment sets: 29 item ids joined by "/". A set made from a creature's own gear ends with another "/". */

import { findStudiedAlliesPer } from '../../app/studied';
import { setSlotField, slotField } from '../../model/allies-per';
import { asCreature, type Being } from '../../model/being';
import type { Monstre } from '../../model/monstre';
import type { Perso } from '../../model/perso';
import { type AllySlot, allySlots } from '../../model/tables/creature-slots';
import {
  type EquipmentSlot,
  emptySlotItem,
  equipmentSetSlots,
  equipmentSlots,
} from '../../model/tables/equipment-slots';
import { getValBazChp } from '../../text/bazar';

/** The item in a slot of a set, as text. */
export function getObjEqStr(set: string, slot: EquipmentSlot): string {
  return set.split('/')[equipmentSetSlots.indexOf(slot)] ?? '';
}

export function setObjEqStr(set: string, slot: EquipmentSlot, item: number): string {
  return set.split('/').with(equipmentSetSlots.indexOf(slot), String(item)).join('/');
}

/** What a creature wears by itself in an equipment slot. */
export function bestiaryItem(being: Being, slot: EquipmentSlot): number {
  return getValBazChp(asCreature(being)?.obj_eq_base ?? '', `objets_equipes_${slot}_base`, 'obj');
}

/** The set of a creature's own gear. */
export function genObjEqLis(creature: Monstre): string {
  return equipmentSetSlots.map((slot) => `${bestiaryItem(creature, slot)}/`).join('');
}

const slotOf = (number: number): AllySlot | undefined => allySlots.find((slot) => slot.number === number);

/** Whether the character (0) or the ally of a slot has an item on. */
export function isEqObj(perso: Perso, creature: number, item: number): boolean {
  const slot = slotOf(creature);
  const allies = slot && findStudiedAlliesPer(perso);
  if (!slot) return equipmentSlots.some((place) => perso[`objets_equipes_${place}_base`] === item);
  return allies ? slotField(allies, slot.prefix, 'objets_equipes').split('/').includes(String(item)) : false;
}

/** Takes an item off, wherever the character (0) or the ally of a slot has it on. */
export function effObjEqStr(perso: Perso, creature: number, item: number): void {
  const slot = slotOf(creature);
  const allies = slot && findStudiedAlliesPer(perso);
  if (!slot) {
    for (const place of equipmentSlots) {
      if (perso[`objets_equipes_${place}_base`] === item) perso[`objets_equipes_${place}_base`] = emptySlotItem;
    }
  } else if (allies) {
    const worn = slotField(allies, slot.prefix, 'objets_equipes').split('/');
    const left = worn.map((id) => (id === String(item) ? emptySlotItem : id)).join('/');
    setSlotField(allies, slot.prefix, 'objets_equipes', left);
  }
}
