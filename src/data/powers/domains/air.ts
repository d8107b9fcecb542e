import type { PouvoirRow } from '../../../model/pouvoir';
import { attack, daily, defence, features, manyADay, namesake } from '../features';

/** What the Air domain and its subdomains give. */
export const airPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    { id: 3689, nom_EN: 'Lightning Arc', nom_FR: 'Arc électrique', ...attack, ...manyADay, domaine: 64 },
  ]),
  ...features('Ext', [
    { id: 3690, nom_EN: 'Electricity Resistance', nom_FR: "Résistance à l'électricité", ...defence, domaine: 64 },
  ]),
  ...features('Sur', [
    { id: 6252, ...namesake('Thundercloud', "Nuage d'orage", 'Cloud', 'Nuages'), ...attack, ...daily, domaine: 104 },
    { id: 6253, nom_EN: 'Wind Blast', nom_FR: 'Souffle de vent', ...attack, ...manyADay, domaine: 105 },
  ]),
];
