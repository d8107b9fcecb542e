import type { PouvoirRow } from '../../../model/pouvoir';
import { attack, daily, features, manyADay } from '../features';

/** What the Luck domain and its subdomains give. */
export const luckPowers: readonly PouvoirRow[] = [
  ...features('Mag', [{ id: 3696, nom_EN: 'Bit of Luck', nom_FR: 'Brin de chance', ...manyADay, domaine: 3 }]),
  ...features('Ext', [{ id: 3697, nom_EN: 'Good Fortune', nom_FR: 'Bonne fortune', ...daily, domaine: 3 }]),
  ...features('Sur', [
    { id: 6300, nom_EN: 'Tugging Strands', nom_FR: 'Fils du destin', ...attack, ...daily, domaine: 223 },
    { id: 6301, nom_EN: 'Malign Eye', nom_FR: 'Mauvais œil', ...attack, ...manyADay, domaine: 222 },
    { id: 8179, nom_EN: 'Haze of Daydreams', nom_FR: 'Brume de rêveries', ...attack, domaine: 224 },
  ]),
];
