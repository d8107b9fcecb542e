import type { ObjetRow } from '../../model/objet';
import type { Bilingual } from '../../text/language';
import { naturalAttacks } from '../natural-attacks';
import { itemsOfCreatureAttacks, naturalAttacksOfCreatures } from '../natural-attacks-of-creatures';
import { naturalAttacksOfForms } from '../natural-attacks-of-forms';

/**
 * Natural weapons: an item for each attack and size. Runs hold nine items for each attack, from Fine to Colossal, with
 * consecutive ids; the rest exist in single sizes.
 */
const runs: readonly { first: number; attacks: readonly number[] }[] = [
  { first: 3358, attacks: [117, 118, 119, 120, 121, 122, 123, 124, 125, 126, 127, 128, 129, 131, 130] },
  { first: 3494, attacks: [133, 134, 135, 136, 137, 138, 139, 140, 141, 142, 143, 144] },
  { first: 3603, attacks: [146, 147, 148, 149, 150, 151, 115, 152, 153, 154, 155, 156, 157, 158, 159, 160, 161] },
  { first: 3758, attacks: [168, 169, 163] },
  { first: 3786, attacks: [172] },
  { first: 3801, attacks: [164, 201, 203, 204, 239, 241] },
  { first: 3942, attacks: [171] },
];

const SMALL = 4;
const MEDIUM = 5;
const LARGE = 6;
const HUGE = 7;

const single: readonly (readonly [id: number, attack: number, size: number])[] = [
  [2690, 107, MEDIUM],
  [2691, 106, MEDIUM],
  [2692, 108, MEDIUM],
  [3102, 115, MEDIUM],
  [3602, 145, SMALL],
  [3756, 162, LARGE],
  [3757, 167, SMALL],
  [3861, 226, MEDIUM],
  [3862, 170, 5],
  [3863, 170, 6],
  [3864, 170, 7],
  [3865, 170, 8],
  [3866, 170, 9],
  [3885, 207, SMALL],
  [3886, 207, MEDIUM],
  [3888, 209, SMALL],
  [3889, 209, MEDIUM],
  [3916, 215, SMALL],
  [3917, 215, MEDIUM],
  [3918, 216, MEDIUM],
  [3928, 176, LARGE],
  [4088, 216, MEDIUM],
  [4196, 165, SMALL],
  [4197, 165, MEDIUM],
  // Evolutions
  [4201, 178, MEDIUM],
  [4202, 179, MEDIUM],
  [4203, 180, MEDIUM],
  [4204, 181, MEDIUM],
  [4205, 182, MEDIUM],
  [4206, 183, MEDIUM],
  [4207, 184, MEDIUM],
  [4208, 185, MEDIUM],
  [4209, 186, MEDIUM],
  [4210, 187, MEDIUM],
  [4211, 188, MEDIUM],
  [4212, 217, MEDIUM],
  [4213, 218, MEDIUM],
  [4214, 219, MEDIUM],
  [4215, 220, MEDIUM],
  [4216, 221, MEDIUM],
  [4217, 222, MEDIUM],
  [4218, 173, MEDIUM],
  [4219, 174, MEDIUM],
  [4220, 175, MEDIUM],
  [4221, 224, MEDIUM],
  [4222, 225, MEDIUM],
  [4223, 227, MEDIUM],
  [4224, 228, MEDIUM],
  [4225, 229, MEDIUM],
  [4229, 233, SMALL],
  [4230, 233, MEDIUM],
  [4263, 177, HUGE],
  [4279, 117, MEDIUM],
  // Creatures of one size
  [4710, 116, MEDIUM],
  [4711, 193, MEDIUM],
  [4712, 194, MEDIUM],
  [4713, 195, MEDIUM],
  [4714, 200, LARGE],
  [4715, 202, HUGE],
  [4716, 205, MEDIUM],
  [4717, 213, SMALL],
  [4718, 214, SMALL],
  [4719, 240, LARGE],
  [4720, 243, SMALL],
  [4721, 246, LARGE],
  [4722, 264, LARGE],
  [4723, 304, MEDIUM],
  [4724, 309, MEDIUM],
  [4725, 318, MEDIUM],
  [4726, 329, SMALL],
  [4727, 329, MEDIUM],
  [4728, 165, LARGE],
  [4729, 165, HUGE],
  [4730, 166, LARGE],
  [4731, 166, HUGE],
  [4950, 205, LARGE],
];

/** Names that are not those of the attack. */
const names: Readonly<Record<number, Bilingual>> = {
  3102: ['1 tail slap (manta ray cloak)', '1 coup de queue (cape de la raie manta)'],
  3493: ['1 bite, attach', '1 morsure, fixation'],
  3918: ['Shadow Touch', "Toucher d'ombre"],
  4088: ['Touch of the Void', 'Toucher du vide'],
  4196: ['Rock Throwing, S', 'Lancer de rochers P'],
  4197: ['Rock Throwing', 'Lancer de rochers'],
  4229: ['Antlers, S', 'Bois de cerf P'],
  4230: ['Antlers', 'Bois de cerf'],
  4279: ["Serpent's Fang", 'Croc du serpent'],
};

/** They carry a disease whose strength follows from the caster level. */
const clawsOfDemonArmour = [2690, 2692];

const attacks = new Map(
  [...naturalAttacks, ...naturalAttacksOfForms, ...naturalAttacksOfCreatures].map((attack) => [attack.id, attack]),
);

function item(id: number, attack: number, size: number): ObjetRow {
  const [nom_EN, nom_FR] = names[id] ?? [attacks.get(attack)?.nom_EN ?? '', attacks.get(attack)?.nom_FR ?? ''];
  const demonic = clawsOfDemonArmour.includes(id) && { NLS_base: 13 };
  return { id, nom_EN, nom_FR, type1: 13, achetable: false, arme: attack, taille: size, ...demonic };
}

const allSizes = [1, 2, 3, 4, 5, 6, 7, 8, 9];

export const naturalWeaponItems: readonly ObjetRow[] = [
  item(3493, 132, MEDIUM),
  ...runs.flatMap(({ first, attacks }) =>
    attacks.flatMap((attack, place) => allSizes.map((size) => item(first + 9 * place + size - 1, attack, size))),
  ),
  ...[...single, ...itemsOfCreatureAttacks].map(([id, attack, size]) => item(id, attack, size)),
];
