/*
 * Checks how parseOptions reads an option list written as text, with one table row for each
 * peculiarity of the format. Results are reduced to pairs of text and value before comparing. The
 * kind of a value matters: 11 is a number, "5" stays a text, and alert(1) comes back as text.
 */
import { expect, it } from 'vitest';
import { parseOptions } from '../../src/platform/ui/options';

it.each([
  [
    'numbers and a comma at the end',
    '[{text: "Lyra", value: 0},{text: "Owl", value: 11},]',
    [
      ['Lyra', 0],
      ['Owl', 11],
    ],
  ],
  ['without brackets, keys in quotes', `{text: 'Yes', value: true}`, [['Yes', true]]],
  ['quoted numbers stay texts', '{value: "5", text: "Five"}', [['Five', '5']]],
  ['signs of the format inside a text', '{text: "a, {b}: c", value: "x,5482,"}', [['a, {b}: c', 'x,5482,']]],
  ['a quote that a player typed into a name', '{text: "Bo "the Axe" Lund", value: 2}', [['Bo "the Axe" Lund', 2]]],
  ['escaped quotes', String.raw`{text: "6\" pole", value: 1}`, [['6" pole', 1]]],
  ['code is text', '{text: "x", value: alert(1)}', [['x', 'alert(1)']]],
  ['nothing', '[]', []],
])('option list: %s', (_, list, expected) =>
  expect(parseOptions(list).map(({ text, value }) => [text, value])).toEqual(expected),
);
