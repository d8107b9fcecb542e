import type { PouvoirRow } from '../../../model/pouvoir';
import { gives } from '../effects';
import { attack, daily, defence, features, manyADay } from '../features';

/** What the Death domain and its subdomains give. */
export const deathPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    { id: 3746, nom_EN: 'Bleeding Touch', nom_FR: 'Toucher sanglant', ...attack, ...manyADay, domaine: 24 },
  ]),
  ...features('Ext', [
    {
      id: 3747,
      nom_EN: "Death's Embrace",
      nom_FR: 'Étreinte de la mort',
      ...defence,
      domaine: 24,
      ...gives({
        txtCA: [
          'Negative energy - heals you; positive energy does too',
          "Énergie négative - vous soigne ; l'énergie positive aussi",
        ],
      }),
    },
  ]),
  ...features('Sur', [
    { id: 6277, nom_EN: 'Killing Blow', nom_FR: 'Coup fatal', ...attack, ...daily, domaine: 185 },
    { id: 6278, nom_EN: "Death's Kiss", nom_FR: 'Baiser de la mort', ...attack, ...manyADay, domaine: 187 },
  ]),
];
