import type { PouvoirRow } from '../../../model/pouvoir';
import { bloodlinePowers } from './core';
import { colouredBloodlinePowers } from './draconic-and-elemental';
import { furtherBloodlinePowers } from './further';

/** What the bloodlines of sorcerers give. */
export const bloodlines: readonly PouvoirRow[] = [
  ...bloodlinePowers,
  ...colouredBloodlinePowers,
  ...furtherBloodlinePowers,
];
