/**
 * Slows a browser down as a whole: all its processes stop and go on in turns. What browsers themselves offer slows only
 * the page's own thread, and scripts are read and compiled on others.
 */
import { readFileSync } from 'node:fs';
import { isMainThread, Worker, workerData } from 'node:worker_threads';

/** Milliseconds */
const turns = { on: 4, off: 12 };

export const timesSlower = (turns.on + turns.off) / turns.on;

/** Gives what lets it run freely again. On Linux only. */
export async function slowDown(context) {
  const session = await context.browser().newBrowserCDPSession();
  const { processInfo } = await session.send('SystemInfo.getProcessInfo');
  const group = groupOf(processInfo.find(({ type }) => type === 'browser').id);
  const ended = new Int32Array(new SharedArrayBuffer(4));
  const worker = new Worker(new URL(import.meta.url), { workerData: { group, ended } });
  return () => {
    Atomics.store(ended, 0, 1);
    Atomics.notify(ended, 0);
    return new Promise((exit) => worker.once('exit', exit));
  };
}

/** Playwright starts each browser in a process group of its own. */
function groupOf(pid) {
  const [, , group] = readFileSync(`/proc/${pid}/stat`, 'utf8').split(') ')[1].split(' ');
  return Number(group);
}

if (!isMainThread && workerData?.group) {
  const { group, ended } = workerData;
  const hasEnded = (after) => Atomics.wait(ended, 0, 0, after) !== 'timed-out';
  do {
    process.kill(-group, 'SIGSTOP');
    hasEnded(turns.off);
    process.kill(-group, 'SIGCONT');
  } while (!hasEnded(turns.on));
}
