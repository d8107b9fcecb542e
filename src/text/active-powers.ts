/**
 * Powers switched on in play: "12_2_14_3," is power 12 with the value 2 entered, in effect since initiative
 * count 14, with 3 rounds left. -1 stands for no value, no count and no end. An eidolon's evolutions are kept in
 * the same way and may hold one id several times.
 */

import { endOfEntry, entriesOf, entryStartingWith, type Id, listOf, placeOfEntry } from './id-lists';
import { integerOrText } from './numbers';

export const PARTS = { id: 0, var: 1, init: 2, nbr: 3 } as const;

/** The first entry of a power, without its comma; '' when there is none. */
export function getPouCode(id: Id, list: string): string {
  return entryStartingWith(list, `${id}_`);
}

export function getPouCodeNum(id: Id, list: string, n: number): string {
  let place = placeOfEntry(list, `${id}_`);
  for (let found = 1; found < n && place >= 0; found++) place = placeOfEntry(list, `${id}_`, endOfEntry(list, place));
  return place < 0 ? '' : list.slice(place, endOfEntry(list, place));
}

export function getVarPou(entry: string, part: keyof typeof PARTS): string | number {
  return integerOrText(entry.split('_')[PARTS[part]] ?? '');
}

/** The list with the first entry of a power replaced. */
export function remplPou(id: Id, list: string, entry: string): string {
  const place = placeOfEntry(list, `${id}_`);
  return place < 0 ? list : list.slice(0, place) + entry + list.slice(endOfEntry(list, place));
}

export function desactivPou(id: Id, list: string): string {
  const place = placeOfEntry(list, `${id}_`);
  return place < 0 ? list : list.slice(0, place) + list.slice(endOfEntry(list, place) + 1);
}

/** The ids of the powers in effect, as an id list. */
export function liIds(list: string): string {
  return listOf(entriesOf(list).map((entry) => entry.split('_', 1)[0]));
}
