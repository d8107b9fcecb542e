/**
 * What a class has prepared, by spell level. It is stored as five sections joined by "///", which say entry for entry:
 * which spell, how often it was prepared, how often it is left, and up to two metamagic feats. In each section the tags
 * "_0_" to "_9_" stand before the entries of a spell level, and "_10_" at the end.
 */

import { spellLevels } from './spell-levels';
export interface PreparedSpell {
  readonly spell: number;
  readonly prepared: number;
  readonly left: number;
  /** The first metamagic feat, 0 for none; COMBINED for two extracts in one. */
  readonly first: number;
  /** The second feat, or the other extract. */
  readonly second: number;
}

export type PreparedSpells = readonly (readonly PreparedSpell[])[];

/** Stands for the first feat where an extract holds another one. */
export const COMBINED = 4934;

const SECTION_END = '///';
const parts = ['spell', 'prepared', 'left', 'first', 'second'] as const;
function valuesAt(section: string | undefined, level: number): number[] {
  const tag = `_${level}_`;
  const place = section?.indexOf(tag) ?? -1;
  if (!section || place < 0) return [];
  const [values] = section.slice(place + tag.length).split('_', 1);
  return values.split(',').filter(Boolean).map(Number);
}

export function readPrepared(list: string): PreparedSpells {
  const sections = list.split(SECTION_END);
  return spellLevels.map((level) => {
    const [spells, ...others] = parts.map((_, place) => valuesAt(sections[place], level));
    return spells.map((spell, entry) => {
      const [prepared = 1, left = prepared, first = 0, second = 0] = others.map((values) => values[entry]);
      return { spell, prepared, left, first, second };
    });
  });
}

export function writePrepared(spells: PreparedSpells): string {
  const section = (part: (typeof parts)[number]) =>
    spellLevels
      .map((level) => `_${level}_${(spells[level] ?? []).map((entry) => `${entry[part]},`).join('')}`)
      .join('');
  return parts.map((part) => `${section(part)}_10_`).join(SECTION_END);
}

// One entry: the same spell with other feats is another one

type Change = (entry: PreparedSpell | undefined) => PreparedSpell | undefined;

function change(list: string, [spell, first, second, level]: Entry, changed: Change): string {
  const all = readPrepared(list);
  const entries = all[level] ?? [];
  const place = entries.findIndex((entry) => entry.spell === spell && entry.first === first && entry.second === second);
  const entry = changed(entries[place]);
  if (place < 0 && !entry) return list;
  const at = place < 0 ? entries.length : place;
  return writePrepared(all.with(level, entries.toSpliced(at, 1, ...(entry ? [entry] : []))));
}

type Entry = readonly [spell: number, first: number, second: number, level: number];

/** Prepares a spell once more. */
export function ajoutSort(list: string, ...entry: Entry): string {
  const [spell, first, second] = entry;
  return change(list, entry, (known = { spell, prepared: 0, left: 0, first, second }) => ({
    ...known,
    prepared: known.prepared + 1,
    left: known.left + 1,
  }));
}

/** Takes one preparation back. */
export function effacerSort(list: string, ...entry: Entry): string {
  return change(list, entry, (known) =>
    known && known.prepared > 1
      ? { ...known, prepared: known.prepared - 1, left: Math.max(0, known.left - 1) }
      : undefined,
  );
}

export function lancerSort(list: string, ...entry: Entry): string {
  return change(list, entry, (known) => known && { ...known, left: Math.max(0, known.left - 1) });
}

/** Gives back what was cast. */
export function rappelerSort(list: string, ...entry: Entry): string {
  return change(list, entry, (known) => known && { ...known, left: Math.min(known.prepared, known.left + 1) });
}
