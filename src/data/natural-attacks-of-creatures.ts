/** Natural attacks that creatures of a single size have: each row is an attack and its only item. */

import type { ArmeRow } from '../model/arme';
import type { Bilingual } from '../text/language';

type Traits = Partial<ArmeRow>;
interface Kind {
  readonly names: Bilingual;
  readonly traits: Traits;
}

/**
 * Puts the names in the order of Bilingual, English first; the rows below rely on index 1 being
 * the French one.
 */
const kind = (english: string, french: string, traits: Traits): Kind => ({ names: [english, french], traits });
const primary = (typ_deg: string): Traits => ({ nat_pri: true, typ_deg });
/**
 * Shared by the light ray, the tongue and the touch, so a change here reaches all three.
 */
const byTouch = { ...primary('-'), contact: true };

const arm = kind('arms', 'bras', { ...primary('C'), nat_nomDon_EN: 'Arms', nat_nomDon_FR: 'Bras' });
const bite = kind('bite', 'morsure', primary('C,P,T'));
const chain = kind('chain', 'chaîne', {
  ...primary('P'),
  nat_nomDon_EN: 'Chains',
  nat_nomDon_FR: 'Chaînes',
  pou_pred: 336, // Weapon Focus [Chain, Spiked]
});
const claw = kind('claw', 'griffe', primary('P,T'));
const gore = kind('gore', 'corne', primary('P'));
const lightRay = kind('light ray', 'rayon lumineux', { ...byTouch, distance_uniquement: true, portee: 30 });
/**
 * Empty traits leave nat_pri and typ_deg unset: pincers, tail slaps and tentacles are not marked
 * as primary.
 */
const pincer = kind('pincers', 'pinces', {});
/**
 * Has no range of its own; the row adds it through thrown, as item 4916 does with 140.
 */
const rock = kind('rock', 'rocher', { ...primary('C'), nb_mains: 2, gpe_armesnaturelles: false });
const slam = kind('slam', 'coup', primary('C'));
const sting = kind('sting', 'dard', primary('P'));
const tailSlap = kind('tail slap', 'coup de queue', {});
const tentacle = kind('tentacle', 'tentacule', {});
const tongue = kind('tongue', 'langue', byTouch);
const touch = kind('touch', 'contact', byTouch);

const thrown = (portee: number): Traits => ({ portee, distance_uniquement: true, tir: true });

/** The dice are those of a Medium creature; the comment has them at the item's size. */
type Row = readonly [item: number, size: number, attack: number, count: number, Kind, dice: string, more?: Traits];

/**
 * Keep the dice at Medium (size 5) and let size and typeB do the rest. By the comments here, 1d6
 * at size 7 becomes 2d6 for the rock of item 4916, but 2d8 for the bite of item 4900, which has
 * typeB 3.
 */
const rows: readonly Row[] = [
  [4900, 7, 500, 1, bite, '1d6', { typeB: 3 }], // 2d8
  [4901, 5, 501, 1, tailSlap, '2d4'],
  [4902, 7, 502, 2, slam, '1d6', { typeB: 3 }], // 2d8
  [4903, 7, 503, 2, slam, '1d10', { typeB: 1 }], // 2d10
  [4904, 5, 504, 1, tongue, '0'],
  [4905, 6, 505, 1, gore, '1d10'], // 2d8
  [4906, 7, 506, 1, gore, '1d6', { typeB: 3 }], // 2d8
  [4907, 6, 507, 8, tentacle, '1d3'], // 1d4
  [4908, 8, 508, 1, bite, '2d8', { typeB: 7 }], // 4d10
  [4909, 7, 509, 2, arm, '1d3'], // 1d6
  [4910, 7, 510, 1, tentacle, '2d6'], // 4d6
  [4911, 7, 511, 1, gore, '1d10', { typeB: 1 }], // 2d10
  [4912, 6, 512, 1, bite, '1d10'], // 2d8
  [4913, 3, 513, 1, touch, '0'],
  [4914, 8, 514, 1, bite, '1d10'], // 4d8
  [4915, 8, 515, 1, sting, '1d4', { typeB: 3 }], // 2d8
  [4916, 7, 516, 1, rock, '1d6', { ...thrown(140) }], // 2d6
  [4917, 4, 517, 1, touch, '0'],
  [4918, 4, 518, 4, claw, '1d6'], // 1d4
  [4919, 5, 519, 1, gore, '1d4'],
  [4920, 6, 520, 1, gore, '1d4'], // 1d6
  [4921, 4, 521, 2, lightRay, '1d8'], // 1d6
  [4922, 5, 522, 2, lightRay, '2d12'],
  [4923, 5, 523, 2, claw, '1d6', { contact: true }],
  [4924, 5, 524, 1, bite, '1d8', { contact: true }],
  [4925, 6, 525, 1, bite, '1d10', { typeB: 9 }], // 4d4
  [4926, 7, 526, 2, pincer, '1d6', { typeB: 3 }], // 2d8
  [4927, 7, 527, 1, bite, '1d10'], // 3d8
  [4928, 6, 528, 1, sting, '1d8', { typeB: 8 }], // 3d4
  [4929, 5, 529, 2, claw, '2d8'],
  [4930, 5, 530, 4, chain, '2d4'],
  [4931, 7, 531, 2, claw, '1d3', { typeB: 4 }], // 2d4
  [4932, 5, 532, 1, tailSlap, '1d12'],
];

/**
 * Skips the item and its size, which go into itemsOfCreatureAttacks instead; both lists come from
 * the same rows and so stay in step.
 */
export const naturalAttacksOfCreatures: readonly ArmeRow[] = rows.map(
  ([, , id, nat_nb, { names, traits }, nat_deg, more]) => {
    // Attack 500 becomes "bite x1 (1d6)" and "morsure x1 (1d6)": the dice in the name are the
    // Medium ones, not those at the item's size.
    const [nom_EN, nom_FR] = names.map((name) => `${name} x${nat_nb} (${nat_deg})`);
    // The row's own traits come last and win over those of its kind, so attack 523 is a claw that
    // also has contact.
    return { id, nom_EN, nom_FR, nat: true, nat_nom: names[1], nat_nb, nat_deg, ...traits, ...more };
  },
);

/**
 * Reorders each row to item, attack, size: the first gives [4900, 500, 7]. The const assertion
 * keeps these as tuples of three instead of plain arrays of numbers.
 */
export const itemsOfCreatureAttacks = rows.map(([item, size, attack]) => [item, attack, size] as const);
