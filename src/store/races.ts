import { coreRaces } from '../data/core-races';
import { furtherRaces } from '../data/further-races';
import { Race } from '../model/race';
import { catalogue } from './catalogue';
import { inIdOrder } from './in-id-order';

export const Races = catalogue(Race, inIdOrder(coreRaces, furtherRaces));
