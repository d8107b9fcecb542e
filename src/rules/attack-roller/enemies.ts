/** What a character can do against the types of creature that it hates. */

import { favouredEnemies } from '../../data/favoured-enemies';
import type { Context } from '../context';
import { stepsOf } from '../levels/training-steps';
import { entreParInfo } from '../tables/information-text';

interface Hatred {
  attack: number;
  damage: number;
  dice: string;
}

export type Hatreds = ReadonlyMap<number, Hatred>;

/** What the sheet tells between parentheses after the name of a power. */
export const told = (c: Context, power: number) => entreParInfo(c, power).slice(2, -1);

/** Racial hatred, which helps to hit. */
const typesOfPower: Readonly<Record<number, readonly number[]>> = {
  110: [31, 47], // Hatred
  143: [31, 43], // Hatred
  2434: [30, 40], // Hatred [mite]
  7240: [47, 40], // Hatred [Svirfneblin]
};

function bonusesAgainstEnemies(c: Context): [type: number, bonus: number][] {
  return favouredEnemies.flatMap(({ power, type }) => {
    const step = stepsOf(power).findLastIndex((id) => c.owns(id)) + 1;
    return type && step > 0 ? [[type, 2 * step]] : [];
  });
}

function add(hatreds: Map<number, Hatred>, type: number, { attack, damage, dice }: Hatred): void {
  const known = hatreds.get(type) ?? { attack: 0, damage: 0, dice: '' };
  hatreds.set(type, { attack: known.attack + attack, damage: known.damage + damage, dice: known.dice + dice });
}

export function hatredsOf(c: Context): Hatreds {
  const hatreds = new Map<number, Hatred>();
  for (const [type, bonus] of bonusesAgainstEnemies(c)) add(hatreds, type, { attack: bonus, damage: bonus, dice: '' });
  for (const [power, types] of Object.entries(typesOfPower)) {
    if (c.owns(Number(power))) for (const type of types) add(hatreds, type, { attack: 1, damage: 0, dice: '' });
  }
  return hatreds;
}

/** With a weapon that is the bane of a type. */
export function withBane(hatreds: Hatreds, type: number, dice: string): Hatreds {
  if (type === 0) return hatreds;
  const all = new Map(hatreds);
  add(all, type, { attack: 2, damage: 2, dice });
  return all;
}
