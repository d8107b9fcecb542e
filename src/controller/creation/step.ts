import type { Handlers, Screen } from '../../platform/ui';

/**
 * One screen of a new character. The steps know nothing of each other: `../creation.ts` leads from one to the next. All
 * write into the wizard's record.
 */
export interface Step {
  /** Names the screen and its events: `crea15` raises `valCrea15` and `crea15Back`. */
  number: number;
  /** Whether there is something to choose. A step that is always needed does not ask. */
  isNeeded?(): boolean;
  /** Builds the screen as it is at first. It is shown afterwards. */
  open(): Screen;
  /** Builds it as it was left. A step without this is passed over on the way back. */
  reopen?(): Screen;
  /** Writes what was chosen into the record. False, and a message, when something is left to choose. */
  finish(screen: Screen): boolean;
  /** What the controls of the screen do. */
  routes: Handlers;
}
