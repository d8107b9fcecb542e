import type { PouvoirRow } from '../../../model/pouvoir';
import { daily, features, manyADay } from '../features';

/** What the Travel domain and its subdomains give. */
export const travelPowers: readonly PouvoirRow[] = [
  ...features('Mag', [{ id: 3769, nom_EN: 'Dimensional Hop', nom_FR: 'Saut dimensionnel', ...daily, domaine: 32 }]),
  ...features('Sur', [
    { id: 3768, nom_EN: 'Agile Feet', nom_FR: 'Pieds agiles', ...manyADay, domaine: 32 },
    { id: 6322, nom_EN: 'Silver-Tongued Haggler', nom_FR: 'Marchandeur beau parleur', ...manyADay, domaine: 250 },
    { id: 6323, nom_EN: 'Door Sight', nom_FR: 'Regard à travers les portes', ...manyADay, domaine: 249 },
  ]),
  ...features('Ext', [{ id: 3767, nom_EN: 'Speedy', nom_FR: 'Rapidité', domaine: 32 }]),
];
