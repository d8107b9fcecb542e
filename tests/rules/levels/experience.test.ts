/*
 * Checks the tables that turn experience into levels, levels into wealth and ability scores into
 * points, mostly at their edges.
 */
import { expect, it } from 'vitest';
import { coutCar } from '../../../src/rules/creation/costs';
import { getRichesseNiveau, nivOfPX, pxNextNiv } from '../../../src/rules/levels/experience';

// 1300 is the first value that reaches level 2 on progression 1. Negative experience still gives
// level 1, and no amount goes beyond 20.
it.each([
  [0, 1, 1],
  [-50, 1, 1],
  [1299, 1, 1],
  [1300, 1, 2],
  [2399999, 1, 19],
  [9000000, 1, 20],
  [14000, 3, 4],
])('%i experience with progression %i is level %i', (experience, progression, level) => {
  expect(nivOfPX(experience, progression)).toBe(level);
});

it('levels 1 and 21 need no experience', () => {
  expect([pxNextNiv(11, 3), pxNextNiv(1, 1), pxNextNiv(21, 1), pxNextNiv(5, 0)]).toEqual([235000, 0, 0, 0]);
});

it.each([
  ['a player character', 5, 1, 10500],
  ['another character', 5, 2, 2400],
  ['a heroic one has the gear of the next level', 5, 3, 3450],
  ['to the last level', 20, 3, 159000],
  ['not beyond', 21, 3, 0],
  ['level 1 has what its class gives', 1, 1, 0],
])('wealth: %s', (_, level, kind, expected) => {
  expect(getRichesseNiveau(level, kind)).toBe(expected);
});

it('ability scores cost points', () => {
  // Scores outside 7 to 18 cost no more than the edge allows: 6 costs 0, and 20 costs 17 like 18.
  expect([6, 7, 8, 10, 13, 14, 17, 18, 20].map(coutCar)).toEqual([0, -4, -2, 0, 3, 5, 13, 17, 17]);
});
