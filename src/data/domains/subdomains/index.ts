/*
 * Joins the six lists of subdomain rows into a single read-only array.
 */
import type { DomaineRow } from '../../../model/domaine';
import { alignmentSubdomains } from './alignments';
import { elementSubdomains } from './elements';
import { lifeSubdomains } from './life';
import { mindSubdomains } from './mind';
import { societySubdomains } from './society';
import { strifeSubdomains } from './strife';

/**
 * Ids do not rise along the array: 165 opens the life rows, yet 122 comes later, among those of
 * strife.
 */
export const subdomains: readonly DomaineRow[] = [
  ...alignmentSubdomains,
  ...elementSubdomains,
  ...lifeSubdomains,
  ...mindSubdomains,
  ...societySubdomains,
  ...strifeSubdomains,
];
