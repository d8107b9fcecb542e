/** Computed values are stored, but trusted only once they were computed since the app started. */

import { findStudiedAlliesPer } from '../../app/studied';
import type { Monstre } from '../../model/monstre';
import type { Perso } from '../../model/perso';
import type { AllySlot } from '../../model/tables/creature-slots';
import { type Language, languageSuffix } from '../../text/language';
import { isAllyNormal } from './allies';
import { creatureIn } from './slots';

export function creatureOfSlot(perso: Perso, slot: AllySlot): Monstre | undefined {
  return creatureIn(findStudiedAlliesPer(perso), slot);
}

export function hasReadyPage(creature: Monstre, language: Language): boolean {
  return creature[`txt_html1_${languageSuffix(language)}`] !== '';
}

function ownComputation(perso: Perso, slot: AllySlot): string {
  return `${perso.id}_${slot.number}`;
}

/** Whether a creature's values can be read as they are. An empty slot has none. */
export function isComputed(perso: Perso, slot: AllySlot | undefined): boolean {
  if (!slot) return perso.premierCalculFait;
  return creatureOfSlot(perso, slot)?.calculFait === ownComputation(perso, slot);
}

/** Notes that the values are there. An ally whose page comes with the bestiary has none. */
export function setComputed(perso: Perso, slot: AllySlot | undefined): void {
  const creature = slot && creatureOfSlot(perso, slot);
  if (!slot) perso.premierCalculFait = true;
  else if (creature && !(isAllyNormal(perso, slot.prefix) && hasReadyPage(creature, perso.langue))) {
    creature.calculFait = ownComputation(perso, slot);
  }
}
