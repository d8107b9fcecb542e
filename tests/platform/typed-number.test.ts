/*
 * Checks how typed text becomes a number, or undefined when it cannot be read.
 */
import { expect, it } from 'vitest';
import { typedNumber } from '../../src/platform/typed-number';

// Without a given sign, three digits after a comma or point are a group: 1,500 is 1500. A lone 0
// before them makes a decimal, 0.125.
it.each<[string, number | undefined, (',' | '.')?]>([
  ['1,5', 1.5],
  ['12.50', 12.5],
  [' -3 ', -3],
  ['−3', -3],
  ['1,500', 1500],
  ['-1.500', -1500],
  ["1'500", 1500],
  ['1\u202f500\u00a0000', 1_500_000],
  ['1,500.25', 1500.25],
  ['0,125', 0.125],
  ['01,500', 1500],
  ['1,250', 1.25, ','],
  ['1.250,5', 1250.5, ','],
  ['1.250', 1.25, '.'],
  ['1,', 1],
  ['1 5', undefined],
  ['1,500,00', undefined],
  ['-', undefined],
  ['', undefined],
  ['two', undefined],
])('reads %j as %s (decimal sign: %s)', (text, expected, sign) => expect(typedNumber(text, sign)).toBe(expected));
