import type { PouvoirRow } from '../../../model/pouvoir';
import { attack, aura, daily, defence, features, manyADay } from '../features';

/** What the Weather domain and its subdomains give. */
export const weatherPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    { id: 3704, nom_EN: 'Storm Burst', nom_FR: "Explosion d'orage", ...attack, ...daily, domaine: 6 },
    { id: 3705, nom_EN: 'Lightning Lord', nom_FR: 'Seigneur des éclairs', ...attack, ...daily, domaine: 6 },
  ]),
  ...features('Sur', [
    {
      id: 6331,
      nom_EN: 'Untouched by the Seasons',
      nom_FR: 'Insensible aux saisons',
      ...defence,
      ...manyADay,
      domaine: 266,
    },
    { id: 6332, nom_EN: 'Gale Aura', nom_FR: 'Aura de bourrasques', ...aura, ...daily, domaine: 267 },
  ]),
];
