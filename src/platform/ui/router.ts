import { run } from './run';
import type { Screen } from './screen';

// biome-ignore lint/suspicious/noExplicitAny: each event has its own arguments, listed in README.md
export type Handler = (screen: Screen, ...args: any[]) => unknown;
/** Screen name to event name to handler. */
export type Routes = Record<string, Record<string, Handler>>;

const handlers = new Map<string, Handler>();
const keyOf = (screenName: string, event: string) => `${screenName} ${event}`;

export function routes(added: Routes): void {
  for (const [screenName, events] of Object.entries(added)) {
    for (const [event, handler] of Object.entries(events)) {
      const key = keyOf(screenName, event);
      if (handlers.has(key)) throw new Error(`Two handlers for the event ${event} of the screen ${screenName}`);
      handlers.set(key, handler);
    }
  }
}

/** Calls the handler of an event at once. An event without a route is dropped. */
export function dispatch(screen: Screen, event: string, args: unknown[]): void {
  const handler = handlers.get(keyOf(screen.name, event));
  if (!handler) return;
  console.log(handler.name);
  run(() => handler(screen, ...args));
}
