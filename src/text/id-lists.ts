/**
 * Id lists: entries that are each followed by a comma, as in "402,404,". The empty list is the empty text.
 * Text after the last comma is no entry.
 */

import { looselyEqual } from './numbers';
import { range } from './sequences';

export type Id = string | number;

/** The entries in order. A list that begins with a comma has none. */
export function entriesOf(list: string | undefined): string[] {
  if (!list || list.startsWith(',')) return [];
  const entries = list.split(',');
  entries.pop();
  return entries;
}

export function listOf(entries: readonly Id[]): string {
  return entries.length === 0 ? '' : `${entries.join(',')},`;
}

/** Where the next entry begins that starts with a text; -1 when there is none. */
export function placeOfEntry(list: string, start: string, from = 0): number {
  let place = list.indexOf(start, from);
  while (place > 0 && list[place - 1] !== ',') place = list.indexOf(start, place + 1);
  return place;
}

/** The next entry that starts with a text, without its comma; '' when there is none. */
export function entryStartingWith(list: string, start: string): string {
  const place = placeOfEntry(list, start);
  return place < 0 ? '' : list.slice(place, endOfEntry(list, place));
}

export function endOfEntry(list: string, place: number): number {
  const comma = list.indexOf(',', place);
  return comma < 0 ? list.length : comma;
}

/** Whether a list holds an id. No list holds the number 0. */
export function isPouIn(list: string | undefined, id: Id | undefined): boolean {
  return !!list && !!id && placeOfEntry(list, `${id},`) >= 0;
}

export function isPouInOu(list: string, ids: string): boolean {
  return entriesBeforeGap(ids).some((id) => isPouIn(list, id));
}

/** Whether a list holds an id at least n times. */
export function isPouInNum(list: string, id: Id, n: number): boolean {
  if (n < 1 || !isPouIn(list, id)) return false;
  const entry = `${id},`;
  let place = placeOfEntry(list, entry);
  for (let found = 1; found < n && place >= 0; found++) place = placeOfEntry(list, entry, place + entry.length);
  return place >= 0;
}

export function compteIdListe(list: string | undefined): number {
  return entriesOf(list).length;
}

export function addIdListe(list: string): number {
  return entriesOf(list).reduce((sum, entry) => sum + Number.parseInt(entry, 10), 0);
}

export function compteNbItePou(list: string | undefined, id: Id): number {
  return entriesOf(list).filter((entry) => looselyEqual(entry, id)).length;
}

/** The n-th entry with its comma, counted from 1; '' when there are fewer. */
export function findNumPou(list: string, n: number): string {
  const entry = entriesOf(list)[n - 1];
  return entry === undefined ? '' : `${entry},`;
}

export function effaceDoublons(list: string): string {
  return listOf([...new Set(entriesOf(list))]);
}

/** The list without the first occurrence of an id. */
export function enleveNum(id: Id, list: string): string {
  const entry = `${id},`;
  const place = placeOfEntry(list, entry);
  return place < 0 ? list : list.slice(0, place) + list.slice(place + entry.length);
}

/** The list with one occurrence removed for each of the ids. */
export function enleveNumLis(ids: string, list: string): string {
  return allEntriesOf(ids).reduce((left, id) => enleveNum(id, left), list);
}

/** The list without any occurrence of the ids. */
export function effacerItemListe(ids: string, list: string | undefined): string {
  if (!list) return '';
  const removed = new Set(entriesOf(ids));
  const parts = list.split(',');
  return parts.filter((part, i) => i === parts.length - 1 || !removed.has(part)).join(',');
}

/** The entries of a list that stand in the other one too. */
export function comItemListe(list: string, other: string): string {
  return listOf(allEntriesOf(list).filter((id) => isPouIn(other, id)));
}

export function inverseLiOrder(list: string): string {
  return listOf(entriesBeforeGap(list).reverse());
}

export function sortIntString(list: string): string {
  const numbers = entriesBeforeGap(list).map((entry) => Number.parseInt(entry, 10));
  return listOf(numbers.sort((a, b) => a - b));
}

/** Spells ranges out: "1-3,7," becomes "1,2,3,7,". */
export function transListe(list: string): string {
  return listOf(entriesBeforeGap(list).flatMap<Id>((entry) => (entry.includes('-') ? spelledOut(entry) : entry)));
}

function spelledOut(entry: string): number[] {
  const [first, last] = entry.split('-').map((end) => Number.parseInt(end, 10));
  return range(first, last);
}

/** Sorts names joined by ", ", capital letters first. A player may have left out the blank. */
export function sortString(names: string): string {
  return names.split(/, ?/).sort().join(', ');
}

function allEntriesOf(list: string): string[] {
  return list.split(',').slice(0, -1);
}

function entriesBeforeGap(list: string): string[] {
  const entries = allEntriesOf(list);
  const gap = entries.indexOf('');
  return gap < 0 ? entries : entries.slice(0, gap);
}
