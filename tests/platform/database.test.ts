/*
 * Runs the same tests against the database in memory and the one on SQLite, so that both keep one
 * contract. That contract covers how values come back, the order of rows, saves that succeed or
 * fail as a whole, changes of a table's form, and the order of answers. The SQL variant passes its
 * requests straight to the tables in this process. Each test gets a new, empty database.
 */
import openSqlite from '@sqlite.org/sqlite-wasm';
import { beforeEach, describe, expect, it } from 'vitest';
import type { Database, Table } from '../../src/platform/database/database';
import { openMemoryDatabase } from '../../src/platform/database/memory';
import { answer, databaseAt } from '../../src/platform/database/requests';
import { SqlTables } from '../../src/platform/database/sql-tables';

const sqlite = await openSqlite();

function openSqlDatabase(): Database {
  const tables = new SqlTables(new sqlite.oo1.DB(':memory:'));
  return databaseAt(async (request) => answer(tables, request));
}

/**
 * The space and the quotes in the name only work if names are quoted in SQL. The columns cover
 * each type in use, since each converts values in its own way.
 */
const heroes: Table = {
  name: 'Heroes "2"',
  columns: [
    { name: 'id', type: 'TEXT' },
    { name: 'name', type: 'TEXT' },
    { name: 'level', type: 'INTEGER' },
    { name: 'load', type: 'REAL' },
    { name: 'alive', type: 'NUMERIC' },
  ],
};
const notes: Table = {
  name: 'Notes',
  columns: [
    { name: 'id', type: 'TEXT' },
    { name: 'text', type: 'TEXT' },
  ],
};

describe.each([
  ['in memory', openMemoryDatabase],
  ['in SQL', openSqlDatabase],
])('a database %s', (_, open) => {
  let database: Database;
  const ids = async (table: Table) => (await database.read(table)).map((row) => row.id);

  beforeEach(() => {
    database = open();
  });

  it('reads values back as they were written', async () => {
    // The text holds both kinds of quotes, a backslash, a line break, an emoji and a piece of SQL,
    // all of which must stay text. 0.1 + 0.2 is not exactly 0.3 and shows any loss of digits.
    const row = { id: 'a', name: `L'Épée "\\ \n€ 😀'); DROP TABLE Notes`, level: -3, load: 0.1 + 0.2, alive: true };
    await database.save([{ table: heroes, put: [row, { id: '12', name: '007' }] }]);
    // true comes back as 1, "007" stays text, and columns left out of a saved row come back as
    // empty text.
    expect(await database.read(heroes)).toEqual([
      { ...row, alive: 1 },
      { id: '12', name: '007', level: '', load: '', alive: '' },
    ]);
  });

  it('writes a row once for each id, at the place where it first stood', async () => {
    await database.save([{ table: notes, put: ['a', 'b', 'c'].map((id) => ({ id, text: 'old' })) }]);
    // "a" is replaced but keeps its first place, "d" goes to the end, and removing an id that does
    // not exist is no error.
    await database.save([{ table: notes, put: [{ id: 'd' }, { id: 'a', text: 'new' }], remove: ['b', 'unknown'] }]);
    expect(await ids(notes)).toEqual(['a', 'c', 'd']);
    expect((await database.read(notes))[0].text).toBe('new');
  });

  it('undoes every table of a save that fails, and works on', async () => {
    await database.save([{ table: heroes, put: [{ id: 'a' }] }]);
    // The stored table does not have this column, so the second part of the save below fails after
    // the first has already changed the heroes.
    const grown = { ...notes, columns: [...notes.columns, { name: 'colour', type: 'TEXT' as const }] };
    await database.save([{ table: notes, put: [] }]);
    const failing = database.save([
      { table: heroes, put: [{ id: 'b' }], remove: ['a'] },
      { table: grown, put: [{ id: 'n' }] },
    ]);
    // Asked for before the failure is known, this save must still go through. The heroes end as a
    // and c: b was undone, and the removal of a as well.
    const next = database.save([{ table: heroes, put: [{ id: 'c' }] }]);
    await expect(failing).rejects.toThrow('colour');
    await next;
    expect(await ids(heroes)).toEqual(['a', 'c']);
    await expect(database.save([{ table: heroes, put: [{ id: '' }] }])).rejects.toThrow('no id');
  });

  it('refuses the change of one who has rows stored where no table is left', async () => {
    const change = { table: notes, put: [{ id: 'a', text: 'changed' }] };
    await expect(database.save([change], true)).rejects.toMatchObject({ kind: 'deleted' });
    expect(await ids(notes)).toEqual([]);
    await database.save([{ table: heroes, put: [{ id: 'a' }] }]);
    // The same change is accepted now, although its own table is still empty: a row in any table
    // is enough.
    await database.save([change], true);
    expect(await ids(notes)).toEqual(['a']);
  });

  it('gives a stored table the columns of a new form and keeps its rows', async () => {
    await database.save([{ table: notes, put: [{ id: 'b', text: 'kept' }, { id: 'a' }] }]);
    const form: Table = {
      name: 'Notes',
      columns: [notes.columns[0], { name: 'colour', type: 'TEXT' }, { name: 'text', type: 'TEXT' }],
    };
    // Before the rebuild the new column is simply absent from the rows, and reading with the new
    // form is no error.
    expect(await database.read(form)).toEqual([
      { id: 'b', text: 'kept' },
      { id: 'a', text: '' },
    ]);
    await database.rebuild(form);
    await database.save([{ table: form, put: [{ id: 'a', colour: 'red', text: 'new' }] }]);
    // The older row has no colour at all, not even empty text, because it was not saved again
    // since the column was added.
    expect(await database.read(form)).toEqual([
      { id: 'b', text: 'kept' },
      { id: 'a', colour: 'red', text: 'new' },
    ]);
    // Leaving a column out of the form deletes its values: the read below still asks for the text
    // and gets none.
    await database.rebuild({ name: 'Notes', columns: form.columns.slice(0, 2) });
    expect(await database.read(form)).toEqual([{ id: 'b' }, { id: 'a', colour: 'red' }]);
  });

  it('answers in the order in which it was asked, and takes rows as they were at that moment', async () => {
    const answered: string[] = [];
    const row = { id: 'a', text: 'first' };
    const saved = database.save([{ table: notes, put: [row] }]).then(() => answered.push('save'));
    // Changed while the save is still under way. The read must give "first", so the rows have to
    // be taken over at the moment of the call.
    row.text = 'later';
    const read = database.read(notes).then((rows) => answered.push(`read ${rows[0].text}`));
    const rebuilt = database.rebuild(notes).then(() => answered.push('rebuild'));
    // Listed in reverse, to show that the order of the answers comes from the calls and not from
    // the waiting.
    await Promise.all([rebuilt, read, saved]);
    expect(answered).toEqual(['save', 'read first', 'rebuild']);
  });
});
