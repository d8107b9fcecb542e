/** Fighters learn to use groups of weapons better and better: each grade of a group is a power of its own. */

import type { Arme } from '../../model/arme';
import { powerIds } from '../../model/ids/powers';
import type { Context } from '../context';
import { levelIn } from '../levels/level-in';
import { calcVarPou } from '../tables/variables';

type Group = keyof Arme & `gpe_${string}`;

interface Training {
  group: Group;
  grades: readonly number[];
  /** Archetypes train single groups in one power, which has a value. */
  archetypes?: readonly number[];
}

const CROSSBOW_EXPERT = 6400;
const EXPERT_ARCHER = 6410;
const POLEARM_TRAINING = 6477;

const inOrder: readonly (readonly [group: Group, ...archetypes: number[]])[] = [
  ['gpe_arbaletes', CROSSBOW_EXPERT],
  ['gpe_arcs', EXPERT_ARCHER],
  ['gpe_armesdhast', POLEARM_TRAINING],
  ['gpe_armesdemoine'],
  ['gpe_armesdeproximite'],
  ['gpe_armesdoubles'],
  ['gpe_armesnaturelles'],
  ['gpe_fleauxdarmes'],
  ['gpe_haches'],
  ['gpe_lameslegeres'],
  ['gpe_lamelourdes'],
  ['gpe_lances', POLEARM_TRAINING],
  ['gpe_marteaux'],
  ['gpe_armesafeu'],
  ['gpe_enginsdesiege'],
];

const trainings: readonly Training[] = [
  ...inOrder.map(([group, ...archetypes], place) => ({
    group,
    grades: [0, 1, 2, 3].map((grade) => powerIds.firstWeaponTraining + place + grade * inOrder.length),
    archetypes,
  })),
  { group: 'gpe_armesdelancer', grades: [3450, 3451, 3452, 3453] },
];

const CHOSEN_WEAPON = 6469;
const GLOVES_OF_DUELING = 7118;

function inChosenWeapon(c: Context, weapon: Arme): number {
  const isChosen = c.owns(CHOSEN_WEAPON) && c.option('maitre_darme') === weapon.id;
  return isChosen ? Math.floor((levelIn('fighter', c.record) + 1) / 4) : 0;
}

/** What training with its groups adds to attacks and damage with a weapon. */
export function calcBonGpeArme(c: Context, weapon: Arme): number {
  const bonuses = trainings
    .filter(({ group }) => weapon[group])
    .flatMap(({ grades, archetypes = [] }) => [
      grades.findLastIndex((power) => c.owns(power)) + 1,
      ...archetypes.map((power) => (c.owns(power) ? Number(calcVarPou(c, power)) || 0 : 0)),
    ]);
  const best = Math.max(0, inChosenWeapon(c, weapon), ...bonuses);
  return best > 0 && c.has(GLOVES_OF_DUELING) ? best + 2 : best;
}
