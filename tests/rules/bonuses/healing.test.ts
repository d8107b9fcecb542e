/*
 * Tests hit points, temporary hit points, fast healing and regeneration as single numbers that a
 * power gives.
 */
import { expect, it } from 'vitest';
import type { BonusField } from '../../../src/model/pouvoir-baz';
import { form, type Who } from '../creature';
import { gives } from './gives';

const troll = form('humanoide', 6, { sous_types_base: '__geant:true__', regeneration_feuOuAcide: 10 });

// Toughness is 3 at level 1 but 7 at level 7, where the level has overtaken it. The corpse gets 6
// from the dice count in 6d8+18, not from the 18. The troll's own 10 comes down to 5.
it.each([
  ['toughness gives 3 at first', 'PV', 1486, { levels: { 1: 1 } }, '', 3],
  ['and the level later on', 'PV', 1486, { levels: { 1: 7 } }, '', 7],
  ['a bolstered corpse gains a point a die', 'PV_temp', 4656, { record: { type: 'mort-vivant', DV: '6d8+18' } }, '', 6],
  ['judged to heal', 'guerison_acceleree', 5010, { levels: { 15: 6 } }, '', 3],
  ['a giant form regenerates as a troll, slowly', 'regeneration_feuOuAcide', 2828, { shape: [2828, troll] }, '', 5],
  ['and by any spell that counts as it', 'regeneration_feuOuAcide', 3062, { shape: [3062, troll] }, '', 5],
] as [string, BonusField, number, Who, string | number, number][])('%s', (_, field, power, who, entered, expected) => {
  expect(gives(field, power, who, entered)).toBe(expected);
});
