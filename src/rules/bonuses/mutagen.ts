/** What further powers of alchemists and master chymists add to a mutagen. */

import { powerIds } from '../../model/ids/powers';
import type { Context } from '../context';
import { half } from '../levels/by-level';
import { levelIn } from '../levels/level-in';
import { type NumberField, toAll } from './shared-rows';

const SCENT = 5996;
const NIGHT_VISION = 5998;

/**
 * The row is filed under the mutagen's effect, 4940, not under `power`. Ownership is checked each
 * time the rule runs, so a creature under the effect without that power gets 0 from it.
 */
function whileMutated(fields: readonly NumberField[], power: number, bonus: (c: Context) => number): void {
  toAll(fields, { 4940: (c) => (c.owns(power) ? bonus(c) : 0) }); // Mutagen [Effect]
}

/**
 * Owners of Nimble get the same half level as natural armour, through `mutagen` in
 * natural-armour.ts, so the two have to change together.
 */
const halfChymist = (c: Context) => half(levelIn('masterChymist', c.record));

// Nimble
whileMutated(
  ['test_de_dexterite', 'acrobaties', 'discretion', 'equitation', 'escamotage', 'evasion', 'sabotage', 'vol'],
  powerIds.nimble,
  halfChymist,
);
// Burly
whileMutated(['test_de_constitution', 'escalade', 'natation'], powerIds.burly, halfChymist);
// Feral Mutagen
whileMutated(['intimidation_apt'], powerIds.feralMutagen, () => 2);
// Scent
whileMutated(['odorat'], SCENT, () => 1);
// Night Vision
whileMutated(['vis_noc'], NIGHT_VISION, () => 1);
whileMutated(['vis_noi'], NIGHT_VISION, () => 60);
