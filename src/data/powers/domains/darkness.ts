import type { PouvoirRow } from '../../../model/pouvoir';
import { attack, aura, daily, features, manyADay } from '../features';

/** What the Darkness domain and its subdomains give. */
export const darknessPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    { id: 3751, nom_EN: 'Touch of Darkness', nom_FR: 'Toucher des ténèbres', ...attack, ...manyADay, domaine: 26 },
  ]),
  ...features('Sur', [
    { id: 3752, nom_EN: 'Eyes of Darkness', nom_FR: 'Yeux des ténèbres', ...daily, domaine: 26 },
    { id: 6274, nom_EN: 'Night Hunter', nom_FR: 'Chasseur nocturne', ...attack, ...manyADay, domaine: 184 },
    { id: 6275, nom_EN: 'Aura of Forgetfulness', nom_FR: "Aura d'oubli", ...aura, ...daily, domaine: 183 },
    { id: 8111, nom_EN: 'Moonfire', nom_FR: 'Feu lunaire', ...attack, ...manyADay, domaine: 277 },
  ]),
];
