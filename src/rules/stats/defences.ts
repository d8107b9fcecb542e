/** What armour class and the defence against manoeuvres share. */

import { powerIds } from '../../model/ids/powers';
import type { Context } from '../context';
import { highest, total } from '../tables/stacking';

const FLAT_FOOTED = 1291;
const COWERING = 1292;
const ROBE_OF_EYES = 2118;

const offGuard: readonly number[] = [powerIds.blinded, powerIds.stunned, powerIds.pinned, COWERING];

/** Whether the creature cannot move at all. */
export function isHelpless(c: Context): boolean {
  return c.has(powerIds.helpless) || c.has(powerIds.paralyzed);
}

export function seesEveryBlow(c: Context): boolean {
  return c.has(ROBE_OF_EYES);
}

/** Whether the creature cannot dodge: it loses a Dexterity bonus and keeps a penalty. */
export function isOffGuard(c: Context): boolean {
  const isSurprised = c.has(FLAT_FOOTED) && !seesEveryBlow(c);
  return isHelpless(c) || isSurprised || offGuard.some((condition) => c.has(condition));
}

export function dodgeBonus(c: Context): number {
  return isOffGuard(c) ? 0 : total(c.active, 'CA_esq');
}

/** What deflects blows; an incorporeal body does so by its Charisma, and by 1 at least. */
export function deflection(c: Context): number {
  const bonus = highest(c.active, 'CA_par');
  return c.record.intangible ? Math.max(bonus, c.modifier('charisme'), 1) : bonus;
}

export function profaneBonus(c: Context): number {
  return Math.max(highest(c.active, 'CA_mal'), c.creature?.CA_malfaisance ?? 0);
}
