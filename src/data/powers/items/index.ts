import type { PouvoirRow } from '../../../model/pouvoir';
import { abilityItems } from './ability-items';
import { armourAbilities } from './armour-abilities';
import { armourPowers } from './armours';
import { artifactPowers } from './artifacts';
import { bookPowers } from './books';
import { carriedPowers } from './carried';
import { clothesPowers } from './clothes';
import { consumablePowers } from './consumables';
import { containerPowers } from './containers';
import { cursedPowers } from './cursed';
import { alchemicalEffects, masterworkBackpack, mundaneGear } from './gear';
import { handsAndFeetPowers } from './hands-and-feet';
import { headAndNeckPowers } from './head-and-neck';
import { instrumentPowers } from './instruments';
import { metamagicRodPowers } from './metamagic-rods';
import { ringPowers } from './rings';
import { rodPowers } from './rods';
import { staffPowers } from './staves';
import { stonePowers } from './stones';
import { weaponAbilities } from './weapon-abilities';
import { weaponPowers } from './weapons';

/**
 * What items do to whoever uses them. The power of a magic item stands in the file that is named like its own in
 * items/magic, where the item says which power it has.
 */
export const itemPowers: readonly PouvoirRow[] = [
  ...abilityItems,
  ...armourAbilities,
  ...armourPowers,
  ...artifactPowers,
  ...bookPowers,
  ...carriedPowers,
  ...clothesPowers,
  ...consumablePowers,
  ...containerPowers,
  ...cursedPowers,
  ...mundaneGear,
  ...masterworkBackpack,
  ...alchemicalEffects,
  ...handsAndFeetPowers,
  ...headAndNeckPowers,
  ...instrumentPowers,
  ...metamagicRodPowers,
  ...ringPowers,
  ...rodPowers,
  ...staffPowers,
  ...stonePowers,
  ...weaponAbilities,
  ...weaponPowers,
];
