/*
 * Checks that a table refuses a second row for a power and that the ids in the tables can be
 * listed.
 */
import { expect, it } from 'vitest';
import '../../../src/rules';
import { bonus, ruledFields } from '../../../src/rules/tables/bonuses';
import { idTables } from '../../../src/rules/tables/id-table';

const TOTAL_DEFENSE = 1352;

it('refuses a second row for a power, and says where', () => {
  expect(() => bonus('CA_esq', { [TOTAL_DEFENSE]: 1 })).toThrow('Two rows for power 1352 in bonus CA_esq');
  // The refused call must leave the field listed once.
  expect(ruledFields(TOTAL_DEFENSE).filter((field) => field === 'CA_esq')).toHaveLength(1);
});

it('lists the ids of every kind of table', () => {
  // An unknown name gives an empty list, so a misspelt one fails below.
  const idsOf = (name: string) => idTables.find((table) => table.name === name)?.ids() ?? [];
  expect(idsOf('bonus CA_esq')).toContain(TOTAL_DEFENSE);
  for (const name of ['variables', 'information', 'spell notes', 'situational txtJS']) {
    expect(idsOf(name), name).not.toEqual([]);
  }
});
