import type { PouvoirRow } from '../../../model/pouvoir';
import { domainPowers } from './core';
import { subdomainPowers } from './subdomains';

/** What domains and subdomains grant. */
export const domains: readonly PouvoirRow[] = [...domainPowers, ...subdomainPowers];
