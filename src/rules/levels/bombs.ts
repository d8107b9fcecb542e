import type { Context } from '../context';
import { levelIn } from './level-in';

const BOMB_THROWER = 5980;
const PYROMANIAC = 122;

/** The dice of an alchemist's bombs, which go on growing with a master chymist. Bombs are of fire unless changed. */
export function bombDice(c: Context, isOfFire = true): number {
  const level = levelIn('alchemist', c.record) + (c.owns(BOMB_THROWER) ? levelIn('masterChymist', c.record) : 0);
  return Math.floor((level + (isOfFire && c.owns(PYROMANIAC) ? 2 : 1)) / 2);
}
