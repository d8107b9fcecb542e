/*
 * Describes the controls of the form for powers and works out the options of those that are
 * choices. `entryFields` gives each control its label and its limits, options or check mark;
 * `offersOf` turns the options into texts in the character's language, paired with the values that
 * are kept. Options come either from a table keyed by English text, translated by `sayEntry`, or
 * from a function that returns them ready to show and may look at the power or at other controls.
 * Many values are just positions in a list, so the order of those lists is part of the kept data.
 */
import { labelText } from '../../app/language';
import type { Pouvoir } from '../../model/pouvoir';
import type { Language } from '../../text/language';
import { convLongueur } from '../../text/units';
import { premLetMaj } from '../../text/vocabulary';
import type { Context } from '../context';
import { offeredKinds } from '../creatures/natural-attack-kinds';
import { levelIn } from '../levels/level-in';
import { byText, type Choice } from '../texts/choices';
import { convFrtoENAttNat } from '../texts/rules-words';
import type { Entered } from './entered';
import {
  adaptedEnemies,
  bloodlinePowers,
  bloodlines,
  feats,
  forms,
  hastes,
  manoeuvrabilities,
  opposedAlignments,
  variantsOfFeat,
} from './entry-offers';

/** Options written as English texts with what the records keep, or worked out ready to show. */
type Offers =
  | Readonly<Record<string, string | number>>
  | ((c: Context, power: Pouvoir, entered: Entered) => Choice<string | number>[]);

/**
 * A number with its limits. `step` and `metres` describe the same stride in two units: for the
 * speed, 5 feet or 1.5 metres, the ratio by which the entry is converted when it is kept.
 */
export interface NumberField {
  label: string;
  min: number;
  max: number;
  step?: number;
  /** The step where lengths are in metres. */
  metres?: number;
}

/**
 * The presence of `offers` is what tells a choice from the other kinds of field in `offersOf`.
 */
export interface ChoiceField {
  label: string;
  offers: Offers;
}

/**
 * A yes or no. The boolean entered is kept as 1 or 0.
 */
export interface CheckField {
  label: string;
  isCheck: true;
}

/**
 * Numbers the texts from 0: `counted('fire', 'cold')` gives fire 0 and cold 1. New texts belong at
 * the end, since inserting or moving one changes what the numbers already kept stand for. A text
 * given twice would leave one option, with the later number.
 */
const counted = (...texts: readonly string[]) => Object.fromEntries(texts.map((text, place) => [text, place]));

/**
 * Sonic stands last so that the field with four elements can cut it off while the others keep
 * their numbers.
 */
const elements = ['acid', 'cold', 'electricity', 'fire', 'sonic'];
/**
 * These open the list of abilities too, so 0 to 2 mean the same ability in both lists.
 */
const bodily = ['Strength', 'Dexterity', 'Constitution'];
const abilities = [...bodily, 'Intelligence', 'Wisdom', 'Charisma'];
/**
 * Shared by the three totem fields. Two of them add a fourth gift of their own, which takes number
 * 3.
 */
const animalGifts = ['Movement', 'Senses', 'Natural Weapons'];

/** French has a word of its own for a trait of "Religion": the skill is the key with a blank. */
const knowledge = {
  ...{ Arcana: 13, Dungeoneering: 21, Engineering: 22, Geography: 23, History: 24 },
  ...{ Local: 25, Nature: 26, Nobility: 27, Planes: 28, 'Religion ': 29 },
};

/**
 * Bounds in feet: four of them make three bands.
 */
const distances = [0, 100, 1000, 10_000];

function eidolonDistances({ master: { langue } }: Context): Choice[] {
  const lengths = distances.map((feet) => convLongueur(feet, langue));
  // Dropping the first length shifts the list by one, so at position `value` the upper bound is
  // `far` and the lower one is `lengths[value]`. In feet, option 0 runs from 0 to 100, option 1
  // from 100 to 1000 and option 2 from 1000 to 10000.
  return lengths
    .slice(1)
    .map((far, value) => ({ text: `${lengths[value]} - ${far} ${labelText('ft', langue)}`, value }));
}

