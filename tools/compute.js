import { readFileSync } from 'node:fs';
import { importTypeScript } from './run-typescript.js';

/**
 * npm run -s compute -- character.json [field ...]    prints computed fields as JSON, all of them when none is named
 * npm run -s compute -- character.json --page         prints the page of the sheet
 * With --slot 12 it prints the ally in that slot: 1 to 10, then familiar, animal companion, mount and eidolon.
 *
 * The file holds {"perso": {...}, "alliesPer": {...}}: stored fields by name, the rest at their defaults.
 */
const [file, ...names] = process.argv.slice(2);

function takeSlot() {
  const place = names.indexOf('--slot');
  return place < 0 ? 0 : Number(names.splice(place, 2)[1]);
}

try {
  if (!file) throw new Error('which character? npm run -s compute -- character.json [field ...]');
  const given = JSON.parse(readFileSync(file, 'utf8'));
  const { pageOf, valuesOf } = await importTypeScript('compute.ts');
  const slot = takeSlot();
  console.log(names.includes('--page') ? pageOf(given, slot) : JSON.stringify(valuesOf(given, names, slot), null, 2));
} catch (error) {
  console.error(error.message);
  process.exitCode = 1;
}
