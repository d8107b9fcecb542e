/*
 * Describes the questions that character traits raise at creation, and stores the answers on the
 * character. Each question names its trait, its form item, the field for the answer and a function
 * that returns the records to choose among; it holds no rendered text. `keepTraitAnswers` derives
 * the fields from this same table, so a new question is stored without a second list to maintain.
 * Answers arrive keyed by item id, which must therefore be unique, whereas two questions may share
 * a trait and a field.
 */
import { NouveauPerso } from '../../model/nouveau-perso';
import { Afflictions } from '../../store/afflictions';
import { Classes } from '../../store/classes';
import { Domaines } from '../../store/domains';
import { Armures_temp1 } from '../../store/items';
import { Dieux } from '../../store/origins';
import { Sorts } from '../../store/power-lists';
import { Pouvoirs } from '../../store/powers';
import { Competences, Competences_temp1 } from '../../store/skills';
import { spellLists } from '../spells/class-spells';
import { skillsIn, those } from '../texts/choices';
import { toldApart } from '../texts/domain-names';
import { type Question, spellsUpTo } from './questions';

/** Two answers for one field are kept together, as "54_1023". */
interface TraitQuestion extends Question<keyof NouveauPerso> {
  /** Tells two like questions apart. */
  ordinal?: number;
  /** A long list is narrowed by a letter: the line of both fields, and the field of the letter. */
  byLetter?: { line: string; letter: string };
}

/**
 * Takes the ids now and looks them up in `Competences` only when the returned function is called.
 */
const skills = (ids: string) => () => skillsIn(ids, Competences);
/**
 * Used by both Eager Performer and Diva in Training; each sets `inBrackets` itself.
 */
const performances = skills('54-62,');
/**
 * Used by both Teacher's Pet and Foster Child.
 */
const knowledge = skills('13,21-29,');
/**
 * Reads the records at the call, so the question offers what the store holds at that time.
 */
const allSpells = () => Sorts.records;

const physical = ['dexterite', 'force', 'constitution'];

/** The domains of the character's deity; of all deities for a character without one. */
function domains({ dieu }: NouveauPerso) {
  // The deity is looked up at each call, so a changed `dieu` gives other domains the next time the
  // question is asked.
  const deity = Dieux.getById(dieu);
  // Both branches pass through `toldApart`. With a deity, its domains and subdomains are joined as
  // text before they are split into ids, so the first list must end in a comma. Without one, the
  // test on 'domaine' keeps subdomains out.
  return toldApart(
    deity
      ? those(deity.domaines + deity.sous_domaines, Domaines)
      : Domaines.where(({ domaine }) => domaine === 'domaine'),
  );
}

