import { armourIds } from '../../model/ids/armours';
import { Objets } from '../../store/items';
import { readAttack } from '../../text/attack-code';

const FALCATA = 78;

/** Whether all of these items are falcatas and bucklers. */
export function areFalcatasAndBucklers(items: readonly number[]): boolean {
  return items.every((id) => {
    const item = Objets.getById(id);
    return item?.bouclier === armourIds.buckler || item?.arme === FALCATA;
  });
}

/** Whether an attack code uses nothing but falcatas and bucklers. */
export function isFalcataAndBuckler(code: string): boolean {
  const attack = readAttack(code);
  return attack !== undefined && areFalcatasAndBucklers(attack.weapons.map((weapon) => weapon.item));
}
