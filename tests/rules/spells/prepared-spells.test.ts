/*
 * Tests the stored form of prepared spells as text. Preparing, casting, giving back and erasing
 * each take the list with one entry and return a new list, so steps can be chained, as `after`
 * does from an empty list. `readPrepared` sorts the text into entries by slot level, and
 * `writePrepared` reverses it.
 */
import { expect, it } from 'vitest';
import { noPreparedSpells } from '../../../src/model/perso/spells';
import { transListSorts } from '../../../src/rules/spells/spell-lists';
import {
  ajoutSort,
  effacerSort,
  lancerSort,
  rappelerSort,
  readPrepared,
  writePrepared,
} from '../../../src/text/prepared-spells';

type Step = (list: string, spell: number, first: number, second: number, level: number) => string;
const missile = [1138, 0, 0, 1] as const;
const empowered = [1138, 1084, 0, 3] as const;
/**
 * Every step works on the same entry, whose last number is the level of its slot. Just the entries
 * of that level are returned.
 */
const after = (steps: readonly Step[], entry: readonly [number, number, number, number] = missile) =>
  readPrepared(steps.reduce((list, step) => step(list, ...entry), noPreparedSpells))[entry[3]];
const times = (count: number, step: Step) => Array<Step>(count).fill(step);

// What is left stays between 0 and what was prepared. Twelve prepared, three cast and one given
// back leave 12 - 3 + 1 = 10, which also covers numbers of two digits. Three prepared and two cast
// leave one; erasing takes one from both counts and gives 2 and 0.
it.each<[string, Step[], [prepared: number, left: number] | undefined]>([
  ['prepared twice is one entry', times(2, ajoutSort), [2, 2]],
  ['cast', [...times(3, ajoutSort), lancerSort], [3, 2]],
  ['cast more often than prepared', [ajoutSort, ...times(3, lancerSort)], [1, 0]],
  [
    'given back, never above what was prepared',
    [...times(12, ajoutSort), ...times(3, lancerSort), rappelerSort],
    [12, 10],
  ],
  ['given back without being cast', [ajoutSort, rappelerSort], [1, 1]],
  ['taken back after it was cast', [...times(3, ajoutSort), ...times(2, lancerSort), effacerSort], [2, 0]],
  ['taken back for the last time', [ajoutSort, effacerSort], undefined],
  ['cast without being prepared', [lancerSort, rappelerSort, effacerSort], undefined],
])('a spell %s', (_, steps, expected) => {
  const [entry] = after(steps);
  // `undefined` means that the entry is gone, as opposed to one with a count of 0.
  expect(entry && [entry.prepared, entry.left]).toEqual(expected);
});

it('stores what was prepared with metamagic as an entry of its own', () => {
  const list = ajoutSort(ajoutSort(ajoutSort(noPreparedSpells, ...missile), ...missile), ...empowered);
  // Five sections run in parallel, each with levels 0 to 10: spell, number prepared, number left,
  // first feat, second feat. The same position within a level belongs to the same entry, so no
  // section may be shortened alone.
  const section = (first: string, third: string) => `_0__1_${first}_2__3_${third}_4__5__6__7__8__9__10_`;
  const sections = [
    section('1138,', '1138,'),
    section('2,', '1,'),
    section('2,', '1,'),
    section('0,', '1084,'),
    section('0,', '0,'),
  ];
  expect(list).toBe(sections.join('///'));
  expect(writePrepared(readPrepared(list))).toBe(list);
});

// Missing counts are filled in: a spell without any is prepared once, and without a section for
// what is left, that equals what was prepared. Sorting puts 1136 before 1138, and the counts must
// move along.
it.each([
  ['spells alone', '_0_1103,_1_1138,1136,_2__3__4__5__6__7__8__9__10_', [1, 1]],
  ['spells and counts', '_0_1103,_1_1138,1136,_2__10_///_0_3,_1_2,2,_2__10_', [2, 2]],
])('a list of %s is completed, each level by name', (_, list, [prepared, left]) => {
  const [, first] = readPrepared(transListSorts(list, 'english'));
  expect(first.map(({ spell }) => spell)).toEqual([1136, 1138]);
  expect(first[0]).toMatchObject({ prepared, left, first: 0, second: 0 });
});

// Nothing is asked about what such text held; preparing a spell in it must simply give one proper
// entry.
it.each(['', '///', '_1_1138', 'what?', '_0__1_1138,///_1_'])('a damaged list "%s" can still be used', (list) => {
  expect(readPrepared(ajoutSort(list, 2881, 0, 0, 3))[3]).toMatchObject([{ spell: 2881, prepared: 1 }]);
});
