/**
 * Attacks that spells and powers in effect give. They are numbered in this order, among those in effect.
 */

import { powerIds } from '../../model/ids/powers';
import type { AttackCode } from '../../text/attack-code';
import { givenAttack, melee, natural, ranged } from '../../text/given-attack';
import { getValSlCode } from '../../text/numbered-codes';
import type { Context } from '../context';
import { bySize } from './automatic-attacks';

const DIVINE_VESSEL = 5778;

interface Spell {
  power: number;
  holds?: (c: Context) => boolean;
  attack: (c: Context) => AttackCode | undefined;
}

const sizeOf = (c: Context) => c.record.typ_taille;

/** Natural weapons are items that follow each other by size. */
const grown =
  (...families: number[]) =>
  (c: Context) =>
    natural(...families.map((family) => ({ item: family + sizeOf(c) })));

const feralMutagens: readonly number[] = [powerIds.feralMutagen, powerIds.feralMutagenOfMasterChymist];

/** A shaman's totem changes all of its body when this was chosen. */
const wholeBody = '2';
const totem = (power: number, ...families: number[]): Spell => ({
  power,
  holds: (c) => c.variable(power) === wholeBody,
  attack: grown(...families),
});

/** A weapon of magic that counts as a natural attack. */
const touch = (item: number) => melee(item, { naturalAttacks: 1 });

/** What was chosen stands behind the level, "9/3". */
const chosen = (c: Context, power: number) => getValSlCode(c.variable(power), 2) || 0;

const vesselWeapons: readonly (number | undefined)[] = [3402, 3638, 3638, 3366];

const spells: readonly Spell[] = [
  {
    power: 4940, // Mutagen
    holds: (c) => feralMutagens.some((power) => c.owns(power)),
    attack: (c) => natural({ item: bySize(c, 3406, 3407) }, { item: bySize(c, 3379, 3380) }),
  },
  { power: 5764, attack: grown(3357, 3366) }, // Moonstruck
  totem(6240, 3393, 3438), // Totem Transformation: eagle, lion, wolf, bear, serpent
  totem(6241, 3393, 3366),
  totem(6242, 3393),
  totem(6243, 3357, 3366),
  totem(6244, 3393),
  {
    power: 5726, // Light Lance
    attack: (c) => givenAttack([{ item: 4233 + sizeOf(c), hands: 2 }], { hands: 2 }),
  },
  { power: 5037, attack: grown(3411) }, // Fluid Form
  { power: 5622, attack: (c) => natural({ item: bySize(c, 4229, 4230) }) }, // Aspect of the Stag
  // Run: 4232-4235
  { power: 5640, attack: (c) => touch(4232 + chosen(c, powerIds.elementalTouch)) }, // Elemental Touch
  {
    power: 5778, // Divine Vessel
    attack: (c) => {
      const family = vesselWeapons[chosen(c, DIVINE_VESSEL)];
      return family === undefined ? undefined : touch(family + sizeOf(c));
    },
  },
  { power: 5770, attack: () => touch(3918) }, // Shadow Projection
  { power: 2996, attack: () => melee(3872) }, // Mage's Sword
  { power: 3026, attack: () => melee(3873) }, // Clenched Fist
  { power: 3074, attack: () => melee(3867) }, // Spiritual Weapon
  { power: 5724, attack: () => melee(4236) }, // Twilight Knife
  { power: 5609, attack: () => melee(4228) }, // Spiritual Ally
  { power: 3072, attack: () => ranged(3874) }, // Magic Stone
  { power: 5635, attack: () => ranged(4231) }, // Firebrand
  { power: 3170, attack: () => melee(3868) }, // Flame Blade
  { power: 1150, attack: (c) => melee(bySize(c, 3940, 3939)) }, // Icicle Dagger
];

/** The n-th of these attacks, counted from 1. */
export function genAutoSortAtt(c: Context, n: number): AttackCode | undefined {
  return spells.filter(({ power, holds }) => c.has(power) && (holds?.(c) ?? true))[n - 1]?.attack(c);
}
