/**
 * The roll or number of a spell that grows with the caster level, or two of them: "1d4/10d6". `more` is what a feat adds
 * to the most dice that the spell can have.
 */

import { powerIds } from '../../model/ids/powers';
import { enlevePlM } from '../../text/signs';
import type { Context } from '../context';
import { chgtTaiArme2 } from '../forms/damage-dice';
import { half } from '../levels/by-level';
import { levelIn } from '../levels/level-in';
import { calcDegMainsNuesMoine } from '../levels/progressions';
import { each } from '../tables/bonuses';

type Amount = (level: number, more: number, c: Context) => string;

/** Which of the two class features raise, and whether the raise counts for one roll of the spell only. */
export interface AmountRow {
  readonly amount: Amount;
  readonly raised: readonly [first: boolean, second: boolean];
  readonly once: boolean;
}

const rows = new Map<number, AmountRow>();

function amounts(
  raised: AmountRow['raised'],
  once: boolean,
  ...tables: readonly Readonly<Record<number, Amount | string>>[]
): void {
  for (const [id, amount] of tables.flatMap((table) => Object.entries(table))) {
    if (rows.has(Number(id))) throw new Error(`two amounts for spell ${id}`);
    rows.set(Number(id), { amount: typeof amount === 'string' ? () => amount : amount, raised, once });
  }
}

export const amountRow = (spell: number) => rows.get(spell);

/** A die a level, or one for several levels: `dice(10, 6)` is 1d6 a level, at most 10d6. */
function dice(most: number, sides: number, levelsPerDie = 1): Amount {
  return (level, more) => `${Math.min(most + more, Math.floor(level / levelsPerDie))}d${sides}`;
}

/** The same from the first level on. */
function diceFromStart(most: number, sides: number, levelsPerDie: number): Amount {
  return (level, more) => `${Math.min(most + more, Math.max(1, Math.floor(level / levelsPerDie)))}d${sides}`;
}

/** Dice with a point a level: `plus('1d8', 5)` is 1d8+1 a level, at most 1d8+5. */
function plus(rolled: string, most = Number.POSITIVE_INFINITY, levelsPerPoint = 1): Amount {
  return (level) => `${rolled}+${Math.min(most, Math.floor(level / levelsPerPoint))}`;
}

const both =
  (first: Amount | string, second: Amount | string): Amount =>
  (...given) =>
    [first, second].map((amount) => (typeof amount === 'string' ? amount : amount(...given))).join('/');

const casterLevel: Amount = (level) => String(level);
const FIRST = [true, false] as const;
const SECOND = [false, true] as const;
const BOTH = [true, true] as const;
const NEITHER = [false, false] as const;

amounts(
  FIRST,
  false,
  // Untold: 4859
  each([1133, 4859, 5636], dice(5, 6)), // Shocking Grasp ...
  // Untold: 6219
  each([2548, 2881, 2852, 6219], dice(10, 6)), // Lightning Bolt, Fireball, Shatter ...
  each([5815], dice(12, 6)),
  each([2950, 2965, 2662, 2671, 5810, 7913, 7987], dice(15, 6)), // Blight, Freezing Sphere, Cone of Cold, Flame Strike ...
  each([2994, 3132, 2392, 1079, 7398, 7957], dice(20, 6)), // Delayed Blast Fireball, Fire Storm, Horrid Wilting ...
  each([1132, 5646], diceFromStart(5, 6, 2)), // Confess ...
  each([2365, 2386], diceFromStart(5, 8, 2)), // Holy Smite, Unholy Blight
  each([1136, 1147], dice(5, 4)), // Burning Hands ...
  each([2971, 2972], dice(20, 4)), // Undeath to Death, Circle of Death
  // Untold: 4400 7932
  each([2393, 4400, 7932], '10d6'), // Destruction ...
  each([5651, 7397], plus('1d6', 15)),
  each([3006, 4399], plus('3d6')), // Finger of Death ...
  each([5833, 6222, 8046], casterLevel),
  {
    2336: plus('1d6', 5), // Produce Flame
    2573: dice(10, 6, 2), // Vampiric Touch
    2898: plus('1d4', 20), // Fire Trap
    2906: both('5d6', dice(15, 6)), // Shout
    3066: plus('1d8', 5), // Inflict Light Wounds
    3076: plus('2d8', 10), // Inflict Moderate Wounds
    3086: plus('3d8', 15), // Inflict Serious Wounds
    3090: dice(5, 8, 2), // Glyph of Warding
    3096: plus('4d8', 20), // Inflict Critical Wounds
    3102: plus('1d8', 25), // Inflict Light Wounds, Mass
    3113: plus('2d8', 30), // Inflict Moderate Wounds, Mass
    3116: dice(10, 8, 2), // Glyph of Warding, Greater
    3124: plus('3d8', 35), // Inflict Serious Wounds, Mass
    3129: plus('4d8', 40), // Inflict Critical Wounds, Mass
    4396: '2d4', // Rod of Lordly Might [Draining Touch]
    4562: dice(20, 8), // Stormbolts
    5036: both('3d6', (level) => `${half(level)}d6`), // Geyser
    5041: plus('4d6'), // Sirocco
    5665: dice(10, 8), // Detonate
    5711: (level) => `${half(level)}d6`, // Blaze of Glory
    5755: plus('2d8', 15), // Cast Out
    5819: dice(5, 8), // Thundering Drums
    7938: '4d6', // Frigid Touch
    7962: dice(6, 6, 2), // Defensive Shock
    8039: dice(10, 4), // Force Punch
    8128: '3d6', // Untold: 8128
    7921: (_, __, c) => enlevePlM(`1d4+${c.modifier('force')}`), // Untold: 7921
    8000: (_, __, c) => enlevePlM(`1d8+${c.modifier('sagesse')}`),
    1151: unarmedStrike,
  },
);

