import { labelText } from '../../app/language';
import type { Pouvoir } from '../../model/pouvoir';
import { inOrder } from '../../platform/store';
import { Pouvoirs } from '../../store/powers';
import type { Language } from '../../text/language';
import { premLetMaj } from '../../text/vocabulary';
import { idSet } from '../id-sets';
import { labelOf, type Named } from './names';

/** One thing to choose from: what is shown, and what the records keep. */
export interface Choice<V extends string | number = number> {
  text: string;
  value: V;
}

export function byText<V extends string | number>(choices: readonly Choice<V>[]): Choice<V>[] {
  return inOrder(choices, ['text']);
}

/** The records of an id list, each once. */
export function powersIn(list: string): Pouvoir[] {
  return [...idSet(list)].map((id) => Pouvoirs.getById(id)).filter((power) => power !== undefined);
}

/** Catalogue records by their names. */
export function choicesOf(records: readonly Named[], language: Language): Choice[] {
  return byText(records.map((record) => ({ text: premLetMaj(labelOf(record, language)), value: record.id })));
}

/** Things that are counted: the first one has the value 1. */
export function numbered(texts: readonly string[], language: Language): Choice[] {
  return texts.map((text, place) => ({ text: labelText(text, language), value: place + 1 }));
}
