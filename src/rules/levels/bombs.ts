import type { Context } from '../context';
import { levelIn } from './level-in';

const BOMB_THROWER = 5980;

/** The dice of an alchemist's bombs, which go on growing with a master chymist. */
export function bombDice(c: Context): number {
  const level = levelIn('alchemist', c.record) + (c.owns(BOMB_THROWER) ? levelIn('masterChymist', c.record) : 0);
  return Math.floor((level + 1) / 2);
}
