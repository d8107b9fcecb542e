/** Rows that several fields have in common. */

import type { BonusField, PouvoirBaz } from '../../model/pouvoir-baz';
import { type BonusRows, type BonusRule, bonus, bonusValue, each } from '../tables/bonuses';
import { amount } from '../tables/entries';

export type NumberField = { [F in BonusField]: number extends PouvoirBaz[F] ? F : never }[BonusField];
export type NumberRule = BonusRule<number>;

/** The same rows for each of the fields. */
export function toAll(fields: readonly NumberField[], rows: Readonly<Record<number, number | NumberRule>>): void {
  for (const field of fields) bonus(field, rows as BonusRows<NumberField>);
}

/** A rule that gives what the power gives in another field. */
export function asIn(field: NumberField): NumberRule {
  return (c, given, id) => amount(bonusValue(field, id, c, given) as number);
}

/** What each power gives in one field, it gives in the others too. */
export function alsoTo(from: NumberField, rows: Readonly<Record<number, readonly NumberField[]>>): void {
  for (const [id, fields] of Object.entries(rows)) toAll(fields, each([Number(id)], asIn(from)));
}

/** A rule for one of the choices offered when the power is switched on; nothing entered is the first one, 0. */
export function ifEntered(choice: number, bonus: number, otherwise = 0): NumberRule {
  return (c, _, id) => (Number(c.variable(id)) === choice ? bonus : otherwise);
}
