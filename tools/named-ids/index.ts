/** Every id that a table of rules, a record or the code names. */

import { archetypeIds } from '../../src/model/ids/archetypes';
import { armourIds } from '../../src/model/ids/armours';
import { classIds } from '../../src/model/ids/classes';
import { creatureIds, giants } from '../../src/model/ids/creatures';
import { domainIds } from '../../src/model/ids/domains';
import { itemIds } from '../../src/model/ids/items';
import { powerIds } from '../../src/model/ids/powers';
import { raceIds } from '../../src/model/ids/races';
import { weaponIds } from '../../src/model/ids/weapons';
import '../../src/rules';
import { idTables } from '../../src/rules/tables/id-table';
import { sourcesIn } from '../sources';
import { namedInRecords } from './in-records';
import { readSource } from './in-source';
import { hasRecord, type Kind, type Mention } from './mention';
import { wrongNames } from './names';

/** The code that names ids, and the data that is no catalogue. */
const sources = sourcesIn(
  /^(rules|text|controller|model\/tables)\/|^data\/(bard-performances|dragons|favoured-enemies)\.ts/,
);

/**
 * Only in these tables are the comments beside ids held against the records; the other sources are
 * just read for ids.
 */
const tablesOfRules = /^src\/rules\/(bonuses|variables|information|situational)\//;

/**
 * Pairs and not an object keyed by kind, because creatures have two sets of ids.
 */
const sharedNames: readonly (readonly [Kind, ids: object])[] = [
  ['power', powerIds],
  ['item', itemIds],
  ['creature', creatureIds],
  ['creature', giants],
  ['archetype', archetypeIds],
  ['armour', armourIds],
  ['class', classIds],
  ['domain', domainIds],
  ['race', raceIds],
  ['weapon', weaponIds],
];

export interface NamedIds {
  /** Without a record, and not marked. */
  missing: Mention[];
  /** Without a record, since nothing tells what they are. */
  untold: Mention[];
  /** Marks and names that are wrong or lacking. */
  faults: string[];
}

/**
 * Gathers the mentions of all origins first and looks for records afterwards, so that one filter
 * serves them all.
 */
export function namedIds(): NamedIds {
  const files = sources.map(([path, source]) => readSource(path, source));
  // The marks of all files together. A mention in a file heeds only the marks of that file, but a
  // table of rules is no file here, so a mark in any file covers its ids.
  const marked = new Set(files.flatMap(({ untold }) => untold));
  const inTables = idTables.flatMap(({ name, ids }) =>
    ids().map((id): Mention => ({ kind: 'power', id, place: `the table "${name}"`, isUntold: marked.has(id) })),
  );
  // These mentions carry no mark, so an id without a record here is always missing, never untold.
  // The same holds for those from namedInRecords.
  const shared = sharedNames.flatMap(([kind, ids]) =>
    Object.values(ids).map((id): Mention => ({ kind, id, place: 'src/model/ids' })),
  );
  const all = [...files.flatMap(({ mentions }) => mentions), ...inTables, ...shared, ...namedInRecords()];
  const gaps = all.filter((mention) => !hasRecord(mention));
  // A mark is idle when no gap has its id. Kinds are not compared: an id that has a record as an
  // item but is also named as a power without one keeps its mark in use.
  const idleMarks = [...marked].filter((id) => !gaps.some((gap) => gap.id === id));
  return {
    missing: gaps.filter(({ isUntold }) => !isUntold),
    untold: gaps.filter(({ isUntold }) => isUntold),
    faults: [
      ...idleMarks.map((id) => `${id} is marked as untold, but it has a record or is named no more`),
      ...files
        .flatMap(({ openRuns }) => openRuns)
        .map((place) => `${place} adds to an id without "// Run: first-last"`),
      ...sources.flatMap(([path, source]) => (tablesOfRules.test(path) ? wrongNames(path, source) : [])),
    ],
  };
}
