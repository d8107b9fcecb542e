import { archetypeIds } from '../../model/ids/archetypes';
import { range } from '../../text/sequences';
import type { Context } from '../context';
import { half, halfAtLeast1, saveDC } from '../levels/by-level';
import { findNivArch } from '../levels/class-levels';
import { calcNivFormeAni } from '../levels/feature-levels';
import { levelIn } from '../levels/level-in';
import { each } from '../tables/bonuses';
import {
  atLeast,
  favouredClassChoices,
  gained,
  growsWith,
  growsWithClass,
  inSteps,
  level,
  levelForFeature,
  plus,
  text,
  times,
} from '../tables/growth';
import { variables } from '../tables/variables';

const bard = growsWithClass('bard');
const dervishDancer = growsWith((c) => findNivArch(c.record, archetypeIds.dervishDancer));

variables(
  each([6131, 6137], bard(gained(0, 5))), // Heraldic Expertise, World Traveler
  each([6115, 6122, 6143, 6153, 6159], bard(halfAtLeast1)), // Magic Lore, Streetwise, Eye for Detail ...
  {
    // Bardic Knowledge
    4: (c, id) => Math.max(1, half(levelForFeature(c, id, 'bard') + levelIn('pathfinderChronicler', c.record))),
    6116: bard(atLeast(0, gained(10, 3))), // Probable Path
    6123: bard(gained(5, 6)), // Quick Change
    3223: bard((level, c) => gained(findNivArch(c.record, archetypeIds.archivist) >= 2 ? 2 : 5, 6)(level)), // Lore Master
    4457: dervishDancer(text('+', atLeast(0, gained(6, 3)))), // Rain of Blows
    4460: dervishDancer(plus(10, times(5, gained(5, 4)))), // Fleet
  },
);

const druid = growsWithClass('druid');
const DRUIDS_VESTMENT = 4232;

variables(
  each(range(6240, 6249), druid(level)), // Totem Transformation, Totemic Summons
  each([4622, 4626, 4627, 6171, 6178, 6210, 6214, 6226], druid(half)), // Aquatic Adaptation, Deep Diver, Arctic Native ...
  each([6237, 6239], druid(saveDC('sagesse'))), // Miasma, Plaguebearer
  {
    4631: druid(level), // Flurry Form
    // Wild Shape
    2825: (c) => {
      const level = calcNivFormeAni(c);
      const uses = gained(4, 2)(level);
      if (level >= 20) return '&infin;';
      return uses > 0 && c.has(DRUIDS_VESTMENT) ? uses + 1 : uses;
    },
  },
);

const friendsOfAnimals = ['Dryade', 'Licorne', 'Nymphe'];
const ZOIC_FETISH = 7476;
const greaterWildEmpathy = range(7807, 7811);

variables({
  // Wild Empathy
  14: (c, id) => {
    const creature = c.creature;
    const natural = creature && friendsOfAnimals.includes(creature.race_FR) ? creature.nbDV + 6 : 0;
    const fetish = c.has(ZOIC_FETISH) ? 4 : 0;
    const greater = greaterWildEmpathy.some((feat) => c.owns(feat)) ? 2 : 0;
    const level = levelForFeature(c, id, 'druid', 'ranger', 'hunter') + levelIn('natureWarden', c.record);
    return level + c.modifier('charisme') + natural + fetish + greater;
  },
});

const wizard = growsWithClass('wizard');

variables(
  // Rounds, minutes or points by level: Aura of Despair, Elemental Wall, Invisibility Field ...
  each([3576, 3579, 3582, 3588, 3591, 6507, 6516, 6518, 6522, 6527, 6530, 6534, 6538, 6545, 7390, 7391], wizard(level)),
  each([3571, 3577, 3580, 3583, 6510, 6513], wizard(halfAtLeast1)), // Forewarned, Intense Spells, Extended Illusions ...
  each([3585, 6536], wizard(times(6, level))), // Dimensional Steps, Shadow Step
  {
    3568: wizard(inSteps({ 0: 5, 11: 10, 20: 99 })), // Resistance
    3570: wizard(times(3, level)), // Energy Absorption
    3574: wizard(plus(1, gained(0, 5))), // Enchanting Smile
    3589: wizard(gained(0, 5)), // Physical Enhancement
    3593: wizard(atLeast(0, gained(8, 2))), // Metamagic Mastery
    6520: wizard(gained(6, 4)), // Counterspell Mastery
  },
);

