/** Spell-like abilities of creatures that work otherwise than the spell, by their races in plain French letters. */

import { classIds } from '../../../model/ids/classes';
import { domainIds } from '../../../model/ids/domains';
import { powerIds } from '../../../model/ids/powers';
import { getValBazChp } from '../../../text/bazar';
import { ownDomainLevel } from '../../levels/level-in';
import { each } from '../../tables/bonuses';
import { calcVarPou } from '../../tables/variables';
import { byDomains } from './domain-notes';
import { type SpellNote, spellNotes } from './table';
import type { SpellTextContext } from './text-context';

const AMULET_OF_THE_PLANES = 2117;
const GASEOUS_FORM = 5164;
const INVISIBILITY = 5165;
const IRRESISTIBLE_DEMAND = 6527;
const CREATORS_WILL = 6540;
const VAMPIRE_SPAWN = 7267;
const MANY_VEILS = 7391;

const SELF_ONLY = 'self only';
const genies = ['Djinn', 'Efrit', 'Marid', 'Jann', 'Shaitan'];

/**
 * The race is compared as a whole string, so a name must match the record letter by letter. An
 * empty result means that the note has nothing to say, which lets first go on to the next one.
 */
const ofRaces =
  (races: readonly string[], text: string): SpellNote =>
  ({ isSpellLike, race, said }) =>
    isSpellLike && races.includes(race) ? said(text) : '';

/** The first text that says something. */
const first =
  (...notes: readonly SpellNote[]): SpellNote =>
  (t) =>
    notes.reduce<string | number>((text, note) => text || note(t), '');

/**
 * The duration is the level of the revelation itself, not the caster level: a power at level 7
 * gives 7 of the unit, followed by the mark for a day.
 */
const ofRevelation =
  (power: number, unit: string): SpellNote =>
  ({ c, likeWith, said }) =>
    likeWith(power) ? `${ownDomainLevel(c, power)} ${unit}${said('/d')}` : '';

/**
 * Asks for neither isSpellLike nor a race, so the power alone brings up the text.
 */
const withPower =
  (power: number, text: string): SpellNote =>
  ({ likeWith, said }) =>
    likeWith(power) ? said(text) : '';

/**
 * Shared by the two vampire powers under Gaseous Form, so that both show the same words.
 */
const gaseousVampire =
  'you can remain gaseous indefinitely and have a fly speed of 20 feet with perfect maneuverability';

/**
 * Splitting on any run of white space makes the line break and its indent count as one separator.
 * A race whose name holds a space cannot be listed here, since it would fall apart into two names.
 */
const fiends = `Babau Balor Barbazu Erinye Furies Gelugon Ghaele Glabrezu Hamatula Hezrou Marilith Nabasu Nalfeshnie
  Osyluth Succube Vrock`.split(/\s+/);

function isArchon({ c }: SpellTextContext): boolean {
  // There may be no creature, and then the answer is no. The lookup is compared strictly with
  // false, so a found value that is itself empty or zero still counts as an archon.
  const creature = c.creature;
  return creature !== undefined && getValBazChp(creature.sous_types, 'archon', 'sstyp') !== false;
}

/** Creatures that teleport take little with them. */
const teleport: SpellNote = (t) => {
  const { isSpellLike, race, said, level } = t;
  if (race === 'Demon des ombres') return said(SELF_ONLY);
  // The archon subtype covers a whole family without naming its races, while the fiends must each
  // be listed. Both hold for spell-like use only; the same creature casting the real spell gets
  // the count by level at the end.
  if (isSpellLike && (isArchon(t) || fiends.includes(race))) {
    return said('yourself and up to 50 pounds of carried objects');
  }
  if (isSpellLike && race === 'Licorne') return said('within its forest territory');
  if (isSpellLike && race === 'Fleau des arbres') return said('within Tanglebriar only');
  // The usual rule when no creature's limit applies: one target for three levels, rounded down, so
  // level 14 gives 4.
  return `${Math.floor(level / 3)} ${said('targets')}`;
};

const invisible = ['Osyluth', 'Deva astral', 'Planetar', 'Jann', 'Djinn', 'Solar', 'Duergar'];

