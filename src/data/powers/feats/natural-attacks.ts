/** Feats for those who fight with teeth and claws. */

import type { PouvoirRow } from '../../../model/pouvoir';
import { naturalAttackKinds } from '../../natural-attacks';
import { told } from '../effects';
import { anyPower, feats, withVariants } from './feat-rows';

/** Attacks that share their feats are called by the first: a beak counts as a bite. */
export const naturalAttacks = Object.values(naturalAttackKinds).filter(
  ({ pou_sccri }, place, kinds) => kinds.findIndex((kind) => kind.pou_sccri === pou_sccri) === place,
);

/** Wild Shape and a summoner's Aspect. */
const withAnyAttack = [2825, 5234];
/** Half-fiends, half-dragons, feral mutagens, lion and bear totems, Battleshaping. */
const withBiteAndClaws = [2344, 2394, 4941, 5994, 6241, 6243, 6546];

/**
 * These ids do double duty: they are the Improved Natural Attack feats of the attack kinds and the
 * keys of `giversOfAttack`. They must match `pou_imp_nat` in the table of natural attacks, or the
 * lookup finds no entry.
 */
const BITE = 2283;
const SLAM = 2284;
const CLAWS = 2285;
const GORE = 2289;
const TALONS = 2292;

/** The other powers that give a character the attack, by its Improved Natural Attack. */
const giversOfAttack: Readonly<Record<number, readonly number[]>> = {
  [BITE]: [...withBiteAndClaws, 1226, 4079, 5436, 6240, 6242, 6244, 6381, 6723, 6799, 7256, 8108],
  [SLAM]: [5919, 7261],
  [CLAWS]: [...withBiteAndClaws, 3287, 3303, 6059, 6804, 7257],
  [GORE]: [6065, 6546],
  [TALONS]: [6240],
};

/**
 * Makes one condition that any of the listed powers can meet. An attack without an entry falls
 * back to an empty list, leaving just 2825 and 5234. The set drops repeats: for BITE and GORE,
 * 6546 stands in both lists but is passed on once.
 */
const withAttack = (...kinds: number[]) =>
  anyPower([...new Set([...withAnyAttack, ...kinds.flatMap((kind) => giversOfAttack[kind] ?? [])])]);

/**
 * Its names are also the stem of the variants' names, so renaming it here renames them all.
 */
const improvedAttack = { id: 10920, nom_EN: 'Improved Natural Attack', nom_FR: 'Arme naturelle supérieure' };

/**
 * An attack with no `pou_imp_nat` yields an empty array, which `flatMap` drops. The same id serves
 * as the row's id and as the key that finds the powers giving the attack.
 */
const improvedAttacks = naturalAttacks.flatMap(({ nat_nomDon_EN, nat_nomDon_FR, pou_imp_nat }) =>
  pou_imp_nat
    ? {
        id: pou_imp_nat,
        nom_EN: `${improvedAttack.nom_EN} (${nat_nomDon_EN})`,
        nom_FR: `${improvedAttack.nom_FR} (${nat_nomDon_FR})`,
        style_de_combat: 6,
        conditions: `BBA:4//${withAttack(pou_imp_nat)}`,
      }
    : [],
);

/**
 * Multiattack joins two conditions end to end, so both must hold: claws or talons, and also a bite
 * or gore. One call with all four kinds would accept any single one of them.
 */
export const naturalAttackFeats: readonly PouvoirRow[] = [
  ...feats({}, [
    {
      id: 862,
      nom_EN: 'Multiattack',
      nom_FR: 'Attaques multiples',
      don_animaux: true,
      conditions: withAttack(CLAWS, TALONS) + withAttack(BITE, GORE),
      cond_EN: 'Three natural attacks',
      cond_FR: 'Trois attaques naturelles',
      resume_EN: 'Your secondary natural attacks take only -2.',
      resume_FR: 'Vos attaques naturelles secondaires ne subissent que -2.',
    },
    told('txtComb', {
      id: 5446,
      nom_EN: 'Rending Claws',
      nom_FR: 'Griffes coupantes',
      don_de_combat: true,
      toujours_actif: true,
      style_de_combat: 6,
      conditions: `carac:for13//BBA:6//${withAttack(CLAWS)}`,
      cond_EN: 'Strength 13, two claws, base attack bonus +6',
      cond_FR: 'Force 13, deux griffes, BBA +6',
      resume_EN: 'Once a round, the second claw that hits the same foe deals 1d6 more.',
      resume_FR: 'Une fois par round, la seconde griffe qui touche le même ennemi inflige 1d6 de plus.',
    }),
  ]),
  ...feats(
    {
      don_animaux: true,
      cond_EN: 'The natural attack, base attack bonus +4',
      cond_FR: "L'attaque naturelle, BBA +4",
      resume_EN: 'The attack deals damage as if you were one size larger.',
      resume_FR: "L'attaque inflige ses dégâts comme si vous faisiez une taille de plus.",
    },
    withVariants(improvedAttack, improvedAttacks),
  ),
];
