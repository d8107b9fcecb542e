/** Tells those who listen what those who look can see: what changed elsewhere than under their finger. */

import { element } from './element';

/** Changes that come together are said together, in milliseconds. */
const pause = 100;

let line: HTMLElement | undefined;
const changes = new Set<string>();
let speaking: ReturnType<typeof setTimeout> | undefined;

/** A screen reader only listens to a line that was there before. */
export function prepareStatus(): void {
  line = element('p', 'only-said', { role: 'status' });
  document.body.append(line);
}

export function say(text: string): void {
  changes.add(text);
  clearTimeout(speaking);
  speaking = setTimeout(() => {
    if (line) line.textContent = [...changes].join('. ');
    changes.clear();
  }, pause);
}

/** For what a control shows: nothing is said of a screen that is still being filled. */
export function sayOf({ element: shown }: { element: HTMLElement }, text: string): void {
  if (shown.closest('.stage > .screen:not([inert])')) say(text);
}
