import type { PouvoirRow } from '../../../model/pouvoir';
import { otherCoreTraits } from './core';
import { traitsOfOtherRaces } from './others';
import { traitChoices } from './trait-choices';

/** Racial traits beside the standard ones of the core races. */
export const furtherRacialTraits: readonly PouvoirRow[] = [...otherCoreTraits, ...traitsOfOtherRaces, ...traitChoices];
