import type { PouvoirRow } from '../../../model/pouvoir';
import { attack, aura, daily, features, manyADay } from '../features';

/** What the Artifice domain and its subdomains give. */
export const artificePowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    { id: 3691, nom_EN: "Artificer's Touch", nom_FR: "Toucher de l'artisan", ...attack, ...manyADay, domaine: 1 },
    { id: 6261, nom_EN: 'Animate Servant', nom_FR: 'Animation de serviteur', ...daily, domaine: 167 },
  ]),
  ...features('Sur', [
    { id: 3692, nom_EN: 'Dancing Weapons', nom_FR: 'Armes dansantes', ...daily, domaine: 1 },
    { id: 6262, nom_EN: 'Aura of Repetition', nom_FR: 'Aura de répétition', ...aura, ...daily, domaine: 169 },
    { id: 8155, nom_EN: 'Aura of Efficiency', nom_FR: "Aura d'efficacité", ...aura, domaine: 168 },
  ]),
];
