/** Feats that are taken for something: a skill, a spell, a power of another class. */

import { classIds, classKinds } from '../../model/ids/classes';
import { languageIds } from '../../model/ids/languages';
import { skillIds, skills } from '../../model/tables/skills-list';
import { Classes } from '../../store/classes';
import { TypeDeMonstres } from '../../store/creature-types';
import { Langues } from '../../store/origins';
import { Races } from '../../store/races';
import { Competences_leveling } from '../../store/skills';
import { isPouIn, listOf } from '../../text/id-lists';
import { numRacToLan } from '../../text/vocabulary';
import { powersIn } from '../powers-in';
import { choicesOf } from '../texts/choices';
import { detailsOfArcana } from './class-options/arcana';
import { add } from './class-options/features';
import type { Answer, Answers, Details } from './class-options/option';
import { detailsOfRevelations } from './class-options/oracles';
import { detailsOfTalents } from './class-options/rogue-talents';
import {
  arcaneBonds,
  type Choices,
  castingClasses,
  chosenFor,
  evolutionDetail,
  evolutionEntry,
  evolutionsOfFamiliars,
  type FieldsOf,
  heritagePowers,
  isOfMystery,
  isOpenHex,
  newPowers,
  ofType,
  otherBloodlines,
  ownSpells,
  plainSpells,
  schoolFeats,
  skillsThat,
  spellsThat,
  type TextField,
} from './feat-offers';
import type { NewLevel } from './new-level';

/**
 * Describes, for feats that are taken for something, what has to be asked and how the answers are
 * written to the record of the new level. The table at the end maps a feat id to its questions and
 * a keep function, and the small builders before it make the entries that follow a common pattern.
 * Choices are worked out from the level and the answers given so far, so a later question can
 * depend on an earlier one. Answers are read by position, which ties the order of the questions to
 * the keep function beside them.
 */
interface Question {
  /** The words of the title, in English. */
  title: readonly string[];
  /** A question without any is not asked, but for the first one, without which there is nothing to take the feat for. */
  choices: Choices;
}

/**
 * The answers line up with the questions: the first belongs to the first question, and so on.
 * Adding or moving a question means adapting keep as well.
 */
export interface FeatChoice {
  questions: readonly Question[];
  /** Writes the answers, undefined where nothing was asked. */
  keep: (level: NewLevel, answers: Answers) => void;
}

/**
 * Narrowed to string keys, so that a field name can serve as a computed key. It keeps text fields,
 * which grow by appending, out of the builder that overwrites.
 */
type NumberField = Extract<FieldsOf<number>, string>;

/**
 * Makes a keep function that adds to the end of a text field. No separator is put in between, so
 * what write returns must bring its own, as in the power id followed by a comma in addsPower.
 */
const append =
  (field: TextField, write: (answers: Answers) => string): FeatChoice['keep'] =>
  ({ record }, answers) => {
    // Changes the record of the level in place. With "12," in the field and "40," written, it
    // becomes "12,40,", so what was already there stays.
    Object.assign(record, { [field]: record[field] + write(answers) });
  };

/**
 * Drops questions that were not asked. The test is for undefined and not for truthiness, so an id
 * of 0 would stay in the list.
 */
const asList = (answers: Answers) => listOf(answers.filter((answer) => answer !== undefined));

/** Two of the same kind: the second is not the first again. */
const twice = (title: string, choices: Choices): Question[] => [
  { title: [title, '#1'], choices },
  {
    title: [title, '#2'],
    // Compares with the latest answer, not the first: in Cosmopolitan two skills come before the
    // languages, so the answer to leave out for the second language is the third one. This needs
    // the answers to end with that of question #1.
    choices: (level, answers) => choices(level, answers).filter(({ value }) => value !== answers.at(-1)),
  },
];

/** One question whose answer joins a list, or is kept alone. */
const addsTo = (field: TextField, title: string, choices: Choices): FeatChoice => ({
  questions: [{ title: [title], choices }],
  keep: append(field, asList),
});
/**
 * For a field that holds a single value: a new answer replaces the old one, where addsTo would
 * keep both.
 */
const sets = (field: NumberField, title: string, choices: Choices): FeatChoice => ({
  questions: [{ title: [title], choices }],
  // Stores the first answer just as it was given, without converting it.
  keep: ({ record }, [answer]) => Object.assign(record, { [field]: answer }),
});

/** One more power of a class, which may ask for something itself. */
const addsPower = (field: TextField, title: string, choices: Choices, { questions, keep }: Details): FeatChoice => ({
  questions: [
    { title: [title], choices },
    ...questions.map(({ title, offer }) => ({
      title: typeof title === 'function' ? title([]) : title,
      choices: offer,
    })),
  ],
  // The questions of the details follow the one for the power, so their answers start at the
  // second place.
  keep(level, answers) {
    // Writes the power before its details, so anything they append to the same field comes after
    // it.
    append(field, ([power]) => `${power},`)(level, answers);
    // Passes on all answers, the power included; the details can tell from the first one which
    // power was chosen.
    keep(level, answers);
  },
});

