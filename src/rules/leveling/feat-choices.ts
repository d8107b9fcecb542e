import type { NouveauPerso } from '../../model/nouveau-perso';
import { Classes } from '../../store/classes';
import { TypeDeMonstres } from '../../store/creature-types';
import { Langues } from '../../store/origins';
import { Races } from '../../store/races';
import { Competences_leveling } from '../../store/skills';
import { isPouIn } from '../../text/id-lists';
import { numRacToLan } from '../../text/vocabulary';
import { classIds } from '../levels/level-in';
import { choicesOf, powersIn } from '../texts/choices';
import {
  type Choices,
  castingClasses,
  chosenFor,
  evolutionDetail,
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

/** Feats that are taken for something: a skill, a spell, a power of another class. */
export interface Question {
  /** The words of the title, in English. */
  title: readonly string[];
  /** A later question without any is not asked. */
  choices: Choices;
}

export interface FeatChoice {
  questions: readonly Question[];
  keep: (record: NouveauPerso, answers: readonly number[]) => void;
}

type NumberField = Extract<FieldsOf<number>, string>;

const append =
  (field: TextField, write: (answers: readonly number[]) => string) =>
  (record: NouveauPerso, answers: readonly number[]) => {
    Object.assign(record, { [field]: record[field] + write(answers) });
  };

const asList = (answers: readonly number[]) => answers.map((answer) => `${answer},`).join('');

/** Two of the same kind: the second is not the first again. */
const twice = (title: string, choices: Choices): Question[] => [
  { title: [title, '#1'], choices },
  {
    title: [title, '#2'],
    choices: (level, answers) => choices(level, answers).filter(({ value }) => value !== answers.at(-1)),
  },
];

/** One question whose answer joins a list, or is kept alone. */
const addsTo = (field: TextField, title: string, choices: Choices): FeatChoice => ({
  questions: [{ title: [title], choices }],
  keep: append(field, asList),
});
const sets = (field: NumberField, title: string, choices: Choices): FeatChoice => ({
  questions: [{ title: [title], choices }],
  keep: (record, [answer]) => Object.assign(record, { [field]: answer }),
});

const spellExpertise = (field: TextField, highest: number): FeatChoice => ({
  questions: [
    { title: ['Class'], choices: castingClasses },
    { title: ['Spell'], choices: plainSpells(highest) },
  ],
  keep: append(field, ([classId, spell]) => `${classId}_${spell},`),
});

const firstSpecialty = 33;
const isKnowledge = (id: number) => id === 13 || (id >= 21 && id <= 29);
const isMental = (ability: string) => ['intelligence', 'charisme', 'sagesse'].includes(ability);

const abilityOf = (skill: number) => Competences_leveling.getById(skill)?.carac;

/** The humanoid subtypes with the races that bear their names. */
const humanoids: readonly (readonly [subtype: number, race: number])[] = [
  [28, 3],
  [30, 4],
  [32, 5],
  [35, 6],
  [40, 7],
  [43, 8],
];

const spellsOfOthers = (level: number): Question => ({
  title: ['Spell', 'Level', String(level)],
  choices: spellsThat((spell) => spell.Pal === undefined && [spell.Pre, spell.Inq, spell.Bar].includes(level)),
});

const notInherited = [2, 3];

/** By the ids of the feats. */
export const featChoices: Readonly<Record<number, FeatChoice>> = {
  4434: {
    questions: twice(
      'Skill',
      skillsThat(({ id }) => id >= firstSpecialty),
    ),
    keep: append('prodigeSkills', asList),
  },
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
  5438: addsTo(
    'decouvertes',
    'Discovery',
    newPowers(ofType('decouverte'), { classId: classIds.alchemist, hasConditions: true }),
  ),
  5440: sets('classe_pred2', 'Class', ({ favouredClasses: [first], language }) =>
    choicesOf(
      Classes.where(({ id, typ_classe }) => typ_classe <= 1 && id !== first),
      language,
    ),
  ),
  5442: spellExpertise('con_magiques_min', 1),
  5443: spellExpertise('con_magiques_maj', 5),
  5450: sets('heritage_racial', 'Race', ({ language }) =>
    choicesOf(
      Races.where(({ id }) => !notInherited.includes(id)),
      language,
    ),
  ),
  5491: addsTo(
    'malefices',
    'Hex',
    newPowers(ofType('malefice'), {
      also: isOpenHex,
    }),
  ),
  5504: sets('perfection_magique', 'Spell', ownSpells('tou')),
  5511: addsTo('pouvoirs_de_rage', 'Rage Power', newPowers(ofType('pouvoir de rage'), { classId: classIds.barbarian })),
  5552: addsTo('revelations', 'Revelation', newPowers(isOfMystery, { classId: classIds.oracle, hasConditions: true })),
  5577: addsTo('sort_de_pred', 'Spell', ownSpells('tou')),
  5591: sets(
    'talent_magique',
    'Spell',
    spellsThat((spell) => spell.Ens === 0),
  ),
  5592: addsTo(
    'talents',
    'Rogue Talent',
    newPowers(ofType('talent de roublard'), {
      also: (power, level) => !power.talent_de_maitre_roublard || level.levelIn(classIds.rogue) >= 10,
    }),
  ),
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
  7549: {
    questions: twice(
      'Skill',
      skillsThat(({ id }) => isKnowledge(id)),
    ),
    keep: append('erudit', asList),
  },
  7581: sets('nobleScionLangue', 'Language', ({ language }) =>
    choicesOf(
      Langues.where(({ id }) => [2, 3, 9, 13, 26, 32].includes(id)),
      language,
    ),
  ),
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
  7703: sets('piegeRodeur', 'Ranger Trap', newPowers(ofType('piege de rodeur'), { hasConditions: true })),
  7704: addsTo(
    'arcanes',
    'Magus Arcana',
    newPowers(ofType('arcane'), { classId: classIds.magus, hasConditions: true }),
  ),
  7778: {
    questions: [1, 2, 3, 4].map(spellsOfOthers),
    keep: append('conOfficieuses', asList),
  },
  7794: addsTo(
    'speMag',
    'Spell',
    ownSpells(
      'tou',
      (spell, level) =>
        isPouIn(level.powers, schoolFeats[spell.ecole]) && !isPouIn(chosenFor('speMag', level), spell.id),
    ),
  ),
  7841: sets('etrangeHeritage_1', 'Bloodline', otherBloodlines),
  7842: addsTo('etrangeHeritage_2', 'Bloodline Power', heritagePowers([2, 3])),
  7843: sets('etrangeHeritage_3', 'Bloodline Power', heritagePowers([2, 3, 4])),
  7848: {
    questions: [
      { title: ['Evolution'], choices: evolutionsOfFamiliars },
      { title: ['Option'], choices: evolutionDetail },
    ],
    keep: append('familierEvolue', ([evolution, detail = 0]) => `${evolution}_1_${detail},`),
  },
  7859: addsTo('jugementPartial', 'Race', (level) => {
    const had = chosenFor('jugementPartial', level);
    return choicesOf(
      TypeDeMonstres.where(({ id }) => !isPouIn(had, id)),
      level.language,
    );
  }),
  7865: sets(
    'maleficeMag',
    'Spell',
    spellsThat((spell) => spell.Sor === 1),
  ),
  7867: addsTo('metaSpon', 'Spell', ownSpells('tos')),
  8104: sets('guideRevere', 'Subtype', ({ language }) =>
    humanoids.map(([value, race]) => ({ text: numRacToLan(race, language), value })),
  ),
};
