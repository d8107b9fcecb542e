import type { DomaineRow } from '../../model/domaine';

/** What an inquisitor can take in place of a domain. */
export const inquisitions: readonly DomaineRow[] = [
  {
    id: 276,
    nom_EN: 'Banishment',
    nom_FR: 'Bannissement',
    domaine: 'inquisition',
    pou1: '8109,', // Righteous Touch
    niv_pou1: 1,
    pou2: '8110,', // Banish Evil
    niv_pou2: 8,
  },
];
