/** Holds the database and answers the page's requests one after the other. */

import type { Answer, LastMessage, Question } from './browser';
import { areFilesDeleted, kindOf, messageOf, openConnection } from './connection';
import { DatabaseError, deletedError } from './database';
import { answer } from './requests';
import { SqlTables } from './sql-tables';

let name: string;
let tables: SqlTables;
let lastReply: Promise<void> = Promise.resolve();

self.onmessage = ({ data }: MessageEvent<Question | LastMessage>) => {
  if (data.type === 'end') end(data);
  else lastReply = lastReply.then(() => reply(data));
};

/** All in this one task: the browser may stop the worker after it, with the page that was left. */
function end({ save }: LastMessage): void {
  try {
    answer(tables, save);
  } finally {
    self.close();
  }
}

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
  if (question.type === 'open') {
    name = question.name;
    tables = new SqlTables(await openConnection(name));
    return undefined;
  }
  if (question.type === 'save' && (await areFilesDeleted(name))) {
    if (question.hasRows) throw deletedError();
    await untilDeleted();
    // After a failure the page opens the files anew and asks again.
    throw new DatabaseError('failed', 'The files are gone.');
  }
  return answer(tables, question);
}

/** The browser may be at it still, and files that are opened meanwhile can hold up the worker for good. */
const untilDeleted = () => new Promise((next) => setTimeout(next, 1000));
