import type { Monstre } from '../model/monstre';
import type { Perso } from '../model/perso';
import type { BonusField } from '../model/pouvoir-baz';

/** How much a creature regenerates, by what stops it. */
export type Regeneration = Extract<BonusField, `regeneration_${string}`>;

/** A creature as such; undefined for a character, who has no challenge rating. Both answer to the same field names. */
export function creatureFields(record: Perso | undefined): Monstre | undefined {
  const creature = record as unknown as Monstre | undefined;
  return creature?.FP === undefined ? undefined : creature;
}

export function isCreature(record: Perso | undefined): boolean {
  return creatureFields(record) !== undefined;
}
