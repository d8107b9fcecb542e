import { ammunitionItems } from './ammunition';
import { animals } from './animals';
import { armourItems } from './armours';
import { clothing } from './clothing';
import { coins } from './coins';
import { gear } from './gear';
import { goods } from './goods';
import { keepsakes } from './keepsakes';
import { magicItems } from './magic';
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
  magicItems,
  keepsakes,
  naturalWeaponItems,
  powerAttacks,
];
