/*
 * Asks how much damage reduction a power gives, one RD field at a time, through `gives` on a
 * creature built from a short description. Results in the first table are matched by position in a
 * fixed list of kinds, those in the second by field name, and the third table looks at RD_tout
 * alone. Creatures are built per case, so the cases do not affect one another.
 */
import { expect, it } from 'vitest';
import type { BonusField } from '../../../src/model/pouvoir-baz';
import { creature, form, type Who } from '../creature';
import { gives } from './gives';

/**
 * The order is part of the first table: [0, 10, '', '', ''] reads as bien 0, mal 10.
 */
const kinds = ['bien', 'mal', 'chaos', 'loi', 'magie'];

/** Overcome by good, evil, chaos, law, magic. */
function reductions(power: number, who: Who, entered: string | number = ''): unknown[] {
  const context = creature(who);
  return kinds.map((kind) => gives(`RD_${kind}` as BonusField, power, context, entered));
}

it.each([
  ['righteous might of the good', 3106, {}, 15, [0, 10, '', '', '']],
  ['righteous might of those who channel negative energy', 3106, { owns: [32] }, 14, [5, 0, '', '', '']],
  [
    'an eidolon by the alignment chosen',
    5290,
    { allies: { eidolon_evolutions_base: '45_2_4,' }, of: creature({}), slot: 'eidolon' },
    '',
    [0, 10, 0, 0, ''],
  ],
] as [string, number, Who, string | number, unknown[]][])('%s', (_, power, who, entered, expected) => {
  // An empty string in the expected list means "not compared": the value at that index is blanked
  // too. The case [5, 0, '', '', ''] therefore pins down bien and mal and leaves the other three
  // open.
  expect(reductions(power, who, entered).map((value, i) => (expected[i] === '' ? '' : value))).toEqual(expected);
});

/**
 * The form's own values are higher than what the undead case expects: 20 against silver becomes 10
 * and 20 against bludgeoning becomes 15, while 15 against magic stays 15.
 */
const lich = form('mort-vivant', 5, { red_argent: 20, red_contondant: 20, red_magie: 15, red_bien: 10 });
const plant = form('plante', 6, { red_tranchant: 10, red_magie: 5 });

it.each([
  ['the strongest undead form, up to a limit', 7909, {}, lich, { RD_arg: 10, RD_contondant: 15, RD_magie: 15 }],
  [
    'a druid of level 12 as a plant',
    2825,
    { levels: { 3: 12 }, owns: [2825] },
    plant,
    { RD_tranchant: 10, RD_magie: 5 },
  ],
  [
    'a druid of level 11 as a plant',
    2825,
    { levels: { 3: 11 }, owns: [2825] },
    plant,
    { RD_tranchant: 0, RD_magie: 0 },
  ],
] as [string, number, Who, number, object][])('%s', (_, power, who, shape, expected) => {
  const shifted = creature({ ...who, shape: [power, shape] });
  // The keys of the expected object decide which fields are asked for, so a field left out, such
  // as RD_bien for the lich, goes untested.
  const found = Object.keys(expected).map((field) => [field, gives(field as BonusField, power, shifted)]);
  expect(Object.fromEntries(found)).toEqual(expected);
});

// Ids may repeat in `owns`, once for each time a power was taken. The defender of level 9 goes
// from 3 to 5 with 5906 in effect and 5913 owned twice. The two mounts differ in the second part
// of their entry alone: 0 gives the rider 5, 2 gives nothing.
it.each([
  [
    'a raging barbarian: three increases count',
    1238,
    { levels: { 1: 10 }, owns: [1215, 1256, 1238, 1238, 1238, 1238, 1238], has: [3] },
    10,
  ],
  ['a calm barbarian', 1238, { levels: { 1: 10 }, owns: [1215, 1238] }, 0],
  ['a stalwart defender at the start', 5921, { levels: { 30: 4 } }, 1],
  ['a stalwart defender later', 5921, { levels: { 30: 9 } }, 3],
  ['increased in the defensive stance', 5921, { levels: { 30: 9 }, has: [5906], owns: [5913, 5913] }, 5],
  [
    'a rider whose mount is steadfast',
    6497,
    { allies: { destrier_pouvoirs_actives_liId: '6490,', destrier_pouvoirs_actives: '6490_0_-1_-1,' } },
    5,
  ],
  [
    'a rider whose mount chose otherwise',
    6497,
    { allies: { destrier_pouvoirs_actives_liId: '6490,', destrier_pouvoirs_actives: '6490_2_-1_-1,' } },
    0,
  ],
] as [string, number, Who, number][])('%s', (_, power, who, expected) => {
  expect(gives('RD_tout', power, who)).toBe(expected);
});
