import type { PouvoirRow } from '../../../model/pouvoir';
import { moreRacialTraits } from './core';
import { traitsOfOtherRaces } from './others';
import { traitChoices } from './trait-choices';

/** Racial traits beside the standard ones of the core races. */
export const moreRaces: readonly PouvoirRow[] = [...moreRacialTraits, ...traitsOfOtherRaces, ...traitChoices];
