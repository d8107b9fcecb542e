import type { PouvoirRow } from '../../../model/pouvoir';
import { attack, daily, defence, features, manyADay, onAttacks } from '../features';

/** What the Law domain and its subdomains give. */
export const lawPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    { id: 3739, nom_EN: 'Touch of Law', nom_FR: 'Toucher de la loi', ...manyADay, domaine: 21 },
    { id: 6297, nom_EN: 'Command', nom_FR: 'Injonction', ...attack, ...manyADay, domaine: 214 },
  ]),
  ...features('Sur', [
    { id: 3740, nom_EN: 'Staff of Order', nom_FR: "Bâton de l'ordre", ...daily, ...onAttacks, domaine: 21 },
    { id: 8174, nom_EN: 'Chastisement', nom_FR: 'Réprobation', ...attack, domaine: 215 },
    { id: 8175, nom_EN: 'Prohibition', nom_FR: 'Interdiction', ...attack, domaine: 216 },
    { id: 8176, nom_EN: 'Touch of Loyalty', nom_FR: 'Contact de loyauté', ...defence, ...manyADay, domaine: 217 },
    { id: 8177, nom_EN: "Master's Yoke", nom_FR: 'Joug du maître', ...attack, domaine: 218 },
    { id: 8178, nom_EN: 'Tyrannical Strike', nom_FR: 'Frappe tyrannique', ...attack, domaine: 219 },
  ]),
];
