import { isInt } from '../text/numbers';
import { nivOfPX, pxNextNiv } from './experience';

const highestLevel = 20;

/** The level that an amount of experience gives, and the next one. */
export function levelsAt(experience: number, progression: number) {
  const level = nivOfPX(experience, progression);
  const next = Math.min(highestLevel, level + 1);
  return { level, next, needed: pxNextNiv(next, progression) };
}

/** The amount that a player typed; 0 for what is no whole number. */
export const amountOf = (typed: string): number => (isInt(typed) ? Number(typed) : 0);
