import { itemIds } from '../../model/ids/items';
import type { Perso } from '../../model/perso';
import { emptySlotItem, equipmentSlots } from '../../model/tables/equipment-slots';
import { changeRecalcPerso } from '../slots/requests';
import { equip } from './equip';
import { getObjEqStr } from './equipment-sets';
import { calcNbTotObj } from './places';

/** Puts a whole equipment set on the character. What it no longer has, or no longer can wear, leaves its slot empty. */
export function changeAllEquip(perso: Perso, set: string): void {
  for (const slot of equipmentSlots) {
    const saved = Number(getObjEqStr(set, slot));
    const hasPlace = slot !== 'cou_anneau' || perso.objets_equipes_cou_base === itemIds.handOfGlory;
    const item = hasPlace && calcNbTotObj(perso, '', saved) > 0 ? saved : emptySlotItem;
    if (perso[`objets_equipes_${slot}_base`] === item) continue;
    equip(perso, 0, slot, item);
    if (slot === 'armure' || slot === 'bouclier') changeRecalcPerso(perso, '', 'base,');
  }
}
