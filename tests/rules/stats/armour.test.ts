/*
 * Tries the small rules behind armour one by one, on plain values or bare records where that is
 * enough. They cover the check penalty, the limit on Dexterity, reduced speed, the natural armour
 * of undead and the shield bonus with its feats. A check for incapacitating conditions closes the
 * file.
 */
import { describe, expect, it } from 'vitest';
import { Perso } from '../../../src/model/perso';
import { calCAbou, chgtCA, getPenArmure, modDexArm, speedReduce } from '../../../src/rules/stats/armour';
import { isIncap } from '../../../src/rules/stats/conditions';
import { creature, type Who } from '../creature';

describe('armour and load', () => {
  it.each([
    ['a broken armour counts twice', { pen_arm: 4, pen_bou: 1, charge_transportee: 2, armure_cassee: true }, 9],
    ['the heavier of load and armour counts', { pen_arm: 4, pen_bou: 1, charge_transportee: 3 }, 7],
  ])('%s', (_, record, expected) => {
    // Broken armour counts 2 times 4, plus 1 for the shield, which is 9. Under a heavy load its 6
    // replaces the armour's 4, and the shield still adds 1.
    expect(getPenArmure(new Perso(record))).toBe(expected);
  });

  it.each([
    [5, 1, 3, 3],
    [5, 3, 99, 1],
    [5, 2, 1, 1],
    [-2, 3, 3, -2],
  ])('Dexterity %i under load %i with a maximum of %i', (dexterity, load, maximum, expected) => {
    // The lowest of modifier, load limit and armour maximum wins; load 3 allows 1 even where the
    // maximum is 99. A penalty passes unchanged.
    expect(modDexArm(dexterity, load, maximum)).toBe(expected);
  });

  it('speeds are reduced by a third', () => {
    // Two thirds, rounded up to a multiple of 5: 20 gives 13.3 and so 15. A speed of 12, itself no
    // multiple of 5, stays as it is.
    expect([0, 5, 10, 12, 15, 20, 25, 30, 35, 40, 50, 60, 90, 120].map(speedReduce)).toEqual([
      ...[0, 5, 10, 12, 10, 15, 20, 20, 25, 30, 35, 40, 60, 80],
    ]);
  });

  it('skeletons and zombies harden with size', () => {
    // Small sizes and other kinds of creature get 0, not an error.
    expect([chgtCA(8, 'squelette'), chgtCA(8, 'zombi'), chgtCA(3, 'zombi'), chgtCA(8, 'liche')]).toEqual([6, 7, 0, 0]);
  });
});

describe('shields', () => {
  it.each([
    ['with both feats', { record: { dons: '1462,1463,' } }, 4],
    ['broken', { record: { dons: '1462,1463,', bouclier_casse: true } }, 3],
    ['out of the way', { record: { dons: '1462,' }, has: [2531] }, 0],
    ['lowered', { record: { dons: '1462,' }, has: [3201], entered: { 3201: 2 } }, 1],
    ['lowered below nothing', { has: [3201], entered: { 3201: 5 } }, 0],
  ] as [string, Who, number][])('%s', (_, who, expected) => {
    // Each feat adds 1 to the shield's 2. Breaking halves the shield but not the feats, 1+2 being
    // 3. The value entered for 3201 is taken off the sum, 3-2, and the result stops at 0.
    expect(calCAbou(creature(who), { bonus_bouclier: 2 })).toBe(expected);
  });
});

it('a stunned creature is incapacitated, a shaken one is not', () => {
  expect([isIncap(new Perso({ pouvoirs_actifs: '1275,' })), isIncap(new Perso({ pouvoirs_actifs: '1291,' }))]).toEqual([
    true,
    false,
  ]);
});
