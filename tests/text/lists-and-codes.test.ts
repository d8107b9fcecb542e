/*
 * Pins the small text formats that records are kept in: lists of ids with a comma after each
 * entry, codes of numbered fields, names with a parameter in brackets, and strings with one digit
 * per counter. The last group covers the number tests and loose comparison. Many cases are odd
 * input, such as empty entries, unfinished lists and fields past the end, because the result for
 * these is fixed too.
 */
import { describe, expect, it } from 'vitest';
import { addStrLetByLet } from '../../src/text/digit-strings';
import * as lists from '../../src/text/id-lists';
import * as codes from '../../src/text/numbered-codes';
import { isInt, looselyEqual } from '../../src/text/numbers';
import { intPar, moUnEntreCro, plUnEntreCro, prePar } from '../../src/text/parameters';

describe('id lists', () => {
  // An entry counts only with its closing comma, so 7 is not in '5,7', and only whole, so 402 is
  // not in '1402,404,'. The number 0 is never held, the text '0' can be.
  it.each<[string, lists.Id, boolean]>([
    ['402,404,', 404, true],
    ['402,404,', 40, false],
    ['1402,404,', 402, false],
    ['1402,402,', 402, true],
    ['402,404,', '402,404', true],
    ['0,', 0, false],
    ['0,', '0', true],
    ['', 5, false],
    ['5,7', 7, false],
  ])('isPouIn(%j, %j) is %j', (list, id, held) => expect(lists.isPouIn(list, id)).toBe(held));

  it.each([
    ['7,404,', true],
    [',404,', false],
    ['404', false],
  ])('finds one of %j', (ids, found) => expect(lists.isPouInOu('402,404,', ids)).toBe(found));

  // The number must match: 5 stands twice in '5,7,5,', so 3 is refused, and so is 0. The 5 in 15
  // doesn't count.
  it.each([
    ['5,7,5,', 0, false],
    ['5,7,5,', 2, true],
    ['5,7,5,', 3, false],
    ['5,5,', 2, true],
    ['5,15,', 2, false],
  ])('%j holds 5 %i times: %j', (list, n, held) => expect(lists.isPouInNum(list, 5, n)).toBe(held));

  // An empty entry in the middle counts, but a list that begins with a comma or has none gives 0.
  it.each([
    ['402,404,', 2],
    ['402,,404,', 3],
    [',402,', 0],
    ['402', 0],
    [undefined, 0],
  ])('%j has %i entries', (list, count) => expect(lists.compteIdListe(list)).toBe(count));

  it('adds and counts entries', () => {
    expect(lists.addIdListe('3,1,2,')).toBe(6);
    // One empty entry spoils the whole sum.
    expect(lists.addIdListe('3,,2,')).toBeNaN();
    // Entries are compared as numbers: 05 is 5, 15 is not.
    expect(lists.compteNbItePou('5,05,15,', 5)).toBe(2);
  });

  // Positions start at 1, and an entry is returned with its comma. The removers differ:
  // `enleveNum` takes out the first match only, `enleveNumLis` one match for each id listed,
  // `effacerItemListe` every match. So removing '5,7,' from '5,7,5,8,' leaves '5,8,' with the
  // second and '8,' with the third. `comItemListe` keeps the order of its first list, and
  // `sortString` puts capitals before small letters, hence APG before Advanced.
  it.each<[string, string, string]>([
    ['findNumPou', lists.findNumPou('402,404,406,', 2), '404,'],
    ['findNumPou past the end', lists.findNumPou('402,404,', 3), ''],
    ['findNumPou 0', lists.findNumPou('402,404,', 0), ''],
    ['effaceDoublons', lists.effaceDoublons('5,7,5,8,7,'), '5,7,8,'],
    ['effaceDoublons with gaps', lists.effaceDoublons('5,,7,,'), '5,,7,'],
    ['effaceDoublons, unfinished entry', lists.effaceDoublons('5,7'), '5,'],
    ['enleveNum, first entry', lists.enleveNum(5, '5,7,5,'), '7,5,'],
    ['enleveNum, later entry', lists.enleveNum(7, '17,7,5,'), '17,5,'],
    ['enleveNum, absent', lists.enleveNum(9, '19,7,'), '19,7,'],
    ['enleveNumLis', lists.enleveNumLis('5,7,', '5,7,5,8,'), '5,8,'],
    ['effacerItemListe', lists.effacerItemListe('5,7,', '5,7,5,8,'), '8,'],
    ['effacerItemListe, all', lists.effacerItemListe('5,', '5,5,'), ''],
    ['comItemListe', lists.comItemListe('5,7,9,', '9,5,'), '5,9,'],
    ['inverseLiOrder', lists.inverseLiOrder('1,2,3,'), '3,2,1,'],
    ['sortIntString', lists.sortIntString('10,9,100,'), '9,10,100,'],
    ['transListe', lists.transListe('1-3,7,10-12,'), '1,2,3,7,10,11,12,'],
    ['sortString', lists.sortString('Bestiary 2, Advanced Race Guide, APG'), 'APG, Advanced Race Guide, Bestiary 2'],
  ])('%s', (_, result, expected) => expect(result).toBe(expected));
});

