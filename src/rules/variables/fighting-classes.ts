import { levelIn } from '../bonuses/levels';
import { each } from '../bonuses/table';
import type { Context } from '../context';
import { findNivArch } from '../levels/class-levels';
import { calcNivAttSour } from '../levels/option-levels';
import {
  atLeast,
  favouredClassBonus,
  favouredClassBonuses,
  favouredClassChoices,
  gained,
  growsWithClass,
  half,
  level,
  levelForFeature,
  saveDC,
  times,
} from './growth';
import { variables } from './table';
import { said } from './words';

const barbarian = growsWithClass('barbarian');
const fighter = growsWithClass('fighter');
const monk = growsWithClass('monk');
const paladin = growsWithClass('paladin');
const antipaladin = growsWithClass('antipaladin');
const cavalier = growsWithClass('cavalier');
const ranger = growsWithClass('ranger');
const rogue = growsWithClass('rogue');

/** Archetypes that share features with other classes. */
const hospitaler = 17;
const sandman = 24;
const sacredServant = 66;
const trapper = 89;

variables(
  {
    1264: barbarian(level), // Keen Senses
    1248: barbarian(gained(3, 6)), // Naked Courage
    // Trap Sense
    1213: (c, id) => {
      const levels = [levelForFeature(c, 'barbarian', id), levelForFeature(c, 'rogue', id)];
      const steps = [...levels, findNivArch(c.record, sandman)].map((reached) => Math.floor(reached / 3));
      return steps[0] + steps[1] + steps[2] + favouredClassBonus(c, 'sensPieges');
    },
    // Improved Uncanny Dodge
    1214: (c, id) =>
      levelForFeature(c, 'barbarian', id) +
      levelForFeature(c, 'rogue', id) +
      levelIn('shadowdancer', c.record) +
      levelIn('stalwartDefender', c.record),
  },
  each([1253, 1263], barbarian(gained(3, 3))), // Elemental Fury, Sixth Sense
  each([1252, 1257, 1258], barbarian(gained(6, 3))), // Battle Scavenger, Extreme Endurance
  each([1251, 1256], barbarian(atLeast(1, half))), // Destructive, Invulnerability
  each([1215, 1249], barbarian(gained(7, 3))), // Damage Reduction, Natural Toughness
);

const sashOfTheWarChampion = 7098;

variables(
  {
    3381: fighter((reached, c) => gained(2, 4)(reached + (c.owns(sashOfTheWarChampion) ? 4 : 0))), // Bravery
    6500: fighter(gained(2, 4)), // Ready Pike
    7367: fighter(gained(3, 4)), // Defensive Parry
    6494: fighter(gained(11, 4)), // Relentless Steed
    6471: fighter(gained(13, 3)), // Mirror Move
  },
  each([6445, 6470], fighter(gained(5, 5))), // Fleet Footed, Reliable Strike
  each([6400, 6410, 6477, 7384], fighter(gained(5, 4))), // Crossbow Expert, Expert Archer, Polearm Training, Strong Swing
);

/** Monks learn these strikes faster than others, who count a quarter of their other levels. */
const strikesPerDay = monk((reached, c) => reached + Math.floor((c.level - reached) / 4));

const monksRobe = 2020;
const kiNecklace = 7119;
const extraKi = 1397;
const moreStunningFists = 5321;
const pinned = 1281;
const helpless = 1294;
const noShield = 12;

const lightlyLoaded = ({ record }: Context) => record.charge_transportee <= 1 && record.typ_armure_portee === 0;

