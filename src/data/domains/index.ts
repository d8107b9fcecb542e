import type { DomaineRow } from '../../model/domaine';
import { coreBloodlines } from './core-bloodlines';
import { otherDomains } from './domains';
import { druidDomains } from './druid-domains';
import { furtherBloodlines } from './further-bloodlines';
import { mysteries } from './mysteries';
import { orders } from './orders';
import { patrons } from './patrons';
import { schools } from './schools';
import { subdomains } from './subdomains';

/** What classes choose from: domains, schools, mysteries, orders, patrons and bloodlines. */
export const domains: readonly DomaineRow[] = [
  ...druidDomains,
  ...otherDomains,
  ...subdomains,
  ...schools,
  ...mysteries,
  ...orders,
  ...patrons,
  ...coreBloodlines,
  ...furtherBloodlines,
];
