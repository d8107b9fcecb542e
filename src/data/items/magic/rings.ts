/*
 * Turns a compact table of rings into item rows when the module loads. What all rings share, their
 * item type and the finger slot, is given once, and each tuple adds what differs by position: id,
 * English and French name, three numbers with the price in the middle, a seventh number, and at
 * times an object of further fields. Runs of similar rings come from series, whose results are
 * spread between the single rows, so the ids of both kinds must fit together.
 */
import type { ObjetRow } from '../../../model/objet';
import { series, wornItems } from './magic-rows';

/**
 * The numbering leaves each series exactly as many places as it has prices. Protection starts at
 * 2817 and 1643 with five prices, and the next row goes on with 2822 and 1648; a sixth price would
 * need an id that Feather Falling has. The seventh number cannot be worked out from the id:
 * Freedom of Movement has 1697 between neighbours with 1684 and 1686, and some rings use numbers
 * from 9004 on. Charges go into the eighth place, as for the Ram with 50 and Three Wishes with 3.
 */
export const magicRings: readonly ObjetRow[] = wornItems({ type1: 15, emplacement: 'doigt' }, [
  ...series(2817, 1643, 5, 0, [2000, 8000, 18000, 32000, 50000]), // Ring of Protection
  [2822, 'Ring of Feather Falling', 'Anneau de feuille morte', 1, 2200, 0, 1648],
  [2823, 'Ring of Sustenance', 'Anneau de subsistance', 5, 2500, 0, 1649],
  [2824, 'Ring of Climbing', "Anneau d'escalade", 5, 2500, 0, 1650],
  [2825, 'Ring of Climbing, Improved', "Anneau d'escalade supérieur", 5, 10000, 0, 1651],
  [2826, 'Ring of Jumping', 'Anneau de saut', 2, 2500, 0, 1652],
  [2827, 'Ring of Jumping, Improved', 'Anneau de saut amélioré', 7, 10000, 0, 1653],
  [2828, 'Ring of Swimming', 'Anneau de nage', 2, 2500, 0, 1654],
  [2829, 'Ring of Swimming, Improved', 'Anneau de nage amélioré', 7, 10000, 0, 1655],
  [2830, 'Ring of Counterspells', 'Anneau de contresort', 11, 4000, 0, 9004],
  [2831, 'Ring of Mind Shielding', 'Anneau de barrière mentale', 3, 8000, 0, 1656],
  [2832, 'Ring of Force Shield', 'Anneau de bouclier de force', 9, 8500, 0, 1657],
  [2833, 'Ring of the Ram', 'Anneau du bélier', 9, 8600, 0, 1658, { charges_max: 50 }],
  [2834, 'Ring of Animal Friendship', "Anneau d'amitié avec les animaux", 3, 10800, 0, 1659],
  // Ring of Energy Resistance, minor, major and greater: fire, cold, sonic, acid, electricity
  ...series(2835, 1660, 11, 0, [12000, 12000, 12000, 12000, 12000]),
  ...series(2840, 1665, 11, 0, [28000, 28000, 28000, 28000, 28000]),
  ...series(2845, 1670, 11, 0, [44000, 44000, 44000, 44000, 44000]),
  [2850, 'Ring of Chameleon Power', 'Anneau du caméléon', 3, 12700, 0, 1675],
  [2851, 'Ring of Water Walking', "Anneau de marche sur l'onde", 9, 15000, 0, 1676],
  [2852, 'Ring of Spell Storing, Minor', 'Anneau de stockage de sorts mineur', 5, 18000, 0, 9005],
  [2853, 'Ring of Invisibility', "Anneau d'invisibilité", 3, 20000, 0, 1677],
  ...series(2854, 1678, 11, 0, [20000, 40000, 70000, 100000]), // Ring of Wizardry
  [2858, 'Ring of Evasion', "Anneau d'esquive totale", 7, 25000, 0, 1682],
  [2859, 'Ring of X-Ray Vision', 'Anneau de rayons X', 6, 25000, 0, 1683],
  [2860, 'Ring of Blinking', 'Anneau de clignotement', 7, 27000, 0, 1684],
  [2861, 'Ring of Freedom of Movement', 'Anneau de liberté de mouvement', 7, 40000, 0, 1697],
  [2862, 'Ring of Friend Shield', 'Anneau de protection mutuelle', 10, 50000, 0, 1686],
  [2863, 'Ring of Shooting Stars', "Anneau de feu d'étoiles", 12, 50000, 0, 1687],
  [2864, 'Ring of Spell Storing', 'Anneau de stockage de sorts', 9, 50000, 0, 9006],
  [2865, 'Ring of Telekinesis', 'Anneau de télékinésie', 9, 75000, 0, 1688],
  [2866, 'Ring of Regeneration', 'Anneau de régénération', 15, 90000, 0, 1689],
  [2867, 'Ring of Three Wishes', 'Anneau de triple souhait', 20, 120000, 0, 1690, { charges_max: 3 }],
  [2868, 'Ring of Djinni Calling', 'Anneau de convocation de djinn', 17, 125000, 0, 1691],
  ...series(2869, 1692, 15, 0, [200000, 200000, 200000, 200000]), // Ring of Elemental Command
  [2873, 'Ring of Spell Turning', 'Anneau de renvoi des sorts', 13, 100000, 0, 1696],
  [2874, 'Ring of Spell Storing, Major', 'Anneau de stockage de sorts majeur', 17, 200000, 0, 9007],
  [4340, 'Ring of Maniacal Devices', 'Anneau des objets déments', 3, 5000, 0, 6954],
  [4341, 'Ring of Forcefangs', 'Anneau des crocs de force', 9, 8000, 0, 6956],
  [4342, 'Ring of Revelation, Lesser', 'Anneau de révélation inférieur', 11, 10000, 0, 6957],
  [4343, 'Ring of Revelation, Greater', 'Anneau de révélation supérieur', 11, 16000, 0, 6958],
  [4344, 'Ring of Revelation, Superior', 'Anneau de révélation suprême', 11, 24000, 0, 6959],
]);
