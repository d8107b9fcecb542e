import type { Context } from '../context';
import { levelIn } from '../levels/level-in';
import { type NumberField, toAll } from './shared-rows';

/** What further powers of alchemists and master chymists add to a mutagen. */
const MUTAGEN = 4940;

function whileMutated(fields: readonly NumberField[], power: number, bonus: (c: Context) => number): void {
  toAll(fields, { [MUTAGEN]: (c) => (c.owns(power) ? bonus(c) : 0) });
}

const halfChymist = (c: Context) => Math.floor(levelIn('masterChymist', c.record) / 2);

// Nimble
whileMutated(
  ['test_de_dexterite', 'acrobaties', 'discretion', 'equitation', 'escamotage', 'evasion', 'sabotage', 'vol'],
  5984,
  halfChymist,
);
// Burly
whileMutated(['test_de_constitution', 'escalade', 'natation'], 5986, halfChymist);
// Feral Mutagen
whileMutated(['intimidation_apt'], 4941, () => 2);
// Scent
whileMutated(['odorat'], 5996, () => 1);
// Night Vision
whileMutated(['vis_noc'], 5998, () => 1);
whileMutated(['vis_noi'], 5998, () => 60);
