import { powerIds } from '../../model/ids/powers';
import { Monstre } from '../../model/monstre';
import type { Context } from '../context';
import { total } from '../tables/stacking';
import { chgtVarDragon } from './true-dragons';

/** A creature's own rating; a character's is its level with what its powers add. */
export function calcFP(c: Context): number {
  const creature = c.creature;
  return creature ? Number(creature.FP) : c.level + total(c.active, 'FP');
}

/** The ratings of walking dead, each up to a number of hit dice. */
const ratingsOfDead: Readonly<Record<string, readonly (readonly [dice: number, rating: number])[]>> = {
  squelette: [
    [0, 1 / 6],
    [1, 1 / 3],
    [3, 1],
    [5, 2],
    [7, 3],
    [9, 4],
    [11, 5],
    [14, 6],
    [17, 7],
    [20, 8],
  ],
  zombi: [
    [0, 1 / 8],
    [1, 1 / 4],
    [2, 1 / 2],
    [4, 1],
    [6, 2],
    [8, 3],
    [10, 4],
    [12, 5],
    [16, 6],
    [20, 7],
    [24, 8],
    [28, 9],
  ],
};

/** The challenge rating of a skeleton or zombie; 0 for more hit dice than the templates allow. */
export function chgtFP(hitDice: number, template: string): number {
  return ratingsOfDead[template]?.find(([dice]) => hitDice <= dice)?.[1] ?? 0;
}

function bornRating(
  c: Context,
  { FP_base, dragon_veritable, dragon_vet_cat_age, nbDV, race_FR_base }: Monstre,
): number {
  if (c.owns(powerIds.skeleton)) return chgtFP(nbDV, 'squelette');
  if (c.owns(powerIds.zombie)) return chgtFP(nbDV, 'zombi');
  if (c.owns(powerIds.skeletalChampion)) return chgtFP(nbDV, 'squelette') + 1;
  return dragon_veritable ? Number(chgtVarDragon(race_FR_base, dragon_vet_cat_age, FP_base, 'FP')) : FP_base;
}

Monstre.rules<Context<Monstre>>({ FP: (c, _, creature) => bornRating(c, creature) + total(c.active, 'FP') });
