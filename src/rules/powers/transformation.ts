import type { Context } from '../context';

export const ANTIMAGIC_FIELD = 2957;

/** Whether the creature is in another shape. In an antimagic field everyone is in their own. */
export function isTransformed(c: Context): boolean {
  return Number(c.slotValue('sort_metamorphose')) !== 0 && !c.switchedOn(ANTIMAGIC_FIELD);
}
