/*
 * Reads, saves and rebuilds tables through one SQLite connection, without awaiting. Reading,
 * creating and rebuilding ask the database itself which columns a table has now, so no table
 * layout is remembered between calls. Saves and rebuilds run in a transaction, which an error
 * thrown inside rolls back. Rowids carry the order in which rows were first written, so updates
 * and copies have to preserve that order.
 */
import type { Database as Connection } from '@sqlite.org/sqlite-wasm';
import { type Column, DatabaseError, deletedError, type Table } from './database';
import type { StoredChange } from './rows';

/** A row is the JSON text of its values: to fetch and hand over one text is much faster than hundreds of values. */
export interface StoredRows {
  readonly columns: string[];
  readonly rows: string[];
}

/** The tables of one SQL database. Names come from the table forms only, values are always bound. */
export class SqlTables {
  constructor(private readonly connection: Connection) {}

  read(table: Table): StoredRows {
    const stored = this.columnsOf(table).map(({ name }) => name);
    if (stored.length === 0) return { columns: [], rows: [] };
    // The result can have fewer columns than the form: values must be matched with the returned
    // `columns`, not with the form's.
    const columns = table.columns.map(({ name }) => name).filter((name) => stored.includes(name));
    const rows = this.connection.selectValues(
      `SELECT json_array(${columns.map(quoted)}) FROM ${quoted(table.name)} ORDER BY rowid`,
    );
    return { columns, rows: rows as string[] };
  }

  save(changes: readonly StoredChange[], hasRows: boolean): void {
    this.connection.transaction(() => {
      // Has to come before `create`, which would itself make the schema non-empty and hide the
      // loss.
      if (hasRows && this.connection.selectValue('SELECT count(*) FROM sqlite_schema') === 0) throw deletedError();
      for (const { table, put, remove } of changes) {
        this.create(table);
        const id = quoted(table.columns[0].name);
        // Removal comes first: an id that is both removed and put ends up stored, as a new row.
        this.runForEach(
          `DELETE FROM ${quoted(table.name)} WHERE ${id} = ?`,
          remove.map((removed) => [removed]),
        );
        const names = table.columns.map(({ name }) => quoted(name));
        // An update in place keeps the rowid, and with it the row's place; replacing the row would
        // give it a new one. Lists in the text join with commas, so two columns give VALUES (?,?).
        this.runForEach(
          `INSERT INTO ${quoted(table.name)} (${names}) VALUES (${names.map(() => '?')})
           ON CONFLICT (${id}) DO UPDATE SET ${names.map((name) => `${name} = excluded.${name}`)}`,
          put,
        );
      }
    });
  }

  rebuild(table: Table): void {
    const stored = this.columnsOf(table);
    if (stored.length === 0 || sameColumns(stored, table.columns)) return;
    this.connection.transaction(() => {
      const copy = { ...table, name: `${table.name} rebuilt` };
      // Only columns on both sides are copied. One that is new in the form stays NULL in old rows,
      // which marks it as not yet written.
      const kept = table.columns.filter(({ name }) => stored.some((column) => column.name === name));
      const names = kept.map(({ name }) => quoted(name));
      this.create(copy);
      this.connection.exec(
        `INSERT INTO ${quoted(copy.name)} (${names}) SELECT ${names} FROM ${quoted(table.name)} ORDER BY rowid`,
      );
      // Compared while the old table still exists: the error undoes the copy and leaves the stored
      // rows as they were.
      if (this.count(copy) !== this.count(table)) {
        throw new DatabaseError('failed', `Not every row of ${table.name} could be copied.`);
      }
      this.connection.exec(`DROP TABLE ${quoted(table.name)}`);
      this.connection.exec(`ALTER TABLE ${quoted(copy.name)} RENAME TO ${quoted(table.name)}`);
    });
  }

  private create(table: Table): void {
    if (this.columnsOf(table).length > 0) return;
    // SQLite lets a text primary key be NULL unless NOT NULL is stated.
    const [id, ...others] = table.columns.map(({ name, type }) => `${quoted(name)} ${type}`);
    this.connection.exec(`CREATE TABLE ${quoted(table.name)} (${[`${id} PRIMARY KEY NOT NULL`, ...others]})`);
  }

  /** None when there is no such table yet: the first save makes it. */
  private columnsOf({ name }: Table): Column[] {
    return this.connection.selectObjects('SELECT name, type FROM pragma_table_info(?)', name) as never;
  }

  private count(table: Table): unknown {
    return this.connection.selectValue(`SELECT count(*) FROM ${quoted(table.name)}`);
  }

  /**
   * One prepared statement serves all rows. Values are bound by position, so each row needs them
   * in the order of the question marks. The statement is finalized even when a row fails.
   */
  private runForEach(sql: string, rows: StoredChange['put']): void {
    if (rows.length === 0) return;
    const statement = this.connection.prepare(sql);
    try {
      for (const row of rows) statement.bind(row as never).stepReset();
    } finally {
      statement.finalize();
    }
  }
}

/**
 * Identifiers cannot be bound, so they are quoted, with inner quotes doubled: a"b becomes "a""b".
 */
function quoted(name: string): string {
  return `"${name.replaceAll('"', '""')}"`;
}

/**
 * Order and type count too: the same columns in another order lead to a rebuild.
 */
function sameColumns(stored: readonly Column[], wanted: readonly Column[]): boolean {
  return (
    stored.length === wanted.length &&
    wanted.every(({ name, type }, i) => stored[i].name === name && stored[i].type === type)
  );
}
