/** The powers by which the sheet tells the special attacks and qualities that creatures have. */

import type { Monstre } from '../../model/monstre';
import type { specialAbilities } from '../../model/monstre/special-abilities';
import { listOf } from '../../text/id-lists';

export type SpecialAbility = keyof typeof specialAbilities | 'absorption_energie';

type PowersOf = readonly number[] | ((creature: Monstre) => readonly number[]);

/**
 * The order is part of the numbering: a letter's position, doubled, is its offset from the first
 * power of the group.
 */
const lostAbilities = ['F', 'C', 'D', 'I', 'S', 'H'];

/** "Sur_3918_F1d6_0H": a supernatural loss of Strength. Each ability has a power for extraordinary losses before it. */
const abilityLoss =
  (first: number, field: 'aff_temp_code' | 'dim_perm_code') =>
  (creature: Monstre): readonly number[] => {
    // Only the nature and the first letter of the loss count. With no third part the letter is not
    // found, and the maximum below turns the -1 into the position of F.
    const [nature, , loss = ''] = creature[field].split('_');
    // From 2170, "Sur" with F gives 2170 + 0 + 1 = 2171, and a nature in E with C gives 2170 + 2 +
    // 0 = 2172. Six letters take twelve ids, so this group ends at 2181, just before the next
    // begins at 2182.
    return [first + 2 * Math.max(0, lostAbilities.indexOf(loss[0])) + (nature.startsWith('E') ? 0 : 1)];
  };

const CONE_OF_FEAR = 2234;
const RAY_OF_FEAR = 2235;

const powersOfAbilities: Readonly<Partial<Record<SpecialAbility, PowersOf>>> = {
  absorption_energie: [2169],
  aff_temp: abilityLoss(2170, 'aff_temp_code'),
  dim_perm: abilityLoss(2182, 'dim_perm_code'),
  amphibie: [2194],
  attirer: [2195],
  aveugle_par_lumiere: [2196],
  bond: [2197],
  changement_de_forme: [2198],
  charge_puissante: [2199],
  combustion: [2200],
  compression: [2431],
  constriction: [2201],
  croc_en_jambe: [2202],
  distraction: [2203],
  engloutissement: [2204],
  etreinte: [2205],
  eventration: [2206],
  ferocite: [2207],
  immobilite: [4804],
  intangible: [2208, 2278],
  lancer_de_rochers: [2209],
  paralysie: [2210],
  pattes_arrieres: [2220],
  pietinement: [2221],
  presence_terrifiante: [2224],
  propulsion: [2427],
  puanteur: [2225],
  reception_de_rochers: [2227],
  repousser: [5267],
  saignement: [2228],
  sensibilite_a_la_lumiere: [2229],
  souffle: [2230],
  terreur_attaque: [2232],
  terreur_aura: [2233],
  terreur_coneOuRayon: ({ terreur_coneOuRayon_code: code }) => [code.startsWith('cone') ? CONE_OF_FEAR : RAY_OF_FEAR],
  toile: [2240],
  tourbillon: [2242],
};

const allAbilities = Object.keys(powersOfAbilities) as SpecialAbility[];

/** The powers of those of the abilities that a creature has. */
export function abilityPowers(creature: Monstre, abilities: readonly SpecialAbility[] = allAbilities): string {
  // An ability's name is also the field of the creature that is tested here; the cast only serves
  // the type checker.
  const had = abilities.filter((ability) => creature[ability as 'bond']);
  return listOf(
    had.flatMap((ability) => {
      // An ability without an entry, such as the "poison" that some forms ask for, adds no power.
      const powers = powersOfAbilities[ability] ?? [];
      return typeof powers === 'function' ? powers(creature) : powers;
    }),
  );
}
