/*
 * Lists ammunition with its price, tying each row to its weapons by a group flag such as gpe_arcs
 * or by ids in armes, each followed by a comma.
 */
import type { MunitionRow } from '../model/munition';
import { firearmIds } from './firearms';

/**
 * The weight, poids, may be left out, as for the blowgun dart.
 */
export const ammunition: readonly MunitionRow[] = [
  { id: 1, nom_EN: 'Arrow', nom_FR: 'Flèche', gpe_arcs: true, prix: 0.05, poids: 0.15 },
  { id: 2, nom_EN: 'Bolt', nom_FR: 'Carreau', gpe_arbaletes: true, prix: 0.1, poids: 0.1 },
  { id: 3, nom_EN: 'Dart, blowgun', nom_FR: 'Dard, sarbacane', armes: '26,', prix: 0.05 },
  { id: 4, nom_EN: 'Bullet', nom_FR: 'Bille', armes: '24,95,', prix: 0.01, poids: 0.5 }, // sling, halfling sling staff
  { id: 5, nom_EN: 'Firearm bullet and powder', nom_FR: 'Balle et poudre', armes: firearmIds, prix: 11, poids: 0.02 },
  { id: 6, nom_EN: 'Alchemical cartridge', nom_FR: 'Cartouche alchimique', armes: firearmIds, prix: 12, poids: 0.02 },
];
