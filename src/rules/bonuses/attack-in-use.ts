/** What the attack in use is made with. Its code is digits, then "///" and "item_ammunition_digits" for each weapon. */

import { weaponIds } from '../../model/ids/weapons';
import { attackCodeInUse } from '../../model/numbered-fields';
import { Objets } from '../../store/items';
import { Armes } from '../../store/weapons';
import type { Context } from '../context';

interface AttackInUse {
  /** With a weapon in each hand, or a double weapon. */
  twoWeapons: boolean;
  weapons: readonly { weapon: number; hands: number }[];
}

const TWO_WEAPONS = 2;

export function attackInUse(c: Context): AttackInUse | undefined {
  const [header, ...weapons] = attackCodeInUse(c.record).split('///');
  if (header === '') return undefined;
  return {
    twoWeapons: header[TWO_WEAPONS] === '1',
    weapons: weapons.filter(Boolean).map((part) => {
      const [item, , digits = ''] = part.split('_');
      return { weapon: Objets.getById(Number(item))?.arme ?? 0, hands: Number(digits[1]) || 0 };
    }),
  };
}

/** Whether a weapon of the attack in use can block. */
export function blocks(c: Context): boolean {
  return (attackInUse(c)?.weapons ?? []).some(({ weapon }) => Armes.getById(weapon)?.special.includes('blocage'));
}

/** The hands on an Aldori dueling sword used alone, with a shield equipped or not; 0 with any other attack. */
export function handsOnDuelingSword(c: Context): number {
  const attack = attackInUse(c);
  const sword = attack?.twoWeapons ? undefined : attack?.weapons[0];
  return sword?.weapon === weaponIds.duelingSword ? sword.hands : 0;
}
