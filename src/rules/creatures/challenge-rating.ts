import { total } from '../bonuses/stacking';
import type { Context } from '../context';
import { creatureFields } from '../creature-fields';

/** A creature's own rating; a character's is its level with what its powers add. */
export function calcFP(c: Context): number {
  const creature = creatureFields(c.record);
  return creature ? Number(creature.FP) : c.record.niveau + total(c.active, 'FP');
}
