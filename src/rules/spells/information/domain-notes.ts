/** Spells that serve one alignment, element or kind of creature for members of a domain or bloodline. */

import { classIds } from '../../../model/ids/classes';
import { domainIds } from '../../../model/ids/domains';
import { powerIds } from '../../../model/ids/powers';
import { each } from '../../tables/bonuses';
import { type SpellNote, spellNotes } from './table';
import type { SpellTextContext } from './text-context';

const CLOAK_OF_THE_BAT = 2051;
const THE_SHADOWSTAFF = 2154;
const AXE_OF_THE_DWARVISH_LORDS = 2157;
const DEN_OF_VIPERS = 6384;
const FORK_OF_THE_FORGOTTEN_ONE = 7199;
const SUMMON_MANTIS = 7643;
const MANTIS_DOOM = 7647;
const GOOD_DOMAIN = 2;
const CHAOS_DOMAIN = 4;
const LAW_DOMAIN = 21;
const EVIL_DOMAIN = 23;
const DARKNESS_DOMAIN = 26;
const SCALYKIND_DOMAIN = 239;

/**
 * The text comes first and the domain numbers follow, as many as needed, so one text can serve
 * several domains or bloodlines.
 */
type Group = readonly [text: string, ...domains: number[]];

/** The text of the first group with a domain that the class has the spell from. */
export const byDomains =
  (...groups: readonly Group[]): SpellNote =>
  ({ fromDomains, said }) => {
    // The search stops at the first match, so the order of the groups decides when a spell comes
    // from several domains: under Align Weapon, chaos and evil together show chaos only.
    const group = groups.find(([, ...ids]) => fromDomains(...ids));
    return group ? said(group[0]) : '';
  };

/**
 * The casting class is tested as well as the bloodline, so a sorcerer of this blood who casts the
 * spell through another class gets no remark.
 */
const ofDragonBlood =
  (text: string): SpellNote =>
  ({ c, castingClass, said }) =>
    castingClass === classIds.sorcerer && c.record.lignage === domainIds.borealBloodline ? said(text) : '';

const animals = byDomains(['animals only', domainIds.animalDomain]);
/**
 * This is only a text, for byDomains to wrap, whereas animals and smallSnakes beside it are
 * finished notes that can be called with a context.
 */
const snakes = 'includes only viper and constrictor snakes';
const smallSnakes = byDomains(['takes the form of Diminutive-sized snakes', SCALYKIND_DOMAIN]);

spellNotes(each([2493, 2497, 2542], animals), {
  // The cloak's limit replaces the one of the animal domain, and holds for spell-like use only;
  // otherwise the shared note decides.
  2544: (t) => (t.isSpellLike && t.has(CLOAK_OF_THE_BAT) ? t.said('bat only') : animals(t)), // Beast Shape III
  2668: byDomains(
    ['chaos only', CHAOS_DOMAIN],
    ['evil only', EVIL_DOMAIN],
    ['good only', GOOD_DOMAIN],
    ['law only', LAW_DOMAIN],
  ), // Align Weapon
  2938: byDomains(
    ['demons only', 172, 269],
    ['proteans only', 174],
    ['devils only', 197, 271],
    ['daemons only', 195],
    ['inevitables only', 214],
  ), // Planar Binding
  2941: byDomains([snakes, SCALYKIND_DOMAIN]), // Animal Growth
  3050: ofDragonBlood('cold damage'), // Meteor Swarm
  3111: byDomains(['azatas only', 170, 268], ['archons only', 206, 272], ['agathions only', 205]), // Planar Ally
  // The two powers are tested before the domain because each changes the swarm itself; smallSnakes
  // has the last word and may be empty.
  3197: (t) => {
    if (t.likeWith(DEN_OF_VIPERS)) return t.said('see details');
    return t.likeWith(MANTIS_DOOM) ? t.said('venomous praying mantises') : smallSnakes(t);
  }, // Creeping Doom
  3204: byDomains([snakes, SCALYKIND_DOMAIN]), // Animal Shapes
  5627: ofDragonBlood('cold only'), // Elemental Aura
});

// Summoning

const SUMMONER_ABILITY = 47;
const DEVIL_CALLER = 7613;

/**
 * Uses the summoner class level, not the level of the spell, so a summoner 8 with other classes
 * still gets 8 min.
 */
const minutes = ({ classLevel }: SpellTextContext) => `${classLevel(classIds.summoner)} min`;

const summoned =
  (devils?: string, ofReptiles = false): SpellNote =>
  (t) => {
    // Both a text and the power are needed. Without a text, the power is passed over and the
    // summoner's duration may still apply.
    if (devils && t.likeWith(DEVIL_CALLER)) return t.said(devils);
    if (t.likeWith(SUMMONER_ABILITY)) return minutes(t);
    // Reached only by spells registered with the flag, and only when cast as a sorcerer with at
    // least 1 in the serpentine bloodline.
    return ofReptiles && t.castingClass === classIds.sorcerer && t.bloodline(domainIds.serpentineBloodline) >= 1
      ? t.said('reptiles only')
      : '';
  };

