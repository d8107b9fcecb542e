import type { Perso } from '../../model/perso';
import { emptySlotItem, equipmentSlots } from '../../model/tables/equipment-slots';
import { changeRecalcPerso } from '../slots/requests';
import { equip } from './equip';
import { getObjEqStr } from './equipment-sets';

/** Puts a whole equipment set on the character. */
export function changeAllEquip(perso: Perso, set: string): void {
  for (const slot of equipmentSlots) {
    const item = Number(getObjEqStr(set, slot)) || emptySlotItem;
    if (perso[`objets_equipes_${slot}_base`] === item) continue;
    equip(perso, 0, slot, item);
    if (slot === 'armure' || slot === 'bouclier') changeRecalcPerso(perso, '', 'base,');
  }
}
