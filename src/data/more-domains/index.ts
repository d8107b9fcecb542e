import type { DomaineRow } from '../../model/domaine';
import { furtherBloodlines } from './bloodlines';
import { otherDomains } from './domains';
import { mysteries } from './mysteries';
import { orders } from './orders';
import { patrons } from './patrons';
import { schools } from './schools';
import { subdomains } from './subdomains';

/** What classes choose beyond the domains of druids and the bloodlines of the core rules. */
export const moreDomains: readonly DomaineRow[] = [
  ...otherDomains,
  ...subdomains,
  ...schools,
  ...mysteries,
  ...orders,
  ...patrons,
  ...furtherBloodlines,
];
