import { type Database, DatabaseError, type DatabaseErrorKind } from './database';
import { databaseAt, type Request } from './requests';

export type Question = Request | { readonly type: 'open'; readonly name: string };
export type Answer = { readonly result: unknown } | { readonly kind: DatabaseErrorKind; readonly message: string };

interface Waiting {
  resolve(result: unknown): void;
  reject(error: DatabaseError): void;
}

interface Connection {
  ask(question: Question): Promise<unknown>;
  /** What still waits for its answer fails. */
  close(): void;
}

/**
 * Opens the tables that this browser keeps for the page. Browsers may close their files while the page is in use: then
 * they are opened anew, and what failed is asked again.
 */
export async function openDatabase(name: string): Promise<Database> {
  let connection: Promise<Connection> | undefined;

  function open(): Promise<Connection> {
    connection ??= connect(name).catch((error) => {
      connection = undefined;
      throw error;
    });
    return connection;
  }

  async function ask(request: Request): Promise<unknown> {
    const used = open();
    try {
      return await (await used).ask(request);
    } catch (error) {
      if (!(error instanceof DatabaseError) || error.kind !== 'failed') throw error;
      if (connection === used) {
        connection = undefined;
        (await used).close();
      }
      return (await open()).ask(request);
    }
  }

  await open();
  return databaseAt(ask);
}

/** The tables live in a worker, so that no save holds up the page. */
async function connect(name: string): Promise<Connection> {
  const worker = new Worker(new URL('./worker.ts', import.meta.url), { type: 'module', name: 'database' });
  /** Questions are answered in their order. */
  const waiting: Waiting[] = [];
  let broken: DatabaseError | undefined;

  function close(message = 'The database stopped.'): void {
    worker.terminate();
    broken = new DatabaseError('failed', message);
    for (const question of waiting.splice(0)) question.reject(broken);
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
  worker.onerror = (event) => close(event.message || undefined);

  try {
    await ask({ type: 'open', name });
  } catch (error) {
    close();
    throw error;
  }
  return { ask, close };
}
