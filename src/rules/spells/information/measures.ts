/** Spells whose area, reach, volume or load grows with the caster level. */

import { domainIds } from '../../../model/ids/domains';
import { bilingual, plural } from '../../../text/language';
import { half } from '../../levels/by-level';
import { ownDomainLevel } from '../../levels/level-in';
import { each } from '../../tables/bonuses';
import { type SpellNote, spellNotes } from './table';

const WIND_SIGHT = 5168;

/**
 * The cap is compared in feet, before length() gets the number. At level 12, depth(100) gives 60,
 * while depth(30) stops at 30.
 */
const depth =
  (most: number): SpellNote =>
  ({ level, length, said }) =>
    length(Math.min(10 * half(level), most)) + said('-ft depth');

/**
 * Returns a row, but the Fire Storm row also calls the result directly with its own context to
 * append the cubes to its damage.
 */
const cubes =
  (perLevel: number): SpellNote =>
  ({ level, said }) =>
    `${perLevel * level} ${said('10-feet cubes')}`;

/** Pounds, or as many halves of a kilogram. */
const pounds =
  (perLevel: number): SpellNote =>
  ({ level, said, weight }) =>
    `${weight(perLevel * level)} ${said('lbs')}`;

/** A cube for each level, of a size for which there is no word. */
const cubesOf =
  (feet: number): SpellNote =>
  ({ level, length, language }) => {
    // One ending serves both texts, because "cube" takes the same plural s in English and in
    // French.
    const s = plural(level);
    return bilingual(
      [`${level} ${feet}-ft cube${s}`, `${level} cube${s} de ${length(feet)} m d'ar&ecirc;te`],
      language,
    );
  };

/**
 * CONTROLLED_LIQUID is declared further down. That works because the body runs only when a spell
 * is told, after the whole module has been loaded; reading the constant while loading would throw.
 */
const volume: SpellNote = ({ level, language, isSpellLike, race, said, spell }) => {
  const ofMarid = spell === CONTROLLED_LIQUID && isSpellLike && race === 'Marid' ? `, ${said('liquids only')}` : '';
  // Both units grow linearly, at 30 dm&sup3; for a cubic foot: level 5 gives 5 ft&sup3; or 150
  // dm&sup3;.
  return `${bilingual([`${level} ft&sup3;`, `${30 * level} dm&sup3;`], language)}${ofMarid}`;
};
const CONTROLLED_LIQUID = 2615;
const STAFF_OF_POWER = 2928;
/**
 * This id and RAISE_THE_DEEP are powers tested with likeWith(), so they count only for spell-like
 * abilities. STAFF_OF_POWER is compared with the item of the listing instead.
 */
const NONMAGICAL_AURA = 6004;
const RAISE_THE_DEEP = 6339;

