/** Tells those who listen what those who look can see: what changed elsewhere than under their finger. */

import { element } from './element';

/** Changes that come together are said together, in milliseconds. */
const pause = 100;

let line: HTMLElement | undefined;
/** With the figure that has changed, if it is one. */
let changes: { text: string; figure?: Element }[] = [];
let speaking: ReturnType<typeof setTimeout> | undefined;

/** A screen reader only listens to a line that was there before. */
export function prepareStatus(): void {
  line = element('p', 'only-said', { role: 'status' });
  document.body.append(line);
}

export function say(text: string, figure?: Element): void {
  changes.push({ text, figure });
  clearTimeout(speaking);
  speaking = setTimeout(() => {
    const said = new Set(changes.filter((one) => one.figure?.checkVisibility() !== false).map((one) => one.text));
    if (line && said.size > 0) line.textContent = [...said].join('. ');
    changes = [];
  }, pause);
}

interface Shown {
  element: HTMLElement;
}

/** Nothing is said of a screen that is still being filled. */
const isOnScreen = ({ element: shown }: Shown) => shown.closest('.stage > .screen:not([inert])') !== null;

/** For what a control shows. */
export function sayOf(control: Shown, text: string): void {
  if (isOnScreen(control)) say(text);
}

/** For a figure with its name, unless it is put away. */
export function sayFigure(control: Shown & { name: string }, value: string): void {
  if (isOnScreen(control)) say(`${control.name} ${value}`, control.element);
}
