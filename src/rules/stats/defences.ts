import type { Context } from '../context';
import { creatureFields } from '../creature-fields';
import { highest } from '../tables/stacking';

/** What armour class and the defence against manoeuvres share. */
const offGuard = [1268, 1275, 1281, 1292]; // Blinded, Stunned, Pinned, Cowering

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
  return Math.max(highest(c.active, 'CA_mal'), creatureFields(c.record)?.CA_malfaisance ?? 0);
}
