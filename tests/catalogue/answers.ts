/** Whether two answers to a question of the wizards make two sheets: the first one and the last. */

import { classKinds } from '../../src/model/ids/classes';
import { NouveauPerso } from '../../src/model/nouveau-perso';
import { Perso } from '../../src/model/perso';
import { skills } from '../../src/model/tables/skills-list';
import { answersTo } from '../../src/rules/creation/questions';
import { raceQuestions } from '../../src/rules/creation/race-questions';
import { keepTraitAnswers, traitQuestions } from '../../src/rules/creation/trait-questions';
import { type Given, takeOptions } from '../../src/rules/leveling/class-options/form';
import type { Answer, OptionChoice, Question } from '../../src/rules/leveling/class-options/option';
import { favouredThings } from '../../src/rules/leveling/favoured-things';
import { addLevel } from '../../src/rules/leveling/further-level';
import { createCharacter } from '../../src/rules/leveling/new-character';
import { NewLevel } from '../../src/rules/leveling/new-level';
import { createOptCode, predOptCode } from '../../src/rules/levels/favoured-class';
import { Classes } from '../../src/store/classes';
import { Races } from '../../src/store/races';
import { character } from '../rules/character';
import { sheetsOf, twinOf } from './sheet';

/** A question on the form of class options, as a character came upon it. */
export interface Asked {
  question: Question;
  choices: readonly OptionChoice[];
  level: NewLevel;
  given: Given;
}

/** What is left of the moment when the character goes on. */
export const momentOf = (
  { record, character }: NewLevel,
  question: Question,
  choices: readonly OptionChoice[],
  given: Given,
): Asked => ({
  ...{ question, choices, given: new Map(given) },
  level: new NewLevel(NouveauPerso.copy(record), character && Perso.copy(character)),
});

/** A rank in each skill shows which are class skills. */
export const trained: Partial<Perso> = Object.fromEntries(skills.map((skill) => [`${skill}_DM`, 1]));

export function textOf(perso: Perso): string {
  return sheetsOf(perso)
    .map(({ text }) => text)
    .join('\n');
}

function afterAnswer({ question, given, level }: Asked, answer: Answer): string {
  const record = NouveauPerso.copy(level.record);
  const perso = level.character && twinOf(level.character, { langue: 'english' });
  takeOptions(new NewLevel(record, perso), new Map(given).set(question, answer));
  if (!perso) return textOf(twinOf(createCharacter(record), trained));
  addLevel(perso, record);
  return textOf(Object.assign(perso, trained));
}

const areSame = <T>(answers: readonly T[], sheetFor: (answer: T) => string) =>
  answers.length > 1 && sheetFor(answers[0]) === sheetFor(answers[answers.length - 1]);

/** The questions of class options that make no difference. */
export const idleQuestions = (asked: Iterable<Asked>): string[] =>
  [...asked]
    .filter((one) => areSame(one.choices, ({ value }) => afterAnswer(one, value)))
    .map(({ question }) => question.itemId);

const HUMAN = 6;
const WIZARD = 6;

const newRecord = (fields: Partial<NouveauPerso>) =>
  new NouveauPerso({ creation: true, nom: 'Lyra', race: HUMAN, classe: WIZARD, classe_pred1: WIZARD, ...fields });

/** The same for those that racial traits and traits ask when a character is created. */
export function idleQuestionsOfTraits(): string[] {
  const nobody = newRecord({});
  const sheetOf = (record: NouveauPerso) => textOf(twinOf(createCharacter(record), trained));
  const ofRaces = raceQuestions.filter((question) =>
    areSame(answersTo(question, nobody, 'english'), ({ value }) => {
      const answer = question.field === 'dons_sup' ? `${value},` : value;
      return sheetOf(newRecord({ traits_raciaux: `${question.trait},`, [question.field]: answer }));
    }),
  );
  const ofTraits = traitQuestions.filter((question) => {
    const first = traitQuestions
      .filter(({ trait }) => trait === question.trait)
      .map((other) => [other.itemId, answersTo(other, nobody, 'english')[0]?.value ?? 0] as const);
    return areSame(answersTo(question, nobody, 'english'), ({ value }) => {
      const record = newRecord({ traits: `${question.trait},` });
      keepTraitAnswers(record, new Map(first).set(question.itemId, value));
      return sheetOf(record);
    });
  });
  return [...ofRaces, ...ofTraits].map(({ itemId }) => itemId);
}

/** Paths with a power that a reward can be taken for. */
const paths = { lignage: 69, ecole: 37, domaine_dru: 13, domaine_pre1: 13, domaine_pre2: 6 };
const [WOLF, HUNTERS_BOND] = [386, 3244];
/** Most options need several levels to add up. */
const timesTaken = 12;

/** The same for what the options of favoured classes are taken for. */
export function idleQuestionsOfRewards(): string[] {
  const allies = { compagnon_animal: WOLF };
  return Classes.where(({ typ_classe }) => typ_classe <= classKinds.base).flatMap((classe) => {
    const who = `human ${classe.nom_EN.toLowerCase()} 20`;
    const perso = character(who, { with: paths, owns: [HUNTERS_BOND], allies });
    const level = new NewLevel(new NouveauPerso({ classe: classe.id }), perso);
    const idle = Races.records.filter(({ id: race }) =>
      areSame(favouredThings(level, race), ({ value }) => {
        let code = createOptCode(classe.id, race);
        for (let n = 0; n < timesTaken; n++) code = predOptCode(code, classe.id, race, 1, value, value);
        return textOf(twinOf(perso, { ...trained, race, classe_pred1: classe.id, bonspe_pred1: code }, allies));
      }),
    );
    return idle.map((race) => `${race.nom_EN} ${classe.nom_EN}`);
  });
}
