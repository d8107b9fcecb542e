/*
 * Checks the effective levels of animal companions and familiars, first as read from a finished
 * character, then while a level is being taken, and last whether a level in a given class raises
 * the companion at all. Powers stand on the character as lists of ids, and whether one of them
 * counts can depend on the class, domain or bloodline beside it.
 */
import { expect, it } from 'vitest';
import { Perso } from '../../../src/model/perso';
import '../../../src/rules';
import { calcNivCompAni, calcNivFamilier, getUpComAni } from '../../../src/rules/levels/companion-levels';

const DRUID = 3;
const SORCERER = 4;
const CLERIC = 9;
const RANGER = 10;
const WITCH = 17;

// Every character here has level 5. A ranger's companion is three levels behind, 5 - 3 = 2, and a
// familiar by Eldritch Heritage two, 5 - 2 = 3. A witch with both stays at 5, so the two sources
// are not added up.
it.each<[string, Partial<Perso>, Partial<Perso>]>([
  ["a druid's companion", { classe1: DRUID, pouvoirs_du_perso: '3241,' }, { compagnon_animal_niv: 5, familier_niv: 0 }],
  ['comes three levels later to rangers', { classe1: RANGER, pouvoirs_du_perso: '3244,' }, { compagnon_animal_niv: 2 }],
  ['with Strong Bond no later', { classe1: RANGER, pouvoirs_du_perso: '3244,6654,' }, { compagnon_animal_niv: 5 }],
  ['but not to a horse lord', { classe1: RANGER, pouvoirs_du_perso: '3244,6653,6654,' }, { compagnon_animal_niv: 5 }],
  [
    'and to clerics of the animal domain',
    { classe1: CLERIC, domaine_pre2: 12, pouvoirs_du_perso: '3717,' },
    { compagnon_animal_niv: 2 },
  ],
  [
    'a sorcerer has a familiar by bloodline alone',
    { classe1: SORCERER, lignage: 95, pouvoirs_du_perso: '3361,' },
    { familier_niv: 5 },
  ],
  [
    'others of the class have none',
    { classe1: SORCERER, lignage: 88, pouvoirs_du_perso: '3361,' },
    { familier_niv: 0 },
  ],
  [
    'but by Eldritch Heritage all levels but two count',
    { classe1: SORCERER, lignage: 88, pouvoirs_du_perso: '3361,', option_baz: '__etrangeHeritage_1:95__' },
    { familier_niv: 3 },
  ],
  [
    "... and add nothing to a witch's",
    { classe1: WITCH, pouvoirs_du_perso: '58,3361,', option_baz: '__etrangeHeritage_1:95__' },
    { familier_niv: 5 },
  ],
])('%s', (_, who, levels) => {
  expect(new Perso({ classe1_niv: 5, ...who })).toMatchObject(levels);
});

it('a level being taken counts, with the powers that it brings', () => {
  const druid = new Perso({ classe1: DRUID, classe1_niv: 5, pouvoirs_du_perso: '3241,' });
  // The companion grows with another druid level, from 5 to 6. A level of ranger brings none of
  // its own here, so the next line stays at 5.
  expect(calcNivCompAni(druid, DRUID)).toBe(6);
  expect(calcNivCompAni(druid, RANGER)).toBe(5);
  // Without a character, the class being taken counts as level 1 and its powers are passed as
  // text.
  expect(calcNivFamilier(undefined, 6, '3361,')).toBe(1);
});

// These characters have no class set, so the answer rests on the class id passed in and on the
// powers and domains. The same power, 3717, counts for a hunter by itself but for a cleric only
// with the right domain.
it.each([
  ['a druid', DRUID, { pouvoirs_du_perso: '3241,' }, true],
  ['a druid in another class', RANGER, { pouvoirs_du_perso: '3241,' }, false],
  ['a cleric of the animal domain', CLERIC, { pouvoirs_du_perso: '3717,', domaine_pre1: 12 }, true],
  ['a cleric of another domain', CLERIC, { pouvoirs_du_perso: '3717,', domaine_pre1: 13 }, false],
  ['a horse lord', RANGER, { pouvoirs_du_perso: '3244,6653,' }, true],
  ['a hunter', 46, { pouvoirs_du_perso: '3717,' }, true],
  ['an oracle with a bonded mount', 16, { pouvoirs_du_perso: '5093,' }, true],
  ['a cleric with a snake', CLERIC, { pouvoirs_du_perso: '7414,', domaine_pre2: 242 }, true],
] as [string, number, Partial<Perso>, boolean][])('a level raises the companion of %s', (_, classId, who, expected) => {
  expect(getUpComAni(new Perso(who), classId)).toBe(expected);
});
