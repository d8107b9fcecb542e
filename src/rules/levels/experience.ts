import { experienceOfLevels, gearOfOthers, wealthOfCharacters } from '../../data/experience';
import { isInt } from '../../text/numbers';

const firstLevel = 2;
const highestLevel = 20;

/** The experience at which a level begins. Level 1 and levels that no one reaches have 0. */
export function pxNextNiv(level: number, progression: number): number {
  return experienceOfLevels[progression]?.[level - firstLevel] ?? 0;
}

export function nivOfPX(experience: number, progression: number): number {
  return 1 + (experienceOfLevels[progression] ?? []).filter((needed) => experience >= needed).length;
}

/** The level that an amount of experience gives, and the next one. */
export function levelsAt(experience: number, progression: number) {
  const level = nivOfPX(experience, progression);
  const next = Math.min(highestLevel, level + 1);
  return { level, next, needed: pxNextNiv(next, progression) };
}

/** The amount that a player typed; 0 for what is no whole number. */
export const amountOf = (typed: string): number => (isInt(typed) ? Number(typed) : 0);

/** The gold a character of a level starts with: 1 a player character, 2 a basic, 3 a heroic other character. */
export function getRichesseNiveau(level: number | string, kind = 1): number {
  const table = kind >= 2 ? gearOfOthers : wealthOfCharacters;
  return table[Number(level) + (kind === 3 ? 1 : 0) - firstLevel] ?? 0;
}