/**
 * Compared with the id of the power, not with anything in the character's record.
 */
const EAGLE_TOTEM = 6240;

/** An eagle shaman grows wings later than senses and talons. */
function totemGifts({ language, record }: Context, { id }: Pouvoir): Choice[] {
  // Numbered before anything is left out, so Senses stays 1 and Natural Weapons stays 2 even where
  // Movement is missing.
  const gifts = animalGifts.map((gift, value) => ({ text: sayEntry(gift, language), value }));
  // The level counted is that in the druid class. From level 5 on, the eagle has all three gifts
  // like the other totems.
  return id === EAGLE_TOTEM && levelIn('druid', record) < 5 ? gifts.slice(1) : gifts;
}

/** All can be slowed, but a spell lends no land speed. */
function speeds({ language }: Context, { variable_a_entrer }: Pouvoir): Choice[] {
  // The numbers are fixed before Land is dropped, so Fly is 1 in both lists. The manoeuvrability
  // options rely on that number.
  const all = ['Land', 'Fly', 'Climb', 'Swim', 'Burrow'].map((text, value) => ({
    text: labelText(text, language),
    value,
  }));
  // The kind `vd` is the one that offers Land; any other kind using this field starts at Fly, with
  // value 1.
  return variable_a_entrer === 'vd' ? all : all.slice(1);
}

function naturalAttacks({ master: { langue } }: Context): Choice[] {
  // The value is the position in `offeredKinds`, so that list must keep its order for kept entries
  // to name the same attack. The text is in the language of the master, also when the context is
  // that of another creature.
  return offeredKinds.map((name, value) => ({ text: premLetMaj(convFrtoENAttNat(name, langue, 0)), value }));
}

/**
 * The value -1 lies outside the positions, which start at 0, so it cannot be mistaken for one of
 * the attacks listed after it.
 */
const allAttacks = ({ master: { langue } }: Context): Choice => ({ text: labelText('All ', langue), value: -1 });

/**
 * The upper limit of both "Variable" fields; the speed has a limit of its own.
 */
export const HIGHEST_ENTRY = 100;

