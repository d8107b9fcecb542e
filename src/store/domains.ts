import { bloodlines } from '../data/bloodlines';
import { druidDomains } from '../data/domains';
import { moreBloodlines } from '../data/more-bloodlines';
import { Domaine } from '../model/domaine';
import { Store } from '../platform/store';
import { catalogue } from './catalogue';
import { inIdOrder } from './in-id-order';

/** Domains, bloodlines, schools and orders. */
export const Domaines = catalogue(Domaine, inIdOrder(druidDomains, bloodlines, moreBloodlines));

/** Domains on offer in the class options step. */
export const Domaines_temp1 = new Store<Domaine>();
export const Domaines_temp2 = new Store<Domaine>();
