/** Changes in a spellbook, or in the list of spells that a spontaneous caster knows. */

import type { Perso } from '../../model/perso';
import type { ClassSlot } from '../../model/tables/class-slots';
import { calculating } from '../../platform/calculation';
import { recompute } from '../../platform/record';
import { effaceDoublons, enleveNum } from '../../text/id-lists';
import type { Context } from '../context';

function change(c: Context<Perso>, slot: ClassSlot, level: number, changed: (book: string) => string): void {
  const book = `grimoire${slot}` as const;
  c.record[book] = changed(c.record[book]);
  calculating(c, () => recompute(c.record, `${book}_${level}` as 'grimoire1_0'));
}

export function learnSpell(c: Context<Perso>, slot: ClassSlot, level: number, spell: number): void {
  change(c, slot, level, (book) => effaceDoublons(`${book}${spell},`));
}

/** A spell that comes from elsewhere, as from a domain, stays known. */
export function forgetSpell(c: Context<Perso>, slot: ClassSlot, level: number, spell: number): void {
  change(c, slot, level, (book) => enleveNum(spell, book));
}
