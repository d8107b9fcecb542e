/** What armour class and the defence against manoeuvres share. */

import { powerIds } from '../../model/ids/powers';
import type { Context } from '../context';
import { highest } from '../tables/stacking';

const COWERING = 1292;

const offGuard: readonly number[] = [powerIds.blinded, powerIds.stunned, powerIds.pinned, COWERING];

/** Whether the creature cannot dodge: it loses a Dexterity bonus and keeps a penalty. */
export function isOffGuard(c: Context): boolean {
  return offGuard.some((condition) => c.has(condition));
}

/** What deflects blows; an incorporeal body does so by its Charisma. */
export function deflection(c: Context): number {
  const bonus = highest(c.active, 'CA_par');
  return c.record.intangible ? Math.max(bonus, c.modifier('charisme')) : bonus;
}

export function profaneBonus(c: Context): number {
  return Math.max(highest(c.active, 'CA_mal'), c.creature?.CA_malfaisance ?? 0);
}
