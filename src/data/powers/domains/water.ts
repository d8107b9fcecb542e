import type { PouvoirRow } from '../../../model/pouvoir';
import { attack, daily, defence, features, manyADay } from '../features';

/** What the Water domain and its subdomains give. */
export const waterPowers: readonly PouvoirRow[] = [
  ...features('Mag', [{ id: 3714, nom_EN: 'Icicle', nom_FR: 'Stalactite', ...attack, ...manyADay, domaine: 11 }]),
  ...features('Ext', [{ id: 3715, nom_EN: 'Cold Resistance', nom_FR: 'Résistance au froid', ...defence, domaine: 11 }]),
  ...features('Sur', [
    { id: 6328, nom_EN: 'Body of Ice', nom_FR: 'Corps de glace', ...defence, ...daily, domaine: 263 },
    { id: 6329, nom_EN: 'Surge', nom_FR: 'Déferlante', ...attack, ...manyADay, domaine: 264 },
    { id: 8192, nom_EN: 'Sift', nom_FR: 'Tri', ...manyADay, domaine: 261 },
    { id: 8193, nom_EN: 'Go with the Flow', nom_FR: 'Suivre le courant', domaine: 262 },
    { id: 8194, nom_EN: 'Current Flow', nom_FR: 'Flot du courant', ...manyADay, domaine: 265 },
  ]),
];
