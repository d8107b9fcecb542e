/** Options for selects are objects. Their lists become text last: `[{text: "Lyra", value: 0},{text: "Owl", value: 11}]`. */

import { labelText } from '../../app/language';
import type { Competence } from '../../model/competence';
import type { Rows, Store } from '../../platform/store';
import { parseOptions } from '../../platform/ui/options';
import { withoutAccents } from '../../text/entities';
import type { Language } from '../../text/language';
import { premLetMaj } from '../../text/vocabulary';
import type { Choice } from './choices';
import { choicesInBrackets, choicesOf, skillsIn } from './choices';

type Quote = '"' | "'";
export type Options = readonly Choice<string | number>[];

/** The options one after the other, without the brackets around them. */
export function optionItems(options: Options, quote: Quote = '"'): string {
  const quoted = (text: string) => `${quote}${text}${quote}`;
  return options
    .map(({ text, value }) => `{text: ${quoted(text)}, value: ${typeof value === 'string' ? quoted(value) : value}}`)
    .join(',');
}

export function readOptions(list: string): Choice<string | number>[] {
  return parseOptions(list).map(({ text, value }) => ({ text, value: value as string | number }));
}

const withoutChoice = 'Normal ';

/** The list in the order of its labels, capital letters first, accents not counting; "Normal " before all. */
export function sortOptions(options: Options | string, quote: Quote = '"'): string {
  // The closing quote counts: "Craft (bows)" stands before "Craft".
  const key = (text: string) => (text === withoutChoice ? '' : withoutAccents(text) + quote);
  const sorted = (typeof options === 'string' ? readOptions(options) : options).toSorted((a, b) =>
    key(a.text) < key(b.text) ? -1 : Number(key(a.text) > key(b.text)),
  );
  return `[${optionItems(sorted, quote)}]`;
}

/** The same, but '' where there is nothing to choose. */
export function sortOptionsIfAny(options: Options, quote?: Quote): string {
  return options.length > 0 ? sortOptions(options, quote) : '';
}

interface Listed {
  id: number | string;
  numId?: number;
}

/** The records of a list as options, named by the record of the same id in another store; '' when there is none. */
export function storeToOptions<T extends { id: number }>(
  listed: Rows<Listed>,
  names: Store<T>,
  field: keyof T & string,
  transform: (label: string) => string = (label) => label,
  withNormal = false,
): string {
  const options = listed.records.map((record) => {
    const id = Number(record.numId || record.id);
    return { text: premLetMaj(transform(String(names.getById(id as T['id'])?.[field] ?? ''))), value: id };
  });
  if (withNormal) options.unshift({ text: withoutChoice, value: 0 });
  return sortOptionsIfAny(options);
}

/** Skills as options; `specialtyOnly` names "Craft (alchemy)" by "Alchemy". */
export function genOptComp(ids: string, language: Language, skills: Store<Competence>, specialtyOnly = false): string {
  return sortOptions((specialtyOnly ? choicesInBrackets : choicesOf)(skillsIn(ids, skills), language));
}

/** The letters of the alphabet, after "Any" when that is offered. */
export function createOptionsA(withAny: boolean, language: Language): string {
  const letters = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'].map((letter) => [letter, letter]);
  if (withAny) letters.unshift([labelText('Any', language), 'any']);
  return `[${letters.map(([label, value]) => `{text: "${label}",  value: "${value}"}`).join(',')}]`;
}
