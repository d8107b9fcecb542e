import type { Being } from '../../model/being';
import { attackCodeInUse } from '../../model/numbered-fields';
import type { Objet } from '../../model/objet';
import { Objets, weaponOf } from '../../store/items';
import { readAttack } from '../../text/attack-code';
import { getValBazChp } from '../../text/bazar';

/** Whether an attack code, whose weapons stand between "///", strikes with a shield. */
export function isBash(code: string): boolean {
  const weapons = code.split('///').slice(1, 1 + Number(code[1]));
  return weapons.some((weapon) => Boolean(Objets.getById(Number.parseInt(weapon, 10))?.bouclier));
}

export const weaponSlots = [1, 2, 3, 4, 5, 6] as const;

export function weaponsInHand(record: Being): Objet[] {
  return weaponSlots
    .map((slot) => Objets.getById(record[`objets_equipes_arme${slot}`]))
    .filter((item) => item !== undefined);
}

/** What a character strikes with until its player puts the attack in use together. */
export function weaponAtHand(record: Being): Objet | undefined {
  return weaponsInHand(record).find(({ id }) => weaponOf(id)?.nat === false);
}

/** The items that the attack in use is made with. */
export function itemsInUse(record: Being): number[] {
  const attack = readAttack(attackCodeInUse(record));
  if (attack) return attack.weapons.map(({ item }) => item);
  const weapon = weaponAtHand(record);
  return weapon ? [weapon.id] : [];
}

/** The best enhancement among the furious weapons in hand. */
export function getFuriousWeaponBon(record: Being): number {
  const isFurious = ({ pou_arme_txt }: Objet) => Number(getValBazChp(pou_arme_txt, 'pou_arme_furieuse', 'pou_arm')) > 0;
  const furious = weaponsInHand(record).filter(isFurious);
  return Math.max(0, ...furious.map((item) => item.arme_alt));
}
