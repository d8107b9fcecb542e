import { readFileSync } from 'node:fs';
import { importTypeScript } from './run-typescript.js';

/**
 * npm run -s compute -- character.json [field ...]    prints computed fields as JSON, all of them when none is named
 * npm run -s compute -- character.json --page         prints the page of the sheet
 *
 * The file holds {"perso": {...}, "alliesPer": {...}}: stored fields by name, the rest at their defaults.
 */
const [file, ...names] = process.argv.slice(2);

try {
  if (!file) throw new Error('which character? npm run -s compute -- character.json [field ...]');
  const given = JSON.parse(readFileSync(file, 'utf8'));
  const { pageOf, valuesOf } = await importTypeScript('compute.ts');
  console.log(names.includes('--page') ? pageOf(given) : JSON.stringify(valuesOf(given, names), null, 2));
} catch (error) {
  console.error(error.message);
  process.exitCode = 1;
}
