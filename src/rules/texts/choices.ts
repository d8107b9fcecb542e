import { labelText } from '../../app/language';
import type { Competence } from '../../model/competence';
import { inOrder, type Store } from '../../platform/store';
import { entriesOf, transListe } from '../../text/id-lists';
import type { Language } from '../../text/language';
import { intPar } from '../../text/parameters';
import { premLetMaj } from '../../text/vocabulary';
import { labelOf, type Named } from './names';

/** One thing to choose from: what is shown, and what the records keep. */
export interface Choice<V extends string | number = number> {
  text: string;
  value: V;
}

export function byText<V extends string | number>(choices: readonly Choice<V>[]): Choice<V>[] {
  return inOrder(choices, ['text']);
}

/** Catalogue records by their names. */
export function choicesOf(records: readonly Named[], language: Language): Choice[] {
  return byText(records.map((record) => ({ text: premLetMaj(labelOf(record, language)), value: record.id })));
}

/** Things that are counted: the first one has the value 1. */
export function countedChoices(texts: readonly string[], language: Language): Choice[] {
  return texts.map((text, place) => ({ text: labelText(text, language), value: place + 1 }));
}

/** Records by what their names hold in brackets: "Craft (alchemy)" as "Alchemy". */
export function choicesInBrackets(records: readonly Named[], language: Language): Choice[] {
  const choices = choicesOf(records, language);
  return byText(choices.map(({ text, value }) => ({ text: premLetMaj(intPar(text)), value })));
}

/** The records of an id list, in which "54-62," stands for all of these. */
export const those = <T extends Named>(ids: string, store: Store<T>): T[] =>
  entriesOf(transListe(ids))
    .map((id) => store.getById(Number(id) as T['id']))
    .filter((record) => record !== undefined);

/** The skills of such a list that can be chosen: "Craft" as a whole cannot. */
export const skillsIn = (ids: string, skills: Store<Competence>): Competence[] =>
  those(ids, skills).filter(({ famille }) => !famille);
