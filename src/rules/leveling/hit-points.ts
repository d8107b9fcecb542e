import { de } from '../../text/dice';

/** How a player finds the hit points of a level, as characters keep it. */
const byRoll = 1;
const byAverage = 2;
export const byPlayer = 3;

/** The hit points of one hit die, a little above its average or rolled; undefined where the player types them. */
export function hitPointsOf(method: number, die: number): number | undefined {
  if (method === byRoll) return de(`1d${die}`);
  return method === byAverage ? 1 + Math.floor((die + 1) / 2) : undefined;
}
