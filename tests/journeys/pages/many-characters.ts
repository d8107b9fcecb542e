import type { Table } from '../../../src/platform/database/database';

const FIELDS = 888;

/** A table as wide as that of the characters, and rows for it that each hold a picture. */
export function manyCharacters(count: number): { table: Table; rows: Record<string, string>[] } {
  const table: Table = {
    name: 'Characters',
    columns: Array.from({ length: FIELDS }, (_, i) => ({ name: i === 0 ? 'id' : `field${i}`, type: 'TEXT' })),
  };
  const values = Object.fromEntries(table.columns.map(({ name }, i) => [name, i % 4 === 0 ? `value ${i}` : '']));
  const rows = Array.from({ length: count }, (_, i) => ({ ...values, id: `${i}`, field1: `picture${i}`.repeat(8000) }));
  return { table, rows };
}
