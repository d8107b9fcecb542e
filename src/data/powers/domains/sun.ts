import type { PouvoirRow } from '../../../model/pouvoir';
import { attack, aura, daily, effects, features, manyADay } from '../features';

/** What the Sun domain and its subdomains give. */
export const sunPowers: readonly PouvoirRow[] = [
  ...features('Sur', [
    { id: 3762, nom_EN: "Sun's Blessing", nom_FR: 'Bénédiction solaire', domaine: 30 },
    { id: 3763, nom_EN: 'Nimbus of Light', nom_FR: 'Nimbe de lumière', ...aura, ...daily, domaine: 30 },
    { id: 6320, nom_EN: "Day's Resurgence", nom_FR: 'Renouveau du jour', ...daily, domaine: 247 },
    { id: 6321, nom_EN: 'Blinding Flash', nom_FR: 'Éclair aveuglant', ...attack, ...manyADay, domaine: 248 },
  ]),
  ...effects('Sur', [{ id: 3764, nom_EN: 'Nimbus of Light', nom_FR: 'Nimbe de lumière' }]),
];
