import { powerIds } from '../../model/ids/powers';
import type { Context } from '../context';

/** Whether the creature is a cloud or mist, which can only fly and has neither solid gear nor a hide. */
export function isGaseous(c: Context): boolean {
  return c.has(powerIds.gaseousForm) || c.has(powerIds.windWalk);
}