/** The fields of the form, in the order in which it shows them. */
export const entryFields: Readonly<Record<string, NumberField | ChoiceField | CheckField>> = {
  pougest_onOff: { label: 'Triggered?', offers: { Yes: 1, No: 0 } },
  pougest_variable: { label: 'Variable', min: 0, max: HIGHEST_ENTRY },
  pougest_variable2: { label: 'Variable #2', min: 0, max: HIGHEST_ENTRY },
  pougest_element: { label: 'Element', offers: counted(...elements) },
  pougest_elem4: { label: 'Element', offers: counted(...elements.slice(0, 4)) },
  pougest_feufroid: { label: 'Element', offers: counted('fire', 'cold') },
  pougest_malOra: {
    label: "Oracle's Curse",
    offers: counted('Clouded Vision', 'Deaf', 'Haunted', 'Lame', 'Tongues', 'Wasting'),
  },
  pougest_armureInstantanee: {
    label: 'Armor',
    offers: counted('chainmail', 'banded mail', 'half-plate', 'full plate'),
  },
  pougest_compConnaissances1: { label: 'Knowledge', offers: knowledge },
  pougest_compConnaissances2: { label: 'Knowledge #2', offers: knowledge },
  pougest_benFerveur: {
    label: 'Option',
    offers: { '1. Speed': 1, '2. Stand up': 2, '3. Extra Attack': 3, '4. Bonus': 4, '5. Spell': 5 },
  },
  pougest_distanceEidolon: { label: 'Distance', offers: eidolonDistances },
  pougest_mauvaisoeil: {
    label: 'Penalty',
    offers: counted('AC', 'Ability Checks', 'Attack Rolls', 'Saving Throws', 'Skill Checks'),
  },
  pougest_stigmates: {
    label: 'Stigmata Bonus',
    offers: counted('Attack Rolls', 'Weapon Damage Rolls', 'AC', 'Caster Level Checks', 'Saving Throws'),
  },
  pougest_temperature: { label: 'Temperature', offers: counted('cold', 'normal', 'hot') },
  pougest_montureTenace: { label: 'Rider position', offers: counted('Mounted', 'Adjacent', 'Further') },
  pougest_convTot1: { label: 'Bonus', offers: totemGifts },
  pougest_convTot2: { label: 'Bonus', offers: counted(...animalGifts, 'Toughness') },
  pougest_convTot3: { label: 'Bonus', offers: counted(...animalGifts, 'Scales') },
  pougest_jugements: {
    label: 'Judgment',
    offers: {
      ...{ smiting: 'chatiment', destruction: 'destruction', healing: 'guerison', justice: 'justice' },
      ...{ 'piercing ': 'penetrant', protection: 'protection', purity: 'purete', resiliency: 'resilience' },
      resistance: 'resistance',
    },
  },
  pougest_strat: { label: 'Bonus', offers: counted('AC', 'Attack Rolls') },
  pougest_JSOuAC: { label: 'Bonus', offers: counted('AC', 'Saving Throws') },
  pougest_attJSComp: { label: 'Bonus on', offers: counted('Attack Rolls', 'Saving Throws', 'Skill Checks') },
  pougest_emplacements: {
    label: 'Slot',
    offers: counted(
      ...['Head', 'Headband', 'Eyes', 'Neck', 'Shoulders', 'Chest', 'Body', 'Belt', 'Wrists', 'Hands', 'Feet'],
      ...['Ring #1', 'Ring #2', 'Armor', 'Shield'],
    ),
  },
  pougest_armNat: { label: 'Natural Attack', offers: naturalAttacks },
  pougest_armNat2: { label: 'Natural Attack', offers: (c) => [allAttacks(c), ...naturalAttacks(c)] },
  pougest_malediction: { label: 'Curse Type', offers: counted(...abilities, 'Penalties', 'Confusion') },
  pougest_disTouch: { label: 'Curse Type', offers: counted(...abilities, 'Penalties', 'Speed') },
  pougest_vd: { label: 'Speed Type', offers: speeds },
  pougest_VDvariable: { label: 'Speed', min: 0, max: 1000, step: 5, metres: 1.5 },
  pougest_volMan: { label: 'Maneuverability', offers: manoeuvrabilities },
  pougest_catAge: { label: 'Age', offers: { 'Young adult': 1, 'Adulthood ': 2, Elderly: 3 } },
  pougest_kiUse: { label: 'Ki Use', offers: { Yes: 1, No: 0 } },
  pougest_CaracPhy1: { label: 'Ability ', offers: counted(...bodily) },
  pougest_CaracPhy2: {
    label: 'Ability ',
    offers: counted(...bodily, 'Strength & Dexterity', 'Strength & Constitution', 'Dexterity & Constitution'),
  },
  pougest_CaracPhy3: {
    label: 'Abilities ',
    offers: counted(
      ...['Strength & Dexterity', 'Strength & Constitution', 'Dexterity & Strength', 'Dexterity & Constitution'],
      ...['Constitution & Strength', 'Constitution & Dexterity'],
    ),
  },
  pougest_caracs: { label: 'Ability ', offers: counted(...abilities) },
  pougest_caracNat: { label: 'Ability ', offers: counted(...abilities, 'Natural Armor') },
  pougest_naturalWeapon: { label: 'Natural Weapon', offers: counted('Claw', 'Bite', 'Gore') },
  pougest_natural2Weapon: { label: 'Natural Weapon', offers: counted('Claw & Bite', 'Claw & Gore', 'Bite & Gore') },
  pougest_targetcaster: { label: 'Who?', offers: counted('Target', 'Caster') },
  pougest_lignage: { label: 'Bloodline', offers: bloodlines },
  pougest_ligAb: { label: 'Bloodline Power', offers: bloodlinePowers },
  pougest_allyEnnemy: { label: 'Who?', offers: counted('Ally', 'Enemy') },
  pougest_allyConjurateur: { label: 'Who?', offers: counted('Ally', 'Summoner') },
  pougest_aliChoix: { label: 'Alignment', offers: opposedAlignments },
  pougest_ali4: {
    label: 'Alignment',
    offers: counted('Anarchic aspect', 'Axiomatic aspect', 'Celestial aspect', 'Fiendish aspect'),
  },
  pougest_alig4: { label: 'Alignment', offers: counted('Chaos', 'Law', 'Good', 'Evil') },
  pougest_andorenFalconry: { label: 'Bonus', offers: { AC: 1, Attack: 2, Saves: 3 } },
  pougest_donLis1: { label: 'Feat', offers: feats },
  pougest_donLis2: { label: '', offers: variantsOfFeat },
  pougest_tpsIncant: { label: 'Shifting Time', offers: hastes },
  pougest_monMeta: { label: 'Creature', offers: forms },
  pougest_panacee: {
    label: 'Choice',
    offers: counted(
      ...['Analgesic', 'Clarity', 'Hallucination', 'Intoxication', 'Lucid Dream', 'Resistance', 'Sleep', 'Sobriety'],
      ...['Tenacity', 'Wakefulness'],
    ),
  },
  pougest_skyMetal: { label: 'The item is', offers: { Owned: 2, 'Lost/Destroyed': 1, Sold: 0 } },
  pougest_amAstuceMag: {
    label: 'Additional spell slots',
    offers: { '3 level 1': 1, '1 level 1 & 1 level 2': 2, '1 level 3': 3 },
  },
  pougest_diademeLune: {
    label: 'Moon',
    offers: { 'Waxing moon': 1, 'Full moon': 2, 'Waning moon': -1, 'New moon': -2, 'Removed circlet': 0 },
  },
  pougest_adaptation: { label: 'Favored Enemy', offers: adaptedEnemies },
  pougest_autelDedie: { label: 'Dedicated altar of the divinity', isCheck: true },
};

