/*
 * Pins down the conversion of lengths, weights and heights between English and French units, and
 * what the size numbers stand for.
 */
import { describe, expect, it } from 'vitest';
import * as units from '../../src/text/units';

describe('units', () => {
  // The rate is 0.3 m a foot, yet some results are rounder than the product: 7.5 feet would be
  // 2.25.
  it.each([
    [0, 0],
    [0.5, 0.15],
    [1, 0.3],
    [2.5, 0.8],
    [5, 1.5],
    [7.5, 2.5],
    [12.5, 4],
    [35, 10.5],
    [100, 30],
  ])('%d feet are %d metres', (feet, metres) => expect(units.convLongueur(feet, 'francais')).toBe(metres));

  it('halves pounds, and leaves English as it is', () => {
    expect([15, 1, 0.1, 3].map((pounds) => units.convPoids(pounds, 'francais'))).toEqual([7.5, 0.5, 0.1, 1.5]);
    expect([units.convLongueur('35', 'english'), units.convPoids(15, 'english')]).toEqual(['35', 15]);
  });

  // 5'10 is 70 inches or 1.778 m, cut to 1.77. A height without inches falls back to 1.75.
  it.each([
    ["5'10", 1.77],
    ['6\'2"', 1.87],
    ["6'", 1.75],
    ['x', 1.75],
    ['180', 1.75],
  ])('a height of %s is %d m', (height, metres) => expect(units.convTaiFtToM(height)).toBe(metres));

  // 1.82 m is about 71.65 inches; rounded to 72, it must carry over to 6'0 and not read 5'12.
  it.each([
    [1.75, "5'9"],
    [1.82, "6'0"],
    ['1.9', "6'3"],
    ['abc', "5'10"],
    ['', "0'0"],
  ])('%s m is a height of %s', (metres, height) => expect(units.convTaiMToFt(metres)).toBe(height));

  it('takes an unknown size for Medium', () => {
    expect([4, 0, 10].map(units.convTai)).toEqual(['S', 'M', 'M']);
    expect([2, 10].map(units.convTaiName)).toEqual(['Dim', 'Medium']);
    expect([3, 8].map(units.modCATai)).toEqual([2, -4]);
    expect([units.getEspaceTai(8, false, 10), units.getEspaceTai(8, true, 10)]).toEqual([20, 10]);
  });
});
