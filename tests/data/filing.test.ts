/*
 * Expects each file under src/data to be imported by some source file, comparing paths read from
 * the text of the imports.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { posix } from 'node:path';
import { expect, it } from 'vitest';

const files = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .filter((file) => file.endsWith('.ts'))
  .map((file) => file.replaceAll('\\', '/'));

function importsOf(file: string): string[] {
  const paths = [...readFileSync(`src/${file}`, 'utf8').matchAll(/from '(\.[^']*)'/g)];
  return paths.map(([, path]) => posix.join(posix.dirname(file), path));
}

it('no file of data is left out of its index', () => {
  const imported = new Set(files.flatMap(importsOf));
  const data = files.filter((file) => file.startsWith('data/'));
  // An index is imported by its folder: 'data/items/index.ts' becomes 'data/items', while
  // 'data/items/magic.ts' loses just its extension.
  expect(data.filter((file) => !imported.has(file.replace(/(\/index)?\.ts$/, '')))).toEqual([]);
});
