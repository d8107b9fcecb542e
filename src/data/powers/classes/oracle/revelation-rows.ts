import type { PouvoirRow } from '../../../../model/pouvoir';
import { granting } from '../../effects';
import { powers } from '../../features';

/** What oracles of one mystery can choose. Whoever has a revelation has the class feature Revelation. */
export function mystery(domaine: number, rows: readonly PouvoirRow[]): PouvoirRow[] {
  return powers({ type: 'revelation', typ_ExtSurMag: 'Sur', domaine, ...granting('56,') }, rows).map((row) => ({
    toujours_actif: !row.activation_utile,
    ...row,
  }));
}
