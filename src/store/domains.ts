import { bloodlines } from '../data/bloodlines';
import { druidDomains } from '../data/domains';
import { moreBloodlines } from '../data/more-bloodlines';
import { moreDomains } from '../data/more-domains';
import { Domaine } from '../model/domaine';
import { catalogue } from './catalogue';
import { inIdOrder } from './in-id-order';

/** Domains, bloodlines, schools and orders. */
export const Domaines = catalogue(Domaine, inIdOrder(druidDomains, bloodlines, moreBloodlines, moreDomains));
