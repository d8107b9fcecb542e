/*
 * Turns the raw situational headings into plain words, without their trailing dash, and finds them
 * again by language. A heading in English leads through keyOf to its raw key, which is then
 * translated to give the French words. The lookup for a language is built on the first call of
 * headingsIn and kept in places, so later callers share one map.
 */
import { traduct } from '../../app/language';
import { listHeadings, situationalHeadings } from '../../data/situational-headings';
import type { Language } from '../../text/language';

type Key = (typeof situationalHeadings)[number];
/**
 * Does for the types what wordsOf does at run time: a key that ends in " -" or in a space loses
 * that ending. The two have to agree, or the cast in frenchHeading would hide a heading that keyOf
 * lacks.
 */
type Words<K extends string> = K extends `${infer W} -` ? W : K extends `${infer W} ` ? W : K;
/** The words of a heading. */
export type Heading = Words<Key>;

const dash = / -$/;

function wordsOf(key: Key, language: Language): string {
  return traduct(key, language).replace(dash, '').trim();
}

const keyOf = new Map(situationalHeadings.map((key) => [wordsOf(key, 'english'), key]));

export function frenchHeading(heading: Heading): string {
  return wordsOf(keyOf.get(heading) as Key, 'francais');
}

const places = new Map<Language, ReadonlyMap<string, { place: number; isList: boolean }>>();

/** The headings of a language with their order; of two that read the same the first one counts. */
export function headingsIn(language: Language): ReadonlyMap<string, { place: number; isList: boolean }> {
  let headings = places.get(language);
  if (!headings) {
    const entries = situationalHeadings.map(
      (key, place) => [wordsOf(key, language), { place, isList: listHeadings.includes(key) }] as const,
    );
    // A Map keeps the last value set for a repeated key, so the reversal lets the first heading
    // win. The places were numbered before it and still give the original order.
    headings = new Map(entries.reverse());
    places.set(language, headings);
  }
  return headings;
}
