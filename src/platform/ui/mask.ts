import { topDialog } from './dialog';
import { element } from './element';
import { restoreFocus } from './focus';
import { showFailure, within } from './run';
import { settle } from './settle';
import { theStage, topLayer } from './stage';
import { uiTexts } from './texts';

/** The last work asked for. Works that a running work asks for form a queue of their own, so that it can await them. */
let last: Promise<unknown> = Promise.resolve();
let waiting = 0;
let mask: HTMLElement | undefined;
let focused: Element | null = null;

/**
 * Long work: blocks the app at once, shows a mask after a quarter of a second, lets the browser paint it and works.
 * Works run in the order asked for. False when the work failed, which is then shown to the user, or found its screen gone.
 */
export function masked(work: () => unknown, text = uiTexts.calculating): Promise<boolean> {
  block(text);
  const done = last.then(async () => {
    await painted();
    return perform(work);
  });
  last = done;
  return done.finally(unblock);
}

export const isMasked = (): boolean => waiting > 0;

async function perform(work: () => unknown): Promise<boolean> {
  const outer = last;
  last = Promise.resolve();
  try {
    await within(work);
    await last;
    return true;
  } catch (failure) {
    showFailure(failure);
    return false;
  } finally {
    last = outer;
    settle();
  }
}

function block(text: string): void {
  waiting++;
  if (waiting > 1) return;
  focused = document.activeElement;
  theStage().inert = true;
  mask = element('div', 'mask', { role: 'status' }, element('p', '', {}, text));
  document.body.append(mask);
}

function unblock(): void {
  waiting--;
  if (waiting > 0) return;
  mask?.remove();
  theStage().inert = false;
  giveBack(focused);
}

/** A box that the work has brought up keeps the focus until it is closed. */
function giveBack(before: Element | null): void {
  const box = topDialog();
  if (box) box.addEventListener('close', () => giveBack(before), { once: true });
  else restoreFocus(before, topLayer());
}

/** After the next frame; a page in the background draws none. */
export function painted(): Promise<void> {
  return new Promise((resolve) => {
    if (document.hidden) setTimeout(resolve);
    else requestAnimationFrame(() => setTimeout(resolve));
  });
}
