/*
 * Checks that `readLanguages` splits typed text at commas, matches names in English or French
 * regardless of case, blanks or hyphens, and returns what it cannot match, such as "Old Brommish",
 * as text in `others`.
 */
import { expect, it } from 'vitest';
import { readLanguages } from '../../../src/rules/stats/spoken-languages';

it.each([
  ['in English, whatever the first letter', 'giant', ['Giant'], ''],
  ['in French, with accents', 'Céleste, infernal', ['Celestial', 'Infernal'], ''],
  ['that no list offers', 'Old Brommish, Draconic', ['Draconic'], 'Old Brommish'],
  [
    'in small letters, without a blank between them',
    'taldane,drow sign-language',
    ['Taldane (Common)', 'Drow Sign Language'],
    '',
  ],
  ['none', '', [], ''],
])('languages typed by name: %s', (_, typed, known, others) => {
  const read = readLanguages(typed);
  expect([read.known.map(({ nom_EN }) => nom_EN), read.others]).toEqual([known, others]);
});
