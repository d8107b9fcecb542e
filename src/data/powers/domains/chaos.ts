import type { PouvoirRow } from '../../../model/pouvoir';
import { attack, aura, daily, features, manyADay, onAttacks } from '../features';

/** What the Chaos domain and its subdomains give. */
export const chaosPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    { id: 3699, nom_EN: 'Touch of Chaos', nom_FR: 'Toucher du chaos', ...attack, ...manyADay, domaine: 4 },
  ]),
  ...features('Sur', [
    { id: 3700, nom_EN: 'Chaos Blade', nom_FR: 'Lame du chaos', ...daily, ...onAttacks, domaine: 4 },
    { id: 6265, nom_EN: 'Aura of Chaos', nom_FR: 'Aura de chaos', ...aura, ...daily, domaine: 174 },
    { id: 8157, nom_EN: 'Hasten the End', nom_FR: 'Fin précipitée', ...attack, domaine: 173 },
    { id: 8158, nom_EN: 'Intense Celebration', nom_FR: 'Célébration intense', domaine: 175 },
    { id: 8159, nom_EN: 'Aura of Bedlam', nom_FR: 'Aura de chahut', ...aura, domaine: 176 },
  ]),
];
