/** What class levels give by a fixed progression. */

import { half } from './by-level';

/** Base saving throw: 1 poor, 2 good, 3 good and 4 poor for a prestige class. */
export function calcBaseJS(progression: number, level: number): number {
  switch (progression) {
    case 1:
      return Math.floor(level / 3);
    case 2:
      return 2 + half(level);
    case 3:
      return Math.floor((level + 1) / 2);
    case 4:
      return Math.floor((level + 1) / 3);
    default:
      return 0;
  }
}

/** How many levels of a prestige class raise the spells of a class: `flags` has a 1 for each level that does. */
export function compteUn(flags: string, level: number, classId: number | '', raisedClass: number | ''): number {
  if (classId !== raisedClass || raisedClass === '') return 0;
  return flags.slice(0, level).split('1').length - 1;
}

const unarmedDamage = ['1d6', '1d8', '1d10', '2d6', '2d8', '2d10'];

/** What a monk's unarmed strike deals: better every four levels. */
export function calcDegMainsNuesMoine(level: number): string {
  return unarmedDamage[Math.min(Math.floor(level / 4), 5)];
}
