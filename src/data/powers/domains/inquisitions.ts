/** What inquisitions give. */

import type { PouvoirRow } from '../../../model/pouvoir';
import { attack, daily, features } from '../features';

export const inquisitionPowers: readonly PouvoirRow[] = [
  ...features('Sur', [
    { id: 8109, nom_EN: 'Righteous Touch', nom_FR: 'Toucher vertueux', ...attack, ...daily, domaine: 276 },
  ]),
  ...features('Mag', [{ id: 8110, nom_EN: 'Banish Evil', nom_FR: 'Bannissement du mal', domaine: 276 }]),
];
