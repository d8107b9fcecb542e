import { companionRoles } from './companion-roles';
import { companions } from './companions';
import { familiars } from './familiars';
import { fiends } from './fiends';
import { furtherCompanions } from './further-companions';
import { horses } from './horses';
import { itemCreatures } from './item-creatures';
import { naturesAllies } from './natures-allies';
import { boggard, raceMembers } from './races';
import { celestialAndFiendishAnimals } from './variants';

/** Every creature that a pick list can offer. */
export const bestiaryFiles = [
  companionRoles,
  naturesAllies,
  horses,
  celestialAndFiendishAnimals,
  fiends,
  companions,
  familiars,
  itemCreatures,
  raceMembers,
  [boggard],
  furtherCompanions,
];
