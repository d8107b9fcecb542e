import { armourIds } from '../../model/ids/armours';
import { Objets } from '../../store/items';

const FALCATA = 78;

/** Whether an attack is made with nothing but falcatas and bucklers. */
export function areFalcatasAndBucklers(items: readonly number[]): boolean {
  const areAll = items.every((id) => {
    const item = Objets.getById(id);
    return item?.bouclier === armourIds.buckler || item?.arme === FALCATA;
  });
  return areAll && items.length > 0;
}
