import { dismissDialog, topDialog } from './dialog';
import { keepFocus } from './dispatch';
import { finishTyping } from './focus';
import { isMasked } from './mask';
import { run } from './run';
import { type Screen, shownScreen } from './screen';

/** Gives true where the page may be left. `isEscape`: a key, which closes what lies on a screen before the screen. */
// biome-ignore lint/suspicious/noConfusingVoidType: most handlers give nothing
export type BackHandler = (shown: Screen, isEscape?: boolean) => boolean | void | Promise<boolean | void>;

/**
 * Entries of the browser's history that the back button can use up. Browsers skip entries that were added without
 * the user acting on the page, so there are several, and each tap fills them up again.
 */
const reserve = 8;
let depth = 0;
let leaving = false;

export function onBack(handler: BackHandler): void {
  depth = Number(history.state?.depth ?? 0);
  fillUp();
  for (const action of ['pointerup', 'keyup']) addEventListener(action, fillUp, { capture: true });
  addEventListener('popstate', () => {
    const now = Number(history.state?.depth ?? 0);
    const isBack = now < depth;
    depth = now;
    if (!isBack || leaving) return;
    if (depth === 0) fillUp();
    if (dismissDialog()) return;
    goBack(handler);
  });
  addEventListener('keydown', (event: KeyboardEvent) => {
    const target = event.target as Element;
    if (event.key !== 'Escape' || event.defaultPrevented || topDialog()) return;
    // Else the browser closes the question that it leads to, and empties a search field without telling its list.
    event.preventDefault();
    // Out of a field first. Tab goes on from its line.
    if (target.matches(':read-write')) focusLine(target);
    else goBack(handler, true);
  });
}

function focusLine(field: Element): void {
  const line = field.closest<HTMLElement>('.line');
  line?.setAttribute('tabindex', '-1');
  line?.focus({ preventScroll: true });
}

function goBack(handler: BackHandler, isEscape = false): void {
  if (isMasked()) return;
  finishTyping();
  const screen = shownScreen();
  const within = screen && wayBackWithin(screen);
  if (within) within.click();
  else if (screen) run(async () => (await handler(screen, isEscape)) === true && leave());
  void keepFocus(document.activeElement);
}

/** What leaves a list that lies in the place of another one: the screen stays. */
const wayBackWithin = ({ element }: Screen) =>
  [...element.querySelectorAll<HTMLElement>('button.back:not(.toolbar *)')].findLast((button) =>
    button.checkVisibility(),
  );

function fillUp(): void {
  if (leaving) return;
  while (depth < reserve) history.pushState({ depth: ++depth }, '');
}

function leave(): void {
  leaving = true;
  history.go(-depth - 1);
  // Nothing lies before the app when it was opened by itself.
  setTimeout(() => {
    leaving = false;
    window.close();
  }, 500);
}
