/*
 * Describes the choices that character traits open in the creation form, and writes the player's
 * picks back to the character. Each entry ties a trait and a form item to a function that renders
 * its options in a language, and to the field that takes the result. `keepTraitChoices` then goes
 * through the fields, gathers the values of the entries that share one, and resets a field with no
 * value. Item ids link the form to the table, so they have to be unique, while traits and fields
 * may repeat.
 */
import { NouveauPerso } from '../../model/nouveau-perso';
import type { Pouvoir } from '../../model/pouvoir';
import type { Store } from '../../platform/store';
import { Afflictions } from '../../store/afflictions';
import { Classes } from '../../store/classes';
import { Domaines } from '../../store/domains';
import { Armures_temp1 } from '../../store/items';
import { Dieux } from '../../store/origins';
import { Sorts } from '../../store/power-lists';
import { Pouvoirs } from '../../store/powers';
import { Competences, Competences_temp1 } from '../../store/skills';
import { entriesOf, transListe } from '../../text/id-lists';
import { intPar } from '../../text/parameters';
import { spellLists } from '../spells/class-spells';
import type { Named } from '../texts/names';
import { genOptComp } from '../texts/options';
import { type Choice, offer, offerPowers, spellsUpTo } from './choices';

/**
 * The fields that `keepTraitChoices` writes or resets. `TraitChoice` takes its field type from
 * this list, so a choice for a field that is not listed here fails to compile. The `as const` on
 * each part keeps the names as literal types; without it they would widen to `string` and that
 * check would be lost. A field listed here without a choice would be reset at every save.
 */
const optionFields = [
  ...(['magical_knack_cla', 'gifted_adept_sort', 'magical_lineage_sort', 'magical_talent_sort'] as const),
  ...(['shadowcasterNidalese', 'bricoleurTech', 'glorieuxModele', 'secretRoyaumeImp', 'sagesse_inc_comp'] as const),
  ...(['loveLost', 'lookWork', 'missionnaire', 'conspHunter', 'appDiva', 'jenivereCrew', 'chouchou'] as const),
  ...(['fosterChild', 'varisianWanderer', 'boardedMediogalti', 'objetEtude', 'eluDivin', 'serpentRunner'] as const),
  ...(['eager_performer', 'dilettanteAise'] as const),
];

/** What a trait asks for. Two choices for one field are kept together, as "54_1023". */
interface TraitChoice extends Choice<(typeof optionFields)[number]> {
  /** Tells two like choices apart. */
  ordinal?: number;
  /** A long list is narrowed by a letter: the line of both fields, and the field of the letter. */
  byLetter?: { line: string; letter: string };
}

/** Skills, whole or by their specialty: "Craft (alchemy)" or "Alchemy". */
const skills = (ids: string) => (language: string) => genOptComp(ids, language, Competences);
/**
 * Differs from `skills` only in the last argument, which asks for the specialty alone as the name.
 */
const specialties = (ids: string) => (language: string) => genOptComp(ids, language, Competences, true);
/**
 * Shared by Eager Performer and Diva in Training, so a change to these ids alters both.
 */
const performances = specialties('54-62,');
/**
 * Shared by Teacher's Pet and Foster Child. The list mixes a single id with a range.
 */
const knowledge = specialties('13,21-29,');

/**
 * Records come in the order of the id list, not of the store. Ids that the store lacks are dropped
 * without notice, which also lets the result be typed as `T[]`.
 */
const those = <T extends Named>(ids: string, store: Store<T>): T[] =>
  entriesOf(transListe(ids))
    .map((id) => store.getById(Number(id) as T['id']))
    .filter((record) => record !== undefined);

/**
 * Filters the spells at each call, when the language is known. The test sees the whole spell
 * record, so a choice may go by any of its fields.
 */
const spellsThat = (belongs: (spell: Pouvoir) => boolean) => (language: string) =>
  offerPowers(Sorts.records.filter(belongs), language);
const allSpells = spellsThat(() => true);

/**
 * Compared with the `carac` of a skill, so the spelling must match the stored values exactly.
 */
const physical = ['dexterite', 'force', 'constitution'];

