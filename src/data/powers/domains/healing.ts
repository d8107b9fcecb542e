import type { PouvoirRow } from '../../../model/pouvoir';
import { daily, features, manyADay } from '../features';

/** What the Healing domain and its subdomains give. */
export const healingPowers: readonly PouvoirRow[] = [
  ...features('Mag', [{ id: 3732, nom_EN: 'Rebuke Death', nom_FR: 'Rejet de la mort', ...manyADay, domaine: 18 }]),
  ...features('Sur', [
    { id: 3733, nom_EN: "Healer's Blessing", nom_FR: 'Bénédiction du guérisseur', domaine: 18 },
    { id: 6293, nom_EN: 'Restorative Touch', nom_FR: 'Contact restaurateur', ...manyADay, domaine: 209 },
    { id: 6294, nom_EN: 'Gift of Life', nom_FR: 'Don de vie', ...daily, domaine: 210 },
  ]),
];
