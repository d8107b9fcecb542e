import type { Database as Connection } from '@sqlite.org/sqlite-wasm';
import type { Answer, Question } from './browser';
import { kindOf, messageOf, openConnection } from './connection';
import { answer } from './requests';
import { SqlTables } from './sql-tables';

/** Holds the database and answers the page's requests one after the other. */
let connection: Connection;
let lastReply: Promise<void> = Promise.resolve();

self.onmessage = ({ data }: MessageEvent<Question>) => {
  lastReply = lastReply.then(() => reply(data));
};

async function reply({ number, request }: Question): Promise<void> {
  let sent: Answer;
  try {
    sent = { number, result: await resultOf(request) };
  } catch (error) {
    sent = { number, kind: kindOf(error), message: messageOf(error) };
  }
  self.postMessage(sent);
}

async function resultOf(request: Question['request']): Promise<unknown> {
  switch (request.type) {
    case 'open':
      connection = await openConnection(request.name);
      return;
    case 'close':
      connection.close();
      return;
    default:
      return answer(new SqlTables(connection), request);
  }
}
