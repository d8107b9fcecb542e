/** Skill ranks of companions and eidolons: "12_3,40_1," is 3 ranks in skill 12 and 1 in skill 40. */

import { entriesOf, entryStartingWith, type Id, listOf } from './id-lists';
import { getValTiretCode } from './numbered-codes';

export function getCompRankAni(ranks: string, skill: Id): number {
  return getValTiretCode(entryStartingWith(ranks, `${skill}_`), 2);
}

/** The list with the ranks of one skill set; a skill without ranks has no entry. */
export function rempCompRankAni(ranks: string, skill: Id, rank: number): string {
  const entries = entriesOf(ranks);
  const place = entries.findIndex((entry) => entry.startsWith(`${skill}_`));
  const entry = rank === 0 ? [] : [`${skill}_${rank}`];
  return listOf(place < 0 ? [...entries, ...entry] : entries.toSpliced(place, 1, ...entry));
}

export function countCompRankAni(ranks: string): number {
  return entriesOf(ranks).reduce((sum, entry) => sum + getValTiretCode(entry, 2), 0);
}
