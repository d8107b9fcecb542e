/*
 * Answers one question about a character file on standard output: its computed fields, the powers
 * behind a bonus, the page of its sheet or its character code. The file is read before compute.ts
 * is loaded, which turns the text into a character and works out the answer. Whatever is thrown on
 * the way ends as a bare message on standard error and exit code 1.
 */
import { readFileSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { importTypeScript } from './run-typescript.js';

const usage = `npm run -s compute -- FILE [field ...]  computed fields as JSON, all of them when none is named
npm run -s compute -- FILE --why CA     the powers in effect that set a bonus field beginning with CA
npm run -s compute -- FILE --page       the page of the sheet
npm run -s compute -- FILE --code       the character code, which the app imports

With --slot 12 it is the ally in that slot: 1 to 10, then familiar, animal companion, mount and eidolon.
FILE holds a character code, or stored fields by name as tools/sample-character.json does:
{"perso": {...}, "alliesPer": {...}}. Fields that are left out have their defaults.`;

const options = {
  why: { type: 'string' },
  page: { type: 'boolean' },
  code: { type: 'boolean' },
  slot: { type: 'string', default: '0' },
};

async function answer() {
  const { values, positionals } = parseArgs({ options, allowPositionals: true });
  const [file, ...names] = positionals;
  if (!file) throw new Error(usage);
  const text = readFileSync(file, 'utf8');
  const { bonusesOf, characterIn, codeOf, pageOf, valuesOf } = await importTypeScript('compute.ts');
  const given = characterIn(text);
  const slot = Number(values.slot);
  // Of several options the first in this order wins: code, page, why. The code is that of the
  // character itself, whatever the slot.
  if (values.code) return codeOf(given);
  if (values.page) return pageOf(given, slot);
  if (values.why === undefined) return JSON.stringify(valuesOf(given, names, slot), null, 2);
  return bonusesOf(given, values.why, slot).join('\n') || 'no power in effect sets such a field';
}

try {
  console.log(await answer());
} catch (error) {
  console.error(error.message);
  process.exitCode = 1;
}
