import type { ObjetRow } from '../../model/objet';
import { carried } from './rows';

/** What single traits and feats bring. */
export const keepsakes: readonly ObjetRow[] = [
  {
    id: 4296,
    nom_EN: 'Wayfinder',
    nom_FR: 'Guide magique',
    type1: 20,
    NLS_base: 5,
    prix_base: 500,
    poids_base: 1,
    ...carried(9059),
  },
  { id: 4702, nom_EN: 'Uskwood Token', nom_FR: "Symbole d'Uskwood", type1: 8, poids_base: 1 },
];
