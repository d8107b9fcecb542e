import { getTextLangue2 } from '../../app/language';
import type { Pouvoir } from '../../model/pouvoir';
import { Pouvoirs } from '../../store/powers';
import type { Language } from '../../text/language';
import { premLetMaj } from '../../text/vocabulary';
import { idSet } from '../id-sets';
import { ending, type Named } from '../texts/names';

/** One thing to choose from: what is shown, and what the records keep. */
export interface Choice<V extends string | number = number> {
  text: string;
  value: V;
}

/** Capital letters first, letters with accents last. */
export function byText<V extends string | number>(choices: readonly Choice<V>[]): Choice<V>[] {
  return [...choices].sort((a, b) => (a.text < b.text ? -1 : a.text > b.text ? 1 : 0));
}

/** The records of an id list, each once. */
export function powersIn(list: string): Pouvoir[] {
  return [...idSet(list)].map((id) => Pouvoirs.getById(id)).filter((power) => power !== undefined);
}

/** Catalogue records by their names in plain letters. */
export function choicesOf(records: readonly Named[], language: Language): Choice[] {
  return byText(records.map((record) => ({ text: premLetMaj(record[`nomCS_${ending(language)}`]), value: record.id })));
}

/** Things that are counted: the first one has the value 1. */
export function numbered(texts: readonly string[], language: Language): Choice[] {
  return texts.map((text, place) => ({ text: getTextLangue2(text, language), value: place + 1 }));
}
