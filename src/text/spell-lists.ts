/**
 * Prepared spells: five sections joined by "///" that say, entry for entry, which spell, how often it was
 * prepared, how often it is still available, and up to two metamagic feats. In each section the tags "_0_" to
 * "_10_" stand before the entries of a spell level.
 */

import { addIdListe, compteIdListe, type Id, isPouIn } from './id-lists';

const SECTION_END = '///';

/** Whether nothing that was prepared has been cast. */
export function isListeSortNeuve(prepared: string): boolean {
  const [, times, available] = prepared.split(SECTION_END);
  return times === available;
}

/** Every prepared spell available again. */
export function reapprendreTousLesSorts(prepared: string): string {
  if (prepared === '') return '';
  const [spells, times, , ...metamagic] = prepared.split(SECTION_END);
  return [spells, times, times, ...metamagic].join(SECTION_END);
}

/** How many spells of a level are prepared, a spell prepared twice counting twice. */
export function compteSortsNiv(prepared: string, level: number): number {
  return addIdListe(timesPrepared(prepared, level));
}

export function compteNbSortsNiv(prepared: string, level: number): number {
  return compteIdListe(timesPrepared(prepared, level));
}

export function isSortIn(prepared: string, spell: Id): boolean {
  const [spells] = prepared.split(SECTION_END, 1);
  return spells.includes(`_${spell},`) || spells.includes(`,${spell},`);
}

/** The lowest level at which a class slot knows a spell, -1 when it does not. */
export function nivSortConnu(spell: Id, character: object, classSlot: number): number {
  const known = character as Record<string, string | undefined>;
  for (let level = 0; level <= 9; level++) {
    if (isPouIn(known[`grimoire${classSlot}_${level}`], spell)) return level;
  }
  return -1;
}

/** The spell-like abilities of one frequency, from a code such as "15///c_3093,2896,///v_2574,". */
export function getLisPouMagFreq(frequency: string, code: string): string {
  const start = `${SECTION_END}${frequency}_`;
  const place = code.indexOf(start);
  return place < 0 ? '' : code.slice(place + start.length).split(SECTION_END, 1)[0];
}

/** Marks spell-like abilities as coming from an item. */
export function addOLi(list: string): string {
  return list.replaceAll(',', 'o,');
}

function timesPrepared(prepared: string, level: number): string {
  const times = prepared.split(SECTION_END)[1] ?? '';
  const tag = `_${level}_`;
  const place = times.indexOf(tag);
  return place < 0 ? '' : times.slice(place + tag.length).split('_', 1)[0];
}
