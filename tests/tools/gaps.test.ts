/*
 * Checks the tools that compare the ids named in tables, records and code with the records that
 * exist. findGaps goes through the project's own data, readSource lists what a piece of source
 * mentions, and wrongNames compares the comment beside an id with the name of its record. The
 * sources here are short strings, but their ids are looked up in the real stores, so a changed
 * record can change what is expected.
 */
import { expect, it, onTestFinished } from 'vitest';
import { Pouvoirs } from '../../src/store/powers';
import { findGaps } from '../../tools/gaps.ts';
import { readSource } from '../../tools/named-ids/in-source.ts';
import { hasRecord } from '../../tools/named-ids/mention.ts';
import { wrongNames } from '../../tools/named-ids/names.ts';

it('every id that is named has its record, or is marked as untold where it is named', () => {
  // Other tests leave rows for ids above 99,000 in the tables.
  expect(findGaps().gaps.filter((gap) => !/the table .*: (99\d{3}|\d{6})/.test(gap))).toEqual([]);
});

it('a power is missed by every table, record and code that names it', () => {
  // Wild Speech, Hypnotic Pattern, Ball Lightning of a ring, Terrain Dominance [Desert]
  const gone = [7863, 2856, 4385, 5867].flatMap((id) => Pouvoirs.getById(id) ?? []);
  const shipped = Pouvoirs.records;
  Pouvoirs.remove(...gone);
  // Registered before the checks, so the powers come back for later tests even when an expectation
  // fails.
  onTestFinished(() => Pouvoirs.replace(shipped));
  const gaps = findGaps().gaps.join('\n');
  expect(gaps).toMatch(/the table "bonus pou_mag\w*" names .*7863/);
  expect(gaps).toMatch(/domain \d+ Heavens names .*2856/);
  expect(gaps).toMatch(/Shooting Stars names .*4385/);
  expect(gaps).toMatch(/favoured-terrains.ts:\d+ names .*5867/);
});

/**
 * Boils a source down to the mentions that have neither a record nor a mark as untold; an empty
 * list means nothing to report.
 */
const unmarked = (source: string) =>
  readSource('attacks.ts', source)
    .mentions.filter((mention) => !hasRecord(mention) && !mention.isUntold)
    .map(({ kind, id }) => `${kind} ${id}`);

// The kind follows from the use: 717 is a power because c.has asks for it, while 99001 is an item
// in a list called things. Digits parted by an underscore, as in 99_001, count as an amount.
it.each([
  ['a constant', 'const GONE = 99001;', ['power 99001']],
  ['a constant that a rule asks for', 'const GONE = 717;\nc.has(GONE);', ['power 717']],
  ['a list of items', 'const things = [3362, 3371, 99001, 4235, 3939];', ['item 99001']],
  ['a list of creatures', 'const wildCreatures = [102, 533];', ['creature 533']],
  ['the key of a row', 'rows({ 1372: 1, 99001: 2 });', ['power 99001']],
  ['a range', 'range(99001, 99002);', ['power 99001', 'power 99002']],
  ['a code', "give('1j_2489d16,99001n7,');", ['power 99001']],
  ['a run', 'c.has(99000 + kind); // Run: 99001-99002', ['power 99001', 'power 99002']],
  ['nothing in an amount', 'const price = 99_001;', []],
  ['nothing that is marked', 'const GONE = 99001; // Untold: 99001', []],
])('the code is read: %s', (_, source, found) => expect(unmarked(source)).toEqual(found));

it('a run must say where it ends', () => {
  // The ids behind 7050 + terrain cannot be told from the sum alone, so without a comment giving
  // the run, its file and line are kept as open.
  expect(readSource('rule.ts', 'c.has(7050 + terrain);').openRuns).toEqual(['rule.ts:1']);
});

// Power 1372 is Dodge, so another name beside it is a fault. What follows a comma or colon is a
// note and is not compared.
it.each([
  ['behind it', 'bonus({ 1372: 1 }); // Stubborn Fury', ['1372 "Stubborn Fury"']],
  ['above it', 'bonus({\n  // Stubborn Fury\n  1372: () => {\n  },\n});', ['1372 "Stubborn Fury"']],
  ['behind an id of a list', 'each([\n  1372, // Dodge\n  3, // Dodge\n], 1);', ['3 "Dodge"']],
  ['with a note', 'bonus({\n  1372: 1, // Dodge, of fighters\n  4718: 1, // Wolf: a keen nose\n});', []],
])('a name is told that is not that of the record: %s', (_, source, found) => {
  // A message worded in another way gives undefined here, which fails the comparison instead of
  // being passed over.
  expect(wrongNames('rule.ts', source).map((fault) => /names (\d+ ".*?")/.exec(fault)?.[1])).toEqual(found);
});

it('a row without a name is told', () => {
  expect(wrongNames('rule.ts', 'bonus({ 1372: 1 });')).toEqual(['rule.ts:1 does not name 1372']);
});
