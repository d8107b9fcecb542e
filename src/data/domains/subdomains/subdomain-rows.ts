import type { DomaineRow } from '../../../model/domaine';
import { clericDomains } from '../domains';

/** A subdomain is its domain, but for some spells and one power. */
interface Subdomain extends Pick<DomaineRow, 'id' | 'nom_EN' | 'nom_FR' | 'domaine_egal'> {
  /** Its own spells, by their level. */
  spells: Readonly<Record<number, number>>;
  powers: string;
  /** The power of the domain that gives way. */
  replaces: number;
  /** When its powers come, if not with the one that they replace. */
  level?: number;
  /** Class skills besides those of the domain. */
  skills?: string;
}

export function partsOf(id: number, rows: readonly Subdomain[]): DomaineRow[] {
  const {
    sorts = '',
    competences = '',
    pou1 = '',
    pou2 = '',
    niv_pou2,
  } = clericDomains.find((domain) => domain.id === id) ?? {};
  const spellsOfDomain = sorts.split(',');
  return rows.map(({ spells, powers, replaces, level = niv_pou2, skills = '', ...row }) => ({
    ...row,
    domaine_lie: `${id},`,
    sorts: spellsOfDomain.map((spell, place) => spells[place + 1] ?? spell).join(','),
    competences: competences + skills,
    pou1: pou1.replace(`${replaces},`, powers),
    niv_pou1: 1,
    pou2: pou2.replace(`${replaces},`, powers),
    niv_pou2: level,
  }));
}
