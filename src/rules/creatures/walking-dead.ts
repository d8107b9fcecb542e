import { powerIds } from '../../model/ids/powers';
import type { Context } from '../context';

/** Skeletons and zombies: bodies that walk without a mind. */
export function isWalkingDead(c: Context): boolean {
  return c.owns(powerIds.skeleton) || c.owns(powerIds.zombie);
}
