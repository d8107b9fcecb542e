/** What creatures of the bestiary wield and wear, where the equipment lists have nothing of that size or make. */

import { itemKinds } from '../../model/ids/item-kinds';
import type { ObjetRow } from '../../model/objet';
import { armours } from '../armours';
import { manufacturedWeapons } from '../weapons';
import { made } from './rows';

type More = Partial<ObjetRow>;

function weapon(id: number, arme: number, taille: number, more: More = {}): ObjetRow {
  const names = made(manufacturedWeapons[arme - 1], { bonus: more.arme_alt_base, masterwork: more.maitre_base });
  return { id, ...names, type1: itemKinds.weapon, achetable: false, arme, taille, ...more };
}

function armour(id: number, kind: number, taille: number, more: More = {}): ObjetRow {
  const worn = armours[kind - 1];
  const place = worn.bouclier ? { type1: itemKinds.shield, bouclier: kind } : { type1: itemKinds.armour, armure: kind };
  return { id, ...made(worn, { bonus: more.armure_bou_alt }), ...place, achetable: false, taille, ...more };
}

/** By id, kind and size. */
export const creatureGear: readonly ObjetRow[] = [
  weapon(4960, 63, 6), // Greatclub
  weapon(4961, 25, 6), // Javelin
  armour(4962, 7, 6), // Hide
  weapon(4963, 58, 6), // Greataxe
  weapon(4964, 22, 6), // Crossbow, Heavy
  weapon(4965, 43, 6), // Flail
  armour(4966, 3, 6), // Leather
  weapon(4967, 54, 6), // Greatsword
  armour(4968, 15, 6), // Half-Plate
  armour(4969, 6, 6), // Chain Shirt
  weapon(4970, 15, 8), // Morningstar
  armour(4971, 6, 7), // Chain Shirt
  weapon(4972, 54, 7, { maitre_base: true }), // Greatsword
  weapon(4973, 68, 7, { maitre_base: true, arc_for: 14 }), // Longbow, Composite
  armour(4974, 12, 7), // Breastplate
  weapon(4975, 12, 7, { arme_alt_base: 1, pou_arme_txt_base: '__pou_arme_boomerang:1__' }), // Shortspear
  armour(4976, 7, 7, { armure_bou_alt: 1 }), // Hide
  armour(4977, 23, 7, { armure_bou_alt: 1 }), // Shield, heavy wooden
  weapon(4978, 68, 5, { arme_alt_base: 1, arc_for: 5 }), // Longbow, Composite
  weapon(4979, 42, 6, { arme_alt_base: 1 }), // Longsword
  weapon(4980, 54, 5, { arme_alt_base: 2, pou_arme_txt_base: '__pou_arme_sainte:1__' }), // Greatsword
  weapon(4981, 68, 5, { arme_alt_base: 1, arc_for: 5, pou_arme_txt_base: '__pou_arme_feu:1__' }), // Longbow, Composite
  weapon(4982, 18, 6, { arme_alt_base: 1, pou_arme_txt_base: '__pou_arme_froid:1__' }), // Spear
];
