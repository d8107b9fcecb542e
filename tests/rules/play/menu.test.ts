/*
 * Checks which entries the More menu offers to different characters, and which name stands above
 * the sheet. The menu is compared as a full set of ids, so an entry too many fails as surely as
 * one that is missing.
 */
import { expect, it } from 'vitest';
import { genMenuOpt } from '../../../src/rules/play/menu';
import { titleOf } from '../../../src/rules/sheet/title';
import { character, type More } from '../character';

const SPELLS = 1;
const LEVEL_UP = 7;
const COMPANION = 8;
const EIDOLON = 14;
const always = [2, 3, 4, 5, 6, 11, 12, 13, 15];

it.each([
  ['a barbarian', 'human barbarian 1', {}, []],
  ['one with experience for a level', 'human barbarian 1', { with: { px: 2000 } }, [LEVEL_UP]],
  ['one above what its experience allows', 'human barbarian 3', {}, [LEVEL_UP]],
  ['a sorcerer, who prepares nothing', 'human sorcerer 1', {}, []],
  ['a druid', 'human druid 1', {}, [SPELLS]],
  ['a druid with an animal', 'human druid 1', { owns: [3241] }, [SPELLS, COMPANION]],
  ['a summoner', 'human barbarian 1', { owns: [48] }, [EIDOLON]],
] as [string, string, More, number[]][])('the More menu of %s', (_, who, more, special) => {
  const ids = genMenuOpt(character(who, more)).map(({ id }) => id);
  // Both sides are sorted by number, so the order of the menu itself is not tested. Without the
  // comparer 11 would sort before 2.
  expect(ids.toSorted((a, b) => a - b)).toEqual([...always, ...special].toSorted((a, b) => a - b));
});

it.each([
  ['without the mutagen', [5981], [], 'Jekyll'],
  ['as the other self', [5981], [4940], 'Hyde'],
  ['with another mutagen', [], [4940], 'Jekyll'],
] as [string, number[], number[], string][])('the name above the sheet %s', (_, owns, on, name) => {
  // This name is shown only when power 5981 is owned and 4940 is switched on; either one alone
  // leaves "Jekyll".
  const option_baz = '__forme_mutee:CE_Hyde__';
  expect(titleOf(character('human barbarian 1', { owns, on, with: { nom: 'Jekyll', option_baz } }))).toBe(name);
});
