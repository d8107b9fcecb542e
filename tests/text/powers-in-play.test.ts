/*
 * Pins down two lists that are kept as plain text: the powers in effect, whose entries have four
 * parts joined by underscores, and the daily uses spent. Entries are looked up by id and taken
 * apart by the name of a part. A change gives back a new string, so the tests hand each result on
 * to the next call.
 */
import { describe, expect, it } from 'vitest';
import * as active from '../../src/text/active-powers';
import * as uses from '../../src/text/daily-uses';

describe('powers in effect', () => {
  const list = '5_0_14_-1,12_2_10_3,12_4_9_1,';

  it('finds the entries of a power, not those of a power whose id ends alike', () => {
    // The third argument picks the match, counted from 1; past the last match the answer is an
    // empty string.
    expect([1, 2, 3].map((n) => active.getPouCodeNum(12, list, n))).toEqual(['12_2_10_3', '12_4_9_1', '']);
    expect(active.getPouCode(12, list)).toBe('12_2_10_3');
    // The text "2_" also stands inside "12_", so a plain search would find an entry of power 12
    // here.
    expect(active.getPouCode(2, list)).toBe('');
  });

  it('reads the parts of an entry', () => {
    expect((['id', 'var', 'init', 'nbr'] as const).map((part) => active.getVarPou('12_2_10_3', part))).toEqual([
      12, 2, 10, 3,
    ]);
    expect(active.getVarPou('7_1/2_0_-1', 'var')).toBe('1/2');
    expect(active.getVarPou('', 'nbr')).toBe('');
  });

  it('changes and ends a power', () => {
    expect(active.remplPou(12, list, '12_2_10_2')).toBe('5_0_14_-1,12_2_10_2,12_4_9_1,');
    expect(active.remplPou(9, list, '9_0_0_1')).toBe(list);
    expect(active.desactivPou(5, list)).toBe('12_2_10_3,12_4_9_1,');
    expect(active.desactivPou(9, list)).toBe(list);
    expect(active.liIds(list)).toBe('5,12,12,');
  });
});

describe('uses spent', () => {
  it('reads the sources of a power one after the other', () => {
    const entry = uses.findCodeObjPouQuot('7_1_1/,123_3_1/0/2/,', 123);
    expect(entry).toBe('123_3_1/0/2/');
    expect(uses.getVarUtQuotObj(entry, 'nb')).toBe('3');
    expect(uses.getVarUtQuotObj(entry, 'id')).toBe('123');
    const spent: string[] = [];
    // retQuotObj drops the source just read, so the uses come out as 1, 0 and 2; the empty string
    // left after the last source ends the loop.
    for (let left = entry; left !== ''; left = uses.retQuotObj(left)) spent.push(uses.getVarUtQuotObj(left, 'nbut'));
    expect(spent).toEqual(['1', '0', '2']);
    expect(uses.retQuotObj('')).toBe('');
  });

  it('keeps the uses of a spell-like ability by caster level and metamagic', () => {
    let list = uses.changeUtQuotPouMagVal('', 2909, 5, 0, 1);
    expect(list).toBe('2909_5_0_1,');
    list = uses.changeUtQuotPouMagVal(list, 2909, 5, 1084, 1);
    // Id, caster level and metamagic equal those of the first entry, so its count is overwritten
    // with 2, while the entry with 1084 keeps its own.
    list = uses.changeUtQuotPouMagVal(list, 2909, 5, 0, 2);
    expect(list).toBe('2909_5_0_2,2909_5_1084_1,');
    const entry = uses.findCodePouMagQuot(list, 2909, 5, 1084);
    expect((['id', 'nls', 'meta', 'nbut'] as const).map((part) => uses.getVarUtQuotPouMag(entry, part))).toEqual([
      '2909',
      '5',
      '1084',
      '1',
    ]);
  });
});
