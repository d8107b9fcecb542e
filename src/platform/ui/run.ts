import { alertBox } from './messages';
import { settle } from './settle';
import { uiTexts } from './texts';

/** Thrown when a control of a screen that no longer exists is looked up: the handler ends there, without an error. */
export class Gone extends Error {
  constructor(screenName: string) {
    super(`The screen ${screenName} is gone`);
    this.name = 'Gone';
  }
}

let running = 0;

/** Does work whose inner handlers let their failures through, so that what must be undone on the way is undone. */
export function within<T>(work: () => T): T {
  running++;
  try {
    return work();
  } finally {
    running--;
    if (running === 0) settle();
  }
}

/** Runs a handler. One that looks for a vanished screen ends quietly; any other failure is shown to the user. */
export function run(handler: () => unknown): void {
  const isOutermost = running === 0;
  try {
    const result = within(handler);
    if (result instanceof Promise) result.catch(showFailure).then(settle);
  } catch (failure) {
    if (!isOutermost && !(failure instanceof Gone)) throw failure;
    showFailure(failure);
  }
}

export function showFailure(failure: unknown): void {
  if (failure instanceof Gone) return;
  console.error(failure);
  const text = document.createElement('p');
  text.textContent = failure instanceof Error ? failure.message : String(failure);
  void alertBox(uiTexts.failure, text.outerHTML);
}
