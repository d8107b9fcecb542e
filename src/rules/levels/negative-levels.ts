/** Items that drain levels from those who should not use them: by alignment, or by what the creature lacks. */

import { powerIds } from '../../model/ids/powers';
import type { Context } from '../context';

interface Alignment {
  isGood: boolean;
  isEvil: boolean;
  isNeutral: boolean;
  isChaotic: boolean;
}

type Condition = (alignment: Alignment, c: Context) => boolean;

const isGood: Condition = (alignment) => alignment.isGood;
const isEvil: Condition = (alignment) => alignment.isEvil;
const isNeutral: Condition = (alignment) => alignment.isNeutral;
const isChaotic: Condition = (alignment) => alignment.isChaotic;

const castsNoSpells: Condition = (_, { record }) => !record.nls_divin_max && !record.nls_profane_max;

const drains: readonly (readonly [power: number, levels: number, drains: Condition])[] = [
  [1629, 2, isGood], // Nine Lives Stealer
  [1630, 1, isEvil], // Sun Blade
  [1635, 1, (alignment) => !alignment.isEvil], // Demon Armor
  [2109, 3, isEvil], // Robe of the Archmagi [White]
  [2109, 2, isNeutral],
  [2110, 2, (alignment) => !alignment.isNeutral], // Robe of the Archmagi [Gray]
  [2111, 3, isGood], // Robe of the Archmagi [Black]
  [2111, 2, isNeutral],
  [2149, 1, castsNoSpells], // Book of Infinite Spells
  [6613, 1, isEvil], // Righteous Armor
  [6923, 1, isGood], // Unrighteous Armor
  [7164, 2, (_, c) => Number(c.variable(powerIds.moonCirclet)) === 0],
  [7198, 4, (alignment) => alignment.isEvil || alignment.isChaotic], // The Shield of the Sun
  [7482, 2, isChaotic], // Shield of Aroden
];

export function calcNivNeg(c: Context): number {
  const { alignement } = c.record;
  const alignment = {
    isGood: alignement.endsWith('G'),
    isEvil: alignement.endsWith('E'),
    isNeutral: alignement.endsWith('N'),
    isChaotic: alignement.startsWith('C'),
  };
  return drains.reduce((sum, [power, levels, drains]) => sum + (c.has(power) && drains(alignment, c) ? levels : 0), 0);
}
