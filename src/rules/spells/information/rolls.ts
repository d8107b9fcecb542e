/** Spells that deal damage, heal, or roll for something else. */

import { deNb } from '../../../text/dice';
import { bilingual } from '../../../text/language';
import { half } from '../../levels/by-level';
import { each } from '../../tables/bonuses';
import { type SpellNote, spellNotes } from './table';

/**
 * The four powers are not tested alike: this one and DETERMINATION_ARMOR go through likeWith(),
 * for which holding the power is enough, while the axe and the shield must pass has().
 */
const RING_OF_SPELL_TURNING = 1696;
const DETERMINATION_ARMOR = 6924;
const UNDERCUTTING_AXE = 6949;
const SHIELD_OF_ARODEN = 7482;

/**
 * When the variable has no roll, amount is the caster level as text, so an empty roll at level 7
 * reads "7 dam.".
 */
const DAMAGE: SpellNote = ({ amount, said }) => `${amount} ${said('dam.')}`;
const HIT_POINTS: SpellNote = ({ amount, said }) => `${amount} ${said('hp')}`;

/**
 * feet() brings its own unit, while length() gives the bare number because the words after it name
 * the unit. Level 12 gives a wall of 240 feet and a ring of 30.
 */
const wallAndRing: SpellNote = ({ amount, said, feet, length, level }) => {
  const wall = said('wall - ') + feet(20 * level);
  return `${amount} ${said('dam.')}, ${wall}, ${said('ring - ')}${length(5 * half(level))} ${said('ft radius')}`;
};

/**
 * Only the Perception bonus is capped, not the number of eyes. At level 18, eyes(15) tells +15 and
 * eyes(25) tells +18.
 */
const eyes =
  (most: number): SpellNote =>
  ({ amount, said, level }) =>
    `${amount} ${said('eyes')}, Perception +${Math.min(most, level)}`;

