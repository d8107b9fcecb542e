import type { PouvoirRow } from '../../model/pouvoir';
import { bloodlines } from './bloodlines';
import { classFeatures } from './class-features';
import { classPowers } from './classes';
import { combatOptions } from './combat-options';
import { conditions } from './conditions';
import { creaturePowers } from './creatures';
import { domains } from './domains';
import { favouredClassPowers } from './favoured-classes';
import { feats } from './feats';
import { furtherFeats } from './feats/further';
import { itemPowers } from './items';
import { unusualItemPowers } from './items/unusual-items';
import { lastingStates } from './lasting-states';
import { furtherRacialTraits } from './races';
import { racialTraits } from './racial-traits';
import { ragePowers } from './rage-powers';
import { spells } from './spells';
import { elementalSpells } from './spells/elements';
import { furtherPolymorphs } from './spells/further-polymorphs';
import { furtherSpells } from './spells/further-spells';
import { furtherTransmutations } from './spells/further-transmutations';
import { traits } from './traits';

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
  bloodlines,
  classPowers,
  creaturePowers,
  domains,
  elementalSpells,
  favouredClassPowers,
  lastingStates,
  furtherFeats,
  unusualItemPowers,
  furtherPolymorphs,
  furtherRacialTraits,
  furtherSpells,
  furtherTransmutations,
  traits,
];
