/*
 * Tells whether one of a few disabling conditions is among a record's active powers.
 */
import type { Being } from '../../model/being';
import { powerIds } from '../../model/ids/powers';
import { idSet } from '../id-sets';

const PETRIFIED = 1290;

/** Frightened, panicked, paralyzed, stunned, unconscious, petrified. */
const incapacitating = [
  powerIds.frightened,
  powerIds.panicked,
  powerIds.paralyzed,
  powerIds.stunned,
  powerIds.unconscious,
  PETRIFIED,
];

export function isIncap(record: Being): boolean {
  // Works from the stored id list, so callers need a record but no Context.
  const active = idSet(record.pouvoirs_actifs);
  return incapacitating.some((condition) => active.has(condition));
}
