import type { NouveauPerso } from '../../model/nouveau-perso';
import type { Pouvoir } from '../../model/pouvoir';
import { Sorts } from '../../store/power-lists';
import { isPouIn } from '../../text/id-lists';
import type { Language } from '../../text/language';
import { spellLists } from '../spells/class-spells';
import { type Choice, choicesInBrackets, choicesOf } from '../texts/choices';
import type { Named } from '../texts/names';

/** What a trait of a new character leaves open, and the field of the form that it is answered in. */
export interface Question<F extends keyof NouveauPerso> {
  trait: number;
  itemId: string;
  label: string;
  /** The answers, which may depend on the character. */
  among: (character: NouveauPerso) => readonly Named[];
  /** Answers are shown by what their names hold in brackets. */
  inBrackets?: true;
  /** Where the wizard's record keeps the answer. */
  field: F;
}

export function answersTo<F extends keyof NouveauPerso>(
  { among, inBrackets }: Question<F>,
  character: NouveauPerso,
  language: Language,
): Choice[] {
  return (inBrackets ? choicesInBrackets : choicesOf)(among(character), language);
}

/** The lists whose low spells traits give. */
const commonLists = spellLists('Ens Pre Bar Sor Dru Inq Con');

/** The spells up to a level on some of the lists. */
export function spellsUpTo(level: number, lists = commonLists): Pouvoir[] {
  return Sorts.records.filter((spell) => lists.some((list) => (spell[list] ?? Number.POSITIVE_INFINITY) <= level));
}

/** The questions of some traits, each with its answers; those without any are not asked. */
export function openQuestions<Q extends Question<keyof NouveauPerso>>(
  questions: readonly Q[],
  traits: string,
  record: NouveauPerso,
  language: Language,
) {
  return questions
    .filter(({ trait }) => isPouIn(traits, trait))
    .map((question) => ({ ...question, answers: answersTo(question, record, language) }))
    .filter(({ answers }) => answers.length > 0);
}
