/*
 * Goes through the items listed in a place and requests recomputing for the character or ally
 * whose place it is. It changes no list itself, and has to run while the entries are still there,
 * since an emptied list yields no requests.
 */
import type { Perso } from '../../model/perso';
import { Objets } from '../../store/items';
import { readEntries } from '../../text/item-entries';
import { changeRecalcPerso } from '../recalculation/requests';
import { categories } from './categories';
import { type ListField, listAt, slotPrefixOf } from './places';

/** Asks to recompute what changes when all that lies in a place is gone. */
export function chgtRecalcEnt(perso: Perso, field: ListField): void {
  const prefix = slotPrefixOf(field);
  for (const { id } of readEntries(listAt(perso, field))) {
    const item = Objets.getById(id);
    if (item?.pou_lie_possession) changeRecalcPerso(perso, prefix, '', item.id_pou_lie_possession);
    if (item?.type1 === categories.scroll || item?.type1 === categories.wand) {
      changeRecalcPerso(perso, prefix, 'pou_mag,');
    }
  }
}
