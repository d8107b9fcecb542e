/*
 * Lets the player add the languages that a level brings, picked from a list or typed in. Both ways
 * go through `learnLanguage`, and `showChosen` then rebuilds the select, the text and the badge
 * from the record.
 */
import { Button, type Handlers, type Screen, Select } from '../../platform/ui';
import {
  languagesBefore,
  languagesChosen,
  languagesLeft,
  languagesToLearn,
  learnLanguage,
} from '../../rules/leveling/languages';
import { newLevel } from '../../rules/leveling/new-level';
import { languagesBeside } from '../../rules/leveling/spoken-languages';
import { choicesOf } from '../../rules/texts/choices';
import { Langues } from '../../store/origins';
import { leveling55 } from '../../view/leveling/languages';
import { refuse } from '../refusal';
import type { Step } from './step';

export const languageRoutes: Handlers = { valLangue: onValLangue, delLangue: onDelLangue };

/** The languages that the level brings. */
export const languagesStep: Step = {
  isNeeded: (level) => languagesToLearn(level) > 0,
  open(level) {
    const screen = leveling55.create();
    screen.fill({ lev55_languesP: languagesBefore(level) });
    showChosen(screen);
    return screen;
  },
  finish: (level) => languagesLeft(level) <= 0 || refuse("You didn't add all the languages your character learnt."),
};

function showChosen(screen: Screen): void {
  const level = newLevel();
  const { character, record, language } = level;
  // Joins the languages of the character, if there is one, with both fields of the record, so that
  // none of them is offered again.
  const known = (character?.langues ?? '') + record.langues + record.langues2;
  screen.get('lev55_spiLan', Select).setOptions(choicesOf(languagesBeside(known), language));
  // The typed field is emptied as well, because text left in it would win over the select at the
  // next tap.
  screen.fill({ lev55_languesChoisies: languagesChosen(level), lev55_languesAut: '' });
  screen.get('lev55_nbLangues', Button).badge = languagesLeft(level);
}

function onValLangue(screen: Screen): void {
  const typed = screen.text('lev55_languesAut').trim();
  // Typed text goes first; blanks alone count as nothing typed.
  const learnt = typed || Langues.getById(screen.number('lev55_spiLan'));
  if (!learnt) return;
  const refusal = learnLanguage(newLevel(), learnt);
  // After a refusal the screen is not refilled, so the typed text stays for correction.
  if (refusal) refuse(refusal);
  else showChosen(screen);
}

function onDelLangue(screen: Screen): void {
  // `langues` is left alone: only the two fields named here are cleared.
  Object.assign(newLevel().record, { langues2: '', langues_sup2: '' });
  showChosen(screen);
}
