import type { Monstre } from '../model/monstre';
import { Monstres_tot } from '../store/creatures';

/** Creatures by id: shapes taken, bodies possessed, the base creatures of companions. */
export type CreatureRecord = Monstre;

export function creatureRecord(id: number): CreatureRecord | undefined {
  return Monstres_tot.getById(id);
}
