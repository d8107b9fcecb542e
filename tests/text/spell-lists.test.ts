/*
 * Pins down the text forms of prepared spells, known spells and spell-like abilities. A prepared
 * list has five parallel parts, and the same place in each part belongs to the same spell.
 */
import { expect, it } from 'vitest';
import * as spells from '../../src/text/spell-lists';

/**
 * Writes all levels from 0 to 10, leaving those without an entry empty.
 */
const levels = (...entries: string[]) =>
  Array.from({ length: 11 }, (_, level) => `_${level}_${entries[level] ?? ''}`).join('');
const prepared = [
  levels('12,', '340,5,'),
  levels('3,', '2,1,'),
  levels('3,', '2,0,'),
  levels('0,', '0,0,'),
  levels('0,', '0,1084,'),
].join('///');

it('counts prepared spells by level', () => {
  // The first function adds up the second part, 2 + 1 = 3 at level 1; the other counts the spells
  // listed there, which are two.
  expect([0, 1, 2].map((level) => spells.compteSortsNiv(prepared, level))).toEqual([3, 3, 0]);
  expect([0, 1, 2].map((level) => spells.compteNbSortsNiv(prepared, level))).toEqual([1, 2, 0]);
  expect(spells.compteSortsNiv('', 1)).toBe(0);
});

it('makes what was cast available again', () => {
  expect(spells.isListeSortNeuve(prepared)).toBe(false);
  const rested = spells.reapprendreTousLesSorts(prepared);
  expect(spells.isListeSortNeuve(rested)).toBe(true);
  // Blanking the third part on both sides shows that nothing else was changed.
  expect(rested.split('///').with(2, '')).toEqual(prepared.split('///').with(2, ''));
  expect([spells.isListeSortNeuve(''), spells.reapprendreTousLesSorts('')]).toEqual([true, '']);
});

it('finds a prepared spell by its whole id', () => {
  // 2 and 40 are only the ends of 12 and 340, and 1084 stands in the fifth part, not among the
  // ids.
  expect([12, 340, 5, 2, 40, 1084].map((id) => spells.isSortIn(prepared, id))).toEqual([
    true,
    true,
    true,
    false,
    false,
    false,
  ]);
});

it('gives the lowest level at which a spell is known', () => {
  const character = { grimoire1_2: '7,8,', grimoire1_5: '8,', grimoire2_0: '9,' };
  // Spell 8 stands at levels 2 and 5, so 2 is the answer.
  expect(spells.nivSortConnu(8, character, 1)).toBe(2);
  expect(spells.nivSortConnu(9, character, 1)).toBe(-1);
});

it('reads spell-like abilities by frequency', () => {
  // The key 11j ends in 1j, so a careless search for 1j would return "4,".
  const code = '15///11j_4,///1j_3093o,2896,///v_2574,';
  expect(['1j', 'v', 'c'].map((frequency) => spells.getLisPouMagFreq(frequency, code))).toEqual([
    '3093o,2896,',
    '2574,',
    '',
  ]);
  expect(spells.addOLi('5,7,')).toBe('5o,7o,');
});
