/** Spells that give a bonus, a penalty or a protection that grows with the caster level. */

import { powerIds } from '../../../model/ids/powers';
import { bilingual } from '../../../text/language';
import { modCar } from '../../context';
import { half, halfAtLeast1 } from '../../levels/by-level';
import { each } from '../../tables/bonuses';
import { type SpellNote, spellNotes } from './table';

const RING_OF_EARTH_COMMAND = 1693;
const FINAL_REVELATION_BONES = 5113;
const SPIRIT_BOND = 6647;
const SOOTHSAYERS_RAIMENT_DIVINATIONS = 6909;
const GOZ_MASK = 7477;
const BLACKAXE = 7484;

const plus =
  (bonus: (level: number) => number): SpellNote =>
  ({ level }) =>
    `+${bonus(level)}`;

const levelUpTo = (most: number) => plus((level) => Math.min(most, level));
/** A point for some levels, one at least. */
const aPointFor = (levels: number, most: number) =>
  plus((level) => Math.min(most, Math.max(1, Math.floor(level / levels))));
const pointsFor = (levels: number, most: number) => plus((level) => Math.min(most, Math.floor(level / levels)));

const bestMind: SpellNote = ({ c }) =>
  `+${Math.max(0, modCar(c.record.intelligence_temp), modCar(c.record.charisme_temp))}`;

/** Chances of an answer from the gods. */
const chance: SpellNote = ({ level, owns, likeWith, said }) => {
  const own = likeWith(powerIds.automaticWriting)
    ? '90%'
    : `${Math.min(90, 70 + level + (owns(SOOTHSAYERS_RAIMENT_DIVINATIONS) ? 5 : 0))}%`;
  const onTerrains = likeWith(SPIRIT_BOND) ? `, ${said('on one of your favored terrains')}` : '';
  return own + onTerrains + (likeWith(powerIds.wisdomOfTheSpirits) ? ` ${said('and augury elsewhere')}` : '');
};

spellNotes(
  // Untold: 7995
  each([2922, 7995], levelUpTo(15)), // Break Enchantment ...
  each([2989, 3017], levelUpTo(25)), // Vision, Moment of Prescience
  // Untold: 4388
  each([2526, 2657, 2688, 4388], levelUpTo(Number.POSITIVE_INFINITY)), // Dispel Magic, Remove Curse ...
  each([2619, 5644], aPointFor(3, 3)), // Divine Favor, Wrath
  each([2639, 5739], pointsFor(4, 5)), // Magic Vestment, Wrathful Mantle
  each([7959, 7960], pointsFor(3, 5)), // Dance of a Hundred Cuts, Dance of a Thousand Cuts
  each([7651, 7652], bestMind),
  each([3075, 3097, 7406], chance), // Augury, Divination ...
  {
    1036: plus((level) => Math.min(5, 2 + Math.max(0, Math.floor((level - 3) / 3)))), // Barkskin
    1139: pointsFor(5, 2),
    1204: ({ level }) => `-${Math.min(10, half(level))}`, // Untold: 1204
    1516: pointsFor(4, Number.POSITIVE_INFINITY), // Magic Weapon, Greater
    2591: plus((level) => level + 10), // Knock
    2618: plus((level) => Math.min(5, Math.floor(level / 6) + 2)), // Shield of Faith
    2650: pointsFor(3, 6), // Divine Power
    2847: ({ level }) => `res. ${10 * Math.min(3, Math.max(1, Math.floor((level + 1) / 4)))}`, // Resist Energy
    3078: pointsFor(2, 10), // Find Traps
    4466: plus((level) => Math.min(3, Math.floor((level + 5) / 5))), // Untold: 4466
    4749: ({ level }) => `${halfAtLeast1(level)}/-`, // Wave Shield
    5613: ({ level, said }) => `${said('CR')} max ${level}`, // Call Animal
    5802: ({ level, said }) => `${said('Acrobatics')} -${Math.min(10, level)}`, // Shifting Sand
    5805: ({ level, said }) => {
      const bonus = Math.min(5, Math.max(1, Math.floor(level / 3)));
      return `${said('max')} -${bonus}/+${bonus}`;
    }, // Bristle
    7392: ({ level, said }) => `+${Math.min(2, Math.floor(level / 5))}${level >= 15 ? ` ${said('anarchic')}` : ''}`, // Gorum's Armor
    7722: ({ level }) => (level >= 16 ? '+30' : level >= 8 ? '+20' : '+10'), // Acute Senses
    7930: pointsFor(2, 10), // Untold: 7930
  },
);

// Hit dice, hit points and durations

const HIT_DICE: SpellNote = ({ level, said }) => `${2 * level} ${said('HD')}`;

/** Damage that a spell takes away, by points a level up to a level. */
const absorbed =
  (points: number, most: number): SpellNote =>
  ({ level, said }) =>
    `${points * Math.min(most, level)} ${said('dam.')}`;

spellNotes(
  each([2374, 2653, 3005, 3179, 3202], HIT_DICE), // Charm Monster, Mass, Banishment, Control Undead ...
  each([2654, 3207], ({ level, said, isSpellLike, has }) => {
    const details = isSpellLike && has(BLACKAXE) ? `, ${said('see details')}` : '';
    return `${10 * Math.min(15, level)} ${said('hp')}${details}`;
  }),
  each([2642, 7918], absorbed(12, 10)), // Protection from Energy ...
  {
    // Animate Dead
    1205: ({ level, said, owns, likeWith }) =>
      `${2 * (level + (owns(powerIds.undeadMaster) ? 4 : 0))} ${said('HD')}${likeWith(FINAL_REVELATION_BONES) ? `, ${said('no material cost')}` : ''}`,
    2476: ({ level }) => `${Math.min(7, 1 + Math.floor(level / 3))} rd`, // Acid Arrow
    2655: ({ level, said }) => `${10 * Math.min(25, level)} ${said('hp')}`, // Heal, Mass
    2846: absorbed(10, 10), // Protection from Arrows
    2862: ({ level, said, owns }) => `${level + (owns(powerIds.undeadMaster) ? 4 : 0)} ${said('days')}`, // Command Undead
    2896: ({ level, isConstant, isSpellLike, has, language }) => {
      if (isConstant) return '';
      return isSpellLike && has(GOZ_MASK) ? '10 min' : `${2 * level}${bilingual([' hr', ' h'], language)}`;
    }, // Water Breathing
    2897: ({ level, said, likeWith }) =>
      `${10 * Math.min(15, level)} ${said('dam.')}${likeWith(RING_OF_EARTH_COMMAND) ? `, ${said('self only')}` : ''}`, // Stoneskin
    3031: ({ level, said }) => `${level} ${said('HD')}`, // Scintillating Pattern
    3098: ({ level, said }) => `${said('HD')} ${Math.floor(level / 3)}`, // Repel Vermin
    3101: ({ level, said }) => `${said('HD')} ${level}`, // Disrupting Weapon
    3118: ({ level, said }) => `${10 * Math.min(15, level)} ${said('hp')}`, // Harm
    3134: ({ level, said }) => `${10 * level} ${said('dam.')}/rd, ${half(level)} rd`, // Implosion
    5702: ({ level }) => `${Math.min(10, level)} rd`, // Pain Strike
    5749: ({ level, said }) => `${said('immune/no save')} ${level + 4}+/${level - 4}- ${said('HD')}`, // Frozen Note
    5792: absorbed(6, 10), // Draconic Reservoir
    5797: ({ level, said }) => `${5 * Math.min(3, Math.max(1, Math.floor((level + 1) / 4)))} ${said('dam.')}`, // Corruption Resistance
  },
);
