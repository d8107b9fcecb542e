/**
 * What the number or short text of a power is, as rows `id: value` or `id: (creature, id) => value`. Powers that
 * share a rule stand together: `each([1249, 1215], rule)`.
 */

import { Pouvoirs } from '../../store/powers';
import { isPouIn } from '../../text/id-lists';
import type { Context } from '../context';
import { idTable } from './id-table';

export type Variable = number | string;
type VariableRows = Readonly<Record<number, Variable | ((c: Context, id: number) => Variable)>>;

const table = idTable<VariableRows[number]>('variables');

export const variables = table.add;

/** Abundant Revelations: one use more of the revelations chosen with it. */
const ABUNDANT_REVELATIONS = 7700;

/** The number or short text that belongs to a power of this creature, 0 when it has none. */
export function calcVarPou(c: Context, power: number | string): Variable {
  const id = Number(power);
  const row = table.get(id) ?? 0;
  const value = typeof row === 'function' ? row(c, id) : row;
  const isAbundant = c.owns(ABUNDANT_REVELATIONS) && isPouIn(c.optionText('revelationsAbondantes'), id);
  if (typeof value !== 'number') return value;
  const number = isAbundant ? value + 1 : value;
  return Pouvoirs.getById(id)?.utilisations_quotidiennes ? Math.max(0, number) : number;
}
