import type { PouvoirRow } from '../../../../model/pouvoir';
import { barbarianFeatures } from './features';
import { ragePowers } from './rage-powers';

/** What barbarians gain and choose. */
export const barbarianPowers: readonly PouvoirRow[] = [...barbarianFeatures, ...ragePowers];