/**
 * Keeps class and spell as a pair, since a spell id alone would not say which class it is for:
 * class 6 with spell 120 is written as "6_120,". The class is asked first, so that it is known
 * when the spells are listed.
 */
const spellExpertise = (field: TextField, highest: number): FeatChoice => ({
  questions: [
    { title: ['Class'], choices: castingClasses },
    { title: ['Spell'], choices: plainSpells(highest) },
  ],
  keep: append(field, ([classId, spell]) => `${classId}_${spell},`),
});

/**
 * Prodigy offers the skills from this id upwards, the id itself included, so it depends on how the
 * skill ids are ordered.
 */
const FIRST_SPECIALTY = 33;
const ABYSSAL = 2;
const AKLO = 3;
const CELESTIAL = 9;
const INFERNAL = 26;
const SYLVAN = 32;
/**
 * These are names, not ids; isKnowledge translates them through skillIds for comparison.
 */
const knowledgeSkills = skills.filter((skill) => skill.startsWith('connaissances_'));
const isKnowledge = (id: number) => knowledgeSkills.some((skill) => skillIds[skill] === id);
const isMental = (ability: string) => ['intelligence', 'charisme', 'sagesse'].includes(ability);

/**
 * Gives undefined when no skill is found. No ability equals that, so the second skill of Hermean
 * Blood then has nothing to offer.
 */
const abilityOf = (skill: Answer) => Competences_leveling.getById(Number(skill))?.carac;

/** The humanoid subtypes with the races that bear their names. */
const humanoids: readonly (readonly [subtype: number, race: number])[] = [
  [28, 3],
  [30, 4],
  [32, 5],
  [35, 6],
  [40, 7],
  [43, 8],
];

/**
 * One level in any of the three lists is enough: a spell with Pre 2 and Bar 1 is offered for level
 * 1 and for level 2. A spell with any Pal value is left out, even 0.
 */
const spellsOfOthers = (level: number): Question => ({
  title: ['Spell', 'Level', String(level)],
  choices: spellsThat((spell) => spell.Pal === undefined && [spell.Pre, spell.Inq, spell.Bar].includes(level)),
});

/**
 * Race ids that Racial Heritage leaves out of its choices.
 */
const notInherited = [2, 3];

