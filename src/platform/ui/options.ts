import type { Rows } from '../store';
import type { Value } from './field';

export interface Option {
  text: string;
  value: Value;
}

/** Options from a store's view: the fields, or functions, that give the text and the value. */
interface StoreOptions<T> {
  rows: Rows<T>;
  text: (keyof T & string) | ((record: T) => string);
  value: keyof T & string;
}

export type Offer<T> = readonly Option[] | string | StoreOptions<T>;

// biome-ignore lint/suspicious/noExplicitAny: a select takes the records of any store
export type AnyOffer = Offer<any>;

export function optionsOf(offer: AnyOffer): readonly Option[] {
  if (typeof offer === 'string') return parseOptions(offer);
  if (!('rows' in offer)) return offer;
  const { rows, text, value } = offer;
  const textOf = typeof text === 'function' ? text : (record: Record<string, unknown>) => String(record[text]);
  return rows.records.map((record) => ({ text: textOf(record), value: record[value] as Value }));
}

// A quote inside a text, as in a name that a player typed, ends it only where a comma or a brace follows.
const part = /\{|(\w+)\s*:\s*(?:"((?:\\.|[^"\\]|"(?!\s*[,}]))*)"|'((?:\\.|[^'\\]|'(?!\s*[,}]))*)'|([^\s,{}]+))/g;

/** Reads an option list written as text: `[{text: "Lyra", value: 0},{text: "Owl", value: 11}]`. */
export function parseOptions(list: string): Option[] {
  const options: Option[] = [];
  for (const [found, key, doubleQuoted, singleQuoted, bare] of list.matchAll(part)) {
    if (found === '{') {
      options.push({ text: '', value: undefined });
      continue;
    }
    const option = options.at(-1);
    if (!option) continue;
    const quoted = doubleQuoted ?? singleQuoted;
    const value = quoted === undefined ? plainValue(bare ?? '') : quoted.replace(/\\(.)/g, '$1');
    if (key === 'text') option.text = String(value);
    if (key === 'value') option.value = value;
  }
  return options;
}

function plainValue(word: string): Value {
  if (word === 'true' || word === 'false') return word === 'true';
  return Number.isNaN(Number(word)) ? word : Number(word);
}
