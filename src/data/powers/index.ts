import type { PouvoirRow } from '../../model/pouvoir';
import { classFeatures } from './class-features';
import { combatOptions } from './combat-options';
import { feats } from './feats';
import { racialTraits } from './racial-traits';

/** Every power of the catalogue, one file a kind. */
export const powerFiles: readonly (readonly PouvoirRow[])[] = [classFeatures, combatOptions, feats, racialTraits];
