/** The way of an event from a screen to its handler. */

import { topDialog } from './dialog';
import type { EventName } from './event-name';
import { restoreFocus } from './focus';
import { isMasked, masked, painted } from './mask';
import { run } from './run';
import { settle } from './settle';
import { topLayer } from './stage';

interface Named {
  readonly name: string;
}

type AnyHandler = (screen: Named, ...args: unknown[]) => unknown;

const handlers = new Map<string, AnyHandler | undefined>();
const keyOf = (screenName: string, event: string) => `${screenName} ${event}`;

/** The handler will be called with a screen of that name. */
export function addHandler<S extends Named>(screenName: string, event: string, handler?: (screen: S) => unknown): void {
  const key = keyOf(screenName, event);
  if (handlers.has(key)) throw new Error(`Two handlers for the event ${event} of the screen ${screenName}`);
  handlers.set(key, handler as AnyHandler | undefined);
}

/** Gives false to leave the event to the handler that is still to come. */
type EarlyHandler = (...args: never[]) => unknown;
export type EarlyHandlers = Readonly<Record<string, Partial<Record<EventName, EarlyHandler>>>>;

let held: Promise<boolean> | undefined;
let early: EarlyHandlers = {};

/**
 * Until their handlers are ready, events wait behind the mask. Where that gives false, they are dropped. A few may have
 * handlers that answer them meanwhile.
 */
export function holdEvents(areReady: Promise<boolean>, meanwhile: EarlyHandlers = {}): void {
  held = areReady;
  early = meanwhile;
  void areReady.then((ready) => {
    if (ready) held = undefined;
    settle();
  });
}

async function dispatchLater(screen: Named, event: EventName, args: unknown[]): Promise<void> {
  const handler = early[screen.name]?.[event] as AnyHandler | undefined;
  const answer = handler ? handler(screen, ...args) : false;
  if (answer !== false && !(answer instanceof Promise)) return;
  let isAnswered = false;
  await masked(async () => {
    isAnswered = (await answer) !== false;
    if (!isAnswered) await held;
  });
  if (!isAnswered && !held) dispatch(screen, event, args);
}

/** Calls the handler of an event at once. An event without a route is a mistake, which the console tells. */
export function dispatch(screen: Named, event: EventName, args: unknown[]): void {
  if (held) {
    void dispatchLater(screen, event, args);
    return;
  }
  const handler = handlers.get(keyOf(screen.name, event));
  if (!handler) {
    console.error(`No handler for the event ${event} of the screen ${screen.name}`);
    return;
  }
  console.log(handler.name);
  const focused = document.activeElement;
  run(() => handler(screen, ...args));
  void keepFocus(focused);
}

/** What a handler hides, dims or removes loses the focus with the next frame. One that asks goes on after the answer. */
export async function keepFocus(focused: Element | null): Promise<void> {
  if (focused === document.body) return;
  await painted();
  const box = topDialog();
  if (box) box.addEventListener('close', () => keepFocus(focused), { once: true });
  else if (!isMasked()) restoreFocus(focused, topLayer());
}
