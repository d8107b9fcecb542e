/** A store whose records outlive the page: one table, one column a field, the id first. */

import type { Change, Column, Database, Row, Table, Value } from './database/database';
import type { FieldInfo } from './record';
import { Store } from './store';

interface PersistedType<T> {
  readonly fields: readonly FieldInfo[];
  from(values: Record<string, unknown>): T;
}

const columnTypes = { string: 'TEXT', int: 'INTEGER', float: 'REAL', bool: 'NUMERIC', any: 'TEXT' } as const;

export interface Pending {
  change: Change;
  /** Remembers the change as stored, once it has been written. */
  written: () => void;
}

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

  /** What differs from the table now; undefined when nothing does. */
  pending(): Pending | undefined {
    const changed = this.records.filter((record) => this.differs(record));
    const remove = [...this.stored.keys()].filter((id) => !this.has(id));
    if (changed.length === 0 && remove.length === 0) return undefined;
    const values = changed.map((record) => [record.id, this.valuesOf(record)] as const);
    const written = () => {
      for (const [id, now] of values) this.stored.set(id, now);
      for (const id of remove) this.stored.delete(id);
    };
    return { change: { table: this.table, put: values.map(([id, now]) => this.row(id, now)), remove }, written };
  }

  private differs(record: T): boolean {
    const before = this.stored.get(record.id);
    const fields = record as unknown as Record<string, Value | undefined>;
    return !before || this.columns.some((column, place) => !Object.is(fields[column] ?? '', before[place]));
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
