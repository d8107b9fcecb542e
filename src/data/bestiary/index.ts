import type { CreatureRow } from '../../model/creature-row';
import { animals } from './animals';
import { celestials } from './celestials';
import { classCreatures } from './class-creatures';
import { companionRoles } from './companion-roles';
import { companions } from './companions';
import { demons } from './demons';
import { devils } from './devils';
import { dinosaurs } from './dinosaurs';
import { dragons } from './dragons';
import { elementals } from './elementals';
import { fey } from './fey';
import { giants } from './giants';
import { horses } from './horses';
import { humanoids } from './humanoids';
import { improvedFamiliars } from './improved-familiars';
import { itemCreatures } from './item-creatures';
import { magicalBeasts } from './magical-beasts';
import { mephits } from './mephits';
import { monstrousHumanoids } from './monstrous-humanoids';
import { oozes } from './oozes';
import { outsiders } from './outsiders';
import { plants } from './plants';
import { undead } from './undead';
import { celestialAndFiendishAnimals } from './variants';
import { vermin } from './vermin';

/**
 * Every creature that a pick list can offer, one file a type or family. Companions, what items and class features
 * call up, and celestial and fiendish forms stand apart: their records are not those of the wild creature.
 */
export const bestiaryFiles: readonly (readonly CreatureRow[])[] = [
  animals,
  celestialAndFiendishAnimals,
  celestials,
  classCreatures,
  companionRoles,
  companions,
  demons,
  devils,
  dinosaurs,
  dragons,
  elementals,
  fey,
  giants,
  horses,
  humanoids,
  improvedFamiliars,
  itemCreatures,
  magicalBeasts,
  mephits,
  monstrousHumanoids,
  oozes,
  outsiders,
  plants,
  undead,
  vermin,
];
