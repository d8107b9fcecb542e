/*
 * Checks the scores of a new character: racial bonuses added and taken off, scores bought with
 * points, and scores rolled by several methods. Scores travel as arrays of six in a fixed order of
 * abilities, and a single ability is meant by its index.
 */
import { describe, expect, it } from 'vitest';
import {
  addScores,
  affordableScore,
  diceLeft,
  firstScores,
  pointsLeft,
  racialBonuses,
  rollPool,
} from '../../../src/rules/creation/ability-scores';
import { adjustingRace } from '../../../src/rules/creation/racial-traits';

/**
 * With 10 everywhere the bonuses can be read off the totals: 12 is +2 and 8 is -2.
 */
const tens = [10, 10, 10, 10, 10, 10];

it.each([
  ['an elf is nimble and clever, and frail', 3, '', [10, 12, 8, 12, 10, 10]],
  ['a human chooses', 6, 'intel', [10, 10, 10, 12, 10, 10]],
])('%s', (_, race, bonus, expected) => {
  const bonuses = racialBonuses(adjustingRace(race, 0), bonus);
  const totals = addScores(tens, bonuses);
  expect(totals).toEqual(expected);
  // The factor -1 takes the same bonuses off again, which must lead back to the start exactly: 12
  // - 2 and 8 + 2 are both 10.
  expect(addScores(totals, bonuses, -1)).toEqual(tens);
});

describe('buying scores', () => {
  it.each([
    ['18 costs 17 points', 20, [18, 10, 10, 10, 10, 10], 3],
    ['7 gives back 4', 0, [7, 10, 10, 10, 10, 10], 4],
  ])('%s', (_, points, scores, left) => {
    // What is left is the points less the cost of all scores: 20 - 17 = 3, and 0 + 4 = 4 for a
    // score below 10.
    expect(pointsLeft(points, scores)).toBe(left);
  });

  it.each([
    ['what the points pay for', 20, [18, 13, 10, 10, 10, 10], 1, 13],
    ['no more than that', 20, [18, 18, 10, 10, 10, 10], 1, 13],
    ['nothing without points', 0, [10, 10, 11, 10, 10, 10], 2, 10],
  ])('gives %s', (_, points, scores, place, score) => {
    // The score at `place` is a wish, lowered until the points cover it. Beside an 18, 3 of 20
    // points are left; they pay for a 13, so a wish for 18 also ends at 13.
    expect(affordableScore(points, scores, place)).toBe(score);
  });
});

it.each([
  ['standard', 3],
  ['classic', 3],
  ['heroic', 8],
])('rolls %s scores from %i to 18', (method, lowest) => {
  // Many sets, because the results are random: the limits have to hold for every score rolled.
  const scores = Array.from({ length: 200 }, () => firstScores(method)).flat();
  expect(Math.min(...scores)).toBeGreaterThanOrEqual(lowest);
  expect(Math.max(...scores)).toBeLessThanOrEqual(18);
  // Guards against a method that stays within the limits by giving the same few scores.
  expect(new Set(scores).size).toBeGreaterThan(5);
});

it('rolls as many dice as an ability got, and counts the three best', () => {
  // The pool is 24 dice, and 9 + 5 × 3 uses them up.
  expect(diceLeft(24, [9, 3, 3, 3, 3, 3])).toBe(0);
  // Among 200 dice fewer than three sixes are practically impossible, so the three best make 18
  // although the roll is random.
  const [first] = rollPool([200, 3, 3, 3, 3, 3]);
  expect(first).toBe(18);
});
