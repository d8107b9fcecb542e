import type { PouvoirRow } from '../../../../model/pouvoir';
import { granting } from '../../effects';
import { powers } from '../../features';

/** Powers that barbarians choose. Whoever has one has the class feature Rage Powers. */
export function rage(nature: PouvoirRow['typ_ExtSurMag'], rows: readonly PouvoirRow[]): PouvoirRow[] {
  return powers({ type: 'pouvoir de rage', typ_ExtSurMag: nature }, rows).map((row) => ({
    toujours_actif: !row.activation_utile,
    ...row,
    ...granting('1211,', row),
  }));
}