/**
 * Too many sources change this spell for summoned to serve, so they are ranked here and the first
 * match wins: the staff, the two summoning powers, the summoner's duration, the darkness domain,
 * then the flame mystery for an oracle.
 */
const summonMonster5: SpellNote = (t) => {
  const { likeWith, said } = t;
  if (likeWith(THE_SHADOWSTAFF)) return said('2d4 shadows immune to turning');
  if (likeWith(DEVIL_CALLER)) return said('1 bearded devil');
  if (likeWith(SUMMON_MANTIS)) {
    return said('1 advanced fiendish giant mantis, 1d3 fiendish giant mantises, or 1d4+1 giant mantises');
  }
  if (likeWith(SUMMONER_ABILITY)) return minutes(t);
  if (t.fromDomains(DARKNESS_DOMAIN)) return said('summons 1d3 shadows');
  const isOfFlames = t.castingClass === classIds.oracle && t.c.record.mystere_ora === domainIds.flameMystery;
  return isOfFlames ? said('fire elementals only') : '';
};

const summonedByAlignment = byDomains(
  ['chaos spell only', CHAOS_DOMAIN],
  ['evil spell only', EVIL_DOMAIN],
  ['good spell only', GOOD_DOMAIN],
  ['law spell only', LAW_DOMAIN],
);

const summonMonster9: SpellNote = (t) => {
  const { likeWith, said, isSpellLike, has } = t;
  // A spell cast in the normal way is limited only by the alignment of its domain. Everything
  // below concerns spell-like use, where items and creature types set what comes.
  if (!isSpellLike) return summonedByAlignment(t);
  if (has(FORK_OF_THE_FORGOTTEN_ONE)) return said('evil only, see details below');
  if (likeWith(SUMMONER_ABILITY)) return minutes(t);
  if (likeWith(AXE_OF_THE_DWARVISH_LORDS)) return said('elder earth elemental');
  if (likeWith(THE_SHADOWSTAFF)) return said('nightcrawler nightshade');
  if (likeWith(powerIds.halfFiend)) return said('fiends only');
  return likeWith(powerIds.halfCelestial) ? said('celestials only') : '';
};

// With no arguments, summoned can only give the summoner's minutes or nothing. Summon Monster III
// below passes undefined to skip the devils and still ask for reptiles.
spellNotes(each([1149, 2375, 2377, 2381, 3054], summoned()), {
  2376: summoned(undefined, true), // Summon Monster III
  2378: summonMonster5, // Summon Monster V
  2379: summoned('1d3 bearded devils or 1 erinyes'), // Summon Monster VI
  2380: summoned('1d4+1 bearded devils, 1d3 erinyes or 1 bone devil', true), // Summon Monster VII
  2382: summonMonster9, // Summon Monster IX
});

// Elemental bodies

const FIRE_BODY = 5078;
const WATER_BODY = 5151;

const asSpellLike = ({ likeWith, said, level }: SpellTextContext, size: string): string => {
  // Water wins if both powers are present. The size and the element are joined into one English
  // phrase before said gets it, so Huge with the water power at level 9 asks for 'Huge water
  // elemental' and adds 9 hours. Without either power the text is empty.
  const element = likeWith(WATER_BODY) ? 'water' : likeWith(FIRE_BODY) ? 'fire' : undefined;
  return element ? `${said(`${size} ${element} elemental`)}, ${level} ${said('hr')}` : '';
};

const isOfWaterPatron = ({ castingClass, c }: SpellTextContext) =>
  castingClass === classIds.witch && c.record.protecteur === domainIds.waterPatron;

const hugeBody = byDomains(
  ['water only', domainIds.waterDomain],
  ['fire only', domainIds.fireDomain],
  ['air only', domainIds.airDomain],
  ['earth only', domainIds.earthDomain],
);

const largeBody =
  (size: string, ofDomains?: SpellNote): SpellNote =>
  (t) => {
    // Spell-like use ends here even when the result is empty, so domains never add a limit to it.
    if (t.isSpellLike) return asSpellLike(t, size);
    if (isOfWaterPatron(t)) return t.said('water only');
    // A witch with another patron gets nothing, even where domains are given; the other classes
    // are asked for their domain only if the spell has such a note.
    return t.castingClass === classIds.witch || !ofDomains ? '' : ofDomains(t);
  };

spellNotes({
  1080: largeBody('Huge', hugeBody), // Elemental Body IV
  // The two smaller bodies skip largeBody, so neither patron nor domain limits them, and
  // isSpellLike is not tested: the body power alone decides.
  2835: (t) => asSpellLike(t, 'Small'), // Elemental Body I
  2836: (t) => asSpellLike(t, 'Medium'), // Elemental Body II
  2837: largeBody('Large'), // Elemental Body III
});
