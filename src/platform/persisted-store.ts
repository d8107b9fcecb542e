/** A store whose records outlive the page: one table, one column a field, the id first. */

import type { Change, Column, Database, Row, Table, Value } from './database/database';
import type { FieldInfo } from './record';
import { Store } from './store';

interface PersistedType<T> {
  readonly fields: readonly FieldInfo[];
  from(values: Record<string, unknown>): T;
}

const columnTypes = { string: 'TEXT', int: 'INTEGER', float: 'REAL', bool: 'NUMERIC', any: 'TEXT' } as const;

export class PersistedStore<T extends { id: string }> extends Store<T> {
  readonly table: Table;
  private readonly columns: readonly string[];
  /** The values of each record as they stand in the table. */
  private stored = new Map<string, readonly Value[]>();

  constructor(
    private readonly type: PersistedType<T>,
    tableName: string,
  ) {
    super();
    const fields = type.fields.filter((field) => field.name !== 'id' && field.kind !== 'derived');
    this.columns = fields.map((field) => field.name);
    const columns: Column[] = fields.map((field) => ({ name: field.name, type: columnTypes[field.type] }));
    this.table = { name: tableName, columns: [{ name: 'id', type: 'TEXT' }, ...columns] };
  }

  async load(database: Database): Promise<void> {
    const rows = await database.read(this.table);
    const records = rows.map((row) => this.type.from(row));
    this.replace(records);
    this.stored = new Map(records.map((record) => [record.id, this.valuesOf(record)]));
  }

  /** What differs from the table, and a step that remembers it as stored once it has been written. */
  pending(): { change: Change; written: () => void } | undefined {
    const values = new Map(this.records.map((record) => [record.id, this.valuesOf(record)]));
    const put = [...values]
      .filter(([id, now]) => differs(this.stored.get(id), now))
      .map(([id, now]) => this.row(id, now));
    const remove = [...this.stored.keys()].filter((id) => !values.has(id));
    if (put.length === 0 && remove.length === 0) return undefined;
    const written = () => {
      this.stored = values;
    };
    return { change: { table: this.table, put, remove }, written };
  }

  private valuesOf(record: T): readonly Value[] {
    const fields = record as unknown as Record<string, Value | undefined>;
    return this.columns.map((column) => fields[column] ?? '');
  }

  private row(id: string, values: readonly Value[]): Row {
    const row: Record<string, Value> = { id };
    this.columns.forEach((column, place) => {
      row[column] = values[place];
    });
    return row;
  }
}

function differs(before: readonly Value[] | undefined, now: readonly Value[]): boolean {
  return !before || before.some((value, place) => value !== now[place]);
}

/** Writes what changed in the stores, all of it or nothing. */
export async function saveStores(
  database: Database,
  stores: readonly Pick<PersistedStore<{ id: string }>, 'pending'>[],
): Promise<void> {
  const pending = stores.map((store) => store.pending()).filter((change) => change !== undefined);
  if (pending.length === 0) return;
  await database.save(pending.map(({ change }) => change));
  for (const { written } of pending) written();
}
