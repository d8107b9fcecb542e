/*
 * Lists the four coins, priced in gold pieces, and one placeholder item. The ids don't follow the
 * worth of the coins: copper is 2, silver 3 and platinum 4. The placeholder has neither type nor
 * price.
 */
import { itemKinds } from '../../model/ids/item-kinds';
import type { ObjetRow } from '../../model/objet';

/**
 * Shared by the four coins; at 0.02 apiece, 50 coins of whatever metal weigh 1.
 */
const coin = { type1: itemKinds.coin, poids_base: 0.02 };

/** Money, and the item that stands for an empty equipment slot. */
export const coins: readonly ObjetRow[] = [
  {
    id: 1,
    nom_EN: 'Gold Piece',
    nom_FR: "Pièce d'or",
    nomV_EN: 'gp',
    nomV_FR: 'po',
    icone_base: 'po',
    prix_base: 1,
    ...coin,
  },
  {
    id: 2,
    nom_EN: 'Copper Piece',
    nom_FR: 'Pièce de cuivre',
    nomV_EN: 'cp',
    nomV_FR: 'pc',
    icone_base: 'pc',
    prix_base: 0.01,
    ...coin,
  },
  {
    id: 3,
    nom_EN: 'Silver Piece',
    nom_FR: "Pièce d'argent",
    nomV_EN: 'sp',
    nomV_FR: 'pa',
    icone_base: 'pa',
    prix_base: 0.1,
    ...coin,
  },
  {
    id: 4,
    nom_EN: 'Platinum Piece',
    nom_FR: 'Pièce de platine',
    nomV_EN: 'pp',
    nomV_FR: 'pp',
    icone_base: 'pp',
    prix_base: 10,
    ...coin,
  },
  { id: 12, nom_EN: 'Empty', nom_FR: 'Vide' },
];
