import type { PouvoirRow } from '../../model/pouvoir';
import { classFeatures } from './class-features';
import { combatOptions } from './combat-options';
import { conditions } from './conditions';
import { feats } from './feats';
import { itemPowers } from './items';
import { racialTraits } from './racial-traits';
import { ragePowers } from './rage-powers';
import { spells } from './spells';

/** Every power of the catalogue, one file a kind. */
export const powerFiles: readonly (readonly PouvoirRow[])[] = [
  classFeatures,
  combatOptions,
  conditions,
  feats,
  itemPowers,
  racialTraits,
  ragePowers,
  spells,
];
