/**
 * Spell-like abilities that work otherwise than the spell, because of the power that gives them. A creature with several
 * of these powers has the last one told.
 */

import { classIds } from '../../../model/ids/classes';
import { powerIds } from '../../../model/ids/powers';
import { MonstresB } from '../../../store/creatures';
import { ownDomainLevel } from '../../levels/level-in';
import { each } from '../../tables/bonuses';
import { calcVarPou } from '../../tables/variables';
import { idToName } from '../../texts/names';
import { type SpellNote, spellNotes } from './table';
import type { SpellTextContext } from './text-context';

const VERDANT_BLOODLINE = 102;
const RAISE_ANIMAL_COMPANION = 4776;
const LURE_OF_THE_HEAVENS = 5062;

/**
 * A plain string is handed to said() by told(), so it must be a text that can be looked up for the
 * language. A function returns its text finished and calls said() itself where needed.
 */
type Case = readonly [power: number, text: string | ((t: SpellTextContext) => string)];

const told = (t: SpellTextContext, text: Case[1]) => (typeof text === 'string' ? t.said(text) : text(t));

const withPowers =
  (...cases: readonly Case[]): SpellNote =>
  (t) => {
    // The order of the cases is their priority, the last one owned winning. In ofWitches, a
    // creature with both 5205 and 6505 gets "self only". Listings that are not spell-like
    // abilities get '', whatever the creature owns.
    const last = t.isSpellLike ? cases.findLast(([power]) => t.owns(power)) : undefined;
    return last ? told(t, last[1]) : '';
  };

/** Of powers in effect the first counts. */
const whileOn =
  (...cases: readonly Case[]): SpellNote =>
  (t) => {
    // This differs from withPowers in two ways: it asks has() instead of owns(), and it takes the
    // first match. With 7471 and 7472 both on, Dominate Animal says "mammals only".
    const first = t.isSpellLike ? cases.find(([power]) => t.has(power)) : undefined;
    return first ? told(t, first[1]) : '';
  };

const SELF_ONLY = 'self only';
const perDay = ({ said }: SpellTextContext, amount: string) => amount + said('/d');

/**
 * Called in two steps: the class and the unit are fixed when the rows are registered, the creature
 * comes later. For a witch of level 6, byClass('witch', 'min') gives "6 min/d" in English.
 */
const byClass =
  (classe: keyof typeof classIds, unit: string) =>
  (t: SpellTextContext): string =>
    perDay(t, `${t.classLevel(classIds[classe])} ${unit}`);

const WATER_SIGHT = 5156;
/**
 * Shared by both Scrying rows. Without "as const" the type would be an array of mixed elements,
 * which does not fit the pair that Case asks for.
 */
const withWaterSight = [
  WATER_SIGHT,
  (t: SpellTextContext) => perDay(t, `${ownDomainLevel(t.c, WATER_SIGHT)} rd`),
] as const;

/**
 * Wrapping the text in a function keeps told() from passing it to said(), so it reads the same in
 * every language.
 */
const fixed =
  (text: string): Case[1] =>
  () =>
    text;

/**
 * The bloodline level serves as the number of creatures, so level 9 tells 9 of them.
 */
const spellInItalics = ({ said, bloodline }: SpellTextContext) =>
  `${said('or')} <i>${said('tree shape')}</i>, ${bloodline(VERDANT_BLOODLINE)} ${said('creature')}s`;

const crystalBalls = [2093, 2094, 2095, 2096, 2097];
/**
 * Each ball gets a case of its own with the same text. They are spread at the front of the Scrying
 * row, so the water sight and 5936 behind them win when owned too.
 */
const withCrystalBall: Case[] = crystalBalls.map((ball) => [ball, 'with the crystal ball']);

/** The forms that an armour gives, by the id of the item. */
const ARMOUR_OF_GIANTS = 6916;
const ARMOUR_OF_GREATER_GIANTS = 6917;
/**
 * The outer key is the power in effect and the inner key the armour worn. Both must match for a
 * form to be told.
 */
const giants: Readonly<Record<number, Readonly<Record<number, string>>>> = {
  [ARMOUR_OF_GIANTS]: {
    4307: 'in ogre',
    4308: 'in hill giant',
    4309: 'in troll',
    4310: 'in stone giant',
    4311: 'in fire giant',
    4312: 'in frost giant',
  },
  [ARMOUR_OF_GREATER_GIANTS]: {
    4313: 'in cloud giant',
    4314: 'in storm giant',
  },
};

