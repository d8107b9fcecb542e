import type { ObjetRow } from '../../../model/objet';
import { robesOfArcaneHeritage } from '../../powers/items/clothes';
import { series, wornOn } from './magic-rows';

/** Wondrous items for the shoulders, the chest, the body and the waist. */
export const magicClothes: readonly ObjetRow[] = [
  ...wornOn('epaules', [
    ...series(2965, 1774, 5, 1, [1000, 4000, 9000, 16000, 25000]), // Cloak of Resistance
    [3016, 'Cloak of Elvenkind', 'Cape elfique', 3, 2500, 1, 1813],
    [3096, 'Cloak of the Manta Ray', 'Cape de la raie manta', 9, 7200, 1, 1976],
    [3132, 'Cape of the Mountebank', 'Cape de prestidigitateur', 9, 10800, 1, 2011],
    [3142, 'Cloak of Arachnida', "Cape de l'araignée", 6, 14000, 1, 2021],
    [3176, 'Cloak of Displacement, Minor', 'Cape de déplacement inférieure', 3, 24000, 1, 2045],
    [3177, 'Cloak of Displacement, Major', 'Cape de déplacement supérieure', 7, 50000, 1, 2046],
    [3180, 'Cloak of the Bat', 'Cape de la chauve-souris', 7, 26000, 1, 2051],
    [3237, 'Wings of Flying', 'Ailes de vol', 10, 54000, 2, 2100],
    [3238, 'Cloak of Etherealness', 'Cape éthérée', 15, 55000, 1, 2101],
    [4400, 'Muleback Cords', 'Cordes du mulet', 3, 1000, 0.25, 7040],
  ]),
  ...wornOn('torse', [
    [3079, 'Vest of Escape', "Gilet d'évasion", 4, 5200, 0, 1960],
    [3250, 'Mantle of Faith', 'Chasuble de la foi', 20, 76000, 0, 2112],
    [3253, 'Mantle of Spell Resistance', 'Chasuble de résistance à la magie', 9, 90000, 0, 2115],
    [4401, 'All Tools Vest', 'Veste à outils', 1, 1800, 5, 7041],
    [4404, 'Sash of the War Champion', 'Écharpe du champion', 9, 4000, 1, 7098],
    [4418, 'Vest of the Cockroach', 'Veste du cafard', 3, 16000, 2, 7160],
  ]),
  ...wornOn('corps', [
    [3007, 'Robe of Bones', 'Robe des ossements', 6, 2400, 1, 1809],
    [3030, "Vestment, Druid's", 'Chasuble de druide', 10, 3750, 0, 1823],
    [3090, 'Robe of Useful Items', 'Robe de camelot', 9, 7000, 1, 1970],
    [3104, 'Robe of Blending', 'Robe de mimétisme', 10, 8400, 1, 1986],
    [3141, "Robe, Monk's", 'Robe de moine', 10, 13000, 1, 2020],
    [3185, 'Robe of Scintillating Colors', 'Robe prismatique', 11, 27000, 1, 2056],
    [3242, 'Robe of Stars', 'Robe étoilée', 15, 58000, 1, 2104],
    ...series(3247, 2109, 14, 1, [75000, 75000, 75000]), // Robe of the Archmagi
    [3256, 'Robe of Eyes', 'Robe de vision totale', 11, 120000, 1, 2118],
    ...series(
      4471,
      7120,
      9,
      1,
      robesOfArcaneHeritage.map(() => 16000),
    ),
  ]),
  ...wornOn('taille', [[3143, 'Belt of Dwarvenkind', 'Ceinture des nains', 12, 14900, 1, 2022]]),
];
