import { experienceOfLevels, gearOfOthers, wealthOfCharacters } from '../data/experience';

const firstLevel = 2;

/** The experience at which a level begins. Level 1 and levels that no one reaches have 0. */
export function pxNextNiv(level: number, progression: number): number {
  return experienceOfLevels[progression]?.[level - firstLevel] ?? 0;
}

export function nivOfPX(experience: number, progression: number): number {
  return 1 + (experienceOfLevels[progression] ?? []).filter((needed) => experience >= needed).length;
}

/** The gold a character of a level starts with: 1 a player character, 2 a basic, 3 a heroic other character. */
export function getRichesseNiveau(level: number | string, kind = 1): number {
  const table = kind >= 2 ? gearOfOthers : wealthOfCharacters;
  return table[Number(level) + (kind === 3 ? 1 : 0) - firstLevel] ?? 0;
}