const giantForm: SpellNote = ({ c, isSpellLike, has, said }) => {
  // The first power in effect decides, and the second is then not looked at. Passing has directly
  // is fine: it is a closure that needs no receiver, and it ignores the index that find() adds.
  const power = [ARMOUR_OF_GIANTS, ARMOUR_OF_GREATER_GIANTS].find(has);
  // Worn armour that is not listed under the power found yields undefined, and so an empty text.
  const form = isSpellLike && power ? giants[power][c.record.objets_equipes_armure] : undefined;
  return form ? said(form) : '';
};

const DRAGON_SHAPE = 4082;
/**
 * The order is tied to the power ids: the place in this list is added to firstBloodOfDragons.
 * Moving a colour would attach it to another power.
 */
const dragons = ['black', 'blue', 'green', 'red', 'white', 'brass', 'bronze', 'copper', 'gold', 'silver'];
const dragonForm: SpellNote = ({ likeWith, owns, said }) => {
  // Both ways of failing end in -1: lacking the shape power, and owning none of the bloods. Black
  // is place 0, a valid result, which is why the check below is for a negative number. Owning
  // firstBloodOfDragons + 3 gives "red dragon only".
  const colour = likeWith(DRAGON_SHAPE)
    ? dragons.findIndex((_, place) => owns(powerIds.firstBloodOfDragons + place))
    : -1;
  return colour < 0 ? '' : said(`${dragons[colour]} dragon only`);
};

/**
 * Searched from the top by speech, so an earlier row wins here, the reverse of withPowers.
 */
const speechWith: readonly Case[] = [
  [powerIds.eagleTotemTransformation, 'birds only'],
  [powerIds.lionTotemTransformation, 'felines only'],
  [powerIds.wolfTotemTransformation, 'canines only'],
  [powerIds.bearTotemTransformation, 'mammals only'],
  [powerIds.serpentTotemTransformation, 'reptiles only'],
  [6382, 'reptiles only'],
  [7863, 'with animals of your assumed form during wild shape, 1 min'],
];

const speech: SpellNote = (t) => {
  if (!t.isSpellLike) return '';
  // This power comes before the whole list: its text is the name of the creature stored in the
  // option, looked up in MonstresB, and not a fixed phrase.
  if (t.owns(powerIds.speakWithAnimals))
    return idToName(t.c.optionText('communication_animaux'), MonstresB, t.language);
  const first = speechWith.find(([power]) => t.owns(power));
  return first ? told(t, first[1]) : '';
};

const ofWitches = withPowers([5205, byClass('witch', 'min')], [6505, SELF_ONLY]);
/**
 * Only the Fly row uses this list. The last case owned wins, so the shield's text beats both
 * durations.
 */
const ofRevelationsAndItems = withPowers(
  [5062, (t) => perDay(t, `${calcVarPou(t.c, LURE_OF_THE_HEAVENS)} min`)],
  [2028, fixed('5 min')],
  [1641, 'the shield can carry up to 133 pounds and move at 60 feet or up to 266 pounds and move at 40 feet'],
);

