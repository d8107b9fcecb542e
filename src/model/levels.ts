import { type Field, named } from '../platform/fields';
import { range } from '../text/sequences';

type Level = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11 | 12 | 13 | 14 | 15 | 16 | 17 | 18 | 19 | 20;

export const levels = range(1, 20) as Level[];

/** One like field for every class level: `perLevel('pou_niv', text())` is `pou_niv1` to `pou_niv20`. */
export function perLevel<P extends string, V>(prefix: P, field: Field<V>): { [K in `${P}${Level}`]: Field<V> } {
  return named(levels.map((level) => `${prefix}${level}`).join(' '), field) as { [K in `${P}${Level}`]: Field<V> };
}
