/*
 * Checks training that grows one step at a time, where a step is a power id or a counter, and the
 * arithmetic of saving throws, unarmed damage and spell levels.
 */
import { describe, expect, it } from 'vitest';
import { Perso } from '../../../src/model/perso';
import { calcBaseJS, calcDegMainsNuesMoine, compteUn } from '../../../src/rules/levels/progressions';
import { calcNbEnnJures, chgtEnnJure, chgtEnvPred, chgtGpeArmeNiv } from '../../../src/rules/levels/training-steps';

describe('training in steps', () => {
  // Only newly gained ids are returned. Steps of a group can lie 15 apart, as in 3390, 3405, 3420,
  // or follow one another, as in 3450, 3451, 3452. A group at its last step, like the one ending
  // in 3436, adds nothing.
  it('raises every weapon group that is trained', () => {
    expect(chgtGpeArmeNiv('3390,3406,3421,3436,')).toBe('3405,');
    expect(chgtGpeArmeNiv('3450,3451,3390,3405,')).toBe('3420,3452,');
  });

  it.each([
    ['goes on from the highest step', '3775,3805,', 3775, '3835,'],
    ['needs a first step', '3775,', 3776, ''],
    ['ends after the last step', '4470,4471,4472,4473,4474,', 4470, ''],
  ])('%s', (_, owned, kind, expected) => {
    expect(chgtEnnJure(owned, kind)).toBe(expected);
  });

  it.each([
    ['the first step', [3941], { 0: 1 }],
    ['each terrain has steps of its own', [3941, 3952, 3941], { 0: 2, 11: 1 }],
    ['a fifth step in the last one', [3984, 3984, 3984, 3984, 3984], { 43: 5 }],
  ])('favoured terrains: %s', (_, chosen, steps) => {
    // Each call receives the code left by the one before, starting from an empty string. The
    // counter's position is the id minus 3941, so 3952 raises position 11 of 44.
    expect(chosen.reduce(chgtEnvPred, '')).toBe(Object.assign(Array(44).fill(0), steps).join('_'));
  });

  // Ids 3771 and 3801 are two steps of one enemy, 30 apart, and count once.
  it('counts kinds of enemy, not steps', () => {
    expect(calcNbEnnJures(new Perso({ pouvoirs_du_perso: '3771,3801,3772,' }))).toBe(2);
  });
});

describe('progressions', () => {
  it.each([
    [1, [0, 0, 1, 1, 6]],
    [2, [2, 3, 3, 4, 12]],
    [3, [1, 1, 2, 2, 10]],
    [0, [0, 0, 0, 0, 0]],
  ])('saving throw %i', (progression, expected) => {
    expect([1, 2, 3, 4, 20].map((level) => calcBaseJS(progression, level))).toEqual(expected);
  });

  it('unarmed damage of monks', () => {
    // map also hands over the index, so a second parameter on this function would silently receive
    // it. Level 22 keeps the damage of level 20.
    expect([1, 3, 4, 12, 20, 22].map(calcDegMainsNuesMoine)).toEqual(['1d6', '1d6', '1d8', '2d6', '2d10', '2d10']);
  });

  it('levels of a prestige class that raise spells', () => {
    // Ones are counted in the first 3 characters, 101, which makes 2. The last two arguments must
    // agree, and two empty ones do not count as a match.
    expect([compteUn('10101', 3, 4, 4), compteUn('10101', 3, 4, 6), compteUn('11', 2, '', '')]).toEqual([2, 0, 0]);
  });
});