/** The domains of the character's deity; of all deities for a character without one. */
function domains(language: string, { dieu }: NouveauPerso): string {
  const deity = Dieux.getById(dieu);
  // The two lists are joined as plain text, which relies on the first one ending in its comma:
  // "12," and "15," give "12,15,", but "12" and "15," would give "1215,". Without a deity only
  // records marked 'domaine' are offered, so subdomains appear only for a character who has one.
  const offered = deity
    ? those(deity.domaines + deity.sous_domaines, Domaines)
    : Domaines.where(({ domaine }) => domaine === 'domaine');
  return offer(offered, Domaines, language);
}

/** In the order of the form. */
export const traitChoices: readonly TraitChoice[] = [
  {
    trait: 4268,
    itemId: 'crea45_giftedAdeptSort',
    label: 'Gifted Adept - Spell',
    offers: allSpells,
    field: 'gifted_adept_sort',
    byLetter: { line: 'crea45_giftedAdept', letter: 'crea45_let1' },
  },
  {
    trait: 4272,
    itemId: 'crea45_magicalTalent',
    label: 'Magical Talent - Spell',
    offers: spellsUpTo(0),
    field: 'magical_talent_sort',
  },
  {
    trait: 4271,
    itemId: 'crea45_magicalLineagesort',
    label: 'Magical Lineage - Spell',
    offers: allSpells,
    field: 'magical_lineage_sort',
    byLetter: { line: 'crea45_magicalLineage', letter: 'crea45_let2' },
  },
  {
    trait: 4270,
    itemId: 'crea45_magicalKnack',
    label: 'Magical Knack - Class',
    // A class with an empty `liste_de_sorts` is left out, as it has no spell list to name.
    offers: (language) =>
      offer(
        Classes.where(({ liste_de_sorts }) => liste_de_sorts),
        Classes,
        language,
      ),
    field: 'magical_knack_cla',
  },
  {
    trait: 4342,
    itemId: 'crea45_sagInc',
    label: 'Wisdom in the Flesh - Skill',
    // Skills are selected from `Competences_temp1` by their ability, yet `offer` is given
    // `Competences` as the store. A skill with `carac` 'force' is kept and one with 'sagesse' is
    // not.
    offers: (language) =>
      offer(
        Competences_temp1.where(({ carac }) => physical.includes(carac)),
        Competences,
        language,
      ),
    field: 'sagesse_inc_comp',
  },
  { trait: 6761, itemId: 'crea45_loveLost', label: 'Love Lost - Skill', offers: skills('33-99,'), field: 'loveLost' },
  {
    trait: 6770,
    itemId: 'crea45_lookWork',
    label: 'Looking for Work - Skill',
    offers: skills('33-62,3,5,12,15,97,98,'),
    field: 'lookWork',
  },
  {
    trait: 6779,
    itemId: 'crea45_missionnaire',
    label: 'Missionary - Skill',
    offers: skills('54-62,3,5,12,17,15,29,'),
    field: 'missionnaire',
  },
  {
    trait: 6786,
    itemId: 'crea45_conspHunter',
    label: 'Conspiracy Hunter - Skill',
    offers: skills('3,5,17,15,20,25,'),
    field: 'conspHunter',
  },
  {
    trait: 6746,
    itemId: 'crea45_eagPer1',
    label: 'Eager Performer - Perform Skill',
    offers: performances,
    field: 'eager_performer',
  },
  {
    trait: 7819,
    itemId: 'crea45_appDiva',
    label: 'Diva in Training - Perform Skill',
    offers: performances,
    field: 'appDiva',
  },
  {
    trait: 6808,
    itemId: 'crea45_boaMed',
    label: 'Boarded in Mediogalti - Poison',
    offers: (language) => offer(those('24,30,39,46,113,', Afflictions), Afflictions, language),
    field: 'boardedMediogalti',
  },
  {
    trait: 6814,
    itemId: 'crea45_jenCrew',
    label: 'Jenivere Crew - Skill',
    offers: skills('1,4,23,26,30,31,'),
    field: 'jenivereCrew',
  },
  {
    trait: 6826,
    itemId: 'crea45_chouchou',
    label: "Teacher's Pet - Skill",
    offers: knowledge,
    field: 'chouchou',
  },
  {
    trait: 6833,
    itemId: 'crea45_fosterChild',
    label: 'Foster Child - Skill',
    offers: knowledge,
    field: 'fosterChild',
  },
  {
    trait: 6850,
    itemId: 'crea45_serpentRunner',
    label: 'Serpent Runner - Armor',
    offers: (language) => offer(Armures_temp1.records, Armures_temp1, language),
    field: 'serpentRunner',
  },
  {
    trait: 6822,
    itemId: 'crea45_objetEtude',
    label: 'Subject of Study - Creatures',
    // Goes through `offerPowers` with `intPar`, unlike the spell choices, which leave that
    // argument out.
    offers: (language) => offerPowers(those('3771-3789,4470,', Pouvoirs), language, intPar),
    field: 'objetEtude',
  },
  {
    trait: 6874,
    itemId: 'crea45_eluDivin',
    label: 'Touched by Divinity - Domain',
    offers: domains,
    field: 'eluDivin',
  },
  {
    trait: 7325,
    itemId: 'crea45_shadowcasterNidalese',
    label: 'Nidalese Shadowcaster - Spell',
    offers: spellsThat(({ reg_ombre }) => reg_ombre),
    field: 'shadowcasterNidalese',
  },
  {
    trait: 7331,
    itemId: 'crea45_bricoleurTech',
    label: 'Technic Tinkerer - Spell',
    offers: spellsUpTo(0),
    field: 'bricoleurTech',
  },
  ...[1, 2].map(
    (place): TraitChoice => ({
      trait: 7358,
      itemId: `crea45_dilettanteAise${place}`,
      label: 'Wealthy Dabbler - Spell',
      ordinal: place,
      offers: spellsUpTo(0, spellLists('Ens Bar Sor Con')),
      field: 'dilettanteAise',
    }),
  ),
  {
    trait: 7364,
    itemId: 'crea45_varisianWanderer',
    label: 'Varisian Wanderer - Skill',
    offers: skills('18,54-62,99,'),
    field: 'varisianWanderer',
  },
  {
    trait: 6746,
    itemId: 'crea45_eagPer2',
    label: 'Eager Performer - Spell',
    offers: spellsThat(({ ecole }) => ecole === 'Enc'),
    field: 'eager_performer',
    byLetter: { line: 'crea45_eagerPerformer', letter: 'crea45_let3' },
  },
  {
    trait: 6823,
    itemId: 'crea45_inspGreatSo',
    label: 'Inspired by Greatness - Spell',
    offers: spellsUpTo(1),
    field: 'glorieuxModele',
    byLetter: { line: 'crea45_inspiredGreatness', letter: 'crea45_let4' },
  },
  {
    trait: 7298,
    itemId: 'crea45_secRoyImp',
    label: 'Secret of the Impossible Kingdom - Spell',
    offers: allSpells,
    field: 'secretRoyaumeImp',
    byLetter: { line: 'crea45_secretRoyaumeImp', letter: 'crea45_let5' },
  },
];

/** Keeps the values chosen in the form, by its fields, in the place of all earlier ones. */
export function keepTraitChoices(character: NouveauPerso, chosen: ReadonlyMap<string, number>): void {
  // A fresh character supplies the initial values, so the defaults need not be repeated here.
  const untouched = new NouveauPerso();
  for (const field of optionFields) {
    // Values follow the order of `traitChoices`, not the order in which the form filled the map.
    // Testing `has` first matters: a missing second value would otherwise count towards the length
    // and turn 54 into "54_".
    const values = traitChoices
      .filter((choice) => choice.field === field && chosen.has(choice.itemId))
      .map(({ itemId }) => chosen.get(itemId));
    // Two values become text, so 54 and 1023 give "54_1023". A single value stays the number 54,
    // and none gives undefined.
    const kept = values.length > 1 ? values.join('_') : values[0];
    // `??` falls back only when nothing was chosen, so a chosen 0 is kept as 0. Choices that the
    // form did not send lose their earlier value here.
    Object.assign(character, { [field]: kept ?? untouched[field] });
  }
}
