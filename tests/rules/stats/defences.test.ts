/*
 * Checks what protects a creature apart from its armour class: damage reduction, resistances,
 * immunities and spell resistance, and also the negative levels that unsuitable items bring.
 * Damage reduction is tested both as a finished text and as a number. Where bonuses have to be
 * combined first, under supplies them and workedOut returns the resulting fields.
 */
import { expect, it } from 'vitest';
import { Objet } from '../../../src/model/objet';
import { calcNivNeg } from '../../../src/rules/levels/negative-levels';
import { genRDtxt } from '../../../src/rules/stats/damage-reduction';
import { Objets } from '../../../src/store/items';
import type { Who } from '../creature';
import { under, workedOut } from './worked-out';

/**
 * A bestiary entry that turns the "or" between two qualities into "and".
 */
const both = { resImm_base: '__RD_ou_et:et__' };

it.each([
  ['by amount', { red_magie: 5, red_ferfroid: 10 }, {}, '5/magic, 10/cold iron'],
  ['either quality overcomes it', { red_magie: 5, red_argent: 5 }, {}, '5/silver or magic'],
  [
    'both are needed against a vampire',
    { red_argent: 10, red_mal: 10, red_magie: 5 },
    { owns: [7261] },
    '5/magic, 10/silver and Evil',
  ],
  [
    'or against some creatures',
    { red_argent: 10, red_bien: 10, langue: 'francais' },
    { bestiary: both },
    '10/argent et Bien',
  ],
  ['nothing overcomes it', { red_total: 5 }, {}, '5/-'],
  ['none', {}, {}, ''],
] as [string, Who['record'], Who, string][])('damage reduction: %s', (_, record, who, expected) => {
  // Qualities with the same amount share one entry, joined by "or" unless a power or the bestiary
  // asks for both. Different amounts stand apart, the lowest first.
  expect(genRDtxt(under([], { ...who, record }))).toBe(expected);
});

it('each of two sources has to be overcome', () => {
  // The record alone holds 10 three times and would read as one group. The sources show that
  // adamantine comes from a power of its own.
  const sources = [
    { numId: 1, RD_ada: 10 },
    { numId: 2, RD_magie: 10, RD_bien: 10 },
  ];
  const record = { red_adamantium: 10, red_magie: 10, red_bien: 10 };
  expect(genRDtxt(under(sources, { record }))).toBe('10/adamantine, 10/Good or magic');
});

it('99 is an immunity and no resistance', () => {
  // 99 is the value that stands for immunity, so 98 is still a resistance. Of 98 and 5 against
  // cold the higher counts.
  const hero = under([{ res_feu: 99, res_froid: 98, imm_poison: true }, { res_froid: 5 }]);
  // Fire must leave the list of resistances and join poison among the immunities.
  expect(workedOut(hero, 'res_feu', 'res_froid', 'imm_poison', 'res_txt', 'immunites')).toMatchObject({
    res_txt: 'cold 98',
    immunites: 'fire, poison',
  });
});

it('who spreads cowardice is not immune to fear', () => {
  const brave = [{ imm_terreur: true }];
  expect(workedOut(under(brave), 'imm_terreur').imm_terreur).toBe(true);
  // The active power takes away an immunity that another power grants.
  expect(workedOut(under(brave, { has: [5344] }), 'imm_terreur').imm_terreur).toBe(false);
});

// The entered text has two parts: 5/0 takes 5 off the 12, while with 5/1 the full 12 remains.
it.each([
  ['5/0', 7],
  ['5/1', 12],
])('spell resistance 12 under a stolen spell %s', (entered, expected) => {
  const thief: Who = { has: [6155], entered: { 6155: entered } };
  expect(workedOut(under([{ RM: 12 }], thief), 'RM').RM).toBe(expected);
});

it.each([
  ['adamantine plate', '__mat_adamantium:true__', 3],
  ['steel plate', '', 2],
])('%s under a power that takes 2 off every blow', (_, materiau, expected) => {
  // An item made for this test, so that the two cases differ in nothing but the material.
  const armour = new Objet({ id: 1_000_000, type1: 11, armure: 17, materiau });
  Objets.add(armour);
  const hero = under([{ RD_tout: 2 }], { record: { objets_equipes_armure: armour.id } });
  // Adamantine plate brings 3 and the power 2; the higher counts and they do not make 5. Steel
  // leaves the 2 of the power.
  expect(workedOut(hero, 'red_total').red_total).toBe(expected);
  // The store is shared and the second case adds the same id, so the item has to be taken out
  // again.
  Objets.remove(armour);
});

it.each([
  ['CE', [7198, 1630], 5],
  ['N', [2110], 0],
  ['N', [2109], 2],
  ['LG', [1635], 1],
  ['LG', [2149], 1],
])('items that are not for %s: %o', (alignement, has, expected) => {
  // The count depends on the item as well as the alignment: for the same N, 2109 costs two levels
  // and 2110 none.
  expect(calcNivNeg(under([], { has, record: { alignement } }))).toBe(expected);
});
