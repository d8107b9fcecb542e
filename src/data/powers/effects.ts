import type { PouvoirRow } from '../../model/pouvoir';
import type { BonusField } from '../../model/pouvoir-baz';
import type { Bilingual } from '../../text/language';

/** Lines below a section of the sheet: each has a French and an English field. */
const lineFields = ['txtJS', 'txtCA', 'txtComb', 'txtComp', 'txtRes', 'txtMan', 'txtSorts'] as const;
type LineField = (typeof lineFields)[number];

type Bonuses = { readonly [F in BonusField]?: number | string | true } & {
  readonly [F in LineField]?: Bilingual;
};
type Effect = Pick<PouvoirRow, 'opt_bazar' | 'a_recalculer' | 'affecte'>;

/**
 * What a power gives while it is in effect: `gives({ CA_aut: -2 })`. Fields named behind the bonuses are worked out
 * anew for each creature.
 */
export function gives(bonuses: Bonuses, ...workedOut: (BonusField | LineField)[]): Effect {
  let anew = '';
  for (const field of workedOut) anew += isLine(field) ? `${field}_FR,${field}_EN,` : `${field},`;
  let fixed = '';
  let pairs = '';
  for (const [field, value] of Object.entries(bonuses)) {
    if (typeof value === 'object') {
      fixed += `${field}_FR,${field}_EN,`;
      pairs += `${field}_FR:${value[1]}__${field}_EN:${value[0]}__`;
    } else {
      fixed += `${field},`;
      pairs += `${field}:${value}__`;
    }
  }
  const effect: Effect = { affecte: anew + fixed };
  if (anew) effect.a_recalculer = anew;
  if (pairs) effect.opt_bazar = `__${pairs}`;
  return effect;
}

/** The same for a power that is in effect as long as it is held. */
export function always(bonuses: Bonuses, ...workedOut: (BonusField | LineField)[]): Effect & { toujours_actif: true } {
  return { toujours_actif: true, ...gives(bonuses, ...workedOut) };
}

/**
 * An effect that also changes what other rules work out for the power by itself: `asking('VD_change')` asks for the
 * speeds, `asking('base')` for attacks and daily uses, `asking('tout')` for everything.
 */
export function asking(field: BonusField | 'base' | 'tout', effect: Effect = {}): Effect {
  return { ...effect, affecte: `${field},${effect.affecte ?? ''}` };
}

/** An effect that also gives its holder other powers, by their ids: `granting('1211,')`. */
export function granting(powers: string, effect: Effect = {}): Effect & Pick<PouvoirRow, 'pouvoirs_ajoutes_glob'> {
  return {
    ...effect,
    pouvoirs_ajoutes_glob: powers,
    opt_bazar: `${effect.opt_bazar || '__'}pouvoirs_ajoutes_glob:${powers}__`,
  };
}

function isLine(field: string): field is LineField {
  return (lineFields as readonly string[]).includes(field);
}
