import type { DomaineRow } from '../../model/domaine';

const inquisition = { domaine: 'inquisition', niv_pou1: 1, niv_pou2: 8 } as const;

/** What an inquisitor can take in place of a domain. */
export const inquisitions: readonly DomaineRow[] = [
  {
    id: 276,
    nom_EN: 'Banishment',
    nom_FR: 'Bannissement',
    ...inquisition,
    pou1: '8109,', // Righteous Touch
    pou2: '8110,', // Banish Evil
  },
  {
    id: 277,
    nom_EN: 'Revelation',
    nom_FR: 'Révélation',
    ...inquisition,
    pou1: '8111,', // Burn Shroud
    pou2: '8112,', // Reveal Form
  },
];
