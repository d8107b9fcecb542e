import type { ObjetRow } from '../../../model/objet';
import { bootsOfFriendlyTerrain } from '../../powers/items/hands-and-feet';
import { series, wornOn } from './magic-rows';

/** Wondrous items for the wrists, the hands, the feet and the hooves. */
export const onHandsAndFeet: readonly ObjetRow[] = [
  ...wornOn('poignets', [
    ...series(2957, 1766, 7, 1, [1000, 4000, 9000, 16000, 25000, 36000, 49000, 64000]), // Bracers of Armor
    [3085, 'Bracers of Archery, Lesser', "Brassards d'archer inférieurs", 4, 5000, 1, 1957],
    [3086, 'Bracers of Archery, Greater', "Brassards d'archer supérieurs", 8, 25000, 1, 1958],
    [3163, 'Bracelet of Friends', "Bracelet d'assistance", 15, 19000, 0, 2035],
    [3219, 'Dimensional Shackles', 'Chaînes dimensionnelles', 11, 28000, 5, 9002],
    [4414, 'Bracelet of Mercy', 'Bracelet de grâce', 5, 15000, 0, 7116],
    [4417, 'Silver Smite Bracelet', 'Bracelet de châtiment argenté', 9, 16000, 1, 7159],
  ]),
  ...wornOn('mains', [
    [3055, 'Gloves of Arrow Snaring', 'Gants anti-projectiles', 3, 4000, 0, 1843],
    [3087, 'Gloves of Swimming and Climbing', "Gants de nage et d'escalade", 5, 6250, 0, 1966],
    [3131, 'Glove of Storing', "Gant d'escamotage", 6, 10000, 0, 9001],
    [3135, 'Gauntlet of Rust', 'Gantelet de rouille', 7, 11500, 2, 2014],
    [4415, 'Gloves of Dueling', 'Gants de duelliste', 5, 15000, 0, 7118],
  ]),
  ...wornOn('pieds', [
    [3013, 'Boots of Elvenkind', 'Bottes elfiques', 5, 2500, 1, 1810],
    [3014, 'Boots of the Winterlands', 'Bottes des terres gelées', 5, 2500, 1, 1811],
    [3081, 'Boots of Striding and Springing', 'Bottes de sept lieues', 3, 5500, 1, 1962],
    [3082, 'Slippers of Spider Climbing', "Chaussons d'araignée", 4, 4800, 0.5, 1963],
    [3099, 'Boots of Levitation', 'Bottes de lévitation', 3, 7500, 1, 1980],
    [3136, 'Boots of Speed', 'Bottes de rapidité', 10, 12000, 1, 2015],
    [3155, 'Boots, Winged', 'Bottes ailées', 8, 16000, 1, 2028],
    [3235, 'Boots of Teleportation', 'Bottes de téléportation', 9, 49000, 3, 2099],
    [4086, 'Tremor Boots', 'Bottes des vibrations', 5, 10000, 1, 9000],
    ...series(
      4427,
      7051,
      5,
      1,
      bootsOfFriendlyTerrain.map(() => 2400),
    ),
  ]),
  ...wornOn('sabots', [
    [3023, 'Horseshoes of Speed', 'Fers à cheval de rapidité', 3, 3000, 12, 1819],
    [3084, 'Horseshoes of a Zephyr', 'Fers à cheval du zéphyr', 3, 6000, 4, 1965],
  ]),
];
