import { archetypeIds } from '../../model/ids/archetypes';
import { powerIds } from '../../model/ids/powers';
import type { Context } from '../context';
import { half, halfAtLeast1, saveDC } from '../levels/by-level';
import { findNivArch } from '../levels/class-levels';
import { levelIn } from '../levels/level-in';
import { calcNivAttSour } from '../levels/option-levels';
import { each } from '../tables/bonuses';
import {
  atLeast,
  favouredClassBonus,
  favouredClassChoices,
  gained,
  growsWithClass,
  level,
  levelForFeature,
  times,
} from '../tables/growth';
import { variables } from '../tables/variables';

const barbarian = growsWithClass('barbarian');
const fighter = growsWithClass('fighter');
const cavalier = growsWithClass('cavalier');
const ranger = growsWithClass('ranger');
const rogue = growsWithClass('rogue');

variables(
  {
    1264: barbarian(level), // Keen Senses
    1248: barbarian(gained(3, 6)), // Naked Courage
    // Trap Sense
    1213: (c, id) => {
      const levels = [
        levelForFeature(c, id, 'barbarian'),
        levelForFeature(c, id, 'rogue'),
        findNivArch(c.record, archetypeIds.sandman),
      ];
      return levels.reduce((sum, level) => sum + Math.floor(level / 3), favouredClassBonus(c, 'sensPieges'));
    },
    // Improved Uncanny Dodge
    1214: (c, id) =>
      levelForFeature(c, id, 'barbarian', 'rogue') +
      levelIn('assassin', c.record) +
      levelIn('shadowdancer', c.record) +
      levelIn('stalwartDefender', c.record),
  },
  each([1253, 1263], barbarian(gained(3, 3))), // Elemental Fury, Sixth Sense
  each([1252, 1257, 1258], barbarian(gained(6, 3))), // Battle Scavenger, Extreme Endurance
  each([1251, 1256], barbarian(halfAtLeast1)), // Destructive, Invulnerability
  each([1215, 1249], barbarian(gained(7, 3))), // Damage Reduction, Natural Toughness
);

const SASH_OF_THE_WAR_CHAMPION = 7098;

variables(
  {
    3381: fighter((level, c) => gained(2, 4)(level + (c.has(SASH_OF_THE_WAR_CHAMPION) ? 4 : 0))), // Bravery
    6500: fighter(gained(5, 4)), // Ready Pike
    7367: fighter(gained(3, 4)), // Defensive Parry
    6494: fighter(gained(11, 4)), // Relentless Steed
    6472: fighter(gained(13, 3)), // Deadly Critical
    8145: (c) =>
      Math.max(1, c.permanentModifier('sagesse')) +
      Math.floor(favouredClassChoices(c.master, 'gunslinger', 'human') / 4), // Grit
  },
  each([6445, 6470], fighter(gained(5, 5))), // Fleet Footed, Reliable Strike
  each([6400, 6410, 6477, 7384], fighter(gained(5, 4))), // Crossbow Expert, Expert Archer, Polearm Training, Strong Swing
);

const EXTRA_TACTICS = 5589;

/** Battle heralds go on with what cavaliers do. */
const cavalierAndHerald = (c: Context) => levelIn('cavalier', c.record) + levelIn('battleHerald', c.record);

const tacticsPerDay = cavalier((level, c) => {
  const counted = c.owns(powerIds.voiceOfAuthority) ? cavalierAndHerald(c) : level;
  return 1 + Math.floor(counted / 5) + c.timesOwned(EXTRA_TACTICS);
});

function bannerBonus(c: Context): number {
  const chosen = Math.floor(favouredClassChoices(c.master, 'cavalier', 'human') / 4);
  return gained(0, 5)(cavalierAndHerald(c)) + chosen;
}

variables(
  each([46, 4957, 4958], tacticsPerDay), // Tactician
  each([4997, 5005], bannerBonus), // Banner
  each([4975, 4996], cavalier(half)), // Giant Slayer, Expert Trainer
  {
    42: cavalier(atLeast(1, gained(1, 3))), // Challenge
    4960: cavalier(gained(2, 4)), // Resolute
    4984: cavalier(gained(2, 6)), // Aid Allies
    4969: cavalier(gained(8, 4)), // For the Faith
  },
);

const EXTRA_RANGER_TRAP = 7877;

variables({
  6624: ranger(gained(3, 5)), // Shifter's Blessing
  6639: ranger(gained(1, 3)), // Ranger's Focus
  6647: ranger(gained(4, 4)), // Spirit Bond
  6641: ranger(gained(9, 5)), // Ranger's Luck
  6642: ranger(gained(11, 8)), // Inspired Moment
  6645: ranger(times(10, level)), // Adaptation
  // Track
  34: (c, id) => Math.max(1, half(levelForFeature(c, id, 'ranger', 'inquisitor', 'hunter'))),
  // Ranger Trap
  7705: ranger((level, c) => {
    const wisdom = c.permanentModifier('sagesse');
    return (level > 0 ? half(level) + wisdom : Math.max(1, wisdom)) + 2 * c.timesOwned(EXTRA_RANGER_TRAP);
  }),
  // Hunter's Tricks, also of a hunter's companion
  4692: (c) => {
    const level = c.slot.kind === 'companion' ? levelIn('hunter', c.master) : levelIn('ranger', c.record);
    return c.permanentModifier('sagesse') + half(level);
  },
});

const MURDERERS_BLACKCLOTH = 6911;

variables(
  {
    35: (c) => calcNivAttSour(c.record), // Sneak Attack
    3995: (c) => `+${calcNivAttSour(c.record) + (c.has(MURDERERS_BLACKCLOTH) ? 1 : 0)}`, // Bleeding Attack
    // Trapfinding
    36: (c, id) => {
      const ranger = Math.max(
        findNivArch(c.record, archetypeIds.trapper),
        findNivArch(c.record, archetypeIds.urbanRanger),
      );
      return halfAtLeast1(levelForFeature(c, id, 'rogue') + ranger);
    },
    6713: rogue(times(10, gained(3, 3))), // Deadly Range
    6676: rogue((level, c) => `${c.said('CR')} max ${half(level)}`), // Quick Trapsmith
  },
  each([3994, 4779], rogue(saveDC('intelligence'))), // Master Strike, Master Hunter
  each([6697, 6699, 6705], rogue(gained(3, 3))), // Second Chance, Daring, Rake's Smile
  each([6706, 6708, 6715], rogue(halfAtLeast1)), // Master Poisoner, Skilled Liar, Brutal Beating
  each([6656, 6659, 6661, 6667, 6668], rogue(gained(0, 5))), // Peerless Maneuver, Honeyed Words, Charmer ...
);
