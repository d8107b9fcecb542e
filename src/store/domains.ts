import { domains } from '../data/domains';
import { Domaine } from '../model/domaine';
import { catalogue } from './catalogue';
import { inIdOrder } from './in-id-order';

/** Domains, bloodlines, schools and orders. */
export const Domaines = catalogue(Domaine, inIdOrder(domains));
