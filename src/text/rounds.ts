/** Rounds of the powers switched on in play, "12_2_14_3," with 3 rounds left; -1 stands for no end. */

import { getPouCode, PARTS, remplPou } from './active-powers';
import { entriesOf, type Id, listOf } from './id-lists';

export const NO_END = -1;

/** The entry with one part replaced. What stands behind the rounds goes with them. */
export function changeVarPou(entry: string, part: string, value: Id): string {
  const place = PARTS[part as keyof typeof PARTS];
  if (place === undefined) return entry;
  const parts = entry.split('_');
  if (part === 'nbr') return [...parts.slice(0, place), value].join('_');
  return parts.with(place, String(value)).join('_');
}

/** The entry after some rounds; undefined when the power has ended by then. */
export function afterRounds(entry: string, rounds: number): string | undefined {
  const left = Number(entry.split('_')[PARTS.nbr] || Number.NaN);
  if (left === NO_END) return entry;
  return left > rounds ? changeVarPou(entry, 'nbr', left - rounds) : undefined;
}

/** The list after one round of one power. */
export function enleveUnRoundPou(power: Id, list: string): string {
  const entry = getPouCode(power, list);
  if (entry === '') return list;
  const left = afterRounds(entry, 1);
  return left === undefined ? listOf(withoutFirst(entriesOf(list), entry)) : remplPou(power, list, left);
}

function withoutFirst(entries: string[], entry: string): string[] {
  return entries.toSpliced(entries.indexOf(entry), 1);
}
