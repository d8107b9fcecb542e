import type { PouvoirRow } from '../../../model/pouvoir';
import { attack, aura, daily, features, manyADay, meleeMode } from '../features';

/** What the Destruction domain and its subdomains give. */
export const destructionPowers: readonly PouvoirRow[] = features('Sur', [
  {
    id: 3710,
    nom_EN: 'Destructive Smite',
    nom_FR: 'Châtiment destructeur',
    ...attack,
    ...manyADay,
    ...meleeMode,
    domaine: 9,
  },
  { id: 3711, nom_EN: 'Destructive Aura', nom_FR: 'Aura destructrice', ...aura, ...daily, domaine: 9 },
  { id: 6280, nom_EN: 'Deadly Weather', nom_FR: 'Climat meurtrier', ...aura, ...daily, domaine: 188 },
  { id: 8163, nom_EN: 'Hateful Aura', nom_FR: 'Aura de haine', ...aura, domaine: 189 },
  { id: 8164, nom_EN: 'Painful Smite', nom_FR: 'Châtiment douloureux', ...attack, ...manyADay, domaine: 191 },
]);
