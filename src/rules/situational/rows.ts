/**
 * What many rows have in common: something is worked out for the creature, and the text of both languages is written
 * with it.
 *
 *   const fighter = byClass('fighter');
 *   6447: withValue(fighter(half), (bonus) => about('Death effects', `+${bonus}`)),
 *   5910: when((c) => c.has(powerIds.defensiveStance), ['Fearless Defense - ...', 'Défense intrépide - ...']),
 */

import type { classIds } from '../../model/ids/classes';
import { safeText } from '../../text/entities';
import type { Bilingual } from '../../text/language';
import type { Context } from '../context';
import { bloodlineLevel, domainLevel, levelIn, ownDomainLevel } from '../levels/level-in';
import { amount } from '../tables/entries';
import type { Growth } from '../tables/growth';
import type { Variable } from '../tables/variables';
import { calcVarPou } from '../tables/variables';
import { nothing, type SituationalRule } from './table';

export type Formula<V> = (c: Context, given: string, id: number) => V;

export function withValue<V>(formula: Formula<V>, text: (value: V) => Bilingual): SituationalRule {
  return (c, given, id) => text(formula(c, given, id));
}

/** For bonuses of which there is nothing to tell until they are above 0. */
export function withBonus(formula: Formula<number>, text: (bonus: number) => Bilingual): SituationalRule {
  return withValue(formula, (bonus) => (bonus > 0 ? text(bonus) : nothing));
}

export function when(holds: Formula<boolean>, text: Bilingual | SituationalRule): SituationalRule {
  return (c, given, id) => {
    if (!holds(c, given, id)) return nothing;
    return typeof text === 'function' ? text(c, given, id) : text;
  };
}

/** One text of several parts, of which some may be left out: `inOne(['a', 'b'], level >= 7 && [' c', ' d'])`. */
export function inOne(...parts: readonly (Bilingual | false)[]): Bilingual {
  const told = parts.filter((part) => part !== false);
  return [told.map(([english]) => english).join(''), told.map(([, french]) => french).join('')];
}

/** What the player entered, as a number. */
export const entered: Formula<number> = (_, given) => amount(given);

/** Whether the player entered this choice; without an entry it is the first one, 0. */
export const isEntered =
  (choice: number): Formula<boolean> =>
  (_, given) =>
    amount(given) === choice;

/** The number or text that belongs to the power. */
export const ownValue: Formula<Variable> = (c, _, id) => calcVarPou(c, id);

export function byClass(classe: keyof typeof classIds) {
  return <V>(growth: Growth<V>): Formula<V> =>
    (c, _, id) =>
      growth(levelIn(classe, c.record), c, id);
}

export function byDomain(domain: number) {
  return <V>(growth: Growth<V>): Formula<V> =>
    (c, _, id) =>
      growth(domainLevel(c, domain), c, id);
}

/** By the level in the domain or mystery that the power belongs to. */
export function byOwnDomain<V>(growth: Growth<V>): Formula<V> {
  return (c, _, id) => growth(ownDomainLevel(c, id), c, id);
}

/** By the level in the bloodlines that the power belongs to. */
export function byBloodline<V>(growth: Growth<V>): Formula<V> {
  return (c, _, id) => growth(bloodlineLevel(c, id), c, id);
}

const separators = / +(?:(?:##|-) +)+/g;

/** What a player typed, for use in a text: without markup, and without what separates texts and headings. */
export function typedText(typed: string): string {
  return safeText(typed).replace(separators, ' ');
}
