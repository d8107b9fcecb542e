import type { PouvoirRow } from '../../model/pouvoir';
import type { BonusField } from '../../model/pouvoir-baz';

type Effect = Pick<PouvoirRow, 'affecte' | 'a_recalculer' | 'opt_bazar'>;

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
