/**
 * Uses spent of powers and items: "123_2_2/1/," is power 123 with two sources, of which the first spent 2 uses
 * and the second 1.
 */

import { endOfEntry, entryStartingWith, type Id, placeOfEntry } from './id-lists';

export function findCodeObjPouQuot(list: string, id: Id): string {
  return entryStartingWith(list, `${id}_`);
}

/** The number of sources, the uses that the first one spent, or the power's id. */
export function getVarUtQuotObj(entry: string, part: 'nb' | 'nbut' | 'id'): string {
  const [id, sources = '', spent = ''] = entry.split('_');
  if (part === 'nb') return sources;
  return part === 'nbut' ? spent.split('/')[0] : id;
}

/** The entry without its first source, so that the next one can be read. */
export function retQuotObj(entry: string): string {
  const [id, sources, spent = ''] = entry.split('_');
  const left = Number.parseInt(sources, 10) - 1;
  const next = spent.indexOf('/') + 1;
  return left === 0 || next === 0 ? '' : `${id}_${left}_${spent.slice(next)}`;
}

/** What one source of a power has spent; the first is 0. */
export function spentBySource(list: string, id: Id, source: number): number {
  let entry = findCodeObjPouQuot(list, id);
  for (let passed = 0; passed < source; passed++) entry = retQuotObj(entry);
  return Number(getVarUtQuotObj(entry, 'nbut'));
}

/** The list after one source of a power has gone from a number of uses spent to another. */
export function changeUtQuotVal(list: string, id: Id, before: number, after: number): string {
  const entry = findCodeObjPouQuot(list, id);
  const spent = entry.split('_')[2]?.split('/').slice(0, -1) ?? [];
  const source = spent.indexOf(String(before));
  if (before === after || (after === 0 && source < 0)) return list;
  const values = source < 0 ? [...spent, after] : spent.toSpliced(source, 1, ...(after === 0 ? [] : [String(after)]));
  const changed = values.length === 0 ? '' : `${id}_${values.length}_${values.map((value) => `${value}/`).join('')},`;
  if (entry === '') return list + changed;
  const place = placeOfEntry(list, `${id}_`);
  return list.slice(0, place) + changed + list.slice(place + entry.length + 1);
}

/** Uses spent of spell-like abilities: "2909_5_0_1," is ability 2909 at caster level 5, no metamagic, 1 use. */
const ABILITY_PARTS = { id: 0, nls: 1, meta: 2, nbut: 3 } as const;

export function findCodePouMagQuot(list: string, id: Id, casterLevel: Id, metamagic: Id): string {
  return entryStartingWith(list, `${id}_${casterLevel}_${metamagic}_`);
}

export function getVarUtQuotPouMag(entry: string, part: keyof typeof ABILITY_PARTS): string {
  return entry.split('_')[ABILITY_PARTS[part]] ?? '';
}

export function changeUtQuotPouMagVal(list: string, id: Id, casterLevel: Id, metamagic: Id, spent: Id): string {
  const ability = `${id}_${casterLevel}_${metamagic}_`;
  const place = placeOfEntry(list, ability);
  if (place < 0) return `${list}${ability}${spent},`;
  return list.slice(0, place) + ability + spent + list.slice(endOfEntry(list, place));
}
