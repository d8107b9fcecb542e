import { addHandler } from './dispatch';
import type { EventName } from './event-name';
import type { Screen } from './screen';

// biome-ignore lint/suspicious/noExplicitAny: each event has its own arguments, listed in README.md
export type Handler = (screen: Screen, ...args: any[]) => unknown;
/** What the events of one screen do. */
export type Handlers = { [Event in EventName]?: Handler };
/** The handlers of screens, by their names. */
export type Routes = Record<string, Handlers>;

export function routes(added: Routes): void {
  for (const [screenName, events] of Object.entries(added)) {
    for (const [event, handler] of Object.entries(events)) addHandler(screenName, event, handler);
  }
}
