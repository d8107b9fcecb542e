import { powerIds } from '../../model/ids/powers';
import type { Monstre } from '../../model/monstre';
import type { Context } from '../context';

/** Skeletons and zombies: bodies that walk without a mind. */
export function isWalkingDead(c: Context): boolean {
  return c.owns(powerIds.skeleton) || c.owns(powerIds.zombie);
}

/** The type by which a creature attacks and saves: bones and corpses keep nothing of what they were. */
export function typeOfHitDice(c: Context, { type_base }: Monstre): string {
  return isWalkingDead(c) || c.owns(powerIds.skeletalChampion) ? 'mort-vivant' : type_base;
}
