/**
 * Numbered codes: fields counted from 1 and joined by "_", "/" or "$", as in "3_5_7". A list of one value for
 * each unit of an item ends with its separator: "5/5/3/".
 */

type Code = string | number;
type Separator = '_' | '/' | '$';

/** A field as a whole number, or as text when asInteger is false. A field that the code lacks reads 0. */
interface FieldReader {
  (code: Code, n: number, asInteger?: true): number;
  (code: Code, n: number, asInteger: boolean): string | number;
}

export const getValTiretCode = fieldReader('_');
export const getValSlCode = fieldReader('/');
export const getValDolCode = fieldReader('$');

function fieldReader(separator: Separator): FieldReader {
  return ((code: Code, n: number, asInteger = true) => {
    const text = String(code);
    const start = startOfField(text, n, separator);
    if (start < 0 || text === '') return 0;
    const field = text.slice(start, endOfField(text, start, separator));
    return asInteger ? Number.parseInt(field, 10) : field;
  }) as FieldReader;
}

/** The code with field n replaced; a code without that field stays as it is. */
export function changeTiretCode(code: string, n: number, value: string | number): string {
  const start = startOfField(code, n, '_');
  return start < 0 ? code : code.slice(0, start) + value + code.slice(endOfField(code, start, '_'));
}

export function addOneTiretCode(code: string, n: number): string {
  return changeTiretCode(code, n, getValTiretCode(code, n) + 1);
}

/** The sum field by field; the shorter code counts as if it ended in zeros. */
export function addDeuxTiretCodes(a: string, b: string): string {
  const [left, right] = [numbersOf(a), numbersOf(b)];
  const longer = left.length < right.length ? right : left;
  return longer.map((_, i) => (left[i] ?? 0) + (right[i] ?? 0)).join('_');
}

/** Whether all units of an item hold the same value. */
export function isEgalSlash(values: string): boolean {
  return values
    .split('/')
    .slice(0, -1)
    .every((value, _, all) => value === all[0]);
}

function numbersOf(code: string): number[] {
  const fields = code.split('_');
  if (fields.at(-1) === '') fields.pop();
  return fields.map((field) => Number.parseInt(field, 10));
}

function startOfField(code: string, n: number, separator: Separator): number {
  if (n < 1) return -1;
  let start = 0;
  for (let field = 1; field < n; field++) {
    start = code.indexOf(separator, start) + 1;
    if (start === 0) return -1;
  }
  return start;
}

function endOfField(code: string, start: number, separator: Separator): number {
  const end = code.indexOf(separator, start);
  return end < 0 ? code.length : end;
}
