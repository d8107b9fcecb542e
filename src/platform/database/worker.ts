/** Holds the database and answers the page's requests one after the other. */

import type { Answer, Question } from './browser';
import { kindOf, messageOf, openConnection } from './connection';
import { answer } from './requests';
import { SqlTables } from './sql-tables';

let tables: SqlTables;
let lastReply: Promise<void> = Promise.resolve();

self.onmessage = ({ data }: MessageEvent<Question>) => {
  lastReply = lastReply.then(() => reply(data));
};

async function reply(question: Question): Promise<void> {
  let sent: Answer;
  try {
    sent = { result: await resultOf(question) };
  } catch (error) {
    sent = { kind: kindOf(error), message: messageOf(error) };
  }
  self.postMessage(sent);
}

async function resultOf(question: Question): Promise<unknown> {
  if (question.type !== 'open') return answer(tables, question);
  tables = new SqlTables(await openConnection(question.name));
}
