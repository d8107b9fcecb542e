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
  {
    id: 277,
    nom_EN: 'Revelation',
    nom_FR: 'Révélation',
    domaine: 'inquisition',
    pou1: '8111,', // Burn Shroud
    niv_pou1: 1,
    pou2: '8112,', // Reveal Form
    niv_pou2: 8,
  },
];
