import { AlliesPer } from '../model/allies-per';
import { Note } from '../model/note';
import { ObjetPer } from '../model/objet-per';
import { Perso } from '../model/perso';
import { type Database, DatabaseError } from '../platform/database/database';
import { type Pending, PersistedStore } from '../platform/persisted-store';
import { remember } from '../platform/record';
import { restoreSettings } from './settings';

/** Each start finds a character as if it had never been computed, and none of its allies were. */
const neverComputed = { premierCalculFait: false, allie_etudie: 0 };

/** What outlives the page: characters with their saved versions and allies, custom items, notes. */
export const Persos = new PersistedStore<Perso>(Perso, 'PersoAct10', neverComputed);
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

const pendingChanges = (): Pending[] => persistedStores.flatMap((store) => store.pending() ?? []);
const hasRows = () => persistedStores.some((store) => store.hasRows);

/** Whether the settings, too, are due again. They follow the records: a start that finds them alone has no characters. */
let areSettingsDeleted = false;

/** Whether a save failed because the browser has deleted all records. Then they are all due again. */
function forgetsDeleted(error: unknown): boolean {
  if (!(error instanceof DatabaseError) || error.kind !== 'deleted') return false;
  for (const store of persistedStores) store.forgetRows();
  areSettingsDeleted = true;
  return true;
}

/** Browsers may delete what is stored while nothing changes. After this, the next save writes it anew. */
export async function findDeletion(): Promise<void> {
  if (hasRows()) await database?.save([], true).catch(forgetsDeleted);
}

let lastSave: Promise<unknown> = Promise.resolve();
/** The save that waits for its turn. It takes along all that changes until then. */
let nextSave: Promise<boolean> | undefined;
let isWriting = false;
/** Why the last save failed. */
let refusal = '';

/**
 * Writes all records that differ from what is stored: everything or nothing. False when it failed. The app does this
 * after each event, so no handler has to.
 */
export function sync(): Promise<boolean> {
  nextSave ??= lastSave.then(() => {
    nextSave = undefined;
    return write();
  });
  lastSave = nextSave;
  return nextSave;
}

/** A failure is told once, until something could be written again. */
async function write(): Promise<boolean> {
  const pending = pendingChanges();
  if (!database || pending.length === 0) return true;
  const changes = pending.map(({ change }) => change);
  isWriting = true;
  try {
    await database.save(changes, hasRows());
    for (const { written } of pending) written();
    refusal = '';
    if (areSettingsDeleted) restoreSettings();
    areSettingsDeleted = false;
    return true;
  } catch (error) {
    if (forgetsDeleted(error)) return await write();
    const before = refusal;
    refusal = String(error);
    if (refusal !== before) tellFailure(error);
    return false;
  } finally {
    isWriting = false;
  }
}

/** When the page is left, after all who listen for that by now, whatever is not saved yet is written at once. */
export function saveWhenLeft(): void {
  database?.saveWhenLeft?.(() => pendingChanges().map(({ change }) => change), hasRows);
}

/** Whether closing the page now loses nothing. */
export function isSaved(): boolean {
  return !isWriting && pendingChanges().length === 0;
}

/** Runs a change of several records: when a step fails, all records of the stores are as before. */
export function atomic<R>(work: () => R): R {
  const before = persistedStores.map((store) => ({ store, records: store.records }));
  try {
    return atomicFor(
      before.flatMap(({ records }) => records),
      work,
    );
  } catch (error) {
    for (const { store, records } of before) store.replace(records);
    throw error;
  }
}

/** The same for work that changes no records but these, and adds or removes none. */
export function atomicFor<R>(records: readonly object[], work: () => R): R {
  const restores = records.map(remember);
  try {
    return work();
  } catch (error) {
    for (const restore of restores) restore();
    throw error;
  }
}