/** "Strength & Dexterity" and "Ring #2" are said word by word. */
export function sayEntry(text: string, language: Language): string {
  // The text is looked up as a whole first, so a translation for the full phrase wins over one put
  // together from its words.
  const whole = labelText(text, language);
  if (whole !== text) return whole;
  // The brackets in the pattern make `split` keep the separators, which then stand at the odd
  // places and are passed on untouched. "Strength & Dexterity" gives "Strength", " & " and
  // "Dexterity", of which only the first and third are translated; in "Ring #2" the number stays
  // as it is.
  return text
    .split(/( & | #\d)/)
    .map((word, place) => (place % 2 === 0 ? labelText(word, language) : word))
    .join('');
}

/** The options of a field for this creature; none for a field that is no choice. */
export function offersOf(c: Context, power: Pouvoir, field: string, entered: Entered): Choice<string | number>[] {
  const shown = entryFields[field];
  // Some controls that powers ask for, such as the caster level, have no description here. They
  // get no options, just like numbers and check marks.
  if (!shown || !('offers' in shown)) return [];
  // These options already carry their final texts, so they skip `sayEntry`.
  if (typeof shown.offers === 'function') return shown.offers(c, power, entered);
  const choices = Object.entries(shown.offers).map(([text, value]) => ({ text: sayEntry(text, c.language), value }));
  // The table is recognized by identity, so a copy of `knowledge` would not be. The skills go to
  // `byText` after translation, as their order should follow the texts shown; the other tables
  // keep the order in which they are written.
  return shown.offers === knowledge ? byText(choices) : choices;
}
