import { type Database, DatabaseError, type DatabaseErrorKind } from './database';
import { databaseAt, type Request } from './requests';

export type Question = {
  readonly number: number;
  readonly request: Request | { type: 'open'; name: string } | { type: 'close' };
};

export type Answer =
  | { readonly number: number; readonly result: unknown }
  | { readonly number: number; readonly kind: DatabaseErrorKind; readonly message: string };

interface Waiting {
  resolve(result: unknown): void;
  reject(error: DatabaseError): void;
}

/** Opens the tables that this browser keeps for the page. They live in a worker, so that no save holds up the page. */
export async function openDatabase(name: string): Promise<Database> {
  const worker = new Worker(new URL('./worker.ts', import.meta.url), { type: 'module', name: 'database' });
  const waiting = new Map<number, Waiting>();
  let asked = 0;
  let broken: DatabaseError | undefined;

  worker.onmessage = ({ data }: MessageEvent<Answer>) => {
    const question = waiting.get(data.number);
    waiting.delete(data.number);
    if ('kind' in data) question?.reject(new DatabaseError(data.kind, data.message));
    else question?.resolve(data.result);
  };
  worker.onerror = (event) => {
    broken = new DatabaseError('failed', event.message || 'The database stopped.');
    for (const question of waiting.values()) question.reject(broken);
    waiting.clear();
  };

  function ask(request: Question['request']): Promise<unknown> {
    if (broken) return Promise.reject(broken);
    return new Promise((resolve, reject) => {
      const number = ++asked;
      waiting.set(number, { resolve, reject });
      worker.postMessage({ number, request } satisfies Question);
    });
  }

  async function close(): Promise<void> {
    await ask({ type: 'close' });
    worker.terminate();
    broken = new DatabaseError('failed', 'The database is closed.');
  }

  try {
    await ask({ type: 'open', name });
  } catch (error) {
    worker.terminate();
    throw error;
  }
  return databaseAt(ask, close);
}
