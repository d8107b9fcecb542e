/*
 * Asks what a power gives against five energies, and which vulnerabilities come with another form
 * or body. The table reads all five res_ fields from one creature and compares them by position;
 * the later tests pick single fields and set a creature with a form beside one without.
 */
import { expect, it } from 'vitest';
import type { BonusField } from '../../../src/model/pouvoir-baz';
import { creature, form, type Who } from '../creature';
import { gives } from './gives';

/**
 * Expected lists follow this order, so [0, 99, 0, 0, 0] means 99 against elec. The 99 stands for
 * immunity.
 */
const energies = ['acide', 'elec', 'feu', 'froid', 'son'];

/** Acid, electricity, fire, cold, sonic. */
function resistances(power: number, who: Who, entered: string | number = ''): unknown[] {
  const context = creature(who);
  return energies.map((energy) => gives(`res_${energy}` as BonusField, power, context, entered));
}

/**
 * Shared by two cases that treat it differently. As a dragon under 3062 the fire value 10 becomes
 * 99 and the sonic 5 becomes 0. As a plant under 2953, with res_froid raised to 5, whatever is
 * above zero becomes 20 and the zeros stay 0.
 */
const dragon = { res_feu: 10, res_froid: 0, res_acide: 0, res_elec: 0, res_son: 5 };

it.each([
  ['a level-20 abjurer is immune to the energy chosen', 3568, { levels: { 6: 20 } }, 2, [0, 99, 0, 0, 0]],
  ['power of faith needs level 12', 6616, {}, '11/0', [0, 0, 0, 0, 0]],
  ['and doubles at level 20', 6616, {}, '20/0', [20, 0, 0, 0, 0]],
  ['a divine vessel resists by its kind', 5778, {}, '20/1', [0, 10, 10, 10, 0]],
  [
    'a mutagen of a white dragon resists cold',
    4940,
    { owns: [5992], record: { option_baz: '__mutagene_draconique:white__' } },
    '',
    [0, 0, 0, 20, ''],
  ],
  ['an incapacitated inquisitor resists nothing', 5016, { levels: { 15: 3 }, has: [1289] }, 3, [0, 0, 0, 0, 0]],
  [
    'a half-elf paladin resists what was chosen as a human',
    4412,
    { record: { race: 1, classe_pred1: 8, bonspe_pred1: '0/3_0_0_0_0/0' } },
    '',
    [0, 0, 3, 0, 0],
  ],
  [
    'an eidolon grows with its summoner',
    5269,
    {
      of: creature({ levels: { 14: 10 }, owns: [48] }),
      slot: 'eidolon',
      allies: { eidolon_evolutions_base: '26_1_0,' },
    },
    '',
    [0, 0, 15, 0, 0],
  ],
  ['the greatest dragon form makes immune', 3062, { shape: [3062, form('dragon', 7, dragon)] }, '', [0, 0, 99, 0, 0]],
  [
    'a plant form resists what the plant does',
    2953,
    { shape: [2953, form('plante', 6, { ...dragon, res_froid: 5 })] },
    '',
    [0, 0, 20, 20, 20],
  ],
  ['wild shape without a form gives nothing', 2825, {}, 7, [0, 0, 0, 0, 0]],
  ['the strongest undead spell keeps its value without a form', 7909, {}, 30, [30, 30, 30, 30, 30]],
] as [string, number, Who, string | number, unknown[]][])('%s', (_, power, who, entered, expected) => {
  // Nothing is blanked out here, so an expected '' has to be returned as '': the mutagen case
  // wants that for sonic, and a 0 would fail.
  expect(resistances(power, who, entered)).toEqual(expected);
});

it('a form brings its vulnerabilities along', () => {
  const plant = form('plante', 6, { vul_feu: true, vul_froid: false });
  // `shape` pairs the power that changed the creature with the form taken; the same power is then
  // asked for its fields.
  const shifted = creature({ shape: [2953, plant] });
  expect([gives('vul_feu', 2953, shifted), gives('vul_froid', 2953, shifted)]).toEqual([true, false]);
  expect(gives('vul_feu', 2953, creature({}))).toBe(false);
});

it('who is in another body resists and suffers what that body does', () => {
  const body = form('dragon', 6, { res_feu: 99, vul_froid: true });
  // This `entered` maps a power to the body it occupies and is unrelated to the `entered` argument
  // of `gives`. The body's values come through unchanged, 99 and true; with no body the power
  // gives 0 and false.
  const possessing = creature({ entered: { 2566: body } });
  expect([gives('res_feu', 2566, possessing), gives('vul_froid', 2566, possessing)]).toEqual([99, true]);
  expect([gives('res_feu', 2566), gives('vul_froid', 2566)]).toEqual([0, false]);
});
