/*
 * Lists wondrous items for four places of the body, one wornOn call for each, which sets the
 * emplacement of its rows. Most rows are written out; the fireball necklaces and natural armour
 * amulets come from series, which names them after their powers, and the amulets of mighty fists
 * are computed first and spread in among the neck items. A tuple may stop early: the Amulet of
 * Spell Cunning ends at its weight, so its row gets no power.
 */
import type { ObjetRow } from '../../../model/objet';
import { type MagicItem, series, wornOn } from './magic-rows';

/** Their enhancement counts for unarmed strikes and natural weapons; the power of the first says so on the sheet. */
const mightyFists = [4000, 16000, 36000, 64000, 100000].map((price, place): MagicItem => {
  // Places count from 0 and bonuses from 1. The prices are 4000 times the square of the bonus, so
  // +3 costs 36000; a new price at the end would become +6.
  const bonus = place + 1;
  // Without the const assertion this would be a string array of unknown length, and the spread
  // below would no longer fit the fixed places of a MagicItem.
  const names = [`Amulet of Mighty Fists +${bonus}`, `Amulette de poings invincibles +${bonus}`] as const;
  // The spread fills the English and French places. Only +1 links to a power, 1968; the others
  // pass 0, which item() drops, and carry their strength in arme_alt_base alone. That is why
  // series does not serve here: it needs a power for every price. The +3 amulet, at place 2,
  // becomes id 3052 with price 36000, no power and arme_alt_base 3.
  return [3050 + place, ...names, 5, price, 0, bonus === 1 ? 1968 : 0, { arme_alt_base: bonus }];
});

/** Wondrous items for the head, the forehead, the eyes and the neck. */
export const onHeadAndNeck: readonly ObjetRow[] = [
  ...wornOn('tete', [
    [2994, 'Hat of Disguise', 'Couvre-chef de déguisement', 1, 1800, 0, 1801],
    [3076, 'Circlet of Persuasion', 'Serre-tête de persuasion', 5, 4500, 0, 1955],
    [3078, 'Helm of Comprehend Languages and Read Magic', 'Heaume de compréhension', 4, 5200, 3, 1959],
    [3091, 'Crown of Blasting, Minor', 'Serre-tête de lumière destructrice', 6, 6480, 1, 1971],
    [3092, 'Crown of Blasting, Major', 'Couronne de lumière supérieure', 17, 23760, 1, 1972],
    [3174, 'Mask of the Skull', 'Masque de la Camarde', 13, 22000, 3, 2044],
    [3178, 'Helm of Underwater Action', "Casque de l'homme-poisson", 5, 24000, 3, 2047],
    [3183, 'Helm of Telepathy', 'Casque de télépathie', 5, 27000, 3, 2054],
    [3245, 'Helm of Teleportation', 'Casque de téléportation', 9, 73500, 3, 2107],
    [3257, 'Helm of Brilliance', 'Casque de mille feux', 13, 125000, 3, 2119],
    [4403, "Besmara's Tricorne", 'Tricorne de Besmara', 5, 2600, 1, 4445],
    [4405, 'Helm of Fearsome Mien', 'Casque de présence intimidante', 1, 5000, 4, 7099],
    [4409, 'Goz Mask', 'Masque de Goz', 8, 8000, 1, 7477],
    [4410, 'Medusa Mask', 'Masque de méduse', 11, 10000, 1, 4478],
    [4424, 'Mask of Giants, Lesser', 'Masque mineur des géants', 6, 30000, 1, 7170],
    [4425, 'Mask of Giants, Greater', 'Masque des géants supérieur', 13, 90000, 1, 7171],
  ]),
  ...wornOn('front', [
    [2980, 'Phylactery of Faithfulness', 'Phylactère du croyant', 1, 1000, 0, 1789],
    [3133, 'Phylactery of Negative Channeling', "Phylactère de canalisation d'énergie négative", 10, 11000, 0, 2012],
    [3134, 'Phylactery of Positive Channeling', "Phylactère de canalisation d'énergie positive", 10, 11000, 0, 2013],
    [4420, 'Moon Circlet', 'Diadème de la lune', 15, 20000, 0, 9003],
  ]),
  ...wornOn('yeux', [
    [3017, 'Eyes of the Eagle', 'Yeux de lynx', 3, 2500, 0, 1814],
    [3018, 'Goggles of Minute Seeing', 'Lunettes grossissantes', 3, 2500, 0, 1815],
    [3137, 'Goggles of Night', 'Lunettes de nyctalope', 3, 12000, 0, 2016],
    [3179, 'Eyes of Doom', "Yeux d'anathème", 11, 25000, 0, 2049],
    [3240, 'Eyes of Charming', 'Yeux de charme', 7, 56000, 0, 2103],
    [4422, 'Sniper Goggles', 'Lunettes de sniper', 5, 20000, 1, 7167],
    [4423, 'Annihilation Spectacles', "Lunettes d'annihilation", 11, 25000, 0.25, 7168],
  ]),
  ...wornOn('cou', [
    [2956, 'Hand of the Mage', 'Main du mage', 2, 900, 2, 1765],
    [2985, 'Brooch of Shielding', 'Broche de défense', 1, 1500, 0, 1792],
    ...series(2986, 1793, 10, 1, [1650, 2700, 4350, 5400, 5850, 8100, 8700]), // Necklace of Fireballs
    ...series(2997, 1803, 5, 0, [2000, 8000, 18000, 32000, 50000]), // Amulet of Natural Armor
    [3019, 'Golembane Scarab', 'Scarabée tueur de golems', 8, 2500, 0, 1816],
    ...mightyFists,
    [3098, 'Periapt of Health', 'Charme de bonne santé', 5, 7500, 0, 1979],
    [3100, 'Medallion of Thoughts', 'Médaillon des pensées', 5, 12000, 0, 1981],
    [3106, 'Necklace of Adaptation', "Collier d'adaptation", 7, 9000, 1, 1988],
    [3112, 'Hand of Glory', 'Main de gloire', 5, 8000, 2, 1982],
    [3144, 'Periapt of Wound Closure', 'Charme de coagulation', 10, 15000, 0, 2023],
    [3184, 'Periapt of Proof against Poison', 'Charme antipoison', 5, 27000, 0, 2055],
    [3224, 'Amulet of Proof against Detection and Location', "Amulette d'antidétection", 8, 35000, 0, 2090],
    [3226, 'Scarab of Protection', 'Scarabée de protection', 18, 38000, 0, 2091, { charges_max: 12 }],
    [3255, 'Amulet of the Planes', 'Amulette des plans', 15, 120000, 0, 2117],
    [4408, 'Torc of Lionheart Fury', 'Torque de la furie du lion', 3, 8000, 1, 7104],
    [4411, 'Amulet of Spell Cunning', "Amulette d'astuce magique", 7, 10000, 1],
    [4416, 'Necklace of Ki Serenity', 'Collier de sérénité', 9, 16000, 0, 7119],
  ]),
];
