/*
 * Pins down how numbers are cut to a set count of decimals and how Roman numerals are read,
 * including text that is not fully a numeral.
 */
import { expect, it } from 'vitest';
import { cutTo } from '../../src/text/numbers';
import { transRomToNum } from '../../src/text/vocabulary';

// In binary 0.29 * 100 is 28.999999999999996, so a plain floor would give 0.28; the sum of 0.1 and
// 0.7 falls just under 0.8 likewise.
it.each([
  ['drops what is too much', 2, 3 * 1.5 * 3.35, 15.07],
  ['keeps what binary fractions write a little smaller', 2, 0.29, 0.29],
  ['keeps sums of tenths', 1, 0.1 + 0.7, 0.8],
])('cutting a number %s', (_, decimals, value, cut) => expect(cutTo(decimals, value)).toBe(cut));

it.each([
  ['MCMXCIV', 1994],
  ['IIII', 4],
  ['XIIZ', 12],
  ['iv', 0],
  ['', undefined],
])('the numeral "%s" reads as %s', (numeral, value) => expect(transRomToNum(numeral)).toBe(value));