const alchemist = growsWithClass('alchemist');
const EXTRA_BOMBS = 5399;
const REMOTE_BOMB = 7770;

variables(
  {
    // Bomb
    38: alchemist((level, c) => {
      const chosen = half(favouredClassChoices(c.record, 'alchemist', 'gnome'));
      return level + c.permanentModifier('intelligence') + chosen + 2 * c.timesOwned(EXTRA_BOMBS);
    }),
    4920: alchemist((level, c) => (c.owns(REMOTE_BOMB) ? `max ${c.level} min` : `max ${level} rd`)), // Delayed Bomb
    4923: alchemist((level, c) => c.casterLevel(level)), // Dispelling Bomb
    4932: '1 rd', // Stink Bomb
  },
  each([4928, 4930, 4931], alchemist(text('', level, ' rd'))), // Poison Bomb, Smoke Bomb, Inferno Bomb
);

const summoner = growsWithClass('summoner');
const inquisitor = growsWithClass('inquisitor');
const EXTENDED_BANE = 7891;

variables(
  each([5228, 5238, 5240], summoner(level)), // Bond Senses, Merge Forms, Twin Eidolon
  {
    51: inquisitor(gained(1, 3)), // Judgment
    52: inquisitor(halfAtLeast1), // Stern Gaze
    5022: teamworkFeatChanges, // Teamwork Feat
    // Bane
    5023: inquisitor((level, c) => level + (c.owns(EXTENDED_BANE) ? Math.max(0, c.permanentModifier('sagesse')) : 0)),
    5024: inquisitor(level), // Discern Lies
    5029: inquisitor(saveDC('sagesse')), // True Judgment
    5300: inquisitor(gained(20, 20)), // Knowledgeable Defense
  },
);

function teamworkFeatChanges(c: Context): number {
  const chosen =
    favouredClassChoices(c.master, 'inquisitor', 'halfElf') + favouredClassChoices(c.master, 'inquisitor', 'halfling');
  return c.permanentModifier('sagesse') + Math.floor(chosen / 4);
}

const witch = growsWithClass('witch');
/** Some hexes get stronger at this level. */
const strongerHexes = 8;

variables(
  each([5195, 5197, 5213], witch(level)), // Disguise, Tongues, Hag's Eye
  each([5193, 5200], witch(text('', gained(0, 8), ' rd'))), // Fortune, Misfortune
  each([5204, 5209], witch(text('', level, ' rd'))), // Slumber, Agony
  {
    5205: witch((level) => (level >= 5 ? level : 0)), // Flight
    5219: witch(text('4d6+', level)), // Death Curse
    5203: witch(text('+', plus(1, gained(0, 8)))), // Ward
    5196: witch((level, c) => `${c.length(10 * level)}${c.said('-ft radius')}`), // Blight
    // Evil Eye
    5201: witch((level, c) => `${level >= strongerHexes ? -4 : -2}, ${3 + c.modifier('intelligence')} rd`),
    // Charm
    5194: witch((level, c) => {
      const attitude = level >= strongerHexes ? `2 ${c.said('steps')}` : `1 ${c.said('step')}`;
      return `${Math.max(0, c.modifier('intelligence'))} rd, ${attitude}`;
    }),
  },
);

const magus = growsWithClass('magus');
const EXTRA_ARCANE_POOL = 7884;

variables({
  // Arcane Pool
  63: magus((level, c) => {
    const points = Math.max(1, half(level)) + 2 * c.timesOwned(EXTRA_ARCANE_POOL);
    const favoured = Math.floor(favouredClassChoices(c.record, 'magus', 'human') / 4);
    return points + favoured + c.permanentModifier('intelligence');
  }),
  7687: magus(text('', atLeast(2, gained(0, 3)), 'd6')), // Pool Strike
});
