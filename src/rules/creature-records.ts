import type { Monstre } from '../model/monstre';
import { Monstres_tot } from '../store/creatures';
import type { Context } from './context';

/** Creatures by id: shapes taken, bodies possessed, the base creatures of companions. */
export function creatureRecord(id: number): Monstre | undefined {
  return Monstres_tot.getById(id);
}

/** The creature that a companion was made from. */
export function baseCreature(c: Context): Monstre | undefined {
  const { kind, name } = c.slot;
  if (kind !== 'familiar' && kind !== 'companion' && kind !== 'mount') return undefined;
  return c.allies && creatureRecord(c.allies[name]);
}
