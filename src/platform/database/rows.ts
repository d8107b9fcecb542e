import { type Change, DatabaseError, type Row, type Table, type Value } from './database';

/** A change as the tables take it: the values of each row in the order of the table's columns. */
export interface StoredChange {
  readonly table: Table;
  readonly put: readonly (readonly Value[])[];
  readonly remove: readonly string[];
}

export function storedChange({ table, put = [], remove = [] }: Change): StoredChange {
  return { table, put: put.map((row) => storedValues(table, row)), remove: [...remove] };
}

function storedValues(table: Table, row: Row): Value[] {
  const values = table.columns.map(({ name }) => {
    const value = row[name] ?? '';
    return typeof value === 'boolean' ? Number(value) : value;
  });
  if (typeof values[0] !== 'string' || values[0] === '') {
    throw new DatabaseError('failed', `A row of ${table.name} has no id.`);
  }
  return values;
}

/** null stands where the stored table had no such column yet when the row was written. */
export function rowOf(columns: readonly string[], values: readonly (Value | null)[]): Row {
  const row: Record<string, Value> = {};
  for (let i = 0; i < columns.length; i++) {
    const value = values[i];
    if (value !== null) row[columns[i]] = value;
  }
  return row;
}