spellNotes(
  each(
    [
      1132, 1133, 1147, 1151, 2365, 2386, 2392, 2548, 2610, 2613, 2669, 2671, 2662, 2881, 2898, 2950, 2965, 2977, 2994,
      3024, 3025, 3090, 3104, 3116, 3182, 3192, 4396, 4559, 4562, 5041, 5646, 5665, 5789, 5815, 5819, 5830, 5833, 7398,
      // Untold: 7921 7932
      5609, 5651, 7957, 8002, 7913, 7921, 7923, 7929, 7932, 7938, 7947, 7962, 7971, 7976, 7977, 7983, 7987, 8006,
    ],
    DAMAGE,
  ),
  each(
    // Untold: 4859
    [2356, 2358, 2360, 2363, 2867, 3066, 3076, 3086, 3096, 3127, 4859, 5632, 5773, 5781, 5782, 5783, 5824],
    HIT_POINTS,
  ),
  // Cures and inflictions of many
  each(
    [2357, 2359, 2361, 2362, 3102, 3113, 3124, 3129],
    ({ amount, level, said }) => `${amount} ${said('hp')}, ${level} ${said('targets')}`,
  ),
  each([2971, 2972, 3150], ({ amount, said }) => `${amount} ${said('HD')}`), // Undeath to Death, Circle of Death ...
  each([2660, 2907, 8019], wallAndRing), // Blade Barrier, Wall of Fire ...
  each([3006, 2393, 4399], ({ amount, level }) => `${10 * level}/${amount}`), // Finger of Death, Destruction ...
  {
    // The added text needs a spell-like listing as well as the axe's power; among the spells of a
    // class, the same creature sees only the Strength part.
    1161: ({ amount, said, isSpellLike, has }) => {
      // Undercutting Axe
      const byAxe = isSpellLike && has(UNDERCUTTING_AXE);
      const after = `, ${said('swift action after a successful hit with the undercutting axe')}, 7 rd`;
      return `${amount} ${said('Str')}${byAxe ? after : ''}`;
    }, // Ray of Enfeeblement
    1179: ({ amount, said }) => `${amount} ${said('Dex')}`, // Touch of Gracelessness
    2336: ({ amount, level, said }) => `${amount} ${said('dam.')}, ${level} min`, // Produce Flame
    // The limit is told as words and is not applied to amount.
    2547: ({ amount }) => `${amount} doubles, max 8`, // Mirror Image
    2573: ({ amount, said }) => `${amount} ${said('dam.')}/${said('hp')}`, // Vampiric Touch
    // With the ring's power, the fixed 9 replaces the amount, whatever the caster level.
    2691: ({ amount, said, likeWith }) => `${likeWith(RING_OF_SPELL_TURNING) ? 9 : amount} ${said('levels')}`, // Spell Turning
    2865: ({ amount, said }) => `${amount} ${said('temporary hp')}`, // False Life
    2905: ({ amount, said, isSpellLike, has }) =>
      `${amount} ${said('dam.')}${isSpellLike && has(SHIELD_OF_ARODEN) ? said(' fire and holy, warm shield') : ''}`, // Fire Shield
    // Both rolls come from one amount split at the slash: "5d6/10d6" gives 5d6 and 10d6. Without a
    // slash the second repeats the first. Unlike amount, they do not fall back to the level, so an
    // empty roll leaves both empty.
    2906: ({ first, second, said }) =>
      `${first} ${said('dam.')}, ${said('crystalline creature')} ${second} ${said('dam.')}`, // Shout
    2926: eyes(15), // Prying Eyes
    3018: eyes(25), // Prying Eyes, Greater
    // The stored order is turned round: the second roll is the damage and the first the Dexterity
    // part.
    3027: ({ first, second, said }) => `${second} ${said('dam.')} ${said('and')} ${first} Dex`, // Polar Ray
    3110: ({ amount, said, likeWith }) =>
      `${likeWith(DETERMINATION_ARMOR) ? `${said('when you reach 0 or fewer hp')}, ` : ''}${amount} ${said('hp')}`, // Breath of Life
    4400: ({ amount, said }) => `${amount}, ${said('range: 100 ft')}`, // Untold: 4400
    // Geyser
    5036: ({ first, second, level, said, language, length }) => {
      // The number is put through length() once and then used in both sentences, each of which
      // writes its own unit. At level 10 the input is 25 feet.
      const radius = length(5 * half(level));
      const area = bilingual([`${radius}-ft emanation`, `&eacute;manation de ${radius} m`], language);
      return `${first} ${said('fire')} ${said('and')} ${second} ${said('dam.')}, ${area}`;
    },
    5160: ({ first, second }) => `${first}, ${second}/${deNb(second)}d8`, // Wings of Air
    // Burst Bonds
    5636: ({ amount, level, said }) =>
      `${amount} ${said('dam.')}, +${Math.min(5, level)} ${said('CMB')}/+${Math.min(5, half(level))} ${said('saving throw')}`,
    5711: ({ amount, said }) => `${amount} ${said('hp')}/${said('dam.')}`, // Blaze of Glory
    5760: ({ first, second, said }) => `${first} ${said('hp')}/${second} ${said('dam.')}`, // Pillar of Life
    5810: ({ amount, level, said }) => `${amount} ${said('dam.')}, ${level} ${said('squares')}`, // Fire Snake
    // A target needs three full levels: level 10 gives 3, and a level below 3 gives 0.
    6219: (
      { amount, level, said, counted }, // Untold: 6219
    ) => `${counted(Math.floor(level / 3), 'target')}, ${amount} ${said('dam.')}`,
    // Icy Prison
    6222: ({ amount, level, said }) =>
      `${amount} ${said('dam.')}, ${3 * level} ${said('hp')}, ${said('break DC')} ${15 + level}`,
    7397: ({ amount, said }) => `${amount} ${said('fire')}`, // Shield of the Dawnflower
    // No roll is used: level 8 gives 40, and the cap of 50 is reached at level 10.
    7650: ({ level, said }) => `${Math.min(50, 5 * level)} ${said('hp')}`, // Untold: 7650
    7911: ({ amount }) => `${amount}%`, // Untold: 7911
    // The cap applies to the first number only: at level 18 it is 15, followed by the roll as it
    // stands.
    7949: ({ amount, level, said }) => `${Math.min(15, level)}/${amount} ${said('dam.')}`, // Corrosive Consumption
    7958: ({ level, said }) => `${3 * level} ${said('hp')}`, // Ice Crystal Teleport
    8000: ({ amount, level, said }) => `${level} questions, ${amount} ${said('dam.')}`,
    8021: ({ first, second, said }) => `${first} ${said('dam.')}, ${second} Dex`, // Polar Midnight
    // The first roll is told twice, so an amount of two parts fills three places. A third part in
    // the amount would be dropped, because the split keeps two.
    8025: ({ first, second, said }) => `${first}/${first}/${second} ${said('dam.')}`, // Untold: 8025
    // The distance is 5 feet for each half level, so level 10 gives 25, without an upper limit.
    8039: ({ amount, level, said, feet }) => `${amount} ${said('dam.')}, ${feet(5 * half(level))}`, // Force Punch
    // Icy Prison, Mass
    8046: ({ amount, level, said }) =>
      `${level} ${said('creature')}s, ${amount} ${said('dam.')}, ${3 * level} ${said('hp')}, ${said('break DC')} ${15 + level}`,
  },
);
