import { labelText } from '../../app/language';
import { getLa } from '../../app/studied';
import type { Competence } from '../../model/competence';
import type { Rows, Store } from '../../platform/store';
import { withoutAccents } from '../../text/entities';
import { entriesOf, transListe } from '../../text/id-lists';
import { intPar } from '../../text/parameters';
import { premLetMaj } from '../../text/vocabulary';
import { labelOf } from './names';

/** Lists of options for selects, written as text: `[{text: "Lyra", value: 0},{text: "Owl", value: 11}]`. */
type Quote = '"' | "'";

/** One option, followed by a comma. */
export function option(label: string, value: string | number, quote: Quote = '"'): string {
  return `{text: ${quote}${label}${quote}, value: ${value}},`;
}

/** An option ends where the next one begins, whatever its label holds. */
const written = /\{text:.*?\}(?:,(?=\{text:)|,?$)/gs;
const withoutChoice = 'Normal ';

/** The options in the order of their labels, capital letters first, accents not counting; "Normal " before all. */
export function sortOptions(options: string): string {
  const items = (options.match(written) ?? []).map((item) => {
    const label = item.slice('{text:'.length, item.lastIndexOf(', value:')).trimStart();
    return { item: item.replace(/,$/, ''), key: label.slice(1, -1) === withoutChoice ? '' : withoutAccents(label) };
  });
  items.sort((a, b) => (a.key < b.key ? -1 : a.key > b.key ? 1 : 0));
  return `[${items.map(({ item }) => item).join(',')}]`;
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
    return option(premLetMaj(transform(String(names.getById(id as T['id'])?.[field] ?? ''))), id);
  });
  if (withNormal) options.unshift(option(withoutChoice, 0));
  return options.length === 0 ? '' : sortOptions(options.join(''));
}

/** Skills as options; `specialtyOnly` names "Craft (alchemy)" by "Alchemy". */
export function genOptComp(ids: string, language: string, skills: Store<Competence>, specialtyOnly = false): string {
  const options = entriesOf(transListe(ids)).map((id) => {
    const skill = skills.getById(Number(id));
    if (!skill || skill.famille) return '';
    const name = labelOf(skill, language);
    return option(specialtyOnly ? premLetMaj(intPar(name)) : name, id);
  });
  return sortOptions(options.join(''));
}

/** The letters of the alphabet, after "Any" when that is offered. */
export function createOptionsA(withAny: boolean): string {
  const letters = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'].map((letter) => [letter, letter]);
  if (withAny) letters.unshift([labelText('Any', getLa()), 'any']);
  return `[${letters.map(([label, value]) => `{text: "${label}",  value: "${value}"}`).join(',')}]`;
}
