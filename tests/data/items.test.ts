/*
 * Checks the catalogue of items in two steps. First come the records themselves: sample rows,
 * unique ids, and references into the stores of weapons, armours, ammunition and spells. Then come
 * the narrower stores that pickers draw on, tested by which ids they contain and how many.
 */
import { describe, expect, it } from 'vitest';
import { itemFiles } from '../../src/data/items';
import { emptySlotItem } from '../../src/model/tables/equipment-slots';
import { Armures } from '../../src/store/armours';
import {
  Armes_temp1,
  Armures_temp1,
  Boucliers_temp1,
  Objets,
  Objets_armesNatChoix,
  Objets_DB,
} from '../../src/store/items';
import { Munitions } from '../../src/store/materials';
import { Pouvoirs } from '../../src/store/powers';
import { Armes } from '../../src/store/weapons';
import { among, known, upToId } from './known-records';

describe('shipped items', () => {
  // Only the fields listed in a row are compared. Mind the spelling of each: nom_EN and nom_FR may
  // hold entities such as &apos;, while nomSL_EN of item 122 has a plain apostrophe.
  it.each([
    [1, { nom_EN: 'Gold Piece', nomV_EN: 'gp', nomV_FR: 'po', type1: 21, prix: 1, poids: 0.02 }],
    [12, { nom_EN: 'Empty', nom_FR: 'Vide', type1: 0, arme: 1, arme_nat: false }],
    [17, { nom_EN: 'Unarmed Strike', arme: 1, arme_nat: true }],
    [58, { nom_EN: 'Longsword', nom_FR: '&Eacute;p&eacute;e longue', nomV_EN: 'Longsword', type1: 13, arme: 42 }],
    [82, { nom_EN: 'Shortbow, Composite  [+0]', nomV_EN: 'Composite Shortbow [+0]', arme: 66 }],
    [122, { nom_EN: 'Scroll of Bull&apos;s Strength', nomSL_EN: "Bull's Strength", NLS: 3, prix: 150 }],
    [126, { nom_EN: 'Dagger, Masterwork', nomV_EN: 'Masterwork Dagger', maitre: true }],
    [
      230,
      { nom_EN: 'Dagger, Masterwork, S', nomV_EN: 'Masterwork Dagger S', nom_FR: 'Dague P de ma&icirc;tre', taille: 4 },
    ],
    [1310, { nom_EN: 'Battleaxe +4', arme_alt: 4 }],
    [1638, { nom_EN: 'Shield, heavy wooden', type1: 12, type2: 13, bouclier: 23, arme: 40 }],
    [1850, { nom_EN: 'Chainmail +3, S', armure: 10, armure_bou_alt: 3, taille: 4 }],
    [2120, { nom_EN: "Courtier's Outfit, S", prix: 30, poids: 1.5 }],
    [3369, { nom_EN: '2 claws (1d4)', arme: 118, taille: 3, achetable: false }],
    [3866, { nom_EN: '2 wings (1d4)', taille: 9 }],
  ])('item %i', (id, expected) => {
    expect(Objets.getById(id)).toMatchObject(expected);
  });

  it('gives every item an id of its own', () => {
    const ids = itemFiles.flat().map((item) => item.id);
    // indexOf gives the first place of an id, so each later repeat is reported: 5, 7, 5 leaves one
    // 5. The files are read directly, before any store could merge rows.
    expect(ids.filter((id, place) => ids.indexOf(id) !== place)).toEqual([]);
  });

  it('begins with 181 items up to the first Small masterwork weapons', () => {
    expect(among(known.firstItems, Objets.records)).toHaveLength(181);
  });

  it('names only weapons, armours, ammunition and spells that exist', () => {
    // Zero means none for armour, shield, ammunition and spell, but a weapon is required of every
    // item; even the item named 'Empty' has arme 1.
    const unknown = Objets.where(
      ({ arme, armure, bouclier, munition, sort_lie }) =>
        !Armes.has(arme) ||
        [armure, bouclier].some((id) => id !== 0 && !Armures.has(id)) ||
        (munition !== 0 && !Munitions.has(munition)) ||
        (sort_lie !== 0 && !Pouvoirs.has(sort_lie)),
    );
    expect(unknown.map((item) => item.id)).toEqual([]);
  });

  it('shares its records with the catalogue', () => {
    // toBe compares identity: both stores must hold the same object, not equal copies, so a change
    // made through one is seen through the other.
    expect(Objets.getById(58)).toBe(Objets_DB.getById(58));
  });
});

describe('what pickers offer', () => {
  it('has 21 kinds of armour and 9 of shields', () => {
    expect([Armures_temp1, Boucliers_temp1].map((kinds) => upToId(30, kinds).length)).toEqual([21, 9]);
  });

  it('has no natural attack, effect, splash or improvised weapon among the kinds of weapon', () => {
    expect([1, 106, 109, 267, 297].filter((id) => Armes_temp1.has(id))).toEqual([]);
    // The bound on the id keeps this count fixed when kinds of weapon with higher ids are added.
    expect(Armes_temp1.where((weapon) => weapon.id <= 169)).toHaveLength(104);
  });

  it('has natural weapons without the claws of demon armour', () => {
    // Answers are matched by position. Item 58, the Longsword, is there to show that an ordinary
    // weapon is refused.
    expect([17, 3369, 2690, 2692, 58].map((id) => Objets_armesNatChoix.has(id))).toEqual([
      true,
      true,
      false,
      false,
      false,
    ]);
  });

  it('has an item for empty places on the body', () => {
    expect(Objets.getById(emptySlotItem)?.nom_EN).toBe('Empty');
  });
});
