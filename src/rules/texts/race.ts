import { type Being, isCreature } from '../../model/being';
import { raceIds } from '../../model/ids/races';
import { Races } from '../../store/races';

/** The French name of a record's race, by which rules know it; an unknown race is the first one. */
export function frenchRace(record: Being): string {
  if (isCreature(record)) return record.race_FR;
  const race = Races.getById(record.race) ?? Races.getById(raceIds.halfElf);
  return race?.nom_FR ?? '';
}
