import type { SlotValues } from '../../model/allies-per';
import type { Context } from '../context';

/** A section of the sheet, kept as it was last built: on the character, or in the slot of an ally. */
export interface SheetSection {
  readonly field: Extract<keyof SlotValues, `html${string}`>;
  /** Reads what is settled by then, and the sections above it. */
  readonly build: (c: Context) => string;
  /** Shows what is switched on in play, and is built anew also when nothing but that has changed. */
  readonly inPlay?: true;
}

/** The sections from the top of the page to its end, which is also the order in which they are built. */
export const sheetSections: readonly SheetSection[] = [];
