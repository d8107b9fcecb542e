import { NouveauPerso } from '../../../model/nouveau-perso';
import { isPouIn } from '../../../text/id-lists';
import { NewLevel } from '../new-level';
import { classOptions } from '.';
import type { Answer, ClassOption, OptionField, Question } from './option';

export interface OpenOption {
  option: ClassOption;
  fields: readonly OptionField[];
}

export type Given = ReadonlyMap<Question, Answer>;

const nothingGiven: Given = new Map();

function isOpen({ features = [], isOpen }: ClassOption, level: NewLevel): boolean {
  return features.some((feature) => isPouIn(level.record.pouvoirs_de_classe, feature)) || isOpen?.(level) === true;
}

/** The options that a level opens, whether they have something to offer or not. */
export const openOptions = (level: NewLevel): ClassOption[] => classOptions.filter((option) => isOpen(option, level));

/** An answer holds as long as it is offered. */
function fieldOf(question: Question, level: NewLevel, answers: readonly Answer[], given: Answer): OptionField {
  const { look, offer, start, skipsSingle } = question;
  const title = typeof question.title === 'function' ? question.title(answers) : question.title;
  const choices = offer(level, answers);
  if (look === 'text') return { question, title, choices, answer: given ?? '', isAsked: true };
  const isOffered = (answer: Answer) => choices.some(({ value }) => value === answer);
  const answer = [given, start?.(level)].find(isOffered) ?? choices[0]?.value;
  const fewest = look === 'radio' || look === 'check' || skipsSingle ? 2 : 1;
  return { question, title, choices, answer, isAsked: choices.length >= fewest };
}

/**
 * Writes the choices of a level into its record, from top to bottom: what is chosen further up can change what is
 * offered below. Fields without an answer begin with their first choice.
 */
export function takeOptions(level: NewLevel, given = nothingGiven): OpenOption[] {
  const { record } = level;
  record.pouvoirs_de_classe_fin = record.pouvoirs_de_classe;
  return openOptions(level).map((option) => {
    const answers: Answer[] = [];
    const fields = option.questions.map((question) => {
      const field = fieldOf(question, level, answers, given.get(question));
      answers.push(field.answer);
      return field;
    });
    if (answers.length === 0 || answers.some((answer) => answer !== undefined)) option.take(level, answers);
    return { option, fields };
  });
}

/** The form as the answers leave it. The record stays as it is. */
export function optionForm({ record, character }: NewLevel, given?: Given): OpenOption[] {
  return takeOptions(new NewLevel(NouveauPerso.copy(record), character), given);
}

/** The answers that hold after the player has changed a form. */
export function changedAnswers(form: readonly OpenOption[], given: Given): Given {
  const restarted = form
    .flatMap(({ fields }) => fields)
    .flatMap(({ question, answer }) => (given.get(question) === answer ? [] : (question.restarts ?? [])));
  return new Map([...given].filter(([{ itemId }]) => !restarted.includes(itemId)));
}

/** Whether the player has something to choose. What remains goes without saying. */
export function asksPlayer(level: NewLevel): boolean {
  return optionForm(level).some(({ fields }) =>
    fields.some(({ isAsked, question }) => isAsked && question.look !== 'check'),
  );
}
