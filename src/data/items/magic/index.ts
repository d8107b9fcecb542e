import type { ObjetRow } from '../../../model/objet';
import { abilityItems } from './ability-items';
import { magicProtection } from './armours';
import { artifacts } from './artifacts';
import { magicBooks } from './books';
import { carriedWonders } from './carried';
import { magicClothes } from './clothes';
import { consumables } from './consumables';
import { magicContainers } from './containers';
import { cursedItems } from './cursed';
import { onHandsAndFeet } from './hands-and-feet';
import { onHeadAndNeck } from './head-and-neck';
import { magicInstruments } from './instruments';
import { magicRings } from './rings';
import { rods } from './rods';
import { spellItems } from './spell-items';
import { staves } from './staves';
import { magicStones } from './stones';
import { magicWeapons } from './weapons';

/** Magic items, one file a kind or a part of the body. */
export const magicItems: readonly ObjetRow[] = [
  ...abilityItems,
  ...magicProtection,
  ...artifacts,
  ...magicBooks,
  ...carriedWonders,
  ...magicClothes,
  ...consumables,
  ...magicContainers,
  ...cursedItems,
  ...onHandsAndFeet,
  ...onHeadAndNeck,
  ...magicInstruments,
  ...magicRings,
  ...rods,
  ...spellItems,
  ...staves,
  ...magicStones,
  ...magicWeapons,
];
