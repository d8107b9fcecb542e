/** The spell-like abilities with a limited number of uses, and what is left of them. */

import { findCodePouMagQuot, getVarUtQuotPouMag } from '../../text/daily-uses';
import { entriesOf } from '../../text/id-lists';
import { range } from '../../text/sequences';
import { readEntryOfCode, readSpellLike, type SpellLikeEntry } from '../../text/spell-like-codes';
import type { Context } from '../context';

export interface CountedAbility extends SpellLikeEntry {
  readonly casterLevel: number;
  /** A count and the letter of a period: "3j". */
  readonly frequency: string;
}

const HAS_LIMIT = /^\d/;

export function countedAbilities(c: Context): CountedAbility[] {
  const codes = [c.record.pou_mag, c.character?.pou_mag_int ?? ''].filter(Boolean);
  return codes
    .map(readSpellLike)
    .flatMap(({ level, sections }) =>
      sections
        .filter(({ frequency }) => HAS_LIMIT.test(frequency))
        .flatMap(({ frequency, entries }) =>
          entries.map(readEntryOfCode).map((entry) => ({ ...entry, casterLevel: entry.level ?? level, frequency })),
        ),
    );
}

type Ability = Pick<CountedAbility, 'spell' | 'feat' | 'casterLevel'>;

/** Summon Monster I to IX: a summoner's ability goes from one to the next. */
const summons = [1149, ...range(2375, 2382), 3054];
const isSame = (spell: number, other: number) =>
  spell === other || (summons.includes(spell) && summons.includes(other));

/** The entry of what an ability has spent. Until a rest it names the caster level at which that was. */
export function entryOfSpent(c: Context, { spell, feat, casterLevel }: Ability): string {
  const list = String(c.slotValue('utilQuotPouMag'));
  const entry = findCodePouMagQuot(list, spell, casterLevel, feat);
  if (entry !== '' || list === '') return entry;
  const isOfAnother = (kept: string) =>
    countedAbilities(c).some((other) => findCodePouMagQuot(`${kept},`, other.spell, other.casterLevel, other.feat));
  const isOwn = (kept: string) =>
    isSame(spell, Number(getVarUtQuotPouMag(kept, 'id'))) && Number(getVarUtQuotPouMag(kept, 'meta')) === feat;
  return entriesOf(list).find((kept) => isOwn(kept) && !isOfAnother(kept)) ?? '';
}

export function usesLeft(c: Context, ability: Ability, uses: number): number {
  return Math.max(0, uses - (Number(getVarUtQuotPouMag(entryOfSpent(c, ability), 'nbut')) || 0));
}