/** By the ids of the feats. */
export const featChoices: Readonly<Record<number, FeatChoice>> = {
  // Prodigy
  4434: {
    questions: twice(
      'Skill',
      skillsThat(({ id }) => id >= FIRST_SPECIALTY),
    ),
    keep: append('prodigeSkills', asList),
  },
  // Cosmopolitan
  5419: {
    questions: [
      ...twice(
        'Skill',
        skillsThat(({ carac }) => isMental(carac)),
      ),
      ...twice('Language', ({ language }) =>
        choicesOf(
          Langues.where(({ nom_lic }) => !nom_lic),
          language,
        ),
      ),
    ],
    keep: append('cosmopolite', (answers) => answers.map((answer) => `${answer}_`).join('')),
  },
  // Extra Discovery
  5438: addsTo(
    'decouvertes',
    'Discovery',
    newPowers(ofType('decouverte'), { classId: classIds.alchemist, hasConditions: true }),
  ),
  // Eclectic
  5440: sets('classe_pred2', 'Class', ({ favouredClasses: [first], language }) =>
    choicesOf(
      Classes.where(({ id, typ_classe }) => typ_classe <= classKinds.base && id !== first),
      language,
    ),
  ),
  5442: spellExpertise('con_magiques_min', 1), // Minor Spell Expertise
  5443: spellExpertise('con_magiques_maj', 5), // Major Spell Expertise
  // Racial Heritage
  5450: sets('heritage_racial', 'Race', ({ language }) =>
    choicesOf(
      Races.where(({ id }) => !notInherited.includes(id)),
      language,
    ),
  ),
  // Extra Hex
  5491: addsTo(
    'malefices',
    'Hex',
    newPowers(ofType('malefice'), {
      also: isOpenHex,
    }),
  ),
  5504: sets('perfection_magique', 'Spell', ownSpells('tou')), // Spell Perfection
  // Extra Rage Power
  5511: addsTo(
    'pouvoirs_de_rage',
    'Rage Power',
    newPowers(ofType('pouvoir de rage'), { classId: classIds.barbarian, hasConditions: true }),
  ),
  // Extra Revelation
  5552: addsPower(
    'revelations',
    'Revelation',
    newPowers(isOfMystery, { classId: classIds.oracle, hasConditions: true }),
    detailsOfRevelations,
  ),
  5577: addsTo('sort_de_pred', 'Spell', ownSpells('tou')), // Preferred Spell
  // Arcane Talent
  5591: sets(
    'talent_magique',
    'Spell',
    spellsThat((spell) => spell.Ens === 0),
  ),
  // Extra Rogue Talent. The feats that talents bring are picked with the others.
  5592: addsPower(
    'talents',
    'Rogue Talent',
    newPowers(ofType('talent de roublard'), {
      hasConditions: true,
      // Talents marked talent_de_maitre_roublard need ten levels of rogue, counted in that class
      // alone; the others pass this test at any level.
      also: (power, level) => !power.talent_de_maitre_roublard || level.levelIn(classIds.rogue) >= 10,
    }),
    detailsOfTalents,
  ),
  // Hermean Blood
  7545: {
    questions: [
      { title: ['Skill', '#1'], choices: skillsThat(() => true) },
      {
        title: ['Skill', '#2'],
        choices: skillsThat(({ id, carac }, [first]) => id !== first && carac === abilityOf(first)),
      },
    ],
    keep: append('sangHermeen', asList),
  },
  // Scholar
  7549: {
    questions: twice(
      'Skill',
      skillsThat(({ id }) => isKnowledge(id)),
    ),
    keep: append('erudit', asList),
  },
  // Noble Scion [Magic]
  7581: sets('nobleScionLangue', 'Language', ({ language }) =>
    choicesOf(
      Langues.where(({ id }) => [ABYSSAL, AKLO, CELESTIAL, languageIds.draconic, INFERNAL, SYLVAN].includes(id)),
      language,
    ),
  ),
  // Abundant Revelations
  7700: addsTo('revelationsAbondantes', 'Revelation', (level) =>
    choicesOf(
      powersIn(level.powers).filter(
        (power) =>
          isOfMystery(power, level) &&
          power.utilisations_quotidiennes &&
          !isPouIn(chosenFor('revelationsAbondantes', level), power.id),
      ),
      level.language,
    ),
  ),
  7703: sets('piegeRodeur', 'Ranger Trap', newPowers(ofType('piege de rodeur'), { hasConditions: true })), // Learn Ranger Trap
  // Extra Arcana
  7704: addsPower(
    'arcanes',
    'Magus Arcana',
    newPowers(ofType('arcane'), { classId: classIds.magus, hasConditions: true }),
    detailsOfArcana,
  ),
  // Unsanctioned Knowledge
  7778: {
    questions: [1, 2, 3, 4].map(spellsOfOthers),
    keep: append('conOfficieuses', asList),
  },
  // Spell Specialization
  7794: addsTo(
    'speMag',
    'Spell',
    ownSpells(
      'tou',
      (spell, level) =>
        isPouIn(level.powers, schoolFeats[spell.ecole]) && !isPouIn(chosenFor('speMag', level), spell.id),
    ),
  ),
  // Eldritch Heritage
  7841: {
    questions: [
      { title: ['Bloodline'], choices: otherBloodlines },
      { title: ['Arcane Bond'], choices: arcaneBonds },
    ],
    // Written out because the two answers go to different places, which neither append nor sets
    // can do.
    keep(level, [bloodline, bond]) {
      // The field holds a number, while an answer may have another type.
      level.record.etrangeHeritage_1 = Number(bloodline);
      // The bond is undefined when that question was not asked, and is passed on as it is.
      add(level, bond);
    },
  },
  7842: addsTo('etrangeHeritage_2', 'Bloodline Power', heritagePowers([2, 3])), // Eldritch Heritage, Improved
  7843: sets('etrangeHeritage_3', 'Bloodline Power', heritagePowers([2, 3, 4])), // Eldritch Heritage, Greater
  // Evolved Familiar
  7848: {
    questions: [
      { title: ['Evolution'], choices: evolutionsOfFamiliars },
      { title: ['Option'], choices: evolutionDetail },
    ],
    keep: append('familierEvolue', evolutionEntry),
  },
  // Favored Judgment
  7859: addsTo('jugementPartial', 'Race', (level) => {
    // Read once, before the filter, rather than again for each creature type.
    const had = chosenFor('jugementPartial', level);
    // Types chosen earlier are left out. Once all have been chosen the list is empty, and the feat
    // can no longer be taken.
    return choicesOf(
      TypeDeMonstres.where(({ id }) => !isPouIn(had, id)),
      level.language,
    );
  }),
  // Spell Hex
  7865: sets(
    'maleficeMag',
    'Spell',
    spellsThat((spell) => spell.Sor === 1),
  ),
  7867: addsTo('metaSpon', 'Spell', ownSpells('tos')), // Spontaneous Metafocus
  // Revered Guidance
  8104: sets('guideRevere', 'Subtype', ({ language }) =>
    humanoids.map(([value, race]) => ({ text: numRacToLan(race, language), value })),
  ),
};
