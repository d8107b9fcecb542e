/*
 * Lists wondrous items that take no place on the body, so slotless hands their powers to the
 * carrier. The figurines and crystal balls come from series, which makes one row a price and takes
 * the names from consecutive powers. Nine prices give the figurines ids 3032 to 3040 and powers
 * 1825 to 1833; five give the crystal balls ids 3229 to 3233, right before the Orb of Storms at
 * 3234. A price without a matching power would throw while the module loads.
 */
import { sizes } from '../../../model/ids/sizes';
import type { ObjetRow } from '../../../model/objet';
import { series, slotless } from './magic-rows';

/**
 * These fields go in the eighth place of the row and are spread over it last. The item stays
 * wondrous through type1, while type2 and arme make it a weapon as well, with 3 as its
 * arme_alt_base. Size and material are set here because nothing else in the row gives them.
 */
const mattock = {
  type2: 13,
  arme: 45,
  arme_alt_base: 3,
  taille: sizes.gargantuan,
  materiau: '__mat_adamantium:true__',
};
/**
 * Like the mattock a second category beside the wondrous one, but with no size or material, so the
 * row leaves both fields unset.
 */
const maul = { type2: 13, arme: 63, arme_alt_base: 3 };

/** Wondrous items that are worn nowhere, but for books, containers, instruments, stones and what is used up. */
export const carriedWonders: readonly ObjetRow[] = slotless([
  [3020, 'Stone of Alarm', "Pierre d'alerte", 3, 2700, 2, 1817],
  [3024, 'Rope of Climbing', "Corde d'escalade", 3, 3000, 3, 1820],
  [3029, 'Lens of Detection', 'Loupe de détection', 9, 3500, 1, 1822],
  ...series(3032, 1825, 11, 1, [10000, 10000, 16500, 21000, 17000, 28500, 15500, 9100, 3800]), // Figurine of Wondrous Power
  [3080, 'Spoon, Sustaining', 'Cuillère nourrissante', 5, 5400, 0, 1961],
  [3083, 'Wind Fan', 'Éventail enchanté', 5, 5500, 0, 1964],
  [3094, 'Boat, Folding', 'Bateau pliant', 6, 7200, 4, 1974],
  [3107, 'Strand of Prayer Beads, Lesser', 'Chapelet de prière inférieur', 5, 9600, 0.5, 1989],
  [3108, 'Strand of Prayer Beads', 'Chapelet de prière', 9, 45800, 0.5, 1990],
  [3109, 'Strand of Prayer Beads, Greater', 'Chapelet de prière supérieur', 17, 95800, 0.5, 1991],
  [3139, 'Gem of Brightness', "Gemme d'illumination", 6, 13000, 0, 2018, { charges_max: 50 }],
  [3145, 'Pearl of the Sirines', 'Perle des sirènes', 8, 15300, 0, 2024],
  [3146, 'Blessed Book', 'Livre magique', 7, 12500, 1, 9043],
  [3162, 'Broom of Flying', 'Balai volant', 9, 17000, 3, 2034],
  [3164, 'Carpet of Flying [5 x 5 ft]', 'Tapis volant, 1,5 m x 1,5 m', 10, 20000, 8, 2036],
  [3165, 'Carpet of Flying [5 x 10 ft]', 'Tapis volant, 1,5 m x 3 m', 10, 35000, 10, 2037],
  [3166, 'Carpet of Flying [10 x 10 ft]', 'Tapis volant, 3 m x 3 m', 10, 60000, 15, 2038],
  [3170, 'Stone of Good Luck (Luckstone)', 'Pierre porte-bonheur', 5, 20000, 0, 2042],
  [3173, 'Rope of Entanglement', "Corde d'enchevêtrement", 12, 21000, 5, 9046],
  [3175, 'Mattock of the Titans', 'Pioche des titans', 16, 23348, 120, 9047, mattock],
  [3181, 'Iron Bands of Binding', "Liens d'acier mystiques", 13, 26000, 1, 2052],
  [3182, 'Cube of Frost Resistance', 'Cube de résistance au froid', 5, 27000, 2, 2053],
  [3188, 'Maul of the Titans', 'Maillet des titans', 15, 25305, 160, 9048, maul],
  [3223, 'Lantern of Revealing', 'Lanterne révélatrice', 5, 30000, 2, 2089],
  [3228, 'Ring Gates', 'Anneaux de transport', 17, 40000, 1, 2092],
  ...series(3229, 2093, 10, 7, [42000, 50000, 51000, 70000, 80000]), // Crystal Ball
  [3234, 'Orb of Storms', 'Orbe des tempêtes', 18, 48000, 6, 9049],
  [3239, 'Instant Fortress', 'Forteresse instantanée', 13, 55000, 1, 9051],
  [3241, 'Darkskull', 'Crâne des ténèbres', 9, 60000, 5, 9052],
  [3244, 'Cube of Force', 'Cube de force', 10, 62000, 0.5, 2106],
  [3246, 'Gem of Seeing', 'Gemme de vision', 10, 75000, 0, 2108],
  [3251, 'Well of Many Worlds', 'Puits des mondes', 17, 82000, 0, 9053],
  [3252, 'Apparatus of the Crab', 'Submersible du crabe', 19, 90000, 500, 9054],
  [3254, 'Mirror of Opposition', "Miroir d'opposition", 15, 92000, 45, 2116],
  [3259, 'Cubic Gate', 'Cube des plans', 13, 164000, 2, 9056],
  [3261, 'Mirror of Life Trapping', "Miroir d'emprisonnement", 17, 200000, 50, 9058],
  [4407, 'Zoic Fetish', 'Fétiche zoïque', 5, 7500, 0, 7476],
]);
