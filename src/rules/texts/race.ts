import type { Perso } from '../../model/perso';
import { Races } from '../../store/races';
import { creatureFields } from '../creature-fields';

/** The French name of a record's race, by which rules know it; an unknown race is the first one. */
export function frenchRace(record: Perso): string {
  const race = Races.getById(record.race) ?? Races.getById(1);
  return creatureFields(record)?.race_FR ?? race?.nom_FR ?? '';
}
