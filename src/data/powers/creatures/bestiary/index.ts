import type { PouvoirRow } from '../../../../model/pouvoir';
import { ofAnimals } from './animals';
import { ofDragons } from './dragons';
import { ofFeyAndPlants } from './fey-and-plants';
import { ofHumanoids } from './humanoids';
import { ofMonsters } from './monsters';
import { ofOutsiders } from './outsiders';
import { ofUndeadAndConstructs } from './undead-and-constructs';

/** What single kinds of creatures can do. Forms, companions and summoned creatures bring some of it to players. */
export const bestiaryPowers: readonly PouvoirRow[] = [
  ofAnimals,
  ofDragons,
  ofFeyAndPlants,
  ofHumanoids,
  ofMonsters,
  ofOutsiders,
  ofUndeadAndConstructs,
]
  .flat()
  .map((row) => ({ type: 'pouvoir de monstre', ...row }));
