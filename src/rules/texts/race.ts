import { isCreature } from '../../model/being';
import { raceIds } from '../../model/ids/races';
import { Races } from '../../store/races';
import type { Context } from '../context';
import { baseCreature } from '../creature-records';

/** The French name of a race, by which rules know it. A companion is of its base creature's; an unknown one is the first. */
export function frenchRace(c: Context): string {
  const { record } = c;
  if (isCreature(record)) return (baseCreature(c) ?? record).race_FR;
  const race = Races.getById(record.race) ?? Races.getById(raceIds.halfElf);
  return race?.nom_FR ?? '';
}