/** Those who know one element have the spell for it alone. */
const ofElement = byDomains(
  ['water spell only', domainIds.waterDomain],
  ['fire spell only', domainIds.fireDomain],
  ['air spell only', domainIds.airDomain],
  ['earth spell only', domainIds.earthDomain],
);

// Inside first the order is a ranking. Where a note has both a power and races, the power stands
// first, so a djinn with the gaseous revelation sees its minutes and not the racial hour.
// Elemental Swarm tries the marid before the element of the domains.
spellNotes(each([2529], ofRaces(['Diablotin', 'Quasit'], SELF_ONLY)), {
  1076: first(
    ofRevelation(GASEOUS_FORM, 'min'),
    withPower(powerIds.vampire, gaseousVampire),
    withPower(VAMPIRE_SPAWN, gaseousVampire),
    ofRaces(['Djinn'], 'for up to 1 hour'),
  ), // Gaseous Form
  1082: first(ofRaces(['Marid'], 'water elementals only'), ofElement), // Elemental Swarm
  1165: ofRaces(['Duergar'], SELF_ONLY), // Enlarge Person
  1184: ofRaces(["Devoreur d'intellect"], SELF_ONLY), // Reduce Person
  2352: ofRaces(['Licorne'], 'as free action'), // Detect Evil
  2384: ({ c, isSpellLike, race, length, said }) => {
    // The radius is 10 feet for each age category, so category 4 passes 40 to length. No creature,
    // or an age that is missing or zero, leaves the note empty.
    const age = c.creature?.dragon_vet_cat_age;
    return isSpellLike && race === 'Dragon noir' && age ? `${length(10 * age)} ${said('ft radius')}` : '';
  }, // Darkness
  2385: ofRaces(["Fille d'Urgotoa"], 'centered on herself'), // Desecrate
  2528: ofRaces(['Pixie'], 'visual and auditory elements only'), // Permanent Image
  2539: teleport, // Teleport, Greater
  2575: first(
    ofRaces(['Succube'], 'yourself and up to 50 pounds of carried objects'),
    ofRaces(['Destrier noir, cauchemar'], 'self plus 1 rider only'),
  ), // Ethereal Jaunt
  2595: first(
    withPower(AMULET_OF_THE_PLANES, 'risks with the amulet'),
    ofRaces(['Bebilith'], SELF_ONLY),
    ofRaces(['Destrier noir'], 'self plus 1 rider only'),
    ofRaces(genies, 'willing targets to elemental planes, Astral Plane, or Material Plane only'),
  ), // Plane Shift
  2608: first(ofRevelation(INVISIBILITY, 'min'), ofRaces(invisible, SELF_ONLY)), // Invisibility
  2664: ofRaces(['Efrit'], 'fire damage'), // Ice Storm
  2674: first(ofRevelation(INVISIBILITY, 'rd'), ofRaces(['Ghaele', 'Dragon feerique'], SELF_ONLY)), // Invisibility, Greater
  2683: ofRaces(["Devoreur d'intellect"], 'single target only'), // Confusion
  2684: first(
    ({ c, likeWith, said }) => (likeWith(MANY_VEILS) ? `${calcVarPou(c, MANY_VEILS)} rd${said('/d')}` : ''),
    ofRaces(['Glabrezu', 'Shaitan'], SELF_ONLY),
  ), // Veil
  2686: first(
    ofRaces(['Glabrezu'], 'granted to a mortal humanoid only'),
    ofRaces(['Marid'], 'granted to a non-genie only'),
    ofRaces(['Djinn', 'Efrit', 'Shaitan'], 'three granted to any nongenies who captures them'),
  ), // Wish
  2850: ofRaces(["Devoreur d'intellect"], 'no HD limit'), // Daze Monster
  // Major Creation
  2939: first(
    withPower(CREATORS_WILL, 'one active at a time'),
    ofRaces(['Djinn'], 'created vegetable matter is permanent'),
  ),
  3047: first(
    ({ likeWith, classLevel, said }) =>
      likeWith(IRRESISTIBLE_DEMAND) ? `${classLevel(classIds.wizard)} ${said('HD')} max.` : '',
    ofRaces(['Kraken'], 'animal only'),
  ), // Dominate Monster
});
