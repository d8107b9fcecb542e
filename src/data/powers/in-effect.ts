import type { PouvoirRow } from '../../model/pouvoir';
import type { PouvoirBaz } from '../../model/pouvoir-baz';

type Field = keyof PouvoirBaz;
type Section = 'txtJS' | 'txtCA' | 'txtComb' | 'txtComp' | 'txtRes' | 'txtMan' | 'txtSorts';

/** Fixed values by field of the bonus record; a section of the sheet takes its lines in English and in French. */
export type Bonuses = { readonly [field in Field]?: number | string | true } & {
  readonly [section in Section]?: readonly [english: string, french: string];
};

interface WorkedOut {
  /** Fields whose value the power's rules work out. */
  computed?: readonly (Field | Section)[];
  /** What else a player sees change: fields that other rules read, or a category such as `base`. */
  asks?: readonly (Field | 'base' | 'tout')[];
}

/** What a power gives while it is in effect, as the fields of its record. */
export function inEffect(
  bonuses: Bonuses,
  { computed = [], asks = [] }: WorkedOut = {},
): Pick<PouvoirRow, 'a_recalculer' | 'affecte' | 'opt_bazar'> {
  const fixed = Object.entries(bonuses).flatMap(([field, value]): [string, unknown][] =>
    Array.isArray(value)
      ? [
          [`${field}_FR`, value[1]],
          [`${field}_EN`, value[0]],
        ]
      : [[field, value]],
  );
  const ruled = computed.flatMap((field) => (field.startsWith('txt') ? [`${field}_FR`, `${field}_EN`] : [field]));
  const changed = new Set([...asks, ...ruled, ...fixed.map(([field]) => field)]);
  return {
    a_recalculer: list(ruled),
    affecte: list([...changed]),
    opt_bazar: fixed.length > 0 ? `__${fixed.map(([field, value]) => `${field}:${value}__`).join('')}` : '',
  };
}

function list(names: readonly string[]): string {
  return names.map((name) => `${name},`).join('');
}
