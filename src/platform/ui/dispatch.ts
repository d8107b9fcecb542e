/** The way of an event from a screen to its handler. */

import type { EventName } from './event-name';
import { run } from './run';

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

/** Calls the handler of an event at once. An event without a route is a mistake, which the console tells. */
export function dispatch(screen: Named, event: EventName, args: unknown[]): void {
  const handler = handlers.get(keyOf(screen.name, event));
  if (!handler) {
    console.error(`No handler for the event ${event} of the screen ${screen.name}`);
    return;
  }
  console.log(handler.name);
  run(() => handler(screen, ...args));
}
