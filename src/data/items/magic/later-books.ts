import { slotless, wornItems, wornOn } from './magic-rows';

/** Rings and wondrous items of later books. */
export const itemsOfLaterBooks = [
  ...wornItems({ type1: 15, emplacement: 'doigt' }, [
    [4340, 'Ring of Maniacal Devices', 'Anneau des engins démentiels', 3, 5000, 0, 6954],
    [4341, 'Ring of Forcefangs', 'Anneau des crocs de force', 9, 8000, 0, 6956],
    [4342, 'Ring of Revelation, Lesser', 'Anneau de révélation inférieur', 11, 10000, 0, 6957],
    [4343, 'Ring of Revelation, Greater', 'Anneau de révélation supérieur', 11, 16000, 0, 6958],
    [4344, 'Ring of Revelation, Superior', 'Anneau de révélation suprême', 11, 24000, 0, 6959],
  ]),
  ...wornOn('tete', [
    [4403, "Besmara's Tricorne", 'Tricorne de Besmara', 5, 2600, 1, 4445],
    [4405, 'Helm of Fearsome Mien', 'Heaume à la mine effrayante', 1, 5000, 4, 7099],
    [4409, 'Goz Mask', 'Masque de Goz', 8, 8000, 1, 7477],
    [4410, 'Medusa Mask', 'Masque de méduse', 11, 10000, 1, 4478],
    [4424, 'Mask of Giants, Lesser', 'Masque des géants inférieur', 6, 30000, 1, 7170],
    [4425, 'Mask of Giants, Greater', 'Masque des géants supérieur', 13, 90000, 1, 7171],
  ]),
  ...wornOn('front', [[4420, 'Moon Circlet', 'Diadème lunaire', 15, 20000]]),
  ...wornOn('yeux', [
    [4422, 'Sniper Goggles', 'Lunettes de tireur embusqué', 5, 20000, 1, 7167],
    [4423, 'Annihilation Spectacles', "Lunettes d'annihilation", 11, 25000, 0.25, 7168],
  ]),
  ...wornOn('cou', [
    [4408, 'Torc of Lionheart Fury', 'Torque de la furie du lion', 3, 8000, 1, 7104],
    [4411, 'Amulet of Spell Cunning', 'Amulette de ruse magique', 7, 10000, 1],
    [4416, 'Necklace of Ki Serenity', 'Collier de sérénité du ki', 9, 16000, 0, 7119],
  ]),
  ...wornOn('epaules', [[4400, 'Muleback Cords', 'Cordes du mulet', 3, 1000, 0.25, 7040]]),
  ...wornOn('torse', [
    [4401, 'All Tools Vest', 'Gilet à outils', 1, 1800, 5, 7041],
    [4404, 'Sash of the War Champion', 'Écharpe du champion de guerre', 9, 4000, 1, 7098],
    [4418, 'Vest of the Cockroach', 'Gilet du cafard', 3, 16000, 2, 7160],
  ]),
  ...wornOn('poignets', [
    [4414, 'Bracelet of Mercy', 'Bracelet de grâce', 5, 15000, 0, 7116],
    [4417, 'Silver Smite Bracelet', "Bracelet d'argent du châtiment", 9, 16000, 1, 7159],
  ]),
  ...wornOn('mains', [[4415, 'Gloves of Dueling', 'Gants de duel', 5, 15000, 0, 7118]]),
  ...slotless([
    [4402, 'Scabbard of Vigor', 'Fourreau de vigueur', 5, 1800, 3, 7043],
    [4406, 'Horn of the Huntmaster', 'Corne du grand veneur', 11, 5000, 5, 7100],
    [4407, 'Zoic Fetish', 'Fétiche zoïque', 5, 7500, 0, 7476],
    [4412, 'Doomharp', 'Harpe funeste', 4, 10000, 5, 7107],
    [4413, 'Book of the Loremaster', 'Livre du maître du savoir', 7, 15000, 2, 7115],
    [4419, 'Horn of Antagonism', "Cor d'antagonisme", 3, 20000, 4, 7162],
    [4426, 'Cauldron of Resurrection', 'Chaudron de résurrection', 13, 33000, 35, 7172],
  ]),
];
