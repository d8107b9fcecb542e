import { AlliesPer } from '../model/allies-per';
import { Note } from '../model/note';
import { ObjetPer } from '../model/objet-per';
import { Perso } from '../model/perso';
import type { Database } from '../platform/database/database';
import { PersistedStore, saveStores } from '../platform/persisted-store';

/** What outlives the page: characters with their saved versions and allies, custom items, notes. */
export const Persos = new PersistedStore<Perso>(Perso, 'PersoAct10');
export const PersosSave = new PersistedStore<Perso>(Perso, 'PersoSaves');
export const AlliesPers = new PersistedStore<AlliesPer>(AlliesPer, 'AlliesPersTable');
export const Objets_perso = new PersistedStore<ObjetPer>(ObjetPer, 'objetsPer');
export const Notes = new PersistedStore<Note>(Note, 'NotesGlob');

// biome-ignore lint/suspicious/noExplicitAny: stores of every record type are written together
type AnyPersisted = PersistedStore<any>;

export const persistedStores: readonly AnyPersisted[] = [PersosSave, AlliesPers, Persos, Objets_perso, Notes];

let database: Database | undefined;
let onFailure: (error: unknown) => void = () => {};

export function useDatabase(opened: Database, failed: (error: unknown) => void): void {
  database = opened;
  onFailure = failed;
}

export async function loadStores(): Promise<void> {
  if (!database) return;
  for (const store of persistedStores) await store.load(database);
}

/** Gives the stored tables the columns of this version. */
export async function rebuildTables(): Promise<void> {
  if (!database) return;
  for (const store of persistedStores) await database.rebuild(store.table);
}

let saving: Promise<boolean> = Promise.resolve(true);

/**
 * Saves what changed, all stores together, all or nothing. A failure is told to the user; the changes stay
 * unsaved and go with the next save.
 */
export function sync(...stores: readonly AnyPersisted[]): Promise<boolean> {
  const changed = stores.length > 0 ? stores : persistedStores;
  saving = saving.then(async () => {
    if (!database) return true;
    try {
      await saveStores(database, changed);
      return true;
    } catch (error) {
      onFailure(error);
      return false;
    }
  });
  return saving;
}

/** Runs a change of several records: when a step fails, all records of the stores are as before. */
export function atomic<R>(work: () => R): R {
  const before = persistedStores.map((store) => ({
    store,
    records: store.records,
    values: store.records.map(valuesOf),
  }));
  try {
    return work();
  } catch (error) {
    for (const { store, records, values } of before) {
      records.forEach((record, place) => {
        restore(record, values[place]);
      });
      store.replace(records);
    }
    throw error;
  }
}

interface Stored {
  $: object;
}

function valuesOf(record: Stored): { plain: object; computed: object } {
  return { plain: { ...record }, computed: { ...record.$ } };
}

function restore(record: Stored, { plain, computed }: { plain: object; computed: object }): void {
  const fields = record as unknown as Record<string, unknown>;
  for (const field of Object.keys(fields)) if (!(field in plain)) delete fields[field];
  Object.assign(record, plain);
  for (const field of Object.keys(record.$))
    if (!(field in computed)) delete (record.$ as Record<string, unknown>)[field];
  Object.assign(record.$, computed);
}
