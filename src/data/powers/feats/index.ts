import type { PouvoirRow } from '../../../model/pouvoir';
import { armourFeats } from './armour-and-shields';
import { birthAndFateFeats } from './birth-and-fate';
import { channellingFeats } from './channelling';
import { classFeatureFeats } from './class-features';
import { criticalFeats } from './critical-hits';
import { defenceFeats } from './defence';
import { featFamilies } from './families';
import { favouredDefences } from './favoured-defence';
import { featEffects } from './feat-effects';
import { itemCreationFeats } from './item-creation';
import { magicFeats } from './magic';
import { manoeuvreFeats } from './manoeuvres';
import { meleeFeats } from './melee';
import { metamagicFeats } from './metamagic';
import { monsterFeats } from './monsters';
import { mountedFeats } from './mounted';
import { naturalAttackFeats } from './natural-attacks';
import { racialFeats } from './racial';
import { rangedFeats } from './ranged';
import { singleWeaponFeats, weaponMasteries } from './single-weapons';
import { skillFeats } from './skills-and-movement';
import { spellLikeAbilityFeats } from './spell-like-abilities';
import { teamworkFeats } from './teamwork';
import { twoWeaponFeats } from './two-weapons';
import { unarmedFeats } from './unarmed';

/** One file a theme. Metamagic, teamwork and racial feats stand with their kind, whatever they are good for. */
export const feats: readonly PouvoirRow[] = [
  ...armourFeats,
  ...birthAndFateFeats,
  ...channellingFeats,
  ...classFeatureFeats,
  ...criticalFeats,
  ...defenceFeats,
  ...featFamilies,
  ...favouredDefences,
  ...featEffects,
  ...itemCreationFeats,
  ...magicFeats,
  ...manoeuvreFeats,
  ...meleeFeats,
  ...metamagicFeats,
  ...monsterFeats,
  ...mountedFeats,
  ...naturalAttackFeats,
  ...racialFeats,
  ...rangedFeats,
  ...weaponMasteries,
  ...singleWeaponFeats,
  ...skillFeats,
  ...spellLikeAbilityFeats,
  ...teamworkFeats,
  ...twoWeaponFeats,
  ...unarmedFeats,
];
