import type { Context } from '../context';

const SKELETON = 2406;
const ZOMBIE = 2407;

/** Skeletons and zombies: bodies that walk without a mind. */
export function isWalkingDead(c: Context): boolean {
  return c.owns(SKELETON) || c.owns(ZOMBIE);
}
