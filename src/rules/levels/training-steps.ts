/**
 * Features that grow in steps, each step a power of its own: weapon training by weapon group, favoured enemies by
 * kind. A favoured terrain stays one power, and its steps are counted.
 */

import type { Being } from '../../model/being';
import type { Perso } from '../../model/perso';
import { getValBazChp } from '../../text/bazar';
import { isPouIn, listOf } from '../../text/id-lists';
import { addOneTiretCode, getValTiretCode } from '../../text/numbered-codes';
import { idSet } from '../id-sets';

type Chain = readonly number[];

/** Chains whose steps lie in runs: the first chain is 3390, 3405, 3420, 3435, the next 3391, 3406 ... */
function chains(first: number, count: number, steps: number): Chain[] {
  return Array.from({ length: count }, (_, chain) =>
    Array.from({ length: steps }, (_, step) => first + chain + step * count),
  );
}

const weaponGroups: readonly Chain[] = [...chains(3390, 15, 4), [3450, 3451, 3452, 3453]];
const enemyKinds = chains(3771, 30, 5);
const oozes: Chain = [4470, 4471, 4472, 4473, 4474];

/** The step after the highest one owned; none without a first step or after the last. */
function nextStep(powers: string, chain: Chain): number[] {
  const highest = chain.findLastIndex((step) => idSet(powers).has(step));
  return highest < 0 ? [] : chain.slice(highest + 1, highest + 2);
}

/** The steps of a kind of favoured enemy, named by its first one. */
export function stepsOf(kind: number): Chain {
  return [...enemyKinds, oozes].find(([first]) => first === kind) ?? [];
}

/** Which step of its chain a power is, counted from 1; 0 for other powers. */
export function stepOf(power: number): number {
  const chain = [...weaponGroups, ...enemyKinds, oozes].find((steps) => steps.includes(power));
  return (chain?.indexOf(power) ?? -1) + 1;
}

/** Every weapon group that is trained goes up one step. */
export function chgtGpeArmeNiv(powers: string): string {
  return listOf(weaponGroups.flatMap((chain) => nextStep(powers, chain)));
}

/** A kind of favoured enemy, named by its first step, goes up one step. */
export function chgtEnnJure(powers: string, kind: number): string {
  return listOf(nextStep(powers, stepsOf(kind)));
}

/** The powers of the favoured terrains follow each other. */
export const favouredTerrains = { first: 3941, count: 44 };
const noTerrainSteps = Array(favouredTerrains.count).fill(0).join('_');

/** The steps of all favoured terrains, a count for each joined by "_", after one of them has gone up a step. */
export function chgtEnvPred(steps: string, terrain: number): string {
  return addOneTiretCode(steps || noTerrainSteps, terrain - favouredTerrains.first + 1);
}

/** How often a favoured terrain was chosen, by its number from 1. One that only stands among the powers counts once. */
export function terrainSteps(character: Perso, terrain: number): number {
  if (!isPouIn(character.pouvoirs_du_perso_base, favouredTerrains.first + terrain - 1)) return 0;
  return Math.max(1, getValTiretCode(getValBazChp(character.option_baz, 'envPred', 'str'), terrain) || 0);
}

/** How many kinds of favoured enemy a record has; oozes do not count. */
export function calcNbEnnJures(record: Being): number {
  const owned = idSet(record.pouvoirs_du_perso);
  return enemyKinds.filter((chain) => chain.some((step) => owned.has(step))).length;
}

/** Armour Training I to IV. */
export const armourTraining = [3382, 3383, 3384, 3385];
