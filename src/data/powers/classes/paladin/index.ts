import type { PouvoirRow } from '../../../../model/pouvoir';
import { paladinArchetypes } from './archetypes';
import { paladinFeatures } from './features';
import { mercies } from './mercies';

/** What paladins gain and choose. */
export const paladinPowers: readonly PouvoirRow[] = [...paladinArchetypes, ...paladinFeatures, ...mercies];