// The helpers run once, while the rows are being registered, so spells grouped by each() share one
// function. That is harmless, since the rows keep nothing between calls.
spellNotes(
  each([2432, 2918], withPowers([6031, 'on a critical hit'])), // Doom, Bestow Curse
  each([1105, 2616], withPowers([5113, 'free action'], [6029, 'while your stigmata are bleeding'])), // Bleed, Stabilize
  each([2533, 2677], withPowers([1692, SELF_ONLY])), // Magic Circle against Evil, Globe of Invulnerability, Lesser
  each([1120, 2572], withPowers([5197, byClass('witch', 'min')])), // Comprehend Languages, Tongues
  each([3174, 3177], withPowers([6395, 'full-round action'])), // Plant Growth, Diminish Plants
  each([2829, 2830], withPowers([6395, spellInItalics])), // Plant Shape I, Plant Shape II
  each([2827, 2828], giantForm), // Giant Form I, Giant Form II
  each([2832, 2833], dragonForm), // Form of the Dragon I, Form of the Dragon II
  {
    1075: whileOn([7200, 'surrounds the entire castle at a range of 100 feet']), // Wind Wall
    1077: withPowers([2257, ({ feet }) => feet(20)]), // Air Walk
    1078: withPowers([6345, 'sleet storm & extreme cold']), // Control Winds
    1126: withPowers([2103, "meeting a target's gaze"]), // Charm Person
    1143: withPowers([5195, (t) => `${t.classLevel(classIds.witch)} ${t.said('hr/d')}`]), // Disguise Self
    // Two conditions must hold: the spell-like ability with its power, and a hunter level of 16 or
    // more. At 15 the text is still empty.
    1210: (t) =>
      t.likeWith(RAISE_ANIMAL_COMPANION) && t.classLevel(classIds.hunter) >= 16
        ? t.said('functions as resurrection')
        : '',
    2335: speech, // Speak with Animals
    2383: withPowers([5218, ({ said }) => `${said('full round action')}, ${said('no material cost')}`]), // Resurrection
    2488: withPowers([2096, 'telepathic message via the crystal ball']), // Suggestion
    2489: withPowers([
      2088,
      'affects creatures within 120 ft with the exception of those within a 20-foot-radius safe zone around the drums',
    ]), // Fear
    2537: withPowers([8090, 'move action']), // Continual Flame
    2570: withPowers([2108, fixed('5 min')]), // True Seeing
    2574: withPowers(
      [1692, 'on air elemental'],
      [1693, 'on earth elemental'],
      [1694, 'on fire elemental'],
      [1695, 'on water elemental'],
      [5870, 'only affects animals, magical beasts, and creatures primarily found in the jungle'],
    ), // Charm Monster
    2576: withPowers([7261, '30-ft range'], [7267, '30-ft range']), // Dominate Person
    2577: withPowers([1986, 'you understand and speak the language of the new form']), // Alter Self
    2588: withPowers([6362, ({ said }) => `1 minute, -4 ${said('to save against sleep effects')}`]), // Lullaby
    2592: withPowers([5868, 'forests only']), // Hallucinatory Terrain
    // The three lists are tried in turn and the first text that is not empty is told. They are
    // separate because the middle one asks has() while the others ask owns(). A power in effect
    // from the middle list therefore beats the revelations and items, but not the witch cases.
    2599: (t) => ofWitches(t) || whileOn([2051, fixed('7 min')])(t) || ofRevelationsAndItems(t), // Fly
    2600: withPowers([7743, 'immediate action, target within 30 ft, expend one use of smite evil']), // Dimensional Anchor
    2637: withPowers([6918, fixed('10 min')]), // Daylight
    2651: withPowers([8110, 'evil outsider only']), // Dismissal
    2652: withPowers([7855, '10 uses of lay on hands, material component or negative level']), // Raise Dead
    2658: withPowers([5024, byClass('inquisitor', 'rd')]), // Discern Lies
    // Untold: 4636
    2876: whileOn([4636, '5 min, as long as the location is kept in sight through the lens of the farglass']), // Clairaudience/Clairvoyance
    2901: withPowers([5213, byClass('witch', 'min')], [6365, '+ symbol of sleep']), // Arcane Eye
    2902: withPowers(...withCrystalBall, withWaterSight, [5936, 'on animal companion']), // Scrying
    2913: withPowers([6540, 'one active at a time']), // Minor Creation
    2919: whileOn([7201, '5,000 ft<sup>3</sup>']), // Stone Shape
    2944: withPowers([5155, ({ c }) => `${ownDomainLevel(c, 5155)} rd`]), // Baleful Polymorph
    2956: whileOn([7200, 'central tower only']), // Guards and Wards
    2979: whileOn([4478, ({ said }) => `${said('30 ft range')}, 1 min`]), // Flesh to Stone
    2988: withPowers(withWaterSight), // Scrying, Greater
    3048: withPowers([5113, ({ said }) => `150 ${said('hp')} max`]), // Power Word Kill
    3080: withPowers([6034, 'after a melee attack reducing a creature to -1 or fewer hp']), // Death Knell
    3081: withPowers([1686, 'on the wearer of the mated ring']), // Shield Other
    3089: withPowers([1693, SELF_ONLY]), // Meld into Stone
    3106: withPowers([6613, fixed('10 rd')], [6923, fixed('10 rd')]), // Righteous Might
    3107: withPowers([7607, 'Each use decreases the number of disciplines per day']), // Mark of Justice
    3137: whileOn([7200, "rains down from the castle's cloudy base upon everything underneath within 2,200 feet"]), // Storm of Vengeance
    3152: withPowers([1632, 'max 14 HD of animals, +5 for animals attacked by your allies']), // Charm Animal
    3168: withPowers([6395, ({ bloodline, said }) => `${bloodline(VERDANT_BLOODLINE)} ${said('creature')}s`]), // Tree Shape
    3175: whileOn(
      [7471, 'mammals only'],
      [7472, 'birds only'],
      [7473, 'reptiles only'],
      [7474, 'amphibians only'],
      [7475, 'fishes only'],
    ), // Dominate Animal
  },
);
