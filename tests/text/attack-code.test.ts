/*
 * Pins the text form in which attacks are stored. One group reads a code and writes it back,
 * expecting the very same characters; the other turns pairs of power and value into the digits of
 * a weapon and checks where each digit lands. Both build their codes from blocks of zeros, since a
 * digit's meaning hangs on its place.
 */
import { describe, expect, it } from 'vitest';
import { genPouCodeArme, readAttack, writeAttack } from '../../src/text/attack-code';

/**
 * With the eight digits before it this makes a head of 43 characters, as do the 11 digits and 32
 * zeros of the case with two weapons.
 */
const noModes = '0'.repeat(35);
/**
 * Each weapon carries its own block of this length, right after its last number.
 */
const noPowers = '0'.repeat(80);

/** Zeros with values from some characters on. */
const powersWith = (values: Record<number, string>) =>
  Object.entries(values).reduce(
    (code, [place, value]) => code.slice(0, Number(place)) + value + code.slice(Number(place) + value.length),
    noPowers,
  );

describe('stored attacks stay as they are', () => {
  it.each([
    ['one weapon', `01011001${noModes}///58_0_110${noPowers}///`],
    ['two weapons, Power Attack', `02102011100${'0'.repeat(32)}///58_0_111${noPowers}///44_0_210${noPowers}///`],
    ['a bow with arrows', `11014002${noModes}///83_2619_120${noPowers}///`],
    [
      'every width of powers',
      `01011001${noModes}///58_0_110${powersWith({
        1: '4',
        5: '3',
        14: '1200000001000',
        27: '110000000001',
        46: '10000000001',
        58: '9',
        63: '2',
        64: '131000000000',
        77: '141',
      })}///`,
    ],
  ])('%s', (_, code) => {
    // A code that can't be read gives undefined, which fails the comparison instead of throwing in
    // `writeAttack`.
    const attack = readAttack(code);
    expect(attack && writeAttack(attack)).toBe(code);
  });

  // A head alone yields no weapons, while a weapon entry without numbers still counts as one, with
  // zeros for item and ammunition.
  it('none, and texts that are no codes, are read without harm', () => {
    expect(readAttack('')).toBeUndefined();
    expect(readAttack('03')?.weapons).toEqual([]);
    expect(readAttack(`03016301${noModes}///x_y///`)?.weapons).toMatchObject([{ item: 0, ammunition: 0, rank: 1 }]);
  });
});

describe('powers laid on a weapon', () => {
  // Cuts out the powers as written: the last 83 characters are 80 digits and the closing `///`.
  const written = (...pairs: Parameters<typeof genPouCodeArme>[0]) => {
    const attack = readAttack(`01011001${noModes}///58_0_110${noPowers}///`);
    const weapons = attack?.weapons.map((weapon) => ({ ...weapon, powers: genPouCodeArme(pairs) }));
    return attack && weapons && writeAttack({ ...attack, weapons }).slice(-83, -3);
  };

  // Places not named must stay 0. Caster level 12 is stored as 9: two digits would push the 1 of
  // the next power from place 59 to 60.
  it.each<[rule: string, pairs: Parameters<typeof genPouCodeArme>[0], places: Record<number, string>]>([
    ['none', [[0, 0]], {}],
    ['Greater Magic Weapon gives 5 at most', [[1516, 7]], { 1: '5' }],
    [
      'a caster level takes one digit, so that what follows keeps its place',
      [
        [5644, 12],
        [5652, 0],
      ],
      { 58: '9', 59: '1' },
    ],
    [
      'the first entry of a power counts',
      [
        [1516, 2],
        [1516, 4],
      ],
      { 1: '2' },
    ],
    ['the third button', [[1730, 0]], { 5: '3' }],
    [
      'the first of two buttons',
      [
        [1731, 0],
        [1728, 0],
      ],
      { 5: '1' },
    ],
    ['an effect with its abilities', [[3235, '1210000001000']], { 14: '1210000001000' }],
    ['a bane', [[5023, '141']], { 77: '141' }],
  ])('%s', (_, pairs, places) => {
    expect(written(...pairs)).toBe(powersWith(places));
  });
});
