import { type Database, DatabaseError, type DatabaseErrorKind } from './database';
import { databaseAt, type Request, saving } from './requests';

export type Question = Request | { readonly type: 'open'; readonly name: string };
/** The worker saves at once, answers nothing more and ends itself. */
export type LastMessage = { readonly type: 'end'; readonly save: Request };
export type Answer = { readonly result: unknown } | { readonly kind: DatabaseErrorKind; readonly message: string };

interface Waiting {
  resolve(result: unknown): void;
  reject(error: DatabaseError): void;
}

interface Connection {
  readonly opened: Promise<unknown>;
  ask(question: Question): Promise<unknown>;
  /** What still waits for its answer fails. */
  close(lastSave?: Request): void;
}

/** A page that still runs so long after it was left goes on after all. */
const TIME_TO_LEAVE = 1000;

/**
 * Opens the tables that this browser keeps for the page. Browsers may refuse the files, or close them while the page is
 * in use: then they are opened anew, and what failed is asked again.
 */
export async function openDatabase(name: string): Promise<Database> {
  let connection: Connection | undefined;
  /** While the page is being left. It settles if the page goes on. */
  let leaving: Promise<void> | undefined;
  let timeToLeave: ReturnType<typeof setTimeout> | undefined;
  let startsAnew = false;
  let lastSave: () => Request | undefined = () => undefined;

  function close(last?: Request): void {
    connection?.close(last);
    connection = undefined;
  }

  async function open(): Promise<Connection> {
    if (leaving) await leaving;
    connection ??= connect(name);
    const used = connection;
    try {
      await used.opened;
    } catch (error) {
      if (connection === used) close();
      throw error;
    }
    return used;
  }

  async function use(ask: (connection: Connection) => Promise<unknown>): Promise<unknown> {
    let used: Connection | undefined;
    try {
      used = await open();
      return await ask(used);
    } catch (error) {
      if (!(error instanceof DatabaseError) || error.kind !== 'failed') throw error;
      if (connection === used) close();
      // An attempt that ended because the page is being left does not count.
      return leaving ? use(ask) : ask(await open());
    }
  }

  /** Browsers may keep a page that is left. A worker that is kept with it would hold the files for good. */
  function leave(): void {
    close(lastSave());
    leaving ??= new Promise((goOn) => {
      timeToLeave = setTimeout(() => {
        leaving = undefined;
        goOn();
      }, TIME_TO_LEAVE);
    });
  }

  /** What a kept page knows may be older than what is stored by now: it writes nothing more. */
  function startAnew({ persisted }: PageTransitionEvent): void {
    if (!persisted) return;
    close();
    clearTimeout(timeToLeave);
    leaving = new Promise(() => {});
    startsAnew = true;
    location.reload();
  }

  // The first to listen: nobody asks whether to lose what the page kept.
  addEventListener('beforeunload', (event) => startsAnew && event.stopImmediatePropagation());

  addEventListener('pagehide', leave);
  addEventListener('pageshow', startAnew);
  try {
    await use(({ opened }) => opened);
  } catch (error) {
    // Then only the page itself keeps what the player does.
    if (error instanceof DatabaseError && error.kind === 'unavailable') removeEventListener('pageshow', startAnew);
    throw error;
  }
  return {
    ...databaseAt((request) => use((used) => used.ask(request))),
    saveWhenLeft: (lastChanges, hasRows) => {
      lastSave = () => {
        const changes = lastChanges();
        return changes.length > 0 ? saving(changes, hasRows()) : undefined;
      };
      // Added anew, it runs after all who listen already.
      removeEventListener('pagehide', leave);
      addEventListener('pagehide', leave);
    },
  };
}

/** The tables live in a worker, so that no save holds up the page. */
function connect(name: string): Connection {
  const worker = new Worker(new URL('./worker.ts', import.meta.url), { type: 'module', name: 'database' });
  /** Questions are answered in their order. */
  const waiting: Waiting[] = [];
  let broken: DatabaseError | undefined;

  function fail(message = 'The database stopped.'): void {
    broken = new DatabaseError('failed', message);
    for (const question of waiting.splice(0)) question.reject(broken);
  }

  function close(lastSave?: Request): void {
    if (lastSave) worker.postMessage({ type: 'end', save: lastSave } satisfies LastMessage);
    else worker.terminate();
    fail();
  }

  function ask(question: Question): Promise<unknown> {
    if (broken) return Promise.reject(broken);
    return new Promise((resolve, reject) => {
      waiting.push({ resolve, reject });
      worker.postMessage(question);
    });
  }

  worker.onmessage = ({ data }: MessageEvent<Answer>) => {
    const question = waiting.shift();
    if ('kind' in data) question?.reject(new DatabaseError(data.kind, data.message));
    else question?.resolve(data.result);
  };
  worker.onerror = (event) => fail(event.message || undefined);

  return { opened: ask({ type: 'open', name }), ask, close };
}
