import { isPouIn } from '../../text/id-lists';
import type { Context } from '../context';

/**
 * What the number or short text of a power is, as rows `id: value` or `id: (creature, id) => value`. Powers that
 * share a rule stand together: `each([1249, 1215], rule)`.
 */
export type Variable = number | string;
export type VariableRows = Readonly<Record<number, Variable | ((c: Context, id: number) => Variable)>>;

const rows = new Map<number, VariableRows[number]>();

export function variables(...tables: readonly VariableRows[]): void {
  for (const table of tables) {
    for (const [id, row] of Object.entries(table)) {
      if (rows.has(Number(id))) throw new Error(`two variables for power ${id}`);
      rows.set(Number(id), row);
    }
  }
}

export function variableRow(id: number): VariableRows[number] | undefined {
  return rows.get(id);
}

/** Powers with consecutive ids, both ends included. */
export function range(first: number, last: number): number[] {
  return Array.from({ length: last - first + 1 }, (_, i) => first + i);
}

/** Abundant Revelations: one use more of the revelations chosen with it. */
const abundantRevelations = 7700;

/** The number or short text that belongs to a power of this creature, 0 when it has none. */
export function calcVarPou(c: Context, power: number | string): Variable {
  const id = Number(power);
  const row = variableRow(id) ?? 0;
  const value = typeof row === 'function' ? row(c, id) : row;
  const isAbundant = c.owns(abundantRevelations) && isPouIn(c.optionText('revelationsAbondantes'), id);
  return typeof value === 'number' && isAbundant ? value + 1 : value;
}