variables(
  each([3624, 6566, 6567, 6587, 6596, 6601], monk(level)), // Wholeness of Body, Ki Sacrifice, True Sacrifice ...
  each(
    [5439, 5492],
    monk((reached) => Math.min(50, 5 * half(reached))),
  ), // Spider Step, Cloud Step
  each([5430, 5506, 5597], strikesPerDay), // Perfect Strike, Elemental Fist, Touch of Serenity
  {
    3618: monk(times(10, half)), // Slow Fall
    6560: monk(atLeast(1, gained(3, 2))), // Drunken Ki
    // Stunning Fist
    1491: (c, id) => {
      const options =
        favouredClassChoices(c.master, 'monk', 'halfOrc') + favouredClassChoices(c.master, 'monk', 'halfling');
      return strikesPerDay(c, id) + (c.owns(moreStunningFists) ? half(options) : 0) + (c.has(monksRobe) ? 1 : 0);
    },
    // AC Bonus
    3613: monk((reached, c) => {
      const isFree = c.record.objets_equipes_bouclier === noShield && !c.has(pinned) && !c.has(helpless);
      return isFree && lightlyLoaded(c) ? c.modifier('sagesse') + Math.floor(reached / 4) : 0;
    }),
    3614: monk((reached, c) => (lightlyLoaded(c) ? 10 * Math.floor(reached / 3) : 0)), // Fast Movement
    // Ki Pool
    3617: monk((reached, c) => {
      const counted = reached + (c.has(kiNecklace) ? 4 : 0);
      const [first, second] = favouredClassBonuses(c, 'nbKi').map((bonus) => Math.floor(bonus / 4));
      return c.modifier('sagesse') + (counted < 4 ? 0 : half(counted)) + 2 * c.timesOwned(extraKi) + first + second;
    }),
  },
);

/** Auras reach farther with what the class offers to half-elves. */
const auraOf = (feet: number, classe: 'paladin' | 'antipaladin') => (c: Context) =>
  feet + 5 * Math.floor(favouredClassChoices(c.master, classe, 'halfElf') / 5);

const ultimateResolve = 7892;
const silverSmiteBracelet = 7159;
const graceOfTheChampion = 7900;
const halfCelestial = 2343;
const celestialCreature = 2338;

function smite(c: Context): number {
  const reached = levelIn('paladin', c.record) + (c.has(silverSmiteBracelet) ? 4 : 0);
  const isSlower = [hospitaler, sacredServant].some((archetype) => findNivArch(c.record, archetype) > 0);
  const isCelestial = c.owns(celestialCreature) || c.owns(halfCelestial);
  return gained(1, isSlower ? 6 : 3)(reached) + (isCelestial ? 1 : 0);
}

const extraLayOnHands = 1395;
const extraChannel = 1331;
const channelEnergy = [31, 32];

/** Uses of a touch that heals or harms. Extra Channel counts for it only without energy to channel. */
function touches(reached: number, c: Context): number {
  const takesExtraChannel = c.owns(extraChannel) && !channelEnergy.some((power) => c.owns(power));
  const extra = 2 * c.timesOwned(extraLayOnHands) + (takesExtraChannel ? 4 : 0);
  return c.permanentModifier('charisme') + half(reached) + extra;
}

const powerOfFaith = 6614;
const bondWithLayOnHands = 6622;

variables(
  each([3656, 3657, 6619], paladin(gained(5, 4))), // Divine Bond
  each([3635, 3680, 3682, 3683, 6604, 7738, 7752], auraOf(10, 'paladin')), // Auras of Courage, Justice, Faith ...
  {
    3678: (c) => auraOf(10, 'paladin')(c) + (c.owns(ultimateResolve) ? 10 : 0), // Aura of Resolve
    7743: auraOf(20, 'paladin'), // Anchoring Aura
    7747: paladin(gained(1, 3)), // Loyal Oath
    6615: paladin(atLeast(0, gained(14, 3))), // Shining Light
    27: (c) => Math.max(smite(c), c.has(graceOfTheChampion) ? 1 : 0), // Smite Evil
    7719: smite, // Smite Chaos
    // Lay on Hands
    3634: paladin((reached, c) => {
      if (c.has(graceOfTheChampion)) return 1;
      const faith = c.owns(powerOfFaith) ? Math.floor(reached / 4) : 0;
      return (
        touches(reached, c) + faith + (c.has(bondWithLayOnHands) ? Number(c.variable(bondWithLayOnHands)) || 0 : 0)
      );
    }),
  },
);

const halfFiend = 2344;
const fiendishCreature = 2340;
const smiteGood = 2339;

/** The template of fiends brings its own smite; having both makes one more of each. */
const fiendishSmite = (other: number) =>
  antipaladin((reached, c) => gained(1, 3)(reached) + (c.owns(other) || c.owns(halfFiend) ? 1 : 0));

