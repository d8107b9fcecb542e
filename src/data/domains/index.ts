import type { DomaineRow } from '../../model/domaine';
import { bloodlines } from './bloodlines';
import { clericDomains } from './domains';
import { inquisitions } from './inquisitions';
import { mysteries } from './mysteries';
import { orders } from './orders';
import { patrons } from './patrons';
import { schools } from './schools';
import { subdomains } from './subdomains';

/** What classes choose from: domains, schools, mysteries, orders, patrons and bloodlines. */
export const domains: readonly DomaineRow[] = [
  ...bloodlines,
  ...clericDomains,
  ...inquisitions,
  ...mysteries,
  ...orders,
  ...patrons,
  ...schools,
  ...subdomains,
];
