/*
 * Keeps tables as maps in the page's memory and answers reads, saves and rebuilds through one
 * queue. A request starts once the one before it has settled, then does its work without a pause.
 * Stored maps are not changed in place: a save builds new ones and swaps them into `tables`, so
 * going back after a failure takes one assignment.
 */
import { type Database, DatabaseError, deletedError, type Table, type Value } from './database';
import { rowOf, type StoredChange, storedChange } from './rows';

interface StoredTable {
  readonly columns: readonly string[];
  readonly rows: ReadonlyMap<Value, readonly (Value | null)[]>;
}

/** The same as the database on disk, for tests and for browsers that keep nothing: all is gone with the page. */
export function openMemoryDatabase(): Database {
  let tables: ReadonlyMap<string, StoredTable> = new Map();
  let lastRequest: Promise<unknown> = Promise.resolve();

  /** Each answer arrives in a task of its own, so that what follows on it ends before the next one arrives. */
  function request<T>(work: () => T): Promise<T> {
    const answer = lastRequest.then(() => new Promise((next) => setTimeout(next))).then(work);
    // The queue goes on from a promise that cannot reject; otherwise one failed request would fail
    // those after it. The caller still gets the failure through `answer`.
    lastRequest = answer.catch(() => undefined);
    return answer;
  }

  function stored(table: Table): StoredTable {
    return tables.get(table.name) ?? { columns: namesOf(table), rows: new Map() };
  }

  return {
    read: (table) =>
      request(() => {
        const { columns, rows } = inForm(table, stored(table));
        return [...rows.values()].map((values) => rowOf(columns, values));
      }),
    save: async (changes, hasRows = false) => {
      // Converted before queueing, so what the caller changes in its rows later does not reach the
      // tables.
      const storedChanges = changes.map(storedChange);
      return request(() => {
        if (hasRows && tables.size === 0) throw deletedError();
        const before = tables;
        try {
          for (const change of storedChanges) {
            tables = new Map(tables).set(change.table.name, changed(stored(change.table), change));
          }
        } catch (error) {
          tables = before;
          throw error;
        }
      });
    },
    rebuild: (table) =>
      request(() => {
        tables = new Map(tables).set(table.name, inForm(table, stored(table)));
      }),
  };
}

function namesOf(table: Table): string[] {
  return table.columns.map(({ name }) => name);
}

function changed({ columns, rows }: StoredTable, { table, put, remove }: StoredChange): StoredTable {
  const names = namesOf(table);
  const missing = names.find((name) => !columns.includes(name));
  if (missing) throw new DatabaseError('failed', `Table ${table.name} has no column ${missing}.`);
  const changedRows = new Map(rows);
  for (const id of remove) changedRows.delete(id);
  for (const values of put) {
    // An id that the map holds already keeps its place. Values go in stored order: with stored
    // columns id, a, b and a form of id, b, the row x, 5 becomes x, null, 5.
    changedRows.set(
      values[0],
      columns.map((name) => values[names.indexOf(name)] ?? null),
    );
  }
  return { columns, rows: changedRows };
}

function inForm(table: Table, { columns, rows }: StoredTable): StoredTable {
  // A column that the stored table lacks gets place -1, where no value is found: it becomes null,
  // and `rowOf` leaves it out.
  const places = namesOf(table).map((name) => columns.indexOf(name));
  const moved = [...rows].map(([id, values]) => [id, places.map((place) => values[place] ?? null)] as const);
  return { columns: namesOf(table), rows: new Map(moved) };
}
