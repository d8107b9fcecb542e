/**
 * A worker and its browsers mostly wait for each other, and waking another core for every message takes a fifth of their
 * processor time. So each worker keeps to one core, where the system lets it: on Linux.
 */
import { spawnSync } from 'node:child_process';

const taskset = (...args: string[]) => spawnSync('taskset', args, { encoding: 'utf8' }).stdout ?? '';

/** Those of the test runner, which tells them as in "list: 0-3,6". */
function allowedCores(): number[] {
  const list = taskset('--cpu-list', '--pid', `${process.ppid}`).split(':')[1] ?? '';
  return [...list.matchAll(/(\d+)(?:-(\d+))?/g)].flatMap(([, first, last = first]) =>
    Array.from({ length: Number(last) - Number(first) + 1 }, (_, step) => Number(first) + step),
  );
}

const cores = allowedCores();
// Runs that go on at once mostly begin at different cores.
const core = cores[(process.ppid + Number(process.env.VITEST_POOL_ID)) % cores.length];
if (core !== undefined) taskset('--all-tasks', '--cpu-list', '--pid', `${core}`, `${process.pid}`);
