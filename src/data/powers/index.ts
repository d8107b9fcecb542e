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
import { moreFeats } from './feats/more';
import { itemPowers } from './items';
import { moreItemPowers } from './items/more-items';
import { moreConditions } from './more-conditions';
import { moreRaces } from './races';
import { racialTraits } from './racial-traits';
import { ragePowers } from './rage-powers';
import { spells } from './spells';
import { elementalSpells } from './spells/elements';
import { morePolymorphs } from './spells/more-polymorphs';
import { moreSpells } from './spells/more-spells';
import { moreTransmutations } from './spells/more-transmutations';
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
  moreConditions,
  moreFeats,
  moreItemPowers,
  morePolymorphs,
  moreRaces,
  moreSpells,
  moreTransmutations,
  traits,
];
