import type { Perso } from '../../model/perso';
import { listOf } from '../../text/id-lists';
import { idSet } from '../id-sets';

/**
 * Features that grow in steps, each step a power of its own: weapon training by weapon group, favoured enemies and
 * favoured terrains by kind.
 */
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
const terrains = chains(3941, 11, 4);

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
  const chain = [...weaponGroups, ...enemyKinds, oozes, ...terrains].find((steps) => steps.includes(power));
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

/** A favoured terrain, named by its first step, goes up one step. */
export function chgtEnvPred(powers: string, terrain: number): string {
  return listOf(terrains.filter(([first]) => first === terrain).flatMap((chain) => nextStep(powers, chain)));
}

/** How many kinds of favoured enemy a record has; oozes do not count. */
export function calcNbEnnJures(record: Perso): number {
  const owned = idSet(record.pouvoirs_du_perso);
  return enemyKinds.filter((chain) => chain.some((step) => owned.has(step))).length;
}

/** Armour Training I to IV. */
export const armourTraining = [3382, 3383, 3384, 3385];
