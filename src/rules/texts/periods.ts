import { getTextLangue } from '../../app/language';

const periods: Readonly<Record<string, string>> = { o: 'month', a: 'year', s: 'week', i: 'min', h: 'hour' };

/** The period of a power's uses: a day unless its letter says otherwise. */
export function transParj(letter: string, language: string): string {
  return getTextLangue(periods[letter] ?? 'day', language);
}
