import type { Perso } from '../../model/perso';
import { idSet } from '../id-sets';

/** Frightened, panicked, paralyzed, stunned, unconscious, petrified. */
const incapacitating = [1272, 1288, 1289, 1275, 1282, 1290];

export function isIncap(record: Perso): boolean {
  const active = idSet(record.pouvoirs_actifs);
  return incapacitating.some((condition) => active.has(condition));
}
