/** A store whose records outlive the page: one table, one column a field, the id first. */

import type { Change, Column, Database, Row, Table, Value } from './database/database';
import { type FieldInfo, readerOf, recognise } from './record';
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

interface Stored {
  values: readonly unknown[];
  /** Whether a record is the one that was stored, unchanged since. */
  isSame: (record: object) => boolean;
}

export class PersistedStore<T extends { id: string }> extends Store<T> {
  readonly table: Table;
  private readonly columns: readonly string[];
  private readonly valuesOf: (record: T) => readonly unknown[];
  /** Each record as it stands in the table. */
  private stored = new Map<string, Stored>();

  /** @param atStart what each start finds in these fields, whatever was stored: their change alone asks for no save */
  constructor(
    private readonly type: PersistedType<T>,
    tableName: string,
    private readonly atStart: Partial<T> = {},
  ) {
    super();
    const fields = type.fields.filter((field) => field.name !== 'id' && field.kind !== 'derived');
    this.columns = fields.map((field) => field.name);
    this.valuesOf = readerOf(fields);
    const columns: Column[] = fields.map((field) => ({ name: field.name, type: columnTypes[field.type] }));
    this.table = { name: tableName, columns: [{ name: 'id', type: 'TEXT' }, ...columns] };
  }

  async load(database: Database): Promise<void> {
    const rows = await database.read(this.table);
    const records = rows.map((row) => Object.assign(this.type.from(row), this.atStart));
    this.replace(records);
    this.stored = new Map(records.map((record) => [record.id, this.asStored(record)]));
  }

  get hasRows(): boolean {
    return this.stored.size > 0;
  }

  /** The table is gone: the next save writes every record. */
  forgetRows(): void {
    this.stored.clear();
  }

  private asStored(record: T): Stored {
    return { values: this.valuesOf(record), isSame: recognise(record) };
  }

  /** What differs from the table now; undefined when nothing does. */
  pending(): Pending | undefined {
    const changed = this.records.filter((record) => this.differs(record));
    const remove = [...this.stored.keys()].filter((id) => !this.has(id));
    if (changed.length === 0 && remove.length === 0) return undefined;
    const put = changed.map((record) => [record.id, this.asStored(record)] as const);
    const written = () => {
      for (const [id, now] of put) this.stored.set(id, now);
      for (const id of remove) this.stored.delete(id);
    };
    return { change: { table: this.table, put: put.map(([id, { values }]) => this.row(id, values)), remove }, written };
  }

  /** All that a record holds, as a text that is the same when it is loaded again. */
  contentsOf(record: T): string {
    const values = this.valuesOf(record).map((value, place) =>
      this.columns[place] in this.atStart ? '' : `${value ?? ''}`,
    );
    return JSON.stringify([record.id, ...values]);
  }

  /** Whether the next save would write it. */
  differs(record: T): boolean {
    const before = this.stored.get(record.id);
    if (!before) return true;
    if (before.isSame(record)) return false;
    const now = this.valuesOf(record);
    return now.some(
      (value, place) => !Object.is(value ?? '', before.values[place] ?? '') && !(this.columns[place] in this.atStart),
    );
  }

  private row(id: string, values: readonly unknown[]): Row {
    const row: Record<string, Value> = { id };
    this.columns.forEach((column, place) => {
      row[column] = (values[place] ?? '') as Value;
    });
    return row;
  }
}
