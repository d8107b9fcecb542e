import type { Context } from '../context';
import { levelIn } from '../levels/level-in';

/** Whether a drunken master has drunken ki left for a power: one use, and one more at level 5 and every two levels. */
export function hasDrunkenKi(c: Context, power: number): boolean {
  return c.usesSpent(power) < 1 + Math.max(0, Math.floor((levelIn('monk', c.record) - 3) / 2));
}
