/** Computed values are stored, but trusted only once they were computed since the app started. */

import { findStudiedAlliesPer } from '../../app/studied';
import type { Monstre } from '../../model/monstre';
import type { Perso } from '../../model/perso';
import type { AllySlot } from '../../model/tables/creature-slots';
import { creatureIn } from './slots';

export function creatureOfSlot(perso: Perso, slot: AllySlot): Monstre | undefined {
  return creatureIn(findStudiedAlliesPer(perso), slot);
}

function ownComputation(perso: Perso, slot: AllySlot): string {
  return `${perso.id}_${slot.number}`;
}

/** Whether a creature's values can be read as they are. An empty slot has none. */
export function isComputed(perso: Perso, slot: AllySlot | undefined): boolean {
  if (!slot) return perso.premierCalculFait;
  return creatureOfSlot(perso, slot)?.calculFait === ownComputation(perso, slot);
}

/** Notes that the values are there, or will be with the next recalculation. */
export function setComputed(perso: Perso, slot: AllySlot | undefined): void {
  const creature = slot && creatureOfSlot(perso, slot);
  if (!slot) perso.premierCalculFait = true;
  else if (creature) creature.calculFait = ownComputation(perso, slot);
}