variables(
  {
    61: fiendishSmite(smiteGood), // Smite Good
    2339: fiendishSmite(fiendishCreature), // Smite Good
    5339: antipaladin(touches), // Touch of Corruption
  },
  each([5378, 5379], antipaladin(gained(5, 4))), // Fiendish Boon
  each([5341, 5384, 5386, 5388, 5390], auraOf(10, 'antipaladin')), // Auras of Cowardice, Despair, Vengeance ...
);

const voiceOfAuthority = 5972;
const extraTactics = 5589;

/** Battle heralds go on with what cavaliers do. */
const cavalierAndHerald = (c: Context) => levelIn('cavalier', c.record) + levelIn('battleHerald', c.record);

const tacticsPerDay = cavalier((reached, c) => {
  const counted = c.owns(voiceOfAuthority) ? cavalierAndHerald(c) : reached;
  return 1 + Math.floor(counted / 5) + c.timesOwned(extraTactics);
});

variables(
  each([46, 4957, 4958], tacticsPerDay), // Tactician
  each([4997, 5005], (c) => {
    return (
      1 + Math.floor(cavalierAndHerald(c) / 5) + Math.floor(favouredClassChoices(c.master, 'cavalier', 'human') / 4)
    );
  }), // Banner
  each([4975, 4996], cavalier(half)), // Giant Slayer, Expert Trainer
  {
    42: cavalier(atLeast(1, gained(1, 3))), // Challenge
    4960: cavalier(gained(2, 4)), // Resolute
    4984: cavalier(gained(2, 6)), // Aid Allies
    4969: cavalier(gained(8, 4)), // For the Faith
  },
);

const extraRangerTrap = 7877;

variables({
  6624: ranger(gained(3, 5)), // Shifter's Blessing
  6639: ranger(gained(1, 3)), // Ranger's Focus
  6647: ranger(gained(4, 4)), // Spirit Bond
  6641: ranger(gained(9, 5)), // Ranger's Luck
  6642: ranger(gained(11, 8)), // Inspired Moment
  6645: ranger(times(10, level)), // Adaptation
  // Track
  34: (c, id) => {
    const levels = (['ranger', 'inquisitor', 'hunter'] as const).map((classe) => levelForFeature(c, classe, id));
    return Math.max(1, half(levels[0] + levels[1] + levels[2]));
  },
  // Ranger Trap
  7705: ranger((reached, c) => {
    const wisdom = c.permanentModifier('sagesse');
    return (reached > 0 ? half(reached) + wisdom : Math.max(1, wisdom)) + 2 * c.timesOwned(extraRangerTrap);
  }),
  // Hunter's Tricks, also of a hunter's companion
  4692: (c) => {
    const reached = c.slot.kind === 'companion' ? levelIn('hunter', c.master) : levelIn('ranger', c.record);
    return c.permanentModifier('sagesse') + half(reached);
  },
});

const murderersBlackcloth = 6911;

variables(
  {
    35: (c) => calcNivAttSour(c.record), // Sneak Attack
    3995: (c) => `+${calcNivAttSour(c.record) + (c.owns(murderersBlackcloth) ? 1 : 0)}`, // Bleeding Attack
    // Trapfinding
    36: (c, id) => Math.max(1, half(levelForFeature(c, 'rogue', id) + findNivArch(c.record, trapper))),
    6713: rogue(times(10, gained(3, 3))), // Deadly Range
    6676: rogue((reached, c) => `${said(c, 'CR')} max ${half(reached)}`), // Quick Trapsmith
  },
  each([3994, 4779], rogue(saveDC('intelligence'))), // Master Strike, Master Hunter
  each([6697, 6699, 6705], rogue(gained(3, 3))), // Second Chance, Daring, Rake's Smile
  each([6706, 6708, 6715], rogue(atLeast(1, half))), // Master Poisoner, Skilled Liar, Brutal Beating
  each([6656, 6659, 6661, 6667, 6668], rogue(gained(0, 5))), // Peerless Maneuver, Honeyed Words, Charmer ...
);