describe('numbered codes', () => {
  // Fields count from 1. A field that doesn't exist gives 0, but one that is there and empty gives
  // NaN.
  it.each<[string, number, string | number]>([
    ['3_5_7', 1, 3],
    ['3_5_7', 3, 7],
    ['3_5_7', 4, 0],
    ['3_5_7', 0, 0],
    ['3__7', 2, Number.NaN],
    ['12', 1, 12],
    ['', 1, 0],
  ])('field of %j, %i is %j', (code, n, value) => expect(codes.getValTiretCode(code, n)).toBe(value));

  it('reads text and the other separators', () => {
    // With false as third argument the field stays text; as a number '5b' would lose its letter or
    // its value.
    expect(codes.getValTiretCode('3_5b_7', 2, false)).toBe('5b');
    expect(codes.getValTiretCode('', 1, false)).toBe(0);
    expect(codes.getValSlCode('12/14/12/', 2)).toBe(14);
    // The closing slash opens a fourth, empty field, hence NaN; the fifth doesn't exist and gives
    // 0.
    expect(codes.getValSlCode('12/14/12/', 4)).toBeNaN();
    expect(codes.getValSlCode('12/14/12/', 5)).toBe(0);
    expect(codes.getValDolCode('1$2$3', 3)).toBe(3);
  });

  // A field past the end is not added, yet an empty code takes its first. In a sum the longer code
  // keeps its tail: 1_2_3 and 10_20 give 11_22_3.
  it.each([
    ['middle', codes.changeTiretCode('3_5_7', 2, 9), '3_9_7'],
    ['missing', codes.changeTiretCode('3_5_7', 4, 9), '3_5_7'],
    ['empty code', codes.changeTiretCode('', 1, 9), '9'],
    ['add one', codes.addOneTiretCode('3_5_7', 3), '3_5_8'],
    ['sum', codes.addDeuxTiretCodes('1_2_3', '10_20'), '11_22_3'],
    ['sum with an empty code', codes.addDeuxTiretCodes('', '10_20'), '10_20'],
    ['sum of nothing', codes.addDeuxTiretCodes('', ''), ''],
  ])('changes: %s', (_, result, expected) => expect(result).toBe(expected));

  it.each([
    ['5/5/5/', true],
    ['5/4/', false],
    ['5/5/4', true],
    ['7', true],
  ])('units of %j are alike: %j', (values, alike) => expect(codes.isEgalSlash(values)).toBe(alike));
});

describe('parameters and small counters', () => {
  // Square brackets win over round ones: 'a [x3] (b)' gives x3. A name without brackets has an
  // empty parameter.
  it.each([
    ['Weapon Focus [longsword]', 'Weapon Focus', 'longsword'],
    ['Perform (sing)', 'Perform', 'sing'],
    ['a [x3] (b)', 'a', 'x3'],
    ['abc', 'abc', ''],
  ])('%s', (name, before, parameter) => expect([prePar(name), intPar(name)]).toEqual([before, parameter]));

  it('counts how often a choice was taken', () => {
    // No mark means taken once, so one more writes x2, and one less than x2 removes the mark.
    expect(['', ' [x2]', ' [x9]'].map(plUnEntreCro)).toEqual([' [x2]', ' [x3]', ' [x10]']);
    expect(['', ' [x2]', ' [x10]'].map(moUnEntreCro)).toEqual(['', '', ' [x9]']);
  });

  it('keeps one digit a counter', () => {
    // Digits are added place by place with nothing carried over: each stops at 9, or at the limit
    // given as third argument. In 950 and 96 both 9 + 9 and 5 + 6 stop at 9, and the 0 has no
    // partner.
    expect(addStrLetByLet('10100', '01100')).toBe('11200');
    expect(addStrLetByLet('10100', '01100', 1)).toBe('11100');
    expect(addStrLetByLet('950', '96')).toBe('990');
  });
});

describe('numbers in texts', () => {
  // A text must be written just as the number would be, within 32 bits: -2147483648 passes,
  // 2147483648 doesn't, not even as a number.
  it.each([12, -0, '12', '-3', '0', '111000', '-2147483648'])('%j is whole', (value) =>
    expect(isInt(value)).toBe(true),
  );
  // The number -0 is whole, the text '-0' is not, since 0 is never written that way.
  it.each(['012', '+3', ' 3', '3.0', '', '1e3', '-0', 3.5, false, '2147483648', 2147483648, 'abc'])(
    '%j is not',
    (value) => expect(isInt(value)).toBe(false),
  );

  // Two texts are compared letter by letter, so '' and '0' differ although both would count as 0.
  // A text is compared by value only with a number or a boolean, and 'false' has no such value.
  it('counts empty, false and 0 as equal, and texts as written', () => {
    expect([looselyEqual(false, ''), looselyEqual(0, ''), looselyEqual(12, '12')]).toEqual([true, true, true]);
    expect([looselyEqual('', '0'), looselyEqual('false', false), looselyEqual('x', 0)]).toEqual([false, false, false]);
  });
});
