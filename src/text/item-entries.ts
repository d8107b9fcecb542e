/**
 * Entries of storage lists: item id, count, charges and hit points of each unit, as in "58_2_10/8/_-1/". An item
 * without charges or hit points has "-1/" there.
 */

import { endOfEntry, entriesOf, entryStartingWith, type Id, placeOfEntry } from './id-lists';

export interface ItemEntry {
  id: number;
  count: number;
  charges: readonly number[];
  hitPoints: readonly number[];
}

const NONE = '-1/';
const FIELDS = 4;

export function readEntry(entry: string): ItemEntry {
  const [id, count, charges, hitPoints] = fieldsOf(entry);
  return { id: Number(id), count: Number(count), charges: valuesOf(charges), hitPoints: valuesOf(hitPoints) };
}

export function writeEntry({ id, count, charges, hitPoints }: ItemEntry): string {
  return `${id}_${count}_${textOf(charges)}_${textOf(hitPoints)}`;
}

function fieldsOf(entry: string): string[] {
  const fields = entry.split('_');
  return [...fields.slice(0, FIELDS - 1), fields.slice(FIELDS - 1).join('_')];
}

function valuesOf(text = NONE): number[] {
  return text === NONE ? [] : text.split('/').filter(Boolean).map(Number);
}

function textOf(values: readonly number[]): string {
  return values.length === 0 ? NONE : values.map((value) => `${value}/`).join('');
}

/** The entry of an item in a storage list, without its comma; '' when the item is not there. */
export function findCodeObj2(list: string, itemId: Id): string {
  return entryStartingWith(list, `${itemId}_`);
}

/** The list with an item's entry replaced; '' takes the entry out. */
export function replaceEntry(list: string, itemId: Id, entry: string): string {
  const place = placeOfEntry(list, `${itemId}_`);
  if (place < 0) return list;
  return list.slice(0, place) + (entry && `${entry},`) + list.slice(endOfEntry(list, place) + 1);
}

export function readEntries(list: string): ItemEntry[] {
  return entriesOf(list).map(readEntry);
}

const PLACES = { id: 0, nb: 1, ch: 2, pr: 3 } as const;
export type EntryPart = keyof typeof PLACES;

const WHOLE = -1;

/** A part of an entry. Charges and hit points are a list: all of it, or the value of one unit, counted from 1. */
export function getVarObj(entry: string, part: EntryPart, unit = WHOLE): string | -1 {
  const text = fieldsOf(entry)[PLACES[part]] ?? '';
  if (part === 'id' || part === 'nb' || unit === WHOLE) return text;
  return text.split('/').slice(0, -1)[unit - 1] ?? -1;
}

/** The entry with one part replaced. */
export function changeVarObj(entry: string, part: EntryPart, unit: number, value: Id): string {
  const fields = fieldsOf(entry);
  const place = PLACES[part];
  if (part === 'id' || part === 'nb' || unit === WHOLE) return fields.with(place, String(value)).join('_');
  const values = fields[place].split('/');
  return unit < 1 || unit >= values.length
    ? entry
    : fields.with(place, values.with(unit - 1, String(value)).join('/')).join('_');
}
