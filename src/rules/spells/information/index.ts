/*
 * Finds the row registered under a spell's id and runs it on a context built for that listing;
 * without a row, the caster level is told. Bare imports such as measures, notes and rolls register
 * their rows on loading.
 */
import { enlevePlM } from '../../../text/signs';
import type { Context } from '../../context';
import type { SpellVariable } from '../spell-variables';
import './bonuses';
import './combat';
import './counts';
import './creature-notes';
import './domain-notes';
import './measures';
import './notes';
import './rolls';
import { spellNote } from './table';
import { type Line, spellTextContext } from './text-context';

export type { Line } from './text-context';

/** What stands first in the brackets after a spell's name: "5d6 dam."; '' for nothing. */
export function spellInformation(c: Context, spell: number, variable: SpellVariable, line: Line): string {
  const note = spellNote(spell);
  // The test is on the row, not on its text: a row that returns '' leaves the brackets without a
  // first part and does not fall back to the level.
  return enlevePlM(note ? note(spellTextContext(c, spell, variable, line)) : variable.level);
}
