/**
 * Spell-like abilities: a caster level, then how often what can be cast: "12///v_1195,///3j_2489d16,2358n7,". An entry is
 * a spell with what is special about it.
 */

import { entriesOf, listOf } from './id-lists';
import { getLisPouMagFreq } from './spell-lists';

export interface SpellLikeCode {
  readonly level: number;
  readonly sections: readonly SpellLikeSection[];
}

export interface SpellLikeSection {
  /** "c" for constant, "v" for at will, else a count and the letter of a period: "3j". */
  readonly frequency: string;
  readonly entries: readonly string[];
}

export interface SpellLikeEntry {
  readonly spell: number;
  /** A DC, or the letter of the ability that it follows: "s", "i" or "c". */
  readonly dc: string;
  /** The metamagic feat that it is cast with, and what was chosen for it. */
  readonly feat: number;
  readonly chosen: number | '';
  /** Its own caster level. */
  readonly level: number | undefined;
  readonly fromItem: boolean;
}

const SECTION_END = '///';

export function readSpellLike(code: string): SpellLikeCode {
  const [level, ...sections] = code.split(SECTION_END);
  return {
    level: Number.parseInt(level, 10) || 0,
    sections: sections.map((section) => {
      const end = section.indexOf('_');
      return { frequency: section.slice(0, end), entries: entriesOf(section.slice(end + 1)) };
    }),
  };
}

export function writeSpellLike({ level, sections }: SpellLikeCode): string {
  return [level, ...sections.map(({ frequency, entries }) => `${frequency}_${listOf(entries)}`)].join(SECTION_END);
}

const parts = /^(\d+)(?:d([^mno]*))?(?:m(\d+)(?:\/(\d+))?)?(?:n(\d+))?(o?)$/;

export function readEntryOfCode(entry: string): SpellLikeEntry {
  const [, spell = Number.parseInt(entry, 10) || 0, dc = '', feat = 0, chosen = '', level, item] =
    parts.exec(entry) ?? [];
  return {
    spell: Number(spell),
    dc,
    feat: Number(feat),
    chosen: chosen && Number(chosen),
    level: level === undefined ? undefined : Number(level),
    fromItem: item === 'o',
  };
}

const detailsOfEntry = /[dmno].*$/;
export const bareSpell = (entry: string) => entry.replace(detailsOfEntry, '');

/** How many abilities have a caster level. */
export function comptePouNLS(code: string, level: number): number {
  const { level: usual, sections } = readSpellLike(code);
  const levels = sections.flatMap(({ entries }) => entries.map((entry) => readEntryOfCode(entry).level ?? usual));
  return levels.filter((own) => own === level).length;
}

/** The spells of one frequency. */
export function getLisPouMagFreqBrut(frequency: string, code: string): string {
  return listOf(entriesOf(getLisPouMagFreq(frequency, code)).map(bareSpell));
}
