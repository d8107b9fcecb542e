/*
 * Pins down what a change of size does to reach, ability scores and weapon damage. Sizes are
 * numbers with 5 for Medium, and larger numbers mean larger creatures. There are two functions for
 * damage dice, and their tables must be kept apart: `chgtTaiArme2` needs the current size,
 * `chgtTaiArme` goes by dice and steps alone, and the same input can give different dice.
 */
import { describe, expect, it } from 'vitest';
import { chgtTaiArme, chgtTaiArme2 } from '../../../src/rules/forms/damage-dice';
import { calcModTaiMeta, getAllongeTai } from '../../../src/rules/forms/size';
import { creature } from '../creature';

describe('reach after a change of size', () => {
  it.each([
    ['an upright body', 'bipede', 5, 5, 5, [0, 5, 5, 10, 15, 20, 30]],
    ['a long one that grows beyond Medium', 'quadrupede_sabots', 5, 5, 5, [0, 5, 5, 5, 10, 15, 20]],
    ['a long one that was large', 'quadrupede_sabots', 6, 10, 10, [0, 5, 5, 10, 15, 20, 30]],
    ['a short one', 'bipede', 6, 5, 10, [0, 5, 5, 5, 10, 15, 20]],
    ['one that reaches far', 'bipede', 5, 10, 5, [0, 10, 10, 10, 20, 25, 40]],
    ['one that reaches twice its space', 'bipede', 7, 20, 10, [0, 10, 10, 15, 20, 40, 60]],
  ])('%s', (_, body, size, reach, space, expected) => {
    // Runs through the target sizes 3 to 9. In all rows the entry for the creature's own size
    // equals the reach it started with. Mind the order of the arguments: reach comes before space.
    expect([3, 4, 5, 6, 7, 8, 9].map((to) => getAllongeTai(body, size, to, reach, space))).toEqual(expected);
  });

  it('a swarm has none', () => {
    expect(getAllongeTai('bipede', 5, 5, 5, 5, true)).toBe(0);
  });
});

it('forms begin from the scores of a Medium creature', () => {
  const large = creature({ record: { typ_taille: 6 } });
  // A Large creature has the gains of its size taken off first: -4 Strength, +2 Dexterity, -2
  // Constitution.
  expect((['For', 'Dex', 'Con'] as const).map((ability) => calcModTaiMeta(large, ability))).toEqual([-4, 2, -2]);
  const grown = creature({ owns: [2341] });
  expect(calcModTaiMeta(grown, 'For')).toBe(0);
  // The same power 2341 gives 0 for the character but -4 for an ally in a slot, so the slot
  // decides and not the power alone.
  expect(calcModTaiMeta(creature({ owns: [2341], slot: 'allie1' }), 'For')).toBe(-4);
});

describe('damage dice by size', () => {
  it.each([
    ['two steps up', '1d8', 2, 5, 0, '3d6'],
    ['from Small one place at a time', '1d6', 1, 4, 0, '1d8'],
    ['one step down', '2d6', -1, 6, 0, '1d8'],
    ['down to the end', '1d4', -4, 5, 0, '1'],
    ['up to the end', '12d8', 2, 8, 0, '16d6'],
    ['dice of a variant', '1d4', 1, 5, 4, '2d4'],
    ['which count as others on the next step', '1d4', 2, 5, 4, '2d6'],
    ['odd dice are counted as listed ones', '7d4', 1, 5, 0, '6d8'],
    ['ten-sided dice', '2d10', 1, 6, 0, '4d8'],
    ['and smaller', '2d10', -1, 6, 0, '2d8'],
    ['what is no dice', '1d8+2', 2, 5, 0, '1d8+2'],
    ['no whole step', '1d8', '1.5', 5, 0, '1d8'],
  ])('%s', (_, dice, steps, size, variant, expected) => {
    // From Medium, 1d8 becomes 2d6 and then 3d6. Results stop at '1' and '16d6' at the ends.
    // Anything that is not plain dice, or a step such as '1.5', returns the input.
    expect(chgtTaiArme2(dice, steps, size, variant)).toBe(expected);
  });

  it.each([
    ['1d8', 2, 0, '2d8'],
    ['2d8', 1, 0, '4d6'],
    ['2d8', 1, 6, '3d8'],
    ['2d4', -1, 11, '2d3'],
    ['1', -1, 0, '0'],
    ['5d6', 3, 0, '5d6'],
    ['1d6', '', 0, '1d6'],
  ])('by the table: %s changed by %s, variant %i', (dice, steps, variant, expected) => {
    // Here 1d8 raised by two steps is 2d8, not 3d6, and '1' can still fall to '0'. Dice without a
    // match, like 5d6 raised by three, and an empty step come back unchanged.
    expect(chgtTaiArme(dice, steps, variant)).toBe(expected);
  });
});
