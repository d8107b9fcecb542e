import { ammunition } from '../data/ammunition';
import { materials } from '../data/materials';
import { moreMaterials, noMaterial } from '../data/more-materials';
import { Materiau } from '../model/materiau';
import { Munition } from '../model/munition';
import { catalogue } from './catalogue';
import { inIdOrder } from './in-id-order';

export const Materiaux = catalogue(Materiau, inIdOrder([noMaterial], materials, moreMaterials));
export const Munitions = catalogue(Munition, ammunition);
