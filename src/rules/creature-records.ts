import type { Monstre } from '../model/monstre';
import { Monstres_tot } from '../store/creatures';

/** Creatures by id: shapes taken, bodies possessed, the base creatures of companions. */
export function creatureRecord(id: number): Monstre | undefined {
  return Monstres_tot.getById(id);
}
