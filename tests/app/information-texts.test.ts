/*
 * Checks the HTML of the licence and the credits, both by its markup and as plain lines of text in
 * either language.
 */
import { expect, it } from 'vitest';
import { genTxtView } from '../../src/app/information-texts';
import { chgtCharHtmlRev } from '../../src/text/entities';

/**
 * Splits at the closing tags before the tags are removed, as neighbouring lines would otherwise
 * run together. Entities are then turned back into characters, so tests can state plain text.
 */
const linesOf = (html: string) =>
  html.split(/<\/(?:p|li|h2)>/).map((line) => chgtCharHtmlRev(line.replaceAll(/<[^>]+>/g, '')));

it('sets the work of each copyright notice in bold, and says what is Open Game Content', () => {
  const licence = genTxtView('OGL', 'francais');
  const notices = licence.split('15. COPYRIGHT NOTICE</b></p>')[1].split('<h2>Open Game Content</h2>')[0];
  // The piece after the last closing tag is empty and is skipped; every other piece must open with
  // a bold work title followed by more text.
  const unmarked = notices.split('</p>').filter((notice) => notice && !/^<p><b>[^<]+<\/b> \S/.test(notice));
  expect(unmarked).toEqual([]);
  expect(linesOf(notices)).toContain('Open Game License v 1.0a Copyright 2000, Wizards of the Coast, Inc.');
});

it.each([
  ['english', 'Art Cover: Dragon head, Lorc'],
  ['english', 'Portrait - Orlane: Swordwoman, Cathelineau'],
  ['english', 'Drum/Gym Icons made by Delapouite from Game-icons.net'],
  ['francais', 'Portrait - humain (m) : Swordman, Cathelineau'],
  ['francais', 'Kier Heyl - site'],
] as const)('credits in %s: %s', (language, line) => {
  expect(linesOf(genTxtView('illustrateurs', language))).toContain(line);
});
