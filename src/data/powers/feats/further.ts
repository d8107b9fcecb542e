import type { PouvoirRow } from '../../../model/pouvoir';
import { favouredDefences } from './favoured-defence';
import { featEffects } from './feat-effects';
import { furtherClassFeats } from './further-class-feats';
import { furtherCombatFeats } from './further-combat-feats';
import { furtherMagicFeats } from './further-magic-feats';
import { generalFeats } from './general-feats';
import { monsterFeats } from './monster-feats';
import { singleWeaponFeats, weaponMasteries } from './single-weapons';
import { teamworkFeats } from './teamwork';

/** Feats beyond the core ones. */
export const furtherFeats: readonly PouvoirRow[] = [
  ...favouredDefences,
  ...featEffects,
  ...monsterFeats,
  ...furtherClassFeats,
  ...furtherCombatFeats,
  ...generalFeats,
  ...furtherMagicFeats,
  ...weaponMasteries,
  ...singleWeaponFeats,
  ...teamworkFeats,
];
