import openSqlite, { type Database as Connection } from '@sqlite.org/sqlite-wasm';
import { DatabaseError, type DatabaseErrorKind } from './database';
import { skipTrialFile } from './full-device';

/** A tab that was just closed or reloaded lets go of its files a moment later. */
const WAIT_FOR_FORMER_TAB = 1500;

const folderOf = (name: string) => `database-${name}`;

let lastFileError: unknown;

/** Opens the database file that this browser keeps under this name, for this worker alone. */
export async function openConnection(name: string): Promise<Connection> {
  if (!navigator.locks || !navigator.storage?.getDirectory) {
    throw new DatabaseError('unavailable', 'This browser offers this page no place for files.');
  }
  await navigator.storage.getDirectory().catch((error) => {
    throw new DatabaseError('unavailable', messageOf(error));
  });
  await takeLock(`database ${name}`);

  Object.assign(globalThis, {
    sqlite3ApiConfig: {
      error: (...details: unknown[]) => {
        lastFileError = details.at(-1);
      },
      disable: { vfs: { opfs: true, 'opfs-vfs': true, 'opfs-wl': true } },
    },
  });
  const sqlite = await openSqlite();
  const files = {
    name,
    directory: folderOf(name),
    // Without this, a failed attempt to open the files deletes them.
    preserveOnInitFailure: true,
    forceReinitIfPreviouslyFailed: true,
  };
  const openFiles = () => retried(() => sqlite.installOpfsSAHPoolVfs(files));
  const pool = await openFiles().catch((error) => {
    if (kindOf(error) !== 'full') throw error;
    skipTrialFile();
    return openFiles();
  });
  const connection = new pool.OpfsSAHPoolDb(`/${name}`);
  connection.exec('PRAGMA journal_mode = TRUNCATE; PRAGMA synchronous = FULL');
  lastFileError = undefined;
  return connection;
}

/** Browsers can delete the files of an open connection, which goes on as if it could still write to them. */
export async function areFilesDeleted(name: string): Promise<boolean> {
  const root = await navigator.storage.getDirectory();
  return root.getDirectoryHandle(folderOf(name)).then(
    () => false,
    (error) => {
      if (error.name === 'NotFoundError') return true;
      throw error;
    },
  );
}

/** What went wrong, as the page tells it to the user. */
export function kindOf(error: unknown): DatabaseErrorKind {
  if (error instanceof DatabaseError) return error.kind;
  const causes = [error, lastFileError];
  lastFileError = undefined;
  const named = (name: string) => causes.some((cause) => cause instanceof DOMException && cause.name === name);
  if (named('QuotaExceededError') || messageOf(error).includes('SQLITE_FULL')) return 'full';
  if (named('NoModificationAllowedError')) return 'second-tab';
  return 'failed';
}

export function messageOf(error: unknown): string {
  return error instanceof Error || error instanceof DOMException ? error.message : String(error);
}

/** The lock is held until the worker ends. */
function takeLock(name: string): Promise<void> {
  return new Promise((taken, failed) => {
    const signal = AbortSignal.timeout(WAIT_FOR_FORMER_TAB);
    navigator.locks
      .request(name, { signal }, () => {
        taken();
        return new Promise(() => {});
      })
      .catch(() => failed(new DatabaseError('second-tab', 'Another tab holds the database.')));
  });
}

async function retried<T>(attempt: () => Promise<T>): Promise<T> {
  const end = performance.now() + WAIT_FOR_FORMER_TAB;
  for (;;) {
    try {
      return await attempt();
    } catch (error) {
      const held = error instanceof DOMException && error.name === 'NoModificationAllowedError';
      if (!held || performance.now() > end) throw error;
      await new Promise((next) => setTimeout(next, 50));
    }
  }
}
