import type { PouvoirRow } from '../../../model/pouvoir';
import { gives } from '../effects';
import { aura, daily, features, manyADay } from '../features';

/** What the Liberation domain and its subdomains give. */
export const liberationPowers: readonly PouvoirRow[] = [
  ...features('Sur', [
    { id: 3737, nom_EN: 'Liberation', nom_FR: 'Libération', ...daily, domaine: 20 },
    {
      id: 3738,
      nom_EN: "Freedom's Call",
      nom_FR: 'Appel de la liberté',
      ...aura,
      ...daily,
      domaine: 20,
      ...gives({
        txtComb: [
          "Freedom's Call - allies within 30 feet are not affected by confusion, grapple, fear, paralysis, pinning or shaking",
          "Appel de la liberté - les alliés à 9 m ou moins échappent à la confusion, la lutte, la peur, la paralysie et l'immobilisation",
        ],
      }),
    },
    { id: 6299, nom_EN: 'Powerful Persuader', nom_FR: 'Persuasion irrésistible', ...daily, domaine: 221 },
  ]),
  ...features('Mag', [
    { id: 6298, nom_EN: "Liberty's Blessing", nom_FR: 'Bénédiction de la liberté', ...manyADay, domaine: 220 },
  ]),
];
