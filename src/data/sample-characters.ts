/**
 * Characters that come with the app: the first two are there at the first start, and each can be imported by its
 * name. `character` and `allies` hold the fields that differ from a new record's.
 */
export interface SampleCharacter {
  readonly name: string;
  /** The book that it is made from, in English. */
  readonly book: string;
  readonly appearance: Record<'english' | 'francais', { peau: string; yeux: string; cheveux: string }>;
  readonly character: Record<string, string | number | boolean>;
  readonly allies: Record<string, string | number | boolean>;
}

export const sampleCharacters: readonly SampleCharacter[] = [];
