import type { Context } from '../context';
import { calcNivLignage } from '../levels/feature-levels';

/** The colours of a dragon disciple's blood: a power for each, and a bloodline, in the same order. */
const firstBlood = 4066;
const firstBloodline = 75;
const colours = 10;

/** The level in the bloodline of the last colour that the creature has, 0 without any. */
export function draconicLevel(c: Context): number {
  const colour = Array.from({ length: colours }, (_, i) => i).findLast((i) => c.owns(firstBlood + i));
  return colour === undefined ? 0 : calcNivLignage(c, firstBloodline + colour);
}