/** In the order of the form. */
export const traitQuestions: readonly TraitQuestion[] = [
  {
    trait: 4268,
    itemId: 'crea45_giftedAdeptSort',
    label: 'Gifted Adept - Spell',
    among: allSpells,
    field: 'gifted_adept_sort',
    byLetter: { line: 'crea45_giftedAdept', letter: 'crea45_let1' },
  },
  {
    trait: 4272,
    itemId: 'crea45_magicalTalent',
    label: 'Magical Talent - Spell',
    among: () => spellsUpTo(0),
    field: 'magical_talent_sort',
  },
  {
    trait: 4271,
    itemId: 'crea45_magicalLineagesort',
    label: 'Magical Lineage - Spell',
    among: allSpells,
    field: 'magical_lineage_sort',
    byLetter: { line: 'crea45_magicalLineage', letter: 'crea45_let2' },
  },
  {
    trait: 4270,
    itemId: 'crea45_magicalKnack',
    label: 'Magical Knack - Class',
    among: () => Classes.where(({ liste_de_sorts }) => liste_de_sorts),
    field: 'magical_knack_cla',
  },
  {
    trait: 4342,
    itemId: 'crea45_sagInc',
    label: 'Wisdom in the Flesh - Skill',
    // Two conditions apply: the skill goes by a physical ability, and its `famille` is empty. A
    // skill with `carac` 'dexterite' that has a `famille` is left out.
    among: () => Competences_temp1.where(({ carac, famille }) => physical.includes(carac) && !famille),
    field: 'sagesse_inc_comp',
  },
  { trait: 6761, itemId: 'crea45_loveLost', label: 'Love Lost - Skill', among: skills('33-99,'), field: 'loveLost' },
  {
    trait: 6770,
    itemId: 'crea45_lookWork',
    label: 'Looking for Work - Skill',
    among: skills('33-62,3,5,12,15,97,98,'),
    field: 'lookWork',
  },
  {
    trait: 6779,
    itemId: 'crea45_missionnaire',
    label: 'Missionary - Skill',
    among: skills('54-62,3,5,12,17,15,29,'),
    field: 'missionnaire',
  },
  {
    trait: 6786,
    itemId: 'crea45_conspHunter',
    label: 'Conspiracy Hunter - Skill',
    among: skills('3,5,17,15,20,25,'),
    field: 'conspHunter',
  },
  {
    trait: 6746,
    itemId: 'crea45_eagPer1',
    label: 'Eager Performer - Perform Skill',
    among: performances,
    inBrackets: true,
    field: 'eager_performer',
  },
  {
    trait: 7819,
    itemId: 'crea45_appDiva',
    label: 'Diva in Training - Perform Skill',
    among: performances,
    inBrackets: true,
    field: 'appDiva',
  },
  {
    trait: 6808,
    itemId: 'crea45_boaMed',
    label: 'Boarded in Mediogalti - Poison',
    // Ids without a record in `Afflictions` need care when this list is edited, as nothing here
    // reports them.
    among: () => those('24,30,39,46,113,', Afflictions),
    field: 'boardedMediogalti',
  },
  {
    trait: 6814,
    itemId: 'crea45_jenCrew',
    label: 'Jenivere Crew - Skill',
    among: skills('1,4,23,26,30,31,'),
    field: 'jenivereCrew',
  },
  {
    trait: 6826,
    itemId: 'crea45_chouchou',
    label: "Teacher's Pet - Skill",
    among: knowledge,
    inBrackets: true,
    field: 'chouchou',
  },
  {
    trait: 6833,
    itemId: 'crea45_fosterChild',
    label: 'Foster Child - Skill',
    among: knowledge,
    inBrackets: true,
    field: 'fosterChild',
  },
  {
    trait: 6850,
    itemId: 'crea45_serpentRunner',
    label: 'Serpent Runner - Armor',
    among: () => Armures_temp1.records,
    field: 'serpentRunner',
  },
  {
    trait: 6822,
    itemId: 'crea45_objetEtude',
    label: 'Subject of Study - Creatures',
    // The range and the single id are looked up among all powers, so the selection rests on the
    // ids alone and not on a property of the power.
    among: () => those('3771-3789,4470,', Pouvoirs),
    inBrackets: true,
    field: 'objetEtude',
  },
  {
    trait: 6874,
    itemId: 'crea45_eluDivin',
    label: 'Touched by Divinity - Domain',
    among: domains,
    field: 'eluDivin',
  },
  {
    trait: 7325,
    itemId: 'crea45_shadowcasterNidalese',
    label: 'Nidalese Shadowcaster - Spell',
    // Goes by the flag on the spell itself, so a spell joins or leaves this question through its
    // data.
    among: () => Sorts.records.filter(({ reg_ombre }) => reg_ombre),
    field: 'shadowcasterNidalese',
  },
  {
    trait: 7331,
    itemId: 'crea45_bricoleurTech',
    label: 'Technic Tinkerer - Spell',
    among: () => spellsUpTo(0),
    field: 'bricoleurTech',
  },
  ...[1, 2].map(
    (place): TraitQuestion => ({
      trait: 7358,
      itemId: `crea45_dilettanteAise${place}`,
      label: 'Wealthy Dabbler - Spell',
      ordinal: place,
      // Both questions made here offer the same spells. They differ in item id and `ordinal`, and
      // their answers meet in `dilettanteAise`, the first place before the second.
      among: () => spellsUpTo(0, spellLists('Ens Bar Sor Con')),
      field: 'dilettanteAise',
    }),
  ),
  {
    trait: 7364,
    itemId: 'crea45_varisianWanderer',
    label: 'Varisian Wanderer - Skill',
    among: skills('18,54-62,99,'),
    field: 'varisianWanderer',
  },
  {
    trait: 6746,
    itemId: 'crea45_eagPer2',
    label: 'Eager Performer - Spell',
    // The second question of trait 6746. It shares `eager_performer` with the Perform skill asked
    // earlier in the table, so skill 54 and spell 1023 are stored as "54_1023". Moving either
    // entry past the other would reverse the pair.
    among: () => Sorts.records.filter(({ ecole }) => ecole === 'Enc'),
    field: 'eager_performer',
    byLetter: { line: 'crea45_eagerPerformer', letter: 'crea45_let3' },
  },
  {
    trait: 6823,
    itemId: 'crea45_inspGreatSo',
    label: 'Inspired by Greatness - Spell',
    // The bound is 1 here, where the other calls in this table pass 0.
    among: () => spellsUpTo(1),
    field: 'glorieuxModele',
    byLetter: { line: 'crea45_inspiredGreatness', letter: 'crea45_let4' },
  },
  {
    trait: 7298,
    itemId: 'crea45_secRoyImp',
    label: 'Secret of the Impossible Kingdom - Spell',
    among: allSpells,
    field: 'secretRoyaumeImp',
    byLetter: { line: 'crea45_secretRoyaumeImp', letter: 'crea45_let5' },
  },
];

/** Keeps the answers given in the form, by its fields, in the place of all earlier ones. */
export function keepTraitAnswers(character: NouveauPerso, answers: ReadonlyMap<string, number>): void {
  // Source of the initial values for fields that get no answer.
  const untouched = new NouveauPerso();
  // The set visits a field once even when two questions share it, as with `dilettanteAise`. Fields
  // that no question names are never touched.
  for (const field of new Set(traitQuestions.map((question) => question.field))) {
    // Filters the table rather than the map, so the answers come in table order whatever order the
    // form used. Unanswered questions drop out before the count is taken.
    const given = traitQuestions
      .filter((question) => question.field === field && answers.has(question.itemId))
      .map(({ itemId }) => answers.get(itemId));
    // One answer stays a number and two become text joined by "_", so readers of a shared field
    // have to accept both types.
    const kept = given.length > 1 ? given.join('_') : given[0];
    // An answer of 0 survives, because `??` replaces only null and undefined. A field without an
    // answer returns to its initial value, so the map must hold all answers that are to last, not
    // just those that changed.
    Object.assign(character, { [field]: kept ?? untouched[field] });
  }
}
