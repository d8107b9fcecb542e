import type { Screen } from '../../platform/ui';
import type { NewLevel } from '../../rules/leveling/new-level';

/**
 * One screen of a new level. The steps know nothing of each other: `../leveling.ts` leads from one to the next, and
 * gives the record back as it was when the player goes back.
 */
export interface Step {
  /** Whether the level has something to choose here. */
  isNeeded(level: NewLevel): boolean;
  /** Writes what goes without saying, where the step is not needed. */
  passOver?(level: NewLevel): void;
  /** Writes what the step begins with into the record. */
  start?(level: NewLevel): void;
  /** Builds the screen with what the record holds. It is shown afterwards. */
  open(level: NewLevel): Screen;
  /** Writes what was chosen into the record. False, with a message to the player, while something is left to choose. */
  finish(level: NewLevel, screen: Screen): boolean;
}
