import { t } from '../app/screen-texts';
import { afterEachEvent, isMasked, shownScreen, topDialog } from '../platform/ui';

/** What is entered above such a button is kept only when it is pressed, and a fight has its next round. */
const finishing = ['Next', 'Next Round', 'Validate', 'Validate Changes'];

/** Whether a question disturbs nothing: no wizard, no form with something to validate, no fight, no other question. */
function mayInterrupt(): boolean {
  if (isMasked() || topDialog()) return false;
  const words = finishing.map((word) => t(word));
  const buttons = [...(shownScreen()?.element.querySelectorAll('button') ?? [])];
  return !buttons.some((button) => words.includes(button.textContent) && button.checkVisibility());
}

let waiting: (() => unknown) | undefined;

/** Asks as soon as the player has nothing in hand that is not kept yet. */
export function askWhenFree(question: () => unknown): void {
  waiting = question;
  tryToAsk();
}

function tryToAsk(): void {
  if (!waiting || !mayInterrupt()) return;
  const question = waiting;
  waiting = undefined;
  question();
}

afterEachEvent(tryToAsk);
