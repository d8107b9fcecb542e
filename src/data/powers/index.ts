import type { PouvoirRow } from '../../model/pouvoir';
import { afflictionPowers } from './afflictions';
import { bloodlines } from './bloodlines';
import { classPowers } from './classes';
import { combatOptions } from './combat-options';
import { conditions } from './conditions';
import { creaturePowers } from './creatures';
import { domains } from './domains';
import { favouredClassPowers } from './favoured-classes';
import { feats } from './feats';
import { itemPowers } from './items';
import { lastingStates } from './lasting-states';
import { traitsOfRaces } from './races';
import { spells } from './spells';
import { traits } from './traits';

/** Every power of the catalogue, one file or folder a kind. */
export const powerFiles: readonly (readonly PouvoirRow[])[] = [
  afflictionPowers,
  bloodlines,
  classPowers,
  combatOptions,
  conditions,
  creaturePowers,
  domains,
  favouredClassPowers,
  feats,
  itemPowers,
  lastingStates,
  traitsOfRaces,
  spells,
  traits,
];
