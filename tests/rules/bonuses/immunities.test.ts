/*
 * Tests what powers make a creature immune to, as true or false, and how much spell resistance
 * they give, as a number. Levels count in both, and a mount is judged by the paladin it belongs
 * to.
 */
import { describe, expect, it } from 'vitest';
import type { BonusField } from '../../../src/model/pouvoir-baz';
import { creature, form, type Who } from '../creature';
import { gives } from './gives';

describe('wild shape', () => {
  const elemental = form('exterieur', 5, { sous_types_base: '__elementaire:true__feu:true__' });
  const ooze = form('vase', 5);

  // Expected values stand in the order of `fields` below: critical hits, sneak attacks, bleeding,
  // poison. The ooze is immune at level 9, where the elemental form still gives nothing.
  it.each([
    ['an elemental form before level 10 makes immune to nothing', 9, elemental, [false, false, false, false]],
    ['an elemental form from level 10 on', 10, elemental, [true, true, true, false]],
    ['an ooze form at any level', 9, ooze, [true, true, false, true]],
  ])('%s', (_, level, shape, expected) => {
    const druid = creature({ levels: { 3: level }, owns: [2825], shape: [2825, shape] });
    const fields = ['imm_coups_critiques', 'imm_attaques_sournoises', 'imm_saignement', 'imm_poison'] as const;
    expect(fields.map((field) => gives(field, 2825, druid))).toEqual(expected);
  });
});

// The power id 6562 in `utilQuotPou` records its use; that entry alone turns the answer to false.
it.each([
  ['a drunken master fears nothing', {}, true],
  ['until the ki is spent', { record: { utilQuotPou: '6562_1_5/,' } }, false],
] as [string, Who, boolean][])('%s', (_, who, expected) => {
  expect(gives('imm_terreur', 6562, { levels: { 7: 11 }, ...who })).toBe(expected);
});

const paladin = creature({ levels: { 8: 11 } });

// For 6155 the second part of the entered value tells gain from loss: '15/1' gives 15, '15/0'
// gives 0. The celestial mount's 16 fits the paladin's level 11 plus 5, not its own rating of 2.
it.each([
  ['magic resistant dwarves: 5 and the level', 'RM', 154, { levels: { 1: 7 } }, '', 12],
  ['resistance taken from a spell', 'RM', 6155, {}, '15/1', 15],
  ['resistance lost to it', 'RM', 6155, {}, '15/0', 0],
  [
    'a celestial mount has it from the paladin',
    'RM',
    2338,
    { of: paladin, slot: 'destrier', bestiary: { FP: 2, FP_base: 2 } },
    '',
    16,
  ],
  [
    'a half-celestial creature by its rating, up to 35',
    'RM',
    2343,
    { of: paladin, slot: 'allie1', bestiary: { FP: 32, FP_base: 30 } },
    '',
    35,
  ],
] as [string, BonusField, number, Who, string | number, number][])('%s', (_, field, power, who, entered, expected) => {
  expect(gives(field, power, who, entered)).toBe(expected);
});
