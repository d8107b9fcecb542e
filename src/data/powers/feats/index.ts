import type { PouvoirRow } from '../../../model/pouvoir';
import { armourFeats } from './armour-and-shields';
import { channellingFeats } from './channelling';
import { classFeatureUses } from './class-feature-uses';
import { criticalFeats } from './critical-hits';
import { defenceFeats } from './defence';
import { featFamilies } from './families';
import { magicFeats } from './magic';
import { manoeuvreFeats } from './manoeuvres';
import { meleeFeats } from './melee';
import { mountedFeats } from './mounted';
import { rangedFeats } from './ranged';
import { skillFeats } from './skills-and-movement';
import { twoWeaponFeats } from './two-weapons';
import { unarmedFeats } from './unarmed';

export const feats: readonly PouvoirRow[] = [
  ...featFamilies,
  ...armourFeats,
  ...channellingFeats,
  ...classFeatureUses,
  ...criticalFeats,
  ...defenceFeats,
  ...magicFeats,
  ...manoeuvreFeats,
  ...meleeFeats,
  ...mountedFeats,
  ...rangedFeats,
  ...skillFeats,
  ...twoWeaponFeats,
  ...unarmedFeats,
];
