import type { PouvoirRow } from '../../../model/pouvoir';
import { attack, choices, daily, features, manyADay } from '../features';

/** What the Scalykind domain and its subdomains give. */
export const scalykindPowers: readonly PouvoirRow[] = [
  ...features('Sur', [
    { id: 7413, nom_EN: 'Venomous Stare', nom_FR: 'Regard venimeux', ...attack, ...daily },
    { id: 8183, nom_EN: 'Dragonbreath', nom_FR: 'Souffle draconique', ...attack, domaine: 240 },
    { id: 8185, nom_EN: 'Venomous Saliva', nom_FR: 'Salive venimeuse', ...attack, ...manyADay, domaine: 242 },
  ]),
  ...features('Ext', [{ id: 8184, nom_EN: 'Dinosaur Companion', nom_FR: 'Compagnon dinosaure', domaine: 241 }]),
  ...choices('Ext', [{ id: 7414, nom_EN: 'Serpent Companion', nom_FR: 'Compagnon serpent', domaine: 239 }]),
];
