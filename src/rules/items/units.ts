/** Puts things into storage lists and takes them out. */

import type { Perso } from '../../model/perso';
import { findCodeObj2, type ItemEntry, readEntry, replaceEntry, writeEntry } from '../../text/item-entries';
import { isEgalSlash } from '../../text/numbered-codes';
import { computedItem } from './computed-items';
import { orgPoss } from './order';
import { type ListField, listAt, setListAt } from './places';

type Value = number | '';

/** One value for each new unit. An item without charges or hit points has none, unless they are given. */
function valuesOf(count: number, own: number, given: Value): number[] {
  const value = given === '' ? own : given;
  return own > 0 || value > 0 ? Array<number>(count).fill(value) : [];
}

/** An entry with charges and hit points for each unit, where the item has any: those that were not kept are as new. */
export function withAllValues(entry: ItemEntry): ItemEntry {
  const item = computedItem(entry.id);
  const all = (values: readonly number[], own: number) =>
    own > 0 ? Array.from({ length: entry.count }, (_, unit) => values[unit] ?? own) : values;
  return {
    ...entry,
    charges: all(entry.charges, item?.charges_max ?? 0),
    hitPoints: all(entry.hitPoints, item?.pr ?? 0),
  };
}

/** Adds units, each with the charges and hit points given, else with those of a new one. */
export function addObjEnt(
  perso: Perso,
  field: ListField,
  id: number,
  count: number,
  charges: Value = '',
  hitPoints: Value = '',
): void {
  if (!(count > 0)) return;
  const item = computedItem(id);
  const list = listAt(perso, field);
  const entry = findCodeObj2(list, id);
  const held = withAllValues(entry ? readEntry(entry) : { id, count: 0, charges: [], hitPoints: [] });
  const grown = writeEntry({
    id,
    count: held.count + count,
    charges: [...held.charges, ...valuesOf(count, item?.charges_max ?? 0, charges)],
    hitPoints: [...held.hitPoints, ...valuesOf(count, item?.pr ?? 0, hitPoints)],
  });
  setListAt(perso, field, orgPoss(entry ? replaceEntry(list, id, grown) : `${list}${grown},`, perso.langue));
}

/** Whether it makes no difference which of the units is taken. */
export const areAlike = ({ charges, hitPoints }: ItemEntry) =>
  [charges, hitPoints].every((values) => isEgalSlash(`${values.join('/')}/`));

/** Removes units. Where they differ, `unit` says which one, and only one or all can go. */
export function jeterObjEnt(perso: Perso, field: ListField, id: number, count: number, unit = 1): void {
  const list = listAt(perso, field);
  const entry = findCodeObj2(list, id);
  if (entry === '' || !(count > 0)) return;
  const held = withAllValues(readEntry(entry));
  const left = held.count - count;
  if (left > 0 && !areAlike(held) && count > 1) return;
  const from = areAlike(held) ? 0 : unit - 1;
  const rest = {
    id,
    count: left,
    charges: held.charges.toSpliced(from, count),
    hitPoints: held.hitPoints.toSpliced(from, count),
  };
  setListAt(perso, field, replaceEntry(list, id, left > 0 ? writeEntry(rest) : ''));
}

/** A bestiary creature's belongings, "6_353," for six of item 353, as the entries of a storage list. */
export function transPosBase(list: string): string {
  return list
    .split(',')
    .filter(Boolean)
    .map((entry) => `${isFull(entry) ? entry : entryOf(entry)},`)
    .join('');
}

function isFull(entry: string): boolean {
  return entry.split('_').length > 2;
}

function entryOf(entry: string): string {
  const [count, id] = entry.split('_').map(Number);
  const item = computedItem(id);
  return writeEntry({
    id,
    count,
    charges: valuesOf(count, item?.charges_max ?? 0, ''),
    hitPoints: valuesOf(count, item?.pr ?? 0, ''),
  });
}
