/*
 * Builds two separate catalogues, one of Materiau and one of Munition records, from the data rows.
 */
import { ammunition } from '../data/ammunition';
import { materials } from '../data/materials';
import { Materiau } from '../model/materiau';
import { Munition } from '../model/munition';
import { catalogue } from './catalogue';

export const Materiaux = catalogue(Materiau, materials);
export const Munitions = catalogue(Munition, ammunition);
