import type { PouvoirRow } from '../../../model/pouvoir';
import { campaignTraits } from './campaigns';
import { combatTraits } from './combat';
import { faithAndMagicTraits } from './faith-and-magic';
import { regionalTraits } from './regional';
import { religionTraits } from './religion';
import { socialAndRacialTraits } from './social-and-racial';

/** Traits that characters start with. */
export const traits: readonly PouvoirRow[] = [
  ...campaignTraits,
  ...combatTraits,
  ...faithAndMagicTraits,
  ...regionalTraits,
  ...religionTraits,
  ...socialAndRacialTraits,
];
