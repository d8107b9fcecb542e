import { experienceOfLevels, gearOfOthers, wealthOfCharacters } from '../../data/experience';
import type { Perso } from '../../model/perso';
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

/** How many levels the experience of a character allows above its own. */
export function pendingLevels({ px, px_prog, niveau }: Perso): number {
  return nivOfPX(px, px_prog) - niveau;
}

/** The level that an amount of experience gives, and the next one. */
export function levelsAt(experience: number, progression: number) {
  const level = nivOfPX(experience, progression);
  const next = Math.min(highestLevel, level + 1);
  return { level, next, needed: pxNextNiv(next, progression) };
}

/** The amount that a player typed; 0 for what is no whole number. */
export const amountOf = (typed: string): number => (isInt(typed) ? Number(typed) : 0);

const wealthKinds = { player: 1, basic: 2, heroic: 3 } as const;

/** The gold a character of a level starts with: a player character, or a basic or heroic other one. */
export function getRichesseNiveau(level: number | string, kind: number = wealthKinds.player): number {
  const table = kind >= wealthKinds.basic ? gearOfOthers : wealthOfCharacters;
  return table[Number(level) + (kind === wealthKinds.heroic ? 1 : 0) - firstLevel] ?? 0;
}
