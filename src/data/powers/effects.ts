import type { PouvoirRow } from '../../model/pouvoir';
import type { BonusField } from '../../model/pouvoir-baz';

/** Lines below a section of the sheet: each has an English and a French field. */
type LineField = 'txtJS' | 'txtCA' | 'txtComb' | 'txtComp' | 'txtRes' | 'txtMan' | 'txtSorts';

type Bonuses = { readonly [F in BonusField]?: number | string | true } & {
  readonly [F in LineField]?: readonly [english: string, french: string];
};
type Effect = Pick<PouvoirRow, 'opt_bazar' | 'a_recalculer' | 'affecte'>;

/**
 * What a power gives while it is in effect: `gives({ CA_aut: -2 })`. Fields named behind the bonuses are worked out
 * anew for each creature.
 */
export function gives(bonuses: Bonuses, ...workedOut: (BonusField | LineField)[]): Effect {
  const pairs = Object.entries(bonuses).flatMap(([field, value]): [string, unknown][] =>
    typeof value === 'object'
      ? [
          [`${field}_FR`, value[1]],
          [`${field}_EN`, value[0]],
        ]
      : [[field, value]],
  );
  const anew = workedOut.flatMap((field) => (isLine(field) ? [`${field}_FR`, `${field}_EN`] : field));
  return {
    ...(anew.length > 0 && { a_recalculer: list(anew) }),
    affecte: list([...anew, ...pairs.map(([field]) => field)]),
    ...(pairs.length > 0 && { opt_bazar: `__${pairs.map(([field, value]) => `${field}:${value}__`).join('')}` }),
  };
}

/** The same for a power that is in effect as long as it is held. */
export function always(...effect: Parameters<typeof gives>): Effect & { toujours_actif: true } {
  return { toujours_actif: true, ...gives(...effect) };
}

function isLine(field: BonusField | LineField): field is LineField {
  return /^txt[A-Z][A-Za-z]+$/.test(field);
}

function list(names: readonly string[]): string {
  return names.map((name) => `${name},`).join('');
}
