import type { PouvoirRow } from '../../../model/pouvoir';
import { aura, daily, effects, features, manyADay } from '../features';

/** What the Glory domain and its subdomains give. */
export const gloryPowers: readonly PouvoirRow[] = [
  ...features('Mag', [{ id: 3728, nom_EN: 'Touch of Glory', nom_FR: 'Toucher de gloire', ...manyADay, domaine: 17 }]),
  ...features('Sur', [
    { id: 3729, nom_EN: 'Divine Presence', nom_FR: 'Présence divine', ...aura, ...daily, domaine: 17 },
    { id: 6287, nom_EN: 'Aura of Heroism', nom_FR: "Aura d'héroïsme", ...aura, ...daily, domaine: 203 },
    { id: 6288, nom_EN: 'Honor Bound', nom_FR: "Lié par l'honneur", ...manyADay, domaine: 204 },
  ]),
  ...effects('Sur', [{ id: 3731, nom_EN: 'Divine Presence', nom_FR: 'Présence divine' }]),
];
