/*
 * Checks three small text helpers: skill ranks kept as `id_ranks,` entries, counters in brackets
 * after a label, and attack bonuses parted by slashes.
 */
import { expect, it } from 'vitest';
import { chgtPriPar, reorgMod } from '../../src/text/counters';
import { countCompRankAni, getCompRankAni, rempCompRankAni } from '../../src/text/skill-ranks';

it('skill ranks of a companion', () => {
  const ranks = '12_3,40_1,';
  // A skill not listed has 0 ranks; the count adds the ranks, 3 + 1, not the entries.
  expect([getCompRankAni(ranks, 12), getCompRankAni(ranks, 2), countCompRankAni(ranks)]).toEqual([3, 0, 4]);
  // Ranks of 0 remove the entry, and a new skill goes to the end.
  expect(rempCompRankAni(ranks, 40, 0)).toBe('12_3,');
  expect(rempCompRankAni(ranks, 2, 4)).toBe('12_3,40_1,2_4,');
  expect(rempCompRankAni(ranks, 12, 5)).toBe('12_5,40_1,');
  expect(rempCompRankAni(ranks, 2, 0)).toBe(ranks);
});

// With value 0 the step moves the count, 2 to 3; the value 6 replaces 5.
it.each([
  ['Tricks (2/3)', 0, 1, 'Tricks (3/3)'],
  ['Tricks (2/3)', 0, -1, 'Tricks (1/3)'],
  ['Knowledge pool (5/8)', 6, 0, 'Knowledge pool (6/8)'],
  ['Tricks', 1, 1, 'Tricks'],
])('the counter of %s set to %i, step %i', (label, value, step, expected) => {
  expect(chgtPriPar(label, value, step)).toBe(expected);
});

it('attack bonuses stand in order', () => {
  // Highest first, with a sign on each number; 0 gets a plus.
  expect(['3/8/-1', '5', '0/-2', ''].map(reorgMod)).toEqual(['+8/+3/-1', '+5', '+0/-2', '']);
});
