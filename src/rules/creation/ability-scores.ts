import type { Race } from '../../model/race';
import { abilities } from '../../model/tables/abilities';
import { de, deCarStand, desBestKeep } from '../../text/dice';
import { coutCar } from './costs';

/** Six scores, from Strength to Charisma. */
export type Scores = readonly number[];

/** The methods that roll each score by itself. */
const rolls: Readonly<Record<string, () => number>> = {
  standard: deCarStand,
  classic: () => de('3d6'),
  heroic: () => de('2d6+6'),
};

export const isRolled = (method: string): boolean => method in rolls;

/** The scores that a method starts with. */
export function firstScores(method: string): Scores {
  return abilities.map(() => rolls[method]?.() ?? 10);
}

/** The scores that a player may enter, and those that can be bought. */
export const scoreRange = { min: 3, max: 18 };
export const boughtRange = { min: 7, max: 18 };

const pointsSpent = (scores: Scores): number => scores.reduce((spent, score) => spent + coutCar(score), 0);

export const pointsLeft = (points: number, scores: Scores): number => points - pointsSpent(scores);

/** The score of an ability, lowered until the points pay for all. */
export function affordableScore(points: number, scores: Scores, place: number): number {
  let score = scores[place];
  while (score > boughtRange.min && pointsLeft(points, scores.with(place, score)) < 0) score--;
  return score;
}

/** A pool of dice is spread over the abilities; the three best of each count. */
const diceKept = 3;
export const fewestDice: Scores = abilities.map(() => diceKept);
export const rollPool = (dice: Scores): Scores => dice.map((count) => desBestKeep(count, 6, diceKept));
export const diceLeft = (pool: number, dice: Scores): number => dice.reduce((left, count) => left - count, pool);

const bonusOfChoice = 2;

/** What the race adds to each score. `bonus` is the ability that a player chose where the race leaves the choice. */
export function racialBonuses(race: Race | undefined, bonus = ''): Scores {
  return abilities.map(({ key, code }) => (race?.[`bon_${key}`] ?? 0) + (code === bonus ? bonusOfChoice : 0));
}

export function addScores(scores: Scores, others: Scores, sign: 1 | -1 = 1): Scores {
  return scores.map((score, place) => score + sign * (others[place] ?? 0));
}
