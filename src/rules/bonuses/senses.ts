/** Senses, but for those of other forms. Ranges are in feet. */

import { armourIds } from '../../model/ids/armours';
import { domainIds } from '../../model/ids/domains';
import { raceIds } from '../../model/ids/races';
import type { PouvoirBaz } from '../../model/pouvoir-baz';
import type { Context } from '../context';
import { equippedItem } from '../items/worn-gear';
import { calcNivLignage } from '../levels/feature-levels';
import { bloodlineLevel, levelIn } from '../levels/level-in';
import { calcNivMal } from '../levels/option-levels';
import { bonus } from '../tables/bonuses';
import { amount, part } from '../tables/entries';
import { highest } from '../tables/stacking';
import type { NumberRule } from './shared-rows';

const KEEN_SENSES = 1264;
const DARKVISION = 4208;

/** Barbarians with keen senses gain one after the other. */
const keen =
  (level: number, sense: number): NumberRule =>
  (c, given) =>
    levelIn('barbarian', c.record) >= level ? sense : amount(given);

/** Choices of Divine Vessel */
const vessel =
  (choices: readonly number[], sense: number): NumberRule =>
  (_, given) =>
    choices.includes(part(given, 2)) ? sense : 0;

bonus('vis_noc', {
  1264: 1, // Keen Senses
  5778: vessel([1, 2], 1), // Divine Vessel
});

// Darkvision

const seesFarther = (c: Context) => (c.owns(DARKVISION) ? 30 : 0);

/** Those who see in the dark already see farther with keen senses or as shadowdancers. */
function beyondDarkvision(c: Context): number {
  const isKeen = c.owns(KEEN_SENSES) && levelIn('barbarian', c.record) >= 10;
  return (isKeen ? 60 : 0) + seesFarther(c);
}

const ofRace: NumberRule = (c) => 60 + beyondDarkvision(c);

function otherPowers(c: Context, power: number): PouvoirBaz[] {
  return c.active.filter(({ id }) => id !== power);
}

bonus('vis_noi', {
  1264: (c, given, id) => keen(10, 60 + seesFarther(c))(c, given, id), // Keen Senses
  1194: (c, _, id) => (calcNivMal(c, id) >= 5 ? 60 : 30) + beyondDarkvision(c), // Clouded Vision
  2823: ofRace, // Darkvision
  2824: ofRace, // Darkvision
  // Axe of the Dwarvish Lords
  2157: (c, given) =>
    c.character?.race === raceIds.dwarf || c.option('heritage_racial') === raceIds.dwarf ? 120 : amount(given),
  // Deep Gaze: extends the darkvision of a race that sees well in dim light
  822: (c, _, id) => {
    const traits = otherPowers(c, id).filter((power) => power.type === 'trait racial');
    return highest(traits, 'vis_noc') > 0 ? highest(traits, 'vis_noi') + 30 : 0;
  },
  6256: (c, _, id) => highest(otherPowers(c, id), 'vis_noi') + 60, // Tunnel Runner
});

// Without sight

bonus('per_av', {
  1264: keen(16, 30), // Keen Senses
  4081: (c) => (levelIn('dragonDisciple', c.record) === 10 ? 60 : 30), // Blindsense
  5778: vessel([0], 30), // Divine Vessel
});

bonus('vis_av', { 1264: keen(19, 30) }); // Keen Senses
bonus('odorat', { 1264: keen(13, 1) }); // Keen Senses

bonus('per_vib', {
  6370: (c) => (calcNivLignage(c, domainIds.deepEarthBloodline) >= 9 ? 30 : 0), // Rockseer
});

// Darkness and air

bonus('vis_ten', {
  7620: (c) => (equippedItem(c, 'armure')?.armure === armourIds.hellknightPlate ? 1 : 0), // Infernal Armor
});

bonus('pas_besoin_respirer', {
  6351: (c, _, id) => bloodlineLevel(c, id) >= 9, // Voidwalker
});