amounts(
  FIRST,
  true,
  each([2905, 7923], plus('1d6', 15)), // Fire Shield ...
  each([2907, 8019], plus('2d6', 20)), // Wall of Fire ...
  each([2609, 5694], '4d6'), // Scorching Ray ...
  {
    1138: '1d4+1', // Magic Missile
    2602: plus('1d6'), // Wall of Ice
    2660: dice(15, 6), // Blade Barrier
    2996: '4d6+3', // Mage's Sword
    3026: '1d8+11', // Clenched Fist
    3049: '2d6+12', // Crushing Hand
    3074: plus('1d8', 5, 3), // Spiritual Weapon
    3182: plus('3d6', 15), // Rusting Grasp
    5609: plus('1d10', 5, 3), // Spiritual Ally
    7947: '2d6', // Chord of Shards
    7977: '1d6', // Eruptive Pustules
    8017: plus('1d6'), // Untold: 8017
    8021: both('5d6', '1d6'), // Polar Midnight
  },
);

amounts(SECOND, false, {
  3027: both('1d4', dice(25, 6)), // Polar Ray
  5760: both(plus('2d8', 20), dice(10, 6)), // Pillar of Life
});

amounts(BOTH, true, {
  3192: both(dice(20, 4), plus('1d8')), // Fire Seeds
  3198: both('4d6', dice(20, 6)), // Sunbeam
  8025: both('5d6', '10d6'), // Untold: 8025
});

amounts(
  BOTH,
  false,
  // Order's Wrath, Chaos Hammer, Searing Light ...
  each([2610, 2613, 2669, 5789, 7929, 7971, 7983, 8006], both(dice(5, 8, 2), dice(10, 6))),
  each([7990, 7991], both(plus('1d6'), '1d6+2')),
  {
    2977: both((level, more) => `${2 * Math.min(20 + more, level)}d6`, '5d6'), // Disintegrate
    3024: both('10d6', dice(20, 6)), // Shout, Greater
    3025: both('6d6', dice(25, 6)), // Sunburst
    3104: both(plus('12d6'), plus('3d6')), // Slay Living
    4559: both('20d6', '10d6'), // Clashing Rocks
    5830: both((level) => String(10 * level), plus('5d6')), // Phantasmal Revenge
    7949: both(dice(15, 4), dice(15, 6)), // Corrosive Consumption
    7976: both(dice(20, 6), dice(10, 6, 2)), // Caustic Eruption
    8002: both(dice(15, 6), (level) => `${Math.min(7, half(level))}d6`), // Acidic Spray
  },
);

amounts(NEITHER, false, {
  1161: plus('1d6', 5, 2), // Ray of Enfeeblement
  1179: plus('1d6', 5, 2), // Touch of Gracelessness
  2547: plus('1d4', undefined, 3), // Mirror Image
  2691: '1d4+6', // Spell Turning
  2865: plus('1d10', 10), // False Life
  2867: dice(5, 6), // Make Whole
  2926: plus('1d4'), // Prying Eyes
  3018: plus('1d4'), // Prying Eyes, Greater
  3110: plus('5d8', 25), // Breath of Life
  3115: plus('1d8', 10, 2), // Heroes' Feast
  3127: plus('4d8', 35), // Regenerate
  3150: plus('2d4'), // Calm Animals
  5632: plus('1d8', 10), // Blessing of Courage and Life
  5773: plus('4d8', 25), // Cleanse
  5781: plus('1d10', 5), // Rejuvenate Eidolon, Lesser
  5782: plus('3d10', 10), // Rejuvenate Eidolon
  5783: plus('5d10', 20), // Rejuvenate Eidolon, Greater
  5824: plus('4d8', 25), // Resurgent Transformation
  7911: dice(5, 4, 4), // Untold: 7911
});

// Healing

const ENHANCED_CURES = 5180;
const GENTLE_HEALER = 6837;

/** The cure spells: their dice, and the most that the caster level adds. */
const cures: Readonly<Record<number, readonly [rolled: string, most: number]>> = {
  2356: ['1d8', 5], // Cure Light Wounds
  2363: ['2d8', 10], // Cure Moderate Wounds
  2358: ['3d8', 15], // Cure Serious Wounds
  2360: ['4d8', 20], // Cure Critical Wounds
  2361: ['1d8', 25], // Cure Light Wounds, Mass
  2362: ['2d8', 30], // Cure Moderate Wounds, Mass
  2357: ['3d8', 35], // Cure Serious Wounds, Mass
  2359: ['4d8', 40], // Cure Critical Wounds, Mass
};

export const isCure = (spell: number) => spell in cures;

/** What a cure heals at a caster level, with the healer's own powers. */
export function cured(spell: number, level: number, owns: (power: number) => boolean): string {
  const [rolled, most] = cures[spell];
  const bonus = Math.min(owns(ENHANCED_CURES) ? 99 : most, level);
  return `${rolled}+${bonus + (owns(GENTLE_HEALER) ? 2 : 0)}`;
}

// Amounts that follow the caster's own abilities

const untrainedFist = '1d3';

function unarmedStrike(_level: number, _more: number, c: Context): string {
  const level = levelIn('monk', c.record) + (c.has(powerIds.monksRobe) ? 5 : 0);
  const rolled = level > 0 ? calcDegMainsNuesMoine(level) : untrainedFist;
  const { typ_taille: size, typ_taille_temp: sizeNow } = c.record;
  return chgtTaiArme2(rolled, sizeNow - size, size);
}
