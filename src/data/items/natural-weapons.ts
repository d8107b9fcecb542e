/*
 * Generates the items for natural weapons from tables of attack ids, so that an attack is
 * described once and referred to by each of its items. Runs compute their ids from the place of
 * the attack and the size, while single items state theirs. Both go through one function, which
 * looks up the names in a map of the known attacks and lets a table of exceptions override them.
 * All of this happens while the module loads, so the tables must stand before the exported list.
 */
import { sizes } from '../../model/ids/sizes';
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

/**
 * An attack may also occur in a run. Attack 117 has item 3362 there for size 5, and 4279 here as
 * the Serpent's Fang; the separate id is what allows a different name.
 */
const single: readonly (readonly [id: number, attack: number, size: number])[] = [
  [2690, 107, sizes.medium],
  [2691, 106, sizes.medium],
  [2692, 108, sizes.medium],
  [3102, 115, sizes.medium],
  [3602, 145, sizes.small],
  [3756, 162, sizes.large],
  [3757, 167, sizes.small],
  [3861, 226, sizes.medium],
  [3862, 170, 5],
  [3863, 170, 6],
  [3864, 170, 7],
  [3865, 170, 8],
  [3866, 170, 9],
  [3885, 207, sizes.small],
  [3886, 207, sizes.medium],
  [3888, 209, sizes.small],
  [3889, 209, sizes.medium],
  [3916, 215, sizes.small],
  [3917, 215, sizes.medium],
  [3918, 216, sizes.medium],
  [3928, 176, sizes.large],
  [4088, 216, sizes.medium],
  [4196, 330, sizes.small],
  [4197, 330, sizes.medium],
  // Evolutions
  [4201, 178, sizes.medium],
  [4202, 179, sizes.medium],
  [4203, 180, sizes.medium],
  [4204, 181, sizes.medium],
  [4205, 182, sizes.medium],
  [4206, 183, sizes.medium],
  [4207, 184, sizes.medium],
  [4208, 185, sizes.medium],
  [4209, 186, sizes.medium],
  [4210, 187, sizes.medium],
  [4211, 188, sizes.medium],
  [4212, 217, sizes.medium],
  [4213, 218, sizes.medium],
  [4214, 219, sizes.medium],
  [4215, 220, sizes.medium],
  [4216, 221, sizes.medium],
  [4217, 222, sizes.medium],
  [4218, 173, sizes.medium],
  [4219, 174, sizes.medium],
  [4220, 175, sizes.medium],
  [4221, 224, sizes.medium],
  [4222, 225, sizes.medium],
  [4223, 227, sizes.medium],
  [4224, 228, sizes.medium],
  [4225, 229, sizes.medium],
  [4229, 233, sizes.small],
  [4230, 233, sizes.medium],
  [4263, 177, sizes.huge],
  [4279, 117, sizes.medium],
  // Creatures of one size
  [4710, 116, sizes.medium],
  [4711, 193, sizes.medium],
  [4712, 194, sizes.medium],
  [4713, 195, sizes.medium],
  [4714, 200, sizes.large],
  [4715, 202, sizes.huge],
  [4716, 205, sizes.medium],
  [4717, 213, sizes.small],
  [4718, 214, sizes.small],
  [4719, 240, sizes.large],
  [4720, 243, sizes.small],
  [4721, 246, sizes.large],
  [4722, 264, sizes.large],
  [4723, 304, sizes.medium],
  [4724, 309, sizes.medium],
  [4725, 318, sizes.medium],
  [4726, 329, sizes.small],
  [4727, 329, sizes.medium],
  [4728, 165, sizes.large],
  [4729, 165, sizes.huge],
  [4730, 166, sizes.large],
  [4731, 166, sizes.huge],
  [4950, 205, sizes.large],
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

/**
 * If an id occurs in more than one list, the last entry wins, so attacks of creatures take
 * precedence over those of forms, and these over the general ones.
 */
const attacks = new Map(
  [...naturalAttacks, ...naturalAttacksOfForms, ...naturalAttacksOfCreatures].map((attack) => [attack.id, attack]),
);

/**
 * Takes the item's id, the attack's id and the size, in the order of the tuples above.
 */
function item(id: number, attack: number, size: number): ObjetRow {
  // A name of the item's own goes first, then that of the attack. An attack that is not in the map
  // gives empty names and no error.
  const [nom_EN, nom_FR] = names[id] ?? [attacks.get(attack)?.nom_EN ?? '', attacks.get(attack)?.nom_FR ?? ''];
  // For other ids this is false, and spreading false into an object adds nothing.
  const demonic = clawsOfDemonArmour.includes(id) && { arme_alt_base: 1, NLS_base: 13 };
  // Item 2690 thus becomes attack 107 with a bonus of 1 and caster level 13, and cannot be bought.
  return { id, nom_EN, nom_FR, type1: 13, achetable: false, arme: attack, taille: size, ...demonic };
}

/**
 * Sizes count from 1, which is why the formula for the ids subtracts 1.
 */
const allSizes = [1, 2, 3, 4, 5, 6, 7, 8, 9];

/**
 * In a run, attack 119 stands at place 2, so its item of size 5 is 3358 + 18 + 5 - 1 = 3380.
 * Inserting or reordering attacks would change the ids of those behind them. The first run ends at
 * 3492 and the second begins at 3494, which leaves 3493 for the single item in front. Inside the
 * callback, attacks means the run's list of ids, not the map.
 */
export const naturalWeaponItems: readonly ObjetRow[] = [
  item(3493, 132, sizes.medium),
  ...runs.flatMap(({ first, attacks }) =>
    attacks.flatMap((attack, place) => allSizes.map((size) => item(first + 9 * place + size - 1, attack, size))),
  ),
  ...[...single, ...itemsOfCreatureAttacks].map(([id, attack, size]) => item(id, attack, size)),
];
