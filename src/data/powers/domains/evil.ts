import type { PouvoirRow } from '../../../model/pouvoir';
import { attack, daily, defence, features, manyADay, onAttacks } from '../features';

/** What the Evil domain and its subdomains give. */
export const evilPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    { id: 3744, nom_EN: 'Touch of Evil', nom_FR: 'Toucher du mal', ...attack, ...manyADay, domaine: 23 },
  ]),
  ...features('Sur', [
    { id: 3745, nom_EN: 'Scythe of Evil', nom_FR: 'Faux du mal', ...daily, ...onAttacks, domaine: 23 },
    { id: 6282, nom_EN: 'Whispering Evil', nom_FR: 'Murmures maléfiques', ...attack, ...daily, domaine: 195 },
    { id: 8166, nom_EN: 'Consume the Enemy', nom_FR: "Dévorer l'ennemi", ...attack, domaine: 193 },
    { id: 8167, nom_EN: 'Spark Malfeasance', nom_FR: 'Étincelle de méfait', ...attack, domaine: 194 },
    { id: 8168, nom_EN: 'Feed on Fear', nom_FR: 'Se repaître de la peur', ...defence, domaine: 198 },
    { id: 8169, nom_EN: 'Pain Is Power', nom_FR: 'La douleur est le pouvoir', ...attack, domaine: 199 },
  ]),
];
