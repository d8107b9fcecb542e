/*
 * Checks how changes to records in memory reach the database, including failed writes and a
 * database that has lost its content. Each test gets a fresh in-memory database, loads the stores
 * from it and saves a few records, so it starts with nothing left to write. The tests then watch
 * or replace the database's `save`, and call `loadStores` again to see what was really stored.
 * Errors passed to the callback of `useDatabase` collect in `told`.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { swapVersion } from '../../src/app/versions';
import { AlliesPer } from '../../src/model/allies-per';
import { Note } from '../../src/model/note';
import { ObjetPer } from '../../src/model/objet-per';
import { Perso } from '../../src/model/perso';
import type { Database } from '../../src/platform/database/database';
import { openMemoryDatabase } from '../../src/platform/database/memory';
import { recalculate, recalculateAhead } from '../../src/rules/recalculation/recalculate';
import {
  AlliesPers,
  isSaved,
  loadStores,
  Notes,
  Objets_perso,
  Persos,
  PersosSave,
  sync,
  useDatabase,
} from '../../src/store/persisted';
import { character } from '../rules/character';
import { freshPagesOf, pagesOf } from '../rules/recalculation/pages';

let database: Database;
let told: unknown[];
let lyra: Perso;

beforeEach(async () => {
  database = openMemoryDatabase();
  told = [];
  useDatabase(database, (error) => told.push(error));
  await loadStores();
  lyra = new Perso({ nom: 'Lyra', classe1_niv: 2 });
  Persos.add(lyra, new Perso({ nom: 'Brom' }));
  PersosSave.add(new Perso({ nom: 'Lyra', classe1_niv: 1 }));
  await sync();
});

it('writes only the records that changed, once for all who ask', async () => {
  // The spy still calls the real `save`. The expected list covers all three calls of `sync`, so
  // the first, with nothing changed, may write no record, and the two started together may write
  // Lyra only once.
  const save = vi.spyOn(database, 'save');
  await sync();
  lyra.deg_let = 3;
  expect(isSaved()).toBe(false);
  await Promise.all([sync(), sync()]);
  expect(save.mock.calls.flatMap(([changes]) => changes).map(({ put }) => put?.map(({ id }) => id))).toEqual([
    [lyra.id],
  ]);
  expect(isSaved()).toBe(true);
});

it('loses nothing that changes while a save is on its way', async () => {
  // The real function is kept before the spy takes its place, as the replacement has to call it.
  const { save } = database;
  vi.spyOn(database, 'save').mockImplementationOnce((changes) => {
    // This change comes when the save has already begun. The first `sync` must therefore not count
    // Lyra as saved, and the second has to write the 0.
    lyra.deg_let = 0;
    return save(changes);
  });
  lyra.deg_let = 3;
  await sync();
  expect(isSaved()).toBe(false);
  await sync();
  await loadStores();
  expect(Persos.getById(lyra.id)?.deg_let).toBe(0);
});

it('writes all that a failed save left behind, and tells once why it failed', async () => {
  // Each save is refused until `mockRestore` brings the real one back.
  const full = vi.spyOn(database, 'save').mockRejectedValue(new Error('full'));
  // The swap touches two stores: Lyra goes from level 2 to 1, and her saved version from 1 to 2.
  // Both changes must survive the failures, which gives the levels [1, 2] at the end.
  swapVersion(lyra, PersosSave.records[0]);
  expect([await sync(), await sync(), isSaved(), told.length]).toEqual([false, false, false, 1]);
  Notes.add(new Note({ titre: 'Sandpoint' }));
  // A new change during the same run of failures leads to another attempt but not to another
  // message.
  expect([await sync(), told.length]).toEqual([false, 1]);

  full.mockRestore();
  expect([await sync(), isSaved()]).toEqual([true, true]);
  await loadStores();
  const levels = [Persos, PersosSave].map((store) => store.find('nom', 'Lyra')?.classe1_niv);
  expect([levels, Notes.size]).toEqual([[1, 2], 1]);
});

it('writes all records anew once the browser has deleted them, until that works, and none that was removed', async () => {
  AlliesPers.add(new AlliesPer({ saveId: 1 }));
  Objets_perso.add(new ObjetPer({ objId: 1 }));
  Notes.add(new Note({ titre: 'Sandpoint' }));
  await sync();
  const emptied = openMemoryDatabase();
  const { save } = emptied;
  // The first save goes through, the second is refused, and later ones reach the real function
  // again. The rewriting of all records must thus still be pending after one save has worked.
  vi.spyOn(emptied, 'save').mockImplementationOnce(save).mockRejectedValueOnce(new Error('full'));
  // The stores are not loaded again, so they keep their records while the database behind them is
  // empty, as after a deletion by the browser.
  useDatabase(emptied, (error) => told.push(error));

  // Brom is removed before the records are written anew, and must not return with them.
  Persos.remove(...Persos.where(({ nom }) => nom === 'Brom'));
  expect([await sync(), isSaved(), told]).toEqual([false, false, [new Error('full')]]);
  lyra.deg_let = 3;
  expect([await sync(), isSaved()]).toEqual([true, true]);
  await loadStores();
  expect(Persos.records).toMatchObject([{ nom: 'Lyra', deg_let: 3 }]);
  expect([PersosSave, AlliesPers, Objets_perso, Notes].map(({ size }) => size)).toEqual([1, 1, 1, 1]);
});

const [NATURE_BOND, WOLF, NO_SUCH_ITEM] = [3241, 386, 999_999];
/**
 * The keys in the result of `recalculate` when both the character and the animal companion still
 * need work.
 */
const both = ['', 'compagnon_animal_'];

it.each<[string, Partial<Perso>, string[]]>([
  ['that is up to date needs no more work', {}, []],
  ['that was changed since is left for its opening', { force: 18 }, both],
  ['that wears an unknown item keeps it', { objets_equipes_armure: NO_SUCH_ITEM }, both],
])('working out ahead saves nothing, and a character %s', async (_, changed, workedOutAtOpening) => {
  const druid = character('human druid 9, Wis 18', { owns: [NATURE_BOND], allies: { compagnon_animal: WOLF } });
  // The value is set without a recalculation, so the stored results no longer fit the character
  // when it is loaded again.
  Object.assign(druid, changed);
  await sync();
  await loadStores();
  const [loaded] = Persos.records;

  // Working ahead must leave the record as it was: nothing becomes unsaved, and the changed
  // values, even an unknown armour id, stay.
  recalculateAhead(loaded);
  expect([isSaved(), loaded]).toMatchObject([true, changed]);
  // Has to follow `recalculateAhead`, since it shows what that call left undone: nothing for an
  // up-to-date character, both parts for a changed one.
  expect(Object.keys(recalculate(loaded, { onlyPages: true }))).toEqual(workedOutAtOpening);
  expect(pagesOf(loaded)).toEqual(freshPagesOf(loaded));
});
