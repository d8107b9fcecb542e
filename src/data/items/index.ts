import { ammunitionItems } from './ammunition';
import { animals } from './animals';
import { armourItems } from './armours';
import { barding } from './barding';
import { clothing } from './clothing';
import { coins } from './coins';
import { creatureGear } from './creature-gear';
import { firearmItems } from './firearms';
import { gear } from './gear';
import { goods } from './goods';
import { keepsakes } from './keepsakes';
import { magicItems } from './magic';
import { naturalWeaponItems } from './natural-weapons';
import { poisonItems } from './poisons';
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
  poisonItems,
  weaponItems,
  firearmItems,
  ammunitionItems,
  armourItems,
  barding,
  magicItems,
  keepsakes,
  naturalWeaponItems,
  powerAttacks,
  creatureGear,
];
