import type { PouvoirRow } from '../../../model/pouvoir';
import { attack, aura, daily, defence, features, manyADay, namesake } from '../features';

/** What the Charm domain and its subdomains give. */
export const charmPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    {
      id: 3702,
      ...namesake('Dazing Touch', 'Toucher hébétant', 'Charm', 'Charme'),
      ...attack,
      ...manyADay,
      domaine: 5,
    },
    { id: 3703, nom_EN: 'Charming Smile', nom_FR: 'Sourire charmeur', ...attack, ...daily, domaine: 5 },
  ]),
  ...features('Sur', [
    { id: 6269, nom_EN: 'Adoration', ...defence, ...manyADay, domaine: 178 },
    { id: 6270, nom_EN: 'Anything to Please', nom_FR: 'Tout pour plaire', ...attack, ...daily, domaine: 179 },
    { id: 8160, nom_EN: 'Entrancing Aura', nom_FR: 'Aura captivante', ...aura, domaine: 177 },
  ]),
];
