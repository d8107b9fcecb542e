import { type Database, DatabaseError, type DatabaseErrorKind } from './database';
import { databaseAt, type Request } from './requests';

export type Question = Request | { readonly type: 'open'; readonly name: string };
export type Answer = { readonly result: unknown } | { readonly kind: DatabaseErrorKind; readonly message: string };

interface Waiting {
  resolve(result: unknown): void;
  reject(error: DatabaseError): void;
}

/** Opens the tables that this browser keeps for the page. They live in a worker, so that no save holds up the page. */
export async function openDatabase(name: string): Promise<Database> {
  const worker = new Worker(new URL('./worker.ts', import.meta.url), { type: 'module', name: 'database' });
  /** Questions are answered in their order. */
  const waiting: Waiting[] = [];
  let broken: DatabaseError | undefined;

  worker.onmessage = ({ data }: MessageEvent<Answer>) => {
    const question = waiting.shift();
    if ('kind' in data) question?.reject(new DatabaseError(data.kind, data.message));
    else question?.resolve(data.result);
  };
  worker.onerror = (event) => {
    broken = new DatabaseError('failed', event.message || 'The database stopped.');
    for (const question of waiting.splice(0)) question.reject(broken);
  };

  function ask(question: Question): Promise<unknown> {
    if (broken) return Promise.reject(broken);
    return new Promise((resolve, reject) => {
      waiting.push({ resolve, reject });
      worker.postMessage(question);
    });
  }

  try {
    await ask({ type: 'open', name });
  } catch (error) {
    worker.terminate();
    throw error;
  }
  return databaseAt(ask);
}
