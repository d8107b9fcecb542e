/*
 * Puts the questions that the character's traits raise, and is passed over when there are none.
 * Some answers are split by initial: one control picks the letter, another offers the answers
 * under it. Questions are worked out anew from the wizard's record whenever needed.
 */
import { getLa } from '../../app/studied';
import { type Option, type Screen, Select } from '../../platform/ui';
import { openQuestions } from '../../rules/creation/questions';
import { keepTraitAnswers, traitQuestions } from '../../rules/creation/trait-questions';
import { wizardRecord } from '../../store/new-character';
import { withoutAccents } from '../../text/entities';
import { crea45 } from '../../view/creation/trait-options';
import type { Step } from './step';

export const traitOptions: Step = {
  number: 45,
  isNeeded: () => asked().length > 0,
  open,
  finish,
  routes: { changeLet: onChangeLet },
};

/** What the character's traits ask, where there is an answer. */
function asked() {
  const record = wizardRecord();
  return openQuestions(traitQuestions, record.traits, record, getLa());
}

function open(): Screen {
  const screen = crea45.create();
  for (const { itemId, answers, byLetter } of asked()) {
    if (byLetter) showLetter(screen, answers, itemId, byLetter.letter);
    else screen.get(itemId, Select).setOptions(answers);
    // A question split by letter has a line of its own to bring into view, others just their
    // control.
    screen.reveal(byLetter?.line ?? itemId);
  }
  return screen;
}

/**
 * `letter` is the id of the control that changed, not the letter picked; the question is found by
 * it.
 */
function onChangeLet(screen: Screen, _letter: string, _before: string, { itemId: letter }: Select): void {
  const question = asked().find(({ byLetter }) => byLetter?.letter === letter);
  if (question) showLetter(screen, question.answers, question.itemId, letter);
}

/** "Éclair" stands under E, "Œil du mage" under O. */
const initialOf = (name: string) => withoutAccents(name).charAt(0);

/** Offers what begins with the letter chosen, else with the first letter that there is. */
function showLetter(screen: Screen, answers: readonly Option[], itemId: string, letter: string): void {
  // A function, since the letter on the screen may change in between. With "Alarme" and "Éclair"
  // and no match for the letter, it becomes A and "Alarme" is offered. There must be at least one
  // answer.
  const beginning = () => answers.filter(({ text }) => initialOf(text) === screen.text(letter));
  if (beginning().length === 0) screen.fill({ [letter]: initialOf(answers[0].text) });
  screen.get(itemId, Select).setOptions(beginning());
}

function finish(screen: Screen): boolean {
  keepTraitAnswers(wizardRecord(), new Map(asked().map(({ itemId }) => [itemId, screen.number(itemId)])));
  return true;
}
