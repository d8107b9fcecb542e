import type { ObjetRow } from '../../../model/objet';
import { carriedItems, series } from './magic-rows';

const WEAPON = 13;

/** Some rods also strike as magic weapons. */
function strikes(arme: number, arme_alt_base: number, arme_alt2 = 0): Partial<ObjetRow> {
  return { type2: WEAPON, arme, arme_alt_base, arme_alt2 };
}
const lightMace = (bonus: number) => strikes(9, bonus);
const heavyMace = (bonus: number) => strikes(14, bonus);

/** The prices of a metamagic rod: Empower, Extend, Enlarge, Quicken, Silent, Maximize. */
const lesser = [9000, 3000, 3000, 35000, 3000, 14000];
const normal = [32500, 11000, 11000, 75500, 11000, 54000];
const greater = [73000, 24500, 24500, 170000, 24500, 121500];

export const rods = carriedItems({ type1: 16 }, [
  [2875, 'Rod of Absorption', "Sceptre d'absorption", 15, 50000, 5, 1698],
  [2876, 'Rod of Negation', "Sceptre d'annulation", 15, 37000, 5, 1699],
  [2877, 'Rod of Flame Extinguishing', "Sceptre d'extinction des feux", 12, 15000, 5, 1700],
  [2880, 'Rod of Cancellation', "Sceptre d'oblitération", 17, 11000, 5, 0, strikes(114, 0)],
  [2881, 'Rod of Enemy Detection', "Sceptre de détection de l'ennemi", 10, 23500, 5, 1701],
  [2882, 'Rod of Metal and Mineral Detection', 'Sceptre de détection des métaux et des minéraux', 9, 10500, 5, 1702],
  [2883, 'Rod of Alertness', 'Sceptre de vigilance', 11, 85000, 4, 1704, lightMace(1)],
  [2884, 'Rod of the Viper', 'Sceptre de la vipère', 10, 19000, 5, 1705, heavyMace(2)],
  [2885, 'Rod of Withering', 'Sceptre de flétrissement', 13, 25000, 5, 1703, lightMace(1)],
  [2886, 'Rod of Thunder and Lightning', 'Sceptre de foudre et de tonnerre', 9, 33000, 5, 1706, lightMace(2)],
  ...series(2887, 1707, 17, 5, [...lesser, ...normal, ...greater]),
  [2905, 'Rod of Splendor', 'Sceptre de prestance', 12, 25000, 5, 1725],
  [2906, 'Rod of Security', 'Sceptre de sécurité', 20, 61000, 5, 1726],
  [2907, 'Rod of Lordly Might', 'Sceptre des seigneurs de la guerre', 19, 70000, 10, 1727, lightMace(2)],
  [2909, 'Rod of Rulership', 'Sceptre de suzeraineté', 20, 60000, 8, 1733],
  [2910, 'Rod of Flailing', 'Sceptre-fléau', 9, 50000, 5, 1734, strikes(84, 3, 3)],
  [2911, 'Rod of the Python', 'Sceptre du python', 10, 13000, 10, 1736, strikes(17, 1, 1)],
  [2912, 'Rod, Immovable', 'Sceptre inamovible', 10, 5000, 5, 1737],
  [2913, 'Rod of Wonder', 'Sceptre merveilleux', 10, 12000, 5, 1738],
]);
