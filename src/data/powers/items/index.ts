import type { PouvoirRow } from '../../../model/pouvoir';
import { abilityItems } from './ability-items';
import { armourAbilities } from './armour-abilities';
import { armsAndArmour } from './arms-and-armour';
import { alchemicalEffects, mundaneGear } from './gear';
import { rings } from './rings';
import { rods, staves } from './rods-and-staves';
import { elixirsAndOtherEffects, wondrousItems } from './wondrous-items';

/** What items do to whoever uses them. Which item has which power stands with the items. */
export const itemPowers: readonly PouvoirRow[] = [
  ...armourAbilities,
  ...mundaneGear,
  ...alchemicalEffects,
  ...armsAndArmour,
  ...rings,
  ...rods,
  ...staves,
  ...elixirsAndOtherEffects,
  ...wondrousItems,
  ...abilityItems,
];
