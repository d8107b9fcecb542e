import type { CreatureRow } from '../../model/creature-row';
import { animals } from './animals';
import { companionRoles } from './companion-roles';
import { companions } from './companions';
import { fey } from './fey';
import { horses } from './horses';
import { humanoids } from './humanoids';
import { itemCreatures } from './item-creatures';
import { outsiders } from './outsiders';
import { celestialAndFiendishAnimals } from './variants';
import { vermin } from './vermin';

/**
 * Every creature that a pick list can offer, one file a type. Companions, what items turn into, and celestial and
 * fiendish forms stand apart: their records are not those of the creature in the wild.
 */
export const bestiaryFiles: readonly (readonly CreatureRow[])[] = [
  animals,
  companionRoles,
  companions,
  fey,
  horses,
  humanoids,
  itemCreatures,
  outsiders,
  celestialAndFiendishAnimals,
  vermin,
];
