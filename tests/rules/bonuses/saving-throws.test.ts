/*
 * Tests bonuses and penalties to saving throws. Most cases ask for one field and change one thing
 * about the creature, be it an owned power, an entered value or a shield, to show what the bonus
 * depends on.
 */
import { expect, it } from 'vitest';
import type { BonusField } from '../../../src/model/pouvoir-baz';
import { creature, type Who } from '../creature';
import { gives } from './gives';
import { shield } from './items';

// Negative levels from the record and the entered ones add up: 1 and 2 make -3. The malediction
// takes two for each hero point, so 2 points make -4. After the slash, 3754 and 3722 take a
// switch: '3/0' protects and '3/1' does not, '2/1' helps and '2/0' harms.
it.each([
  ['rage strengthens the will', 'JS_Vol_mor', 3, {}, '', 2],
  ['greater rage more', 'JS_Vol_mor', 3, { owns: [1216] }, '', 3],
  ['mighty rage most', 'JS_Vol_mor', 3, { owns: [1216, 1219] }, '', 4],
  ['a resistant touch protects the one touched', 'JS_res', 3754, {}, '3/0', 3],
  ['not the one who touched', 'JS_res', 3754, {}, '3/1', 0],
  ['negative levels weaken saves', 'JS_aut', 1304, { record: { niveaux_negatifs_sup: 1 } }, 2, -3],
  ['a vision of madness can help', 'JS_aut', 3722, {}, '2/1', 2],
  ['or harm', 'JS_aut', 3722, {}, '2/0', -2],
  ['a malediction hurts by the hero points', 'JS_aut', 7209, { record: { PH_opt: true, PH: 2 } }, '', -4],
  ['a duelist is graceful without a shield', 'JS_Ref_comp', 4089, {}, '', 2],
  ['and not behind a buckler', 'JS_Ref_comp', 4089, shield(18), '', 0],
] as [string, BonusField, number, Who, string | number, number][])('%s', (_, field, power, who, entered, expected) => {
  expect(gives(field, power, who, entered)).toBe(expected);
});

// The oath names the alignment LN, and the bonus lasts while `alignement_temp` agrees with it; the
// cavalier is otherwise the same in both cases.
it.each([
  ['LN', [0, 2, 0]],
  ['LE', [0, 0, 0]],
])('a cavalier sworn to LN keeps Reflex better while being %s', (alignement_temp, expected) => {
  const cavalier = creature({ record: { alignement_temp, option_baz: '__ordCav_epee:LN_1__' } });
  const fields = ['JS_Vig_mor', 'JS_Ref_mor', 'JS_Vol_mor'] as const;
  expect(fields.map((field) => gives(field, 4964, cavalier))).toEqual(expected);
});

// Charisma 16 has a modifier of 3, which the mount finds through `of`. The rider asked for the
// same field gets 0.
it('a skilled rider lends its Charisma to the mount, not to itself', () => {
  const rider = creature({ owns: [6605], record: { charisme_temp: 16 } });
  expect(gives('JS_aut', 6607, creature({ of: rider, slot: 'destrier' }))).toBe(3);
  expect(gives('JS_aut', 6607, rider)).toBe(0);
});
