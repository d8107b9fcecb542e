import type { PouvoirRow } from '../../../model/pouvoir';
import { favouredDefences } from './favoured-defence';
import { featEffects } from './feat-effects';
import { monsterFeats } from './monster-feats';
import { moreClassFeats } from './more-class-feats';
import { moreCombatFeats } from './more-combat-feats';
import { moreGeneralFeats } from './more-general-feats';
import { moreMagicFeats } from './more-magic-feats';
import { moreWeaponFeats, weaponMasteries } from './more-weapon-feats';
import { teamworkFeats } from './teamwork';

/** Feats beyond the core ones. */
export const moreFeats: readonly PouvoirRow[] = [
  ...favouredDefences,
  ...featEffects,
  ...monsterFeats,
  ...moreClassFeats,
  ...moreCombatFeats,
  ...moreGeneralFeats,
  ...moreMagicFeats,
  ...weaponMasteries,
  ...moreWeaponFeats,
  ...teamworkFeats,
];
