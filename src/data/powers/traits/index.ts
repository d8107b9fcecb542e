import type { PouvoirRow } from '../../../model/pouvoir';
import { campaignTraits } from './campaigns';
import { combatTraits } from './combat';
import { faithTraits } from './faith';
import { magicTraits } from './magic';
import { racialTraits } from './racial';
import { regionalTraits } from './regional';
import { religionTraits } from './religion';
import { socialTraits } from './social';

/** Traits that characters start with, one file a kind. */
export const traits: readonly PouvoirRow[] = [
  ...campaignTraits,
  ...combatTraits,
  ...faithTraits,
  ...magicTraits,
  ...racialTraits,
  ...regionalTraits,
  ...religionTraits,
  ...socialTraits,
];
