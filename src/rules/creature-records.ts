import type { Perso } from '../model/perso';
import type { CreatureFields } from './creature-fields';

/** Creatures by id: shapes taken, bodies possessed, the base creatures of companions. */
export type CreatureRecord = Omit<Perso, 'id'> & CreatureFields;

const records = new Map<number, CreatureRecord>();

export function creatureRecord(id: number): CreatureRecord | undefined {
  return records.get(id);
}

/** The creature catalogue adds each creature when it is first needed. */
export function addCreatureRecord(record: CreatureRecord): void {
  records.set(record.id, record);
}
