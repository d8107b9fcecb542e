import type { ObjetRow } from '../../../model/objet';
import { abilityItems } from './ability-items';
import { magicProtection } from './armours';
import { magicBooks } from './books';
import { magicClothes } from './clothes';
import { consumables } from './consumables';
import { onHandsAndFeet } from './hands-and-feet';
import { onHeadAndNeck } from './head-and-neck';
import { itemsOfLaterBooks } from './later-books';
import { magicRings } from './rings';
import { rods } from './rods';
import { spellItems } from './spell-items';
import { staves } from './staves';
import { magicStones } from './stones';
import { treasures } from './treasures';
import { uniqueItems } from './unique';
import { magicWeapons } from './weapons';

/** Magic items, one file a kind or a part of the body. */
export const magicItems: readonly ObjetRow[] = [
  ...magicWeapons,
  ...magicProtection,
  ...magicRings,
  ...rods,
  ...staves,
  ...spellItems,
  ...abilityItems,
  ...onHeadAndNeck,
  ...magicClothes,
  ...onHandsAndFeet,
  ...magicStones,
  ...consumables,
  ...treasures,
  ...magicBooks,
  ...itemsOfLaterBooks,
  ...uniqueItems,
];
