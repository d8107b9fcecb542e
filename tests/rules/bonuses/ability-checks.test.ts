/*
 * Asks for the bonus of one power to one field of ability checks, where the entered value decides:
 * the omen gives 2 for 0 and -2 for 1, and the evil eye counts with '8/1' but not with '8/0'.
 */
import { expect, it } from 'vitest';
import type { BonusField } from '../../../src/model/pouvoir-baz';
import type { Who } from '../creature';
import { gives } from './gives';

it.each([
  ['a good omen', 'test_de_carac_cha', 6525, {}, 0, 2],
  ['a bad one', 'test_de_carac', 6525, {}, 1, -2],
  ['an evil eye on ability checks', 'test_de_carac', 5207, {}, '8/1', -4],
  ['an evil eye on something else', 'test_de_carac', 5207, {}, '8/0', 0],
] as [string, BonusField, number, Who, string | number, number][])('%s', (_, field, power, who, entered, expected) => {
  expect(gives(field, power, who, entered)).toBe(expected);
});
