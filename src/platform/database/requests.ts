/*
 * Carries database calls over to where the tables are: `databaseAt` turns them into plain requests
 * on one side, and `answer` runs these against the SQL tables on the other. Rows go out as lists
 * of values and come back as JSON texts beside one list of columns.
 */
import type { Change, Database, Table } from './database';
import { rowOf, type StoredChange, storedChange } from './rows';
import type { SqlTables, StoredRows } from './sql-tables';

/** What the page asks of the worker that holds the tables. */
export type Request =
  | { readonly type: 'read' | 'rebuild'; readonly table: Table }
  | { readonly type: 'save'; readonly changes: readonly StoredChange[]; readonly hasRows: boolean };

export function saving(changes: readonly Change[], hasRows: boolean): Request {
  return { type: 'save', changes: changes.map(storedChange), hasRows };
}

/**
 * Works without awaiting, so that the worker can make a last save and close itself in the same
 * task.
 */
export function answer(tables: SqlTables, request: Request): StoredRows | undefined {
  switch (request.type) {
    case 'read':
      return tables.read(request.table);
    case 'rebuild':
      tables.rebuild(request.table);
      return undefined;
    case 'save':
      tables.save(request.changes, request.hasRows);
      return undefined;
  }
}

/** A database whose requests are answered elsewhere. */
export function databaseAt(ask: (request: Request) => Promise<unknown>): Database {
  return {
    read: async (table) => {
      const { columns, rows } = (await ask({ type: 'read', table })) as StoredRows;
      // With columns id and n, the text ["a",1] becomes a row with id a and n 1.
      return rows.map((row) => rowOf(columns, JSON.parse(row)));
    },
    save: async (changes, hasRows = false) => {
      await ask(saving(changes, hasRows));
    },
    rebuild: async (table) => {
      await ask({ type: 'rebuild', table });
    },
  };
}
