/**
 * A real tap in either browser. Their drivers take some twenty messages for one, and the tour has hundreds: here the page
 * does the waiting.
 */
import { patience } from '../../patience';

/** What the pages of Chromium's driver and of Firefox's have in common. */
export interface Driven {
  evaluate<Result>(run: (selector: string) => Result, selector: string): Promise<Result>;
  evaluate(run: (entry: Entry) => void, entry: Entry): Promise<void>;
  evaluate<Result>(run: (wait: Wait) => Promise<Result>, wait: Wait): Promise<Result>;
  mouse: { click(x: number, y: number): Promise<void> };
}

type Wait = { selector: string; patience: number };
type Entry = { selector: string; text: string };

declare global {
  /** Ends the watch over a tap, and tells whether it met what it aimed at. */
  var endOfTap: () => boolean;
}

/** Runs in the page: the middle of the one thing that a selector names, once it stands still and a finger would meet it. */
async function aim({ selector, patience }: Wait): Promise<{ x: number; y: number }> {
  /** It may still move before the tap comes. Then nothing else gets that tap. */
  function watch(target: Element): void {
    let isMet: boolean | undefined;
    const judge = (event: Event) => {
      isMet ??= target.contains(event.target as Node);
      if (isMet) return;
      event.preventDefault();
      event.stopImmediatePropagation();
    };
    const watching = new AbortController();
    for (const type of ['pointerdown', 'mousedown', 'pointerup', 'mouseup', 'click'])
      addEventListener(type, judge, { capture: true, signal: watching.signal });
    globalThis.endOfTap = () => {
      watching.abort();
      return isMet === true;
    };
  }

  const end = performance.now() + patience;
  let before: { x: number; y: number } | undefined;
  while (performance.now() < end) {
    await new Promise(requestAnimationFrame);
    const [target, another] = document.querySelectorAll(selector);
    if (another) throw new Error(`Several things to tap: ${selector}`);
    if (!target?.checkVisibility() || target.matches(':disabled, [aria-disabled=true]')) continue;
    const { left, top, width, height } = target.getBoundingClientRect();
    const point = { x: Math.round(left + width / 2), y: Math.round(top + height / 2) };
    const isInSight = target.contains(document.elementFromPoint(point.x, point.y));
    if (isInSight && point.x === before?.x && point.y === before.y) {
      watch(target);
      return point;
    }
    if (!isInSight) target.scrollIntoView({ block: 'center', inline: 'center', behavior: 'instant' });
    before = isInSight ? point : undefined;
  }
  throw new Error(`Nothing to tap: ${selector}`);
}

export async function tapOn(page: Driven, selector: string): Promise<void> {
  do {
    const { x, y } = await page.evaluate(aim, { selector, patience: patience.step });
    await page.mouse.click(x, y);
  } while (!(await page.evaluate(() => endOfTap(), selector)));
}

/** Pastes a text into a field. Firefox's driver waits in vain for a field to stand still. */
export function paste(page: Driven, selector: string, text: string): Promise<void> {
  const write = ({ selector, text }: Entry) => {
    const field = document.querySelector<HTMLInputElement>(selector);
    if (!field) throw new Error(`No such field: ${selector}`);
    field.focus();
    field.value = text;
    for (const event of ['input', 'change']) field.dispatchEvent(new Event(event, { bubbles: true }));
  };
  return page.evaluate(write, { selector, text });
}

/** Until nothing of it is there. */
export function gone(page: Driven, selector: string): Promise<void> {
  const wait = async ({ selector, patience }: Wait) => {
    const end = performance.now() + patience;
    while (document.querySelector(selector)) {
      if (performance.now() > end) throw new Error(`It stays: ${selector}`);
      await new Promise(requestAnimationFrame);
    }
  };
  return page.evaluate(wait, { selector, patience: patience.step });
}
