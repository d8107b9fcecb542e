/*
 * Checks how a text of dice becomes a roll, as a code and as a line to show.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { deStr } from '../../../src/rules/texts/rolled-damage';

afterEach(() => vi.restoreAllMocks());

it.each([
  ['with fire', '1d8+3+1d6(2)', [5 / 8, 4 / 6], '+[5]+3+[4]/8_4_0_0_0_0', '[5]+3+[4]: <b>12</b> (feu 4)$8_4_0_0_0_0'],
  ['with less', '1d6-2', [4 / 6], '+[4]-+2/2_0_0_0_0_0', '[4]-2: <b>2</b>$2_0_0_0_0_0'],
  ['two energies', '5(4)+2(6)', [], '+5+2/0_0_0_5_0_2', '5+2: <b>7</b> (froid 5, son 2)$0_0_0_5_0_2'],
])('rolled damage %s', (_, dice, results, code, shown) => {
  const random = vi.spyOn(Math, 'random');
  // The results are queued twice because deStr rolls twice. Taking off 0.01 keeps the value inside
  // the wanted face: 0.615 × 8 = 4.92, the fifth of eight.
  for (const result of [...results, ...results]) random.mockReturnValueOnce(result - 0.01);
  expect(deStr(dice, false, 'francais')).toBe(code);
  expect(deStr(dice, true, 'francais')).toBe(shown);
});