// Registration happens once, at import. Factories such as depth() and cubes() are called here, and
// the rows they return run later with the context of a creature.
spellNotes(
  each([5699, 5700], depth(100)),
  each([2946, 2947], cubes(2)), // Transmute Mud to Rock, Transmute Rock to Mud
  each([2940, 2970], ({ level, said, thickness }) => {
    // A unit of thickness needs four full levels: level 11 gives 2, and levels 1 to 3 give 0.
    return `${said('thickness: ')}${thickness(Math.floor(level / 4))} ${said('in')}, ${level} ${said('5-ft squares')}`;
  }),
  each([3173, 3180], ({ level, said }) => `${level}&times;${said('20-feet square')}`), // Spike Growth, Spike Stones
  each([2615, 2937, 5776], volume), // Purify Food and Drink, Secret Chest ...
  each([2923, 3029], cubesOf(30)), // Mage's Private Sanctum, Screen
  {
    1134: pounds(100), // Floating Disk
    // pounds(5) is itself a row, so it is called with t to get the weight, and the restriction is
    // added behind it.
    1140: (t) => `${pounds(5)(t)}${t.likeWith(NONMAGICAL_AURA) ? `, ${t.said('only nonmagical')}` : ''}`, // Magic Aura
    2484: ({ level, said }) => `${level}&times;${said('10-feet square')}`, // Soften Earth and Stone
    2602: ({ level, amount, said, language, measure }) => {
      // Each language has its own formula, so the radius is not converted from feet. Level 10
      // gives 13 for English, and 0.9 + 3 = 3.9 for French, cut down to a tenth.
      const radius = measure(bilingual([3 + level, Math.floor((0.9 + 0.3 * level) * 10) / 10], language));
      const wall = `${said('plane - ')}${level}&times;${said(' 10-feet-square area, hemisphere - ')}${radius}${said('-ft radius')}`;
      return `${wall}, ${said('hp')} ${3 * level}, ${said('Strength DC ')}${15 + level}, ${amount} ${said('dam.')}`;
    }, // Wall of Ice
    2638: ({ level, feet }) => feet(5 * level), // Invisibility Purge
    2678: ({ level, said, item }) => {
      // The staff replaces only the area; the hit points still follow the level. In a listing
      // without a staff item is 0, so the squares are told.
      const area =
        item === STAFF_OF_POWER
          ? said('10-feet diameter hemisphere centered on you')
          : `${level}&times;${said('10-feet square')}`;
      return `${area}, ${20 * level} ${said('hp')}`;
    }, // Wall of Force
    2852: ({ level, amount, said, weight }) => {
      // The two limits differ by a factor of ten: at level 8 an object may weigh 8 pounds and a
      // crystalline creature 80.
      const [item, creature] = [1, 10].map((perLevel) => `${weight(perLevel * level)} ${said('lbs')}`);
      return `${item}/${creature}, ${said('crystalline creature')} ${amount} ${said('dam.')}`;
    }, // Shatter
    2854: ({ level, feet }) => feet(15 * level), // Magic Mouth
    // A level is worth 1 mile or 1.5 km, so level 4 reaches 4 or 6.
    2868: ({ level, said, language, measure }) => `${measure(level * bilingual([1, 1.5], language))} ${said('mi')}`, // Whispering Wind
    2885: ({ level, said, feet }) => {
      // Gaits add up with the level, except that flying takes the place of air walk from level 14.
      // The leading comma sits in the first entry, which is filled whenever a later one is,
      // because its threshold is the lowest. Entries not yet reached are '' and vanish in the
      // join.
      const gaits = [
        level >= 8 ? `, ${said('mud walk')}` : '',
        level >= 10 ? `/${said('water walk at will')}` : '',
        level >= 14 ? `/${said('fly')} +${level}` : level >= 12 ? `/${said('air walk at will during 1 rd')}` : '',
      ];
      // The cap is on the half levels: level 6 gives 60 feet, and from level 10 on it stays at
      // 100.
      const speed = feet(20 * Math.min(5, half(level)));
      return `${said('AC')} 18, ${said('hp')} ${7 + level}, ${said('Speed')} ${speed}${gaits.join('')}`;
    }, // Phantom Steed
    2908: ({ level, feet, said }) => feet(level) + said('-diameter'), // Resilient Sphere
    2934: cubesOf(20), // Mirage Arcana
    // Levels below 9 count as 9, or the floor of a negative number would take the depth under 10
    // feet. Levels 9, 12 and 15 give 10, 15 and 20.
    2945: ({ level, feet }) => feet(10 + 5 * Math.floor((Math.max(9, level) - 9) / 3)), // Passwall
    2955: ({ level, feet, said }) => feet(10 * level) + said('-radius'), // Repulsion
    2976: ({ level, feet, said, likeWith, bloodline }) => {
      const wave = (side: number) => `${feet(10 * side)}&times;${feet(10 * side)}&times;${feet(2 * side)}`;
      // With the power, the bloodline level is both the number of rounds told and the switch that
      // doubles the sides from 20 on. Caster level 20 with bloodline level 20 gives a side of 40,
      // hence 400 by 400 by 80 feet.
      if (!likeWith(RAISE_THE_DEEP)) return wave(level);
      const rounds = bloodline(domainIds.aquaticBloodline);
      return `${wave(rounds >= 20 ? 2 * level : level)}, ${said('no water need be present')}, ${rounds} rd`;
    }, // Control Water
    3002: cubes(3), // Mage's Magnificent Mansion
    // Teleport Object
    3004: ({ level, language, measure }) =>
      bilingual(
        [`${50 * level} lbs/${3 * level} ft&sup3;`, `${25 * level} kg/${measure(level / 10)} m&sup3;`],
        language,
      ),
    3013: ({ level, feet }) => `${feet(4 * level)}&times;${feet(2 * level)}`, // Prismatic Wall
    // Create Water
    3064: ({ level, language, isSpellLike, race, said }) =>
      bilingual([`${2 * level} gal`, `${8 * level} L`], language) +
      (isSpellLike && race === 'Djinn' ? said(' of wine') : ''),
    3117: cubesOf(60), // Forbiddance
    3132: (t) => `${t.amount} ${t.said('dam.')}, ${cubes(2)(t)}`, // Fire Storm
    3167: ({ level, language, isSpellLike, race, measure }) => {
      // The race is compared by its French name without accents. For this race the fixed quantity
      // replaces the volume, which at level 10 would be 20 ft&sup3; or 0.6 m&sup3;.
      if (isSpellLike && race === 'Dryade') return bilingual(['1 lb. only', '500 g seulement'], language);
      return bilingual(
        [`${10 + level} ft&sup3;`, `${measure(Math.floor((0.3 + 0.03 * level) * 100) / 100)} m&sup3;`],
        language,
      );
    }, // Wood Shape
    3172: ({ level, feet, said }) => feet(2 + 2 * level) + said('-diameter'), // Snare
    3186: cubes(1), // Wall of Thorns
    3189: pounds(5), // Ironwood
    3209: pounds(10), // Untold: 3209
    // The level here is the one ownDomainLevel() finds for the power, not the caster level in the
    // context. A result of 10 gives 800 feet and 10 rounds.
    5171: ({ c, feet, said }) => {
      const level = ownDomainLevel(c, WIND_SIGHT);
      return `clairaudience + clairvoyance, ${feet(400 + 40 * level)}, ${level} rd${said('/d')}`;
    }, // Wind Sight [Clairaudience/Clairvoyance]
    5647: pounds(1), // Absorbing Touch
    5655: depth(30), // Create Pit
    5701: depth(50), // Spiked Pit
    // Wall of Lava
    5745: ({ level, said, thickness }) =>
      `${said('area: ')}${level}&times;${said('5 ft-squares')}, ${thickness(Math.floor(level / 4))}${said('" thick')}`,
    5746: ({ level, said }) => `${2 * level} ${said('5-feet cubes')}`, // Wall of Suppression
    // Rampart
    5785: ({ level, said, feet, length }) =>
      `${said('wall - ')}${feet(10 * half(level))}, ${said('ring - ')}${length(3 + level)} ${said('ft radius')}`,
  },
);
