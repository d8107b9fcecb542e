/*
 * Tests initiative bonuses and the rise in rating of a half-celestial, mostly with cases on both
 * sides of a level at which the value changes.
 */
import { expect, it } from 'vitest';
import type { BonusField } from '../../../src/model/pouvoir-baz';
import type { Who } from '../creature';
import { gives } from './gives';

// Power 1489 has no rule, so the entered 4 comes back as it is, whereas 1119 cuts 7 down to 5.
it.each([
  ['a deaf oracle is slow', 'initiative_aut', 1193, { levels: { 16: 4 } }, '', -4],
  ['a deaf oracle gets used to it', 'initiative_aut', 1193, { levels: { 16: 5 } }, '', -2],
  ['an entered bonus counts up to 5', 'initiative_aut', 1119, {}, 7, 5],
  ['a half-celestial of level 10 is rated 2 higher', 'FP', 2343, { levels: { 1: 10 } }, '', 2],
  ['a half-celestial of level 11 is rated 3 higher', 'FP', 2343, { levels: { 1: 11 } }, '', 3],
  ['powers without a rule keep their value', 'initiative_aut', 1489, {}, 4, 4],
] as [string, BonusField, number, Who, string | number, number][])('%s', (_, field, power, who, entered, expected) => {
  expect(gives(field, power, who, entered)).toBe(expected);
});
