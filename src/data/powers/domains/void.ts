import type { PouvoirRow } from '../../../model/pouvoir';
import { gives } from '../effects';
import { attack, daily, defence, features } from '../features';

/** What the Void domain and its subdomains give. */
export const voidPowers: readonly PouvoirRow[] = [
  ...features('Sur', [
    { id: 7412, nom_EN: 'The Stars Are Right', nom_FR: 'Les étoiles sont propices', ...daily },
    { id: 8190, nom_EN: 'It Came from Beyond', nom_FR: "Venu d'ailleurs", domaine: 256 },
    { id: 8196, nom_EN: 'Part the Veil', nom_FR: 'Écarter le voile', ...attack, domaine: 124 },
  ]),
  ...features('Ext', [
    {
      id: 8195,
      nom_EN: 'Guarded Mind',
      nom_FR: 'Esprit gardé',
      ...defence,
      ...gives({
        txtJS: [
          'Guarded Mind - +2 (insight) against mind-affecting effects',
          'Esprit gardé - +2 (intuition) contre les effets mentaux',
        ],
      }),
      domaine: 124,
    },
  ]),
];
