/** The tables in which records outlive the page. Two databases keep to this: one on disk and one in memory. */

export interface Column {
  readonly name: string;
  readonly type: 'TEXT' | 'INTEGER' | 'REAL' | 'NUMERIC';
}

/** The first column is the id: text, and different in every row. */
export interface Table {
  readonly name: string;
  readonly columns: readonly Column[];
}

/** true and false are stored as 1 and 0 and read back as these. */
export type Value = string | number | boolean;

/**
 * A row to write may leave columns out: they are stored as the empty text. A row that was read lacks the columns
 * that the stored table did not have when the row was written.
 */
export type Row = Readonly<Record<string, Value>>;

export interface Change {
  readonly table: Table;
  /** New rows, and new contents of the rows whose id is stored already; these keep their place. */
  readonly put?: readonly Row[];
  /** Ids of rows that go; an id that is not stored is passed over. */
  readonly remove?: readonly string[];
}

/**
 * Requests are worked off in the order in which they are made, each in a transaction of its own. A request that fails
 * leaves the tables as they were, rejects with a DatabaseError and can be made again.
 */
export interface Database {
  /** Every row, in the order in which the rows were first written; none when there is no such table yet. */
  read(table: Table): Promise<Row[]>;
  /**
   * All the changes or, after a failure, none of them. Who has rows stored says so: if all tables are gone by then, the
   * save fails as deleted, for the changes alone would not bring those rows back.
   */
  save(changes: readonly Change[], hasRows?: boolean): Promise<void>;
  /**
   * When the page is left, after all who listen for that by now, these changes are saved before anything that still
   * waits. Nobody learns whether that worked. A database that ends with its page lacks this.
   */
  saveWhenLeft?(lastChanges: () => readonly Change[], hasRows: () => boolean): void;
  /** Gives the stored table the columns of this form. Rows stay; columns that the form does not know go. */
  rebuild(table: Table): Promise<void>;
}

/**
 * second-tab: the app is open in another tab, which holds the database.
 * unavailable: this browser keeps nothing for the page (a private window, an old browser, a page without HTTPS).
 * full: there is no room left on the device.
 * deleted: the browser has deleted all that was stored.
 * failed: anything else; the message tells.
 */
export type DatabaseErrorKind = 'second-tab' | 'unavailable' | 'full' | 'deleted' | 'failed';

export class DatabaseError extends Error {
  override name = 'DatabaseError';

  constructor(
    readonly kind: DatabaseErrorKind,
    message: string,
  ) {
    super(message);
  }
}

export const deletedError = () => new DatabaseError('deleted', 'The browser has deleted the stored records.');
