/**
 * What powers give, as rows `id: value` or `id: (creature, entered value) => value`, one table a field. The rows
 * are the index: which fields a power changes follows from them. A power without a row keeps the value of its
 * catalogue record or the one that the player entered.
 */

import type { BonusField, PouvoirBaz } from '../../model/pouvoir-baz';
import type { Context } from '../context';
import type { IdTable } from './id-table';
import { idTable } from './id-table';

export type BonusRule<V> = (c: Context, given: V | '', id: number) => V;
export type BonusRows<F extends BonusField> = Record<number, PouvoirBaz[F] | BonusRule<PouvoirBaz[F]>>;

const tableOf = new Map<BonusField, IdTable<unknown>>();
const fieldsOfPower = new Map<number, BonusField[]>();

export function bonus<F extends BonusField>(field: F, rows: BonusRows<F>): void {
  const table = tableOf.get(field) ?? idTable<unknown>(`bonus ${field}`);
  tableOf.set(field, table);
  table.add(rows);
  for (const id of Object.keys(rows).map(Number)) fieldsOfPower.set(id, [...ruledFields(id), field]);
}

/** Several powers under one rule: `{ ...each([2543, 2544], rule), 3: 2 }`. */
export function each<R>(ids: readonly number[], rule: R): Record<number, R> {
  return Object.fromEntries(ids.map((id) => [id, rule]));
}

/** The fields for which a power has a row. */
export function ruledFields(id: number): readonly BonusField[] {
  return fieldsOfPower.get(id) ?? [];
}

export function powersWithBonusRule(): number[] {
  return [...fieldsOfPower.keys()];
}

/** The value that a power gives a creature in one field. */
export function bonusValue(field: BonusField, id: number, c: Context, given: unknown): unknown {
  const row = tableOf.get(field)?.get(id);
  if (row === undefined) return given;
  return typeof row === 'function' ? row(c, given, id) : row;
}
