import { Objets } from '../../store/items';

const buckler = 18;
const falcata = 78;

/** Whether an attack code, whose weapons stand between "///", uses nothing but falcatas and bucklers. */
export function isFalcataAndBuckler(code: string): boolean {
  if (code === '') return false;
  const weapons = code.split('///').slice(1, 1 + Number(code[1]));
  return weapons.every((weapon) => {
    const item = Objets.getById(Number.parseInt(weapon, 10));
    return item?.bouclier === buckler || item?.arme === falcata;
  });
}
