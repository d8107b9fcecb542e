import type { PouvoirRow } from '../../../../model/pouvoir';
import { bardFeatures } from './features';
import { masterpieces } from './masterpieces';

/** What bards gain and choose. */
export const bardPowers: readonly PouvoirRow[] = [...bardFeatures, ...masterpieces];
