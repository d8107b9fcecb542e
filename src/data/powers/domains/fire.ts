import type { PouvoirRow } from '../../../model/pouvoir';
import { attack, daily, defence, features, manyADay, namesake } from '../features';

/** What the Fire domain and its subdomains give. */
export const firePowers: readonly PouvoirRow[] = [
  ...features('Mag', [{ id: 3718, nom_EN: 'Fire Bolt', nom_FR: 'Trait de feu', ...attack, ...manyADay, domaine: 13 }]),
  ...features('Ext', [
    { id: 3719, ...namesake('Fire Resistance', 'Résistance au feu', 'Fire', 'Feu'), ...defence, domaine: 13 },
  ]),
  ...features('Sur', [
    { id: 6284, nom_EN: 'Wall of Ashes', nom_FR: 'Mur de cendres', ...attack, ...daily, domaine: 201 },
    { id: 6285, nom_EN: 'Cloud of Smoke', nom_FR: 'Nuage de fumée', ...attack, ...manyADay, domaine: 202 },
    { id: 8170, nom_EN: 'Call Fire', nom_FR: 'Appel du feu', ...attack, domaine: 200 },
  ]),
];
