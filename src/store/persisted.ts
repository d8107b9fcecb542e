import { AlliesPer } from '../model/allies-per';
import { Note } from '../model/note';
import { ObjetPer } from '../model/objet-per';
import { Perso } from '../model/perso';
import type { Database } from '../platform/database/database';
import { PersistedStore, saveStores } from '../platform/persisted-store';

/** Each start finds a character as if it had never been computed, and none of its allies were. */
const characters = {
  fields: Perso.fields,
  from: (row: Record<string, unknown>) => Object.assign(Perso.from(row), { premierCalculFait: false, allie_etudie: 0 }),
};

/** What outlives the page: characters with their saved versions and allies, custom items, notes. */
export const Persos = new PersistedStore<Perso>(characters, 'PersoAct10');
export const PersosSave = new PersistedStore<Perso>(Perso, 'PersoSaves');
export const AlliesPers = new PersistedStore<AlliesPer>(AlliesPer, 'AlliesPersTable');
export const Objets_perso = new PersistedStore<ObjetPer>(ObjetPer, 'objetsPer');
export const Notes = new PersistedStore<Note>(Note, 'NotesGlob');

// biome-ignore lint/suspicious/noExplicitAny: stores of every record type are written together
type AnyPersisted = PersistedStore<any>;

const persistedStores: readonly AnyPersisted[] = [PersosSave, AlliesPers, Persos, Objets_perso, Notes];

let database: Database | undefined;
let tellFailure: (error: unknown) => void = () => {};

/** From now on the stores are kept there. A save that fails is told, and its changes go with the next one. */
export function useDatabase(opened: Database, onFailure: (error: unknown) => void): void {
  database = opened;
  tellFailure = onFailure;
}

export async function loadStores(): Promise<void> {
  const opened = database;
  if (opened) await Promise.all(persistedStores.map((store) => store.load(opened)));
}

/** Gives the stored tables the columns of this version. */
export async function rebuildTables(): Promise<void> {
  const opened = database;
  if (opened) await Promise.all(persistedStores.map((store) => opened.rebuild(store.table)));
}

let lastSave: Promise<boolean> = Promise.resolve(true);
let unfinishedSaves = 0;
let hasFailed = false;

/** Saves what changed in the stores, in all of them when none is named: everything or nothing. False when it failed. */
export function sync(...stores: readonly AnyPersisted[]): Promise<boolean> {
  unfinishedSaves++;
  lastSave = lastSave.then(async () => {
    try {
      if (database) await saveStores(database, stores.length > 0 ? stores : persistedStores);
      hasFailed = false;
    } catch (error) {
      hasFailed = true;
      tellFailure(error);
    }
    unfinishedSaves--;
    return !hasFailed;
  });
  return lastSave;
}

/** Whether closing the page now loses nothing that was to be saved. */
export function isSaved(): boolean {
  return unfinishedSaves === 0 && !hasFailed;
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
  for (const field of Object.keys(record)) if (!(field in plain)) Reflect.deleteProperty(record, field);
  Object.assign(record, plain);
  for (const field of Object.keys(record.$))
    if (!(field in computed)) delete (record.$ as Record<string, unknown>)[field];
  Object.assign(record.$, computed);
}
