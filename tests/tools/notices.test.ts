import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, it } from 'vitest';
import { packages } from '../../package-lock.json';

/** The packages that the app is built of, and those that leave code of their own in what they build. */
const shipped = [
  ...Object.entries(packages).flatMap(([folder, entry]) => (folder === '' || 'dev' in entry ? [] : [folder])),
  ...['node_modules/vite', 'node_modules/rolldown'],
];

const noticeFiles = ['LICENSE', 'LICENSE.md', 'README.md'];

/** From who holds the rights to the end of that paragraph's licence. */
function noticeOf(folder: string): string {
  const file = noticeFiles.map((name) => join(folder, name)).find(existsSync) ?? '';
  return /^[^\n]*Copyright.*?"AS IS"/ms.exec(readFileSync(file, 'utf8'))?.[0] ?? `no notice in ${folder}`;
}

it('the notices of the code that the app holds are shipped with it', () => {
  const notices = readFileSync('resources/app/notices.txt', 'utf8');
  expect(shipped.filter((folder) => !notices.includes(noticeOf(folder)))).toEqual([]);
});
