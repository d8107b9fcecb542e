/*
 * Lists the cursed items, split by how their powers reach the owner: wornItems for what is worn or
 * wielded, carriedItems for what only has to be carried. Both share nothing but type1, so each
 * worn row says in its eighth place what it is besides cursed: a place of the body, a weapon
 * through alsoWeapon, or an armour through fullPlate. The price of 0 has to be written out,
 * because weight and power follow it by position.
 */
import type { ObjetRow } from '../../../model/objet';
import { alsoWeapon, carriedItems, wornItems } from './magic-rows';

const cursed = { type1: 25 };
/**
 * Both armours are the same armure of category 11 and differ only in armure_bou_alt: 3 for Arrow
 * Attraction, 1 for Rage. The result is spread last in the row, so type2 stands beside the cursed
 * type1 instead of replacing it.
 */
const fullPlate = (armure_bou_alt: number) => ({ type2: 11, armure: 17, armure_bou_alt });

/** Nobody sells cursed items, so they have no price. */
export const cursedItems: readonly ObjetRow[] = [
  ...wornItems(cursed, [
    [3262, 'Helm of Opposite Alignment', "Casque de changement d'alignement", 12, 0, 3, 2133, { emplacement: 'tete' }],
    [3263, 'Robe of Powerlessness', "Robe d'impuissance", 13, 0, 1, 2135, { emplacement: 'corps' }],
    [3278, 'Sword, Cursed -2', 'Épée maudite -2', 15, 0, 4, 9100, alsoWeapon(42, 0)],
    [3279, 'Amulet of Inescapable Location', 'Amulette de localisation', 10, 0, 0.5, 9101, { emplacement: 'cou' }],
    [3280, 'Armor of Arrow Attraction', "Armure d'attraction des projectiles", 16, 0, 50, 9102, fullPlate(3)],
    [3281, 'Armor of Rage', 'Armure de fureur', 16, 0, 50, 9103, fullPlate(1)],
    [3283, 'Sword, Berserking', 'Épée de berserker', 8, 0, 8, 9105, alsoWeapon(54, 2)],
    [3284, 'Boots of Dancing', 'Bottes de danse effrénée', 16, 0, 1, 9106, { emplacement: 'pieds' }],
    [3285, 'Bracers of Defenselessness', 'Bracelets de vulnérabilité', 16, 0, 1, 9107, { emplacement: 'poignets' }],
    [3288, 'Spear, Cursed Backbiter', 'Lance traîtresse', 10, 0, 3, 9110, alsoWeapon(12, 2)],
    [3291, 'Gauntlets of Fumbling', 'Gantelets de maladresse', 7, 0, 2, 9113, { emplacement: 'mains' }],
    [3293, 'Mace of Blood', 'Masse vampire', 8, 0, 8, 9115, alsoWeapon(14, 3)],
    [
      3294,
      'Medallion of Thought Projection',
      "Médaillon d'émission des pensées",
      7,
      0,
      0,
      9116,
      { emplacement: 'cou' },
    ],
    [3295, 'Necklace of Strangulation', 'Collier étrangleur', 18, 0, 0, 9117, { emplacement: 'cou' }],
    [3296, 'Net of Snaring', 'Filet aquatique', 8, 0, 1, 9118, alsoWeapon(98, 3)],
    [3297, 'Periapt of Foul Rotting', "Charme d'infection", 10, 0, 0, 9119, { emplacement: 'cou' }],
    [3298, 'Cloak, Poisonous', 'Cape empoisonnée', 15, 0, 1, 9120, { emplacement: 'epaules' }],
    [3300, 'Ring of Clumsiness', 'Anneau de gaucherie', 15, 0, 0, 9122, { emplacement: 'doigt' }],
    [3301, 'Robe of Vermin', 'Robe de vermine', 13, 0, 1, 9123, { emplacement: 'corps' }],
    [3302, 'Scarab of Death', 'Broche du scarabée tueur', 19, 0, 0, 9124, { emplacement: 'cou' }],
  ]),
  ...carriedItems(cursed, [
    [3264, 'Stone of Weight', 'Pierre de lest', 5, 0, 1, 2127],
    [3282, 'Bag of Devouring', 'Sac dévoreur', 17, 0, 15, 9104],
    [3286, 'Broom of Animated Attack', 'Balai frappeur', 10, 0, 3, 9108],
    [3287, 'Crystal Hypnosis Ball', 'Boule de cristal asservissante', 17, 0, 7, 9109],
    [3289, 'Dust of Sneezing and Choking', 'Poudre à éternuer', 7, 0, 0, 9111],
    [3290, 'Flask of Curses', 'Flasque maudite', 7, 0, 2, 9112],
    [3292, 'Incense of Obsession', "Encens d'obsession", 6, 0, 0, 9114],
    [3299, 'Potion of Poison', 'Potion de poison', 12, 0, 0, 9121],
    [3303, 'Grimoire, Vacuous', 'Grimoire de vacuité', 20, 0, 2, 9125],
  ]),
];
