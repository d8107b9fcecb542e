import { getTextLangue } from '../../app/language';
import type { Language } from '../../text/language';

const periods: Readonly<Record<string, string>> = { o: 'month', a: 'year', s: 'week', i: 'min', h: 'hour' };

/** The period of a power's uses: a day unless its letter says otherwise. */
export function transParj(letter: string, language: Language): string {
  return getTextLangue(periods[letter] ?? 'day', language);
}

const frequencies: Readonly<Record<string, string>> = {
  v: 'at will',
  i: '/min',
  h: '/hr',
  j: '/d',
  s: '/week',
  o: '/month',
  a: '/year',
};

/** How often a spell-like ability can be used, after a count: "/d" in "3/d". */
export function convFreqToName(letter: string, language: Language): string {
  return getTextLangue(frequencies[letter] ?? 'constant', language);
}
