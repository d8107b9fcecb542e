import { getLa } from '../../app/studied';
import { type Option, parseOptions, type Screen, Select } from '../../platform/ui';
import { keepTraitChoices, traitChoices } from '../../rules/creation/trait-choices';
import { wizardRecord } from '../../store/new-character';
import { isPouIn } from '../../text/id-lists';
import { crea45 } from '../../view/crea45';
import type { Step } from './step';

export const traitOptions: Step = {
  number: 45,
  isNeeded: () => offered().length > 0,
  open,
  finish,
  routes: { changeLet: onChangeLet },
};

/** The choices of the character's traits that offer something. */
function offered() {
  const record = wizardRecord();
  return traitChoices
    .filter(({ trait }) => isPouIn(record.traits, trait))
    .map((choice) => ({ ...choice, options: parseOptions(choice.offers(getLa(), record)) }))
    .filter(({ options }) => options.length > 0);
}

function open(): Screen {
  const screen = crea45.create();
  for (const { itemId, options, byLetter } of offered()) {
    if (byLetter) showLetter(screen, options, itemId, byLetter.letter);
    else screen.get(itemId, Select).setOptions(options);
    screen.reveal(byLetter?.line ?? itemId);
  }
  return screen;
}

function onChangeLet(screen: Screen, _letter: string, _before: string, { itemId: letter }: Select): void {
  const choice = offered().find(({ byLetter }) => byLetter?.letter === letter);
  if (choice) showLetter(screen, choice.options, choice.itemId, letter);
}

/** Offers what begins with the letter chosen, else with the first letter that there is. */
function showLetter(screen: Screen, options: readonly Option[], itemId: string, letter: string): void {
  const beginning = options.filter(({ text }) => text.startsWith(screen.text(letter)));
  if (beginning.length === 0) {
    screen.fill({ [letter]: options[0].text.charAt(0) });
    showLetter(screen, options, itemId, letter);
    return;
  }
  screen.get(itemId, Select).setOptions(beginning);
}

function finish(screen: Screen): boolean {
  keepTraitChoices(wizardRecord(), new Map(offered().map(({ itemId }) => [itemId, screen.number(itemId)])));
  return true;
}
