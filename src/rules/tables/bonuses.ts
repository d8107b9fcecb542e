import type { BonusField, PouvoirBaz } from '../../model/pouvoir-baz';
import type { Context } from '../context';

/**
 * What powers give, as rows `id: value` or `id: (creature, entered value) => value`, one table a field. The rows
 * are the index: which fields a power changes follows from them. A power without a row keeps the value of its
 * catalogue record or the one that the player entered.
 */
export type BonusRule<V> = (c: Context, given: V | '', id: number) => V;
export type BonusRows<F extends BonusField> = Record<number, PouvoirBaz[F] | BonusRule<PouvoirBaz[F]>>;

type AnyRow = unknown;
const rowsOfPower = new Map<number, Map<BonusField, AnyRow>>();

export function bonus<F extends BonusField>(field: F, rows: BonusRows<F>): void {
  for (const [key, row] of Object.entries(rows)) {
    const id = Number(key);
    let fields = rowsOfPower.get(id);
    if (!fields) {
      fields = new Map();
      rowsOfPower.set(id, fields);
    }
    if (fields.has(field)) throw new Error(`two rows of ${field} for power ${id}`);
    fields.set(field, row);
  }
}

/** Several powers under one rule: `{ ...each([2543, 2544], rule), 3: 2 }`. */
export function each<R>(ids: readonly number[], rule: R): Record<number, R> {
  return Object.fromEntries(ids.map((id) => [id, rule]));
}

/** The fields for which a power has a row. */
export function ruledFields(id: number): BonusField[] {
  return [...(rowsOfPower.get(id)?.keys() ?? [])];
}

export function ruledPowers(): number[] {
  return [...rowsOfPower.keys()];
}

/** The value that a power gives a creature in one field. */
export function bonusValue(field: BonusField, id: number, c: Context, given: unknown): unknown {
  const row = rowsOfPower.get(id)?.get(field);
  if (row === undefined) return given;
  return typeof row === 'function' ? row(c, given, id) : row;
}
