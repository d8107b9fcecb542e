/**
 * How bonuses of several powers combine. Typed bonuses (`_alt`, `_mor`, `_sac` ...) count by the highest value;
 * untyped ones (`_aut`), dodge (`CA_esq`) and the bonuses for single manoeuvres add up; size bonuses to abilities
 * count by the highest positive and the lowest negative value.
 */

import type { BonusField, PouvoirBaz } from '../../model/pouvoir-baz';

type Active = readonly PouvoirBaz[];

/** A power has few of the many fields, and asking whether it has one is far quicker than reading the default. */
const gives = (power: PouvoirBaz, field: BonusField) => Object.hasOwn(power, field);

const amountOf = (power: PouvoirBaz, field: BonusField) => (gives(power, field) && Number(power[field])) || 0;

/** The highest value; powers without the bonus count as 0, so a negative value counts only when all have one. */
export function highest(active: Active, field: BonusField): number {
  let best = Number.NEGATIVE_INFINITY;
  for (const power of active) best = Math.max(best, amountOf(power, field));
  return best === Number.NEGATIVE_INFINITY ? 0 : best;
}

/** What a bonus adds beside others of its type that count already. */
export function beyond(bonus: number, ...counted: readonly number[]): number {
  return Math.max(0, bonus - Math.max(0, ...counted));
}

export function total(active: Active, field: BonusField): number {
  let sum = 0;
  for (const power of active) sum += amountOf(power, field);
  return sum;
}

export function sizeBonus(active: Active, field: BonusField): number {
  let best = 0;
  let worst = 0;
  for (const power of active) {
    const value = amountOf(power, field);
    best = Math.max(best, value);
    worst = Math.min(worst, value);
  }
  return best + worst;
}

export function anyHolds(active: Active, field: BonusField): boolean {
  return active.some((power) => gives(power, field) && (power[field] === true || power[field] === 'true'));
}

/** Id lists of all powers, one after the other. */
export function joined(active: Active, field: BonusField): string {
  return active.map((power) => (gives(power, field) ? power[field] : '')).join('');
}
