import { ammunitionItems } from './ammunition';
import { animals } from './animals';
import { armourItems } from './armours';
import { clothing } from './clothing';
import { coins } from './coins';
import { gear } from './gear';
import { goods } from './goods';
import { keepsakes } from './keepsakes';
import { magicItems } from './magic';
import { magicProtection } from './magic-armours';
import { magicWeapons } from './magic-weapons';
import { naturalWeaponItems } from './natural-weapons';
import { powerAttacks } from './power-attacks';
import { tools } from './tools';
import { weaponItems } from './weapons';

/** Every shipped item. */
export const itemFiles = [
  coins,
  gear,
  tools,
  clothing,
  animals,
  goods,
  weaponItems,
  ammunitionItems,
  armourItems,
  magicWeapons,
  magicProtection,
  magicItems,
  keepsakes,
  naturalWeaponItems,
  powerAttacks,
];
