/*
 * Makes a test character hold one given item, filling a worn slot found from the item and a
 * backpack entry at the same time.
 */
import type { Objet } from '../../../src/model/objet';
import type { Perso } from '../../../src/model/perso';
import type { EquipmentSlot } from '../../../src/model/tables/equipment-slots';
import { isA } from '../../../src/rules/items/categories';
import { character, type More } from '../character';

function slotOf(item: Objet): EquipmentSlot | undefined {
  if (item.emplacement === 'doigt') return 'doigt1';
  if (item.emplacement !== 'aucun') return item.emplacement as EquipmentSlot;
  if (isA(item, 'armour')) return 'armure';
  if (isA(item, 'shield')) return 'bouclier';
  return isA(item, 'weapon') ? 'arme1' : undefined;
}

/** A character who wears the item, or carries it where it cannot be worn. */
export function owner(who: string, item: Objet, more: More = {}, count = 1): Perso {
  const slot = slotOf(item);
  // For id 7, 50 charges and a count of 2 this gives "7_2_50/50/_-1/-1/,". A sac_a_dos in
  // more.with replaces it.
  const sac_a_dos = `${item.id}_${count}_${`${item.charges_max}/`.repeat(count)}_${'-1/'.repeat(count)},`;
  return character(who, { ...more, worn: slot ? { [slot]: item.id } : {}, with: { sac_a_dos, ...more.with } });
}
