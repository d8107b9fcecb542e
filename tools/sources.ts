/** The app's TypeScript files, picked by their paths below `src/`. */

import { readdirSync, readFileSync } from 'node:fs';

/**
 * The pattern meets paths such as a/b.ts, with forward slashes on Windows too; src/ is put in
 * front only afterwards, so ^ stands for the start below src.
 */
export function sourcePaths(wanted: RegExp): string[] {
  return readdirSync('src', { recursive: true, encoding: 'utf8' })
    .map((file) => file.replaceAll('\\', '/'))
    .filter((file) => file.endsWith('.ts') && wanted.test(file))
    .sort()
    .map((file) => `src/${file}`);
}

export function sourcesIn(wanted: RegExp): (readonly [path: string, text: string])[] {
  return sourcePaths(wanted).map((path) => [path, readFileSync(path, 'utf8')]);
}
