/*
 * Describes named magic armours and shields as short tuples, which wornItems turns into rows. Each
 * tuple goes by position: id, English and French names, three numbers, the power, and then
 * optional fields of its own. Two small helpers build those last fields, one for armour and one
 * for shields. A 0 holds its place in a tuple so that what follows doesn't shift.
 */
import { itemKinds } from '../../../model/ids/item-kinds';
import type { ObjetRow } from '../../../model/objet';
import { wornItems } from './magic-rows';

/** The kind of armour, its enhancement bonus, and what it is made of. */
const armour = (armure: number, armure_bou_alt: number, materiau = '') => ({ armure, armure_bou_alt, materiau });

/**
 * Weapon numbers for a blow with a shield. The spiked one, 41, is the number that the ordinary
 * spiked heavy shield also has.
 */
const [LIGHT_BASH, HEAVY_BASH, SPIKED_BASH] = [36, 40, 41];

/** The same for a shield, and what it strikes with. */
function shield(bouclier: number, armure_bou_alt: number, arme = 0, materiau = ''): Partial<ObjetRow> {
  // With arme at 0 the condition is false, and spreading false adds nothing, so the shield gets no
  // second type. A lion's shield, shield(24, 2, HEAVY_BASH), gets bouclier 24, bonus 2, the weapon
  // type and arme 40. The darkwood buckler has to pass 0 for arme to reach the material after it.
  return { bouclier, armure_bou_alt, materiau, ...(arme > 0 && { type2: itemKinds.weapon, arme }) };
}

/**
 * These markers go unchanged into materiau, each a name and a value between double underscores.
 * Marks for powers, such as the one on the Murderer's Blackcloth, have the same form but go into
 * pou_armure_txt.
 */
const adamantine = '__mat_adamantium:true__';
const mithral = '__mat_mithral:true__';
const darkwood = '__mat_ebenite:true__';
const dragonhide = '__mat_peaudedragon:true__';

/** Armours with names and powers of their own. */
const armours = wornItems({ type1: 11 }, [
  [2688, 'Celestial Armor', 'Armure céleste', 5, 22400, 20, 1634, armour(10, 3)],
  [2689, 'Demon Armor', 'Armure démoniaque', 13, 52260, 50, 1635, armour(17, 4)],
  [2693, 'Rhino Hide', 'Armure en peau de rhinocéros', 9, 5165, 25, 1636, armour(7, 2)],
  [2694, 'Mithral Shirt', 'Chemise de mailles en mithral', 0, 0, 10, 0, armour(6, 0, mithral)],
  [2695, 'Elven Chain', 'Cotte de mailles elfique', 0, 5150, 20, 0, armour(10, 0, mithral)],
  [2696, 'Banded Mail of Luck', 'Crevice de la seconde chance', 12, 18900, 35, 1637, armour(14, 3)],
  [2697, 'Breastplate, Adamantine', "Cuirasse d'adamantium", 0, 0, 30, 0, armour(12, 0, adamantine)],
  [2698, 'Breastplate of Command', 'Cuirasse de commandement', 15, 25400, 30, 1638, armour(12, 2)],
  [2699, 'Plate Armor of the Deep', 'Harnois des profondeurs', 11, 24650, 50, 1639, armour(17, 1)],
  [2700, 'Mithral Full Plate of Speed', 'Harnois en mithral de vitesse', 5, 26500, 25, 1640, armour(17, 1, mithral)],
  [2701, 'Dragonhide Plate', 'Harnois en peau de dragon', 0, 0, 50, 0, armour(17, 0, dragonhide)],
  [2702, 'Dwarven Plate', 'Harnois nain', 0, 0, 50, 0, armour(17, 0, adamantine)],
  [4302, 'Mistmail', 'Maillebrume', 3, 2250, 25, 6907, armour(6, 1)],
  [4303, "Soothsayer's Raiment", 'Habit du devin', 5, 10300, 40, 6908, armour(10, 1)],
  [
    4304,
    "Murderer's Blackcloth",
    'Habits noirs du meurtrier',
    9,
    12405,
    10,
    6911,
    { ...armour(1, 1), pou_armure_txt: '__pou_armure_ombre:1__' },
  ],
  [4315, 'Daystar Half-Plate', 'Astre du jour', 15, 81250, 50, 6918, armour(15, 1)],
]);

/** Their wearers take the form of the giant; power 6917 is that of the largest. */
const giantHides = wornItems({ type1: 11, ...armour(7, 3) }, [
  [4307, 'Giant-Hide Armor (Ogre)', 'Armure en peau de géant (ogre)', 15, 39165, 0, 6916],
  [4308, 'Giant-Hide Armor (Hill Giant)', 'Armure en peau de géant (géant des collines)', 15, 46665, 0, 6916],
  [4309, 'Giant-Hide Armor (Troll)', 'Armure en peau de géant (troll)', 15, 59165, 0, 6916],
  [4310, 'Giant-Hide Armor (Stone Giant)', 'Armure en peau de géant (géant des pierres)', 15, 54165, 0, 6916],
  [4311, 'Giant-Hide Armor (Fire Giant)', 'Armure en peau de géant (géant du feu)', 15, 54165, 0, 6916],
  [4312, 'Giant-Hide Armor (Frost Giant)', 'Armure en peau de géant (géant du froid)', 15, 54165, 0, 6916],
  [4313, 'Giant-Hide Armor (Cloud Giant)', 'Armure en peau de géant (géant des nuages)', 15, 69165, 0, 6917],
  [4314, 'Giant-Hide Armor (Storm Giant)', 'Armure en peau de géant (géant des tempêtes)', 15, 79665, 0, 6917],
]);

/**
 * The buckler and the battlement shield have no weapon number and so can't be used to strike
 * through these rows. The spined shield has the same base, 24, as the absorbing and lion's
 * shields, but strikes with the spiked number. Five rows have 0 as their power.
 */
const shields = wornItems({ type1: 12 }, [
  [2703, 'Absorbing Shield', 'Bouclier phagocyte', 17, 50170, 15, 0, shield(24, 1, HEAVY_BASH)],
  [2704, 'Winged Shield', 'Bouclier ailé', 5, 17257, 10, 1641, shield(23, 3, HEAVY_BASH)],
  [2705, 'Spined Shield', 'Bouclier de la manticore', 6, 5580, 15, 0, shield(24, 1, SPIKED_BASH)],
  [2706, "Caster's Shield", 'Bouclier des arcanes', 6, 3153, 5, 9009, shield(19, 1, LIGHT_BASH)],
  [2707, "Lion's Shield", 'Bouclier du lion', 10, 9170, 15, 1642, shield(24, 2, HEAVY_BASH)],
  [2708, 'Shield, Darkwood', 'Écu en ébénite', 0, 257, 5, 0, shield(23, 0, HEAVY_BASH, darkwood)],
  [2709, 'Shield, Mithral Heavy', 'Écu en mithral', 0, 1020, 5, 0, shield(24, 0, HEAVY_BASH, mithral)],
  [2710, 'Buckler, Darkwood', 'Targe en ébénite', 0, 203, 2.5, 0, shield(18, 0, 0, darkwood)],
  [4316, 'Battlement Shield', 'Bouclier crénelé', 9, 16180, 45, 6919, shield(25, 2)],
]);

/**
 * Ids jump between the groups: the armours end with 4315, the giant hides fill 4307 to 4314, and
 * the shields start again at 2703. A new id must be checked against all three tables.
 */
export const magicProtection: readonly ObjetRow[] = [...armours, ...giantHides, ...shields];
