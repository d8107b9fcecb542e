import { Domaines } from '../store/domains';
import { entriesOf } from '../text/id-lists';

/** Domains, followed by the sub-domains of each. */
export function genSsDom(domains: string): string {
  return (
    domains +
    entriesOf(domains)
      .map((id) => Domaines.getById(Number(id))?.sous_domaines ?? '')
      .join('')
  );
}
