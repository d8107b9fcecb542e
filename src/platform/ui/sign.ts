/** A low bar above all screens, for what lasts: it says so without a box at every tap, and a tap on it tells more. */

import { element } from './element';
import { afterEachEvent } from './settle';

let sign: HTMLElement | undefined;
let say = () => '';

export function showSign(text: () => string, tap: () => unknown): void {
  hideSign();
  say = text;
  sign = element('button', 'lasting-sign', { type: 'button' }, text());
  sign.addEventListener('click', tap);
  document.body.prepend(sign);
}

export function hideSign(): void {
  sign?.remove();
  sign = undefined;
}

/** The player may have chosen another language. */
afterEachEvent(() => sign?.replaceChildren(say()));
