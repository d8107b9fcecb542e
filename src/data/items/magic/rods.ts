/*
 * Builds the rows of the rods, taking the metamagic ones as two series whose first numbers and
 * prices come from the module of their powers. Rods that also serve as weapons get weapon fields
 * through alsoWeapon in the optional last place of their row.
 */
import { advancedRods, coreRods } from '../../powers/items/metamagic-rods';
import { alsoWeapon, carriedItems, series } from './magic-rows';

/**
 * The argument is the enhancement bonus; the kind of weapon stays fixed at 9.
 */
const lightMace = (bonus: number) => alsoWeapon(9, bonus);
/**
 * Kind 14 is also that of the Mace of Smiting among the magic weapons.
 */
const heavyMace = (bonus: number) => alsoWeapon(14, bonus);

/**
 * Ids missing here are not free: 2878, 2879 and 2908 belong to attacks made with rods, in
 * power-attacks.ts. The core series has the 18 ids from 2887 to 2904, as Splendor follows with
 * 2905.
 */
export const rods = carriedItems({ type1: 16 }, [
  [2875, 'Rod of Absorption', "Sceptre d'absorption", 15, 50000, 5, 1698],
  [2876, 'Rod of Negation', "Sceptre d'annulation", 15, 37000, 5, 1699],
  [2877, 'Rod of Flame Extinguishing', "Sceptre d'extinction des feux", 12, 15000, 5, 1700],
  [2880, 'Rod of Cancellation', "Sceptre d'oblitération", 17, 11000, 5, 9008, alsoWeapon(114, 0)],
  [2881, 'Rod of Enemy Detection', 'Sceptre de détection des ennemis', 10, 23500, 5, 1701],
  [2882, 'Rod of Metal and Mineral Detection', 'Sceptre de détection des métaux et des minéraux', 9, 10500, 5, 1702],
  [2883, 'Rod of Alertness', 'Sceptre de vigilance', 11, 85000, 4, 1704, lightMace(1)],
  [2884, 'Rod of the Viper', 'Sceptre de la vipère', 10, 19000, 5, 1705, heavyMace(2)],
  [2885, 'Rod of Withering', 'Sceptre de flétrissement', 13, 25000, 5, 1703, lightMace(1)],
  [2886, 'Rod of Thunder and Lightning', "Sceptre de l'orage", 9, 33000, 5, 1706, lightMace(2)],
  ...series(2887, coreRods.first, 17, 5, coreRods.prices),
  [2905, 'Rod of Splendor', 'Sceptre de prestance', 12, 25000, 5, 1725],
  [2906, 'Rod of Security', 'Sceptre de sécurité', 20, 61000, 5, 1726],
  [2907, 'Rod of Lordly Might', 'Sceptre des seigneurs de la guerre', 19, 70000, 10, 1727, lightMace(2)],
  [2909, 'Rod of Rulership', 'Sceptre de suzeraineté', 20, 60000, 8, 1733],
  [2910, 'Rod of Flailing', 'Sceptre du grand fléau', 9, 50000, 5, 1734, alsoWeapon(84, 3, { arme_alt2: 3 })],
  [2911, 'Rod of the Python', 'Sceptre du python', 10, 13000, 10, 1736, alsoWeapon(17, 1, { arme_alt2: 1 })],
  [2912, 'Rod, Immovable', 'Sceptre inamovible', 10, 5000, 5, 1737],
  [2913, 'Rod of Wonder', 'Sceptre merveilleux', 10, 12000, 5, 1738],
  ...series(4345, advancedRods.first, 17, 5, advancedRods.prices),
]);
