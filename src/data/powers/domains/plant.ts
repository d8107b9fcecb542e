import type { PouvoirRow } from '../../../model/pouvoir';
import { attack, aura, daily, defence, features, manyADay, onMelee } from '../features';

/** What the Plant domain and its subdomains give. */
export const plantPowers: readonly PouvoirRow[] = features('Sur', [
  { id: 3720, nom_EN: 'Wooden Fist', nom_FR: 'Poing de bois', ...attack, ...manyADay, ...onMelee, domaine: 14 },
  { id: 3721, nom_EN: 'Bramble Armor', nom_FR: 'Armure de ronces', ...defence, ...daily, domaine: 14 },
  { id: 6312, nom_EN: 'Enlarge', nom_FR: 'Agrandissement', ...manyADay, domaine: 233 },
  { id: 6313, nom_EN: 'Aura of Decay', nom_FR: 'Aura de décomposition', ...aura, ...daily, domaine: 232 },
]);
