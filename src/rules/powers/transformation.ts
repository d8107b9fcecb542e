import { powerIds } from '../../model/ids/powers';
import type { Context } from '../context';

/** Whether the creature is in another shape. In an antimagic field everyone is in their own. */
export function isTransformed(c: Context): boolean {
  return Number(c.slotValue('sort_metamorphose')) !== 0 && !c.switchedOn(powerIds.antimagicField);
}
