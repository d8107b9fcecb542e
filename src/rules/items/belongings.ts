import { type Being, isCreature } from '../../model/being';
import { storagePlaces } from '../../model/tables/storage-places';

/** The lists of what someone has: a character has one for each place, a creature a single one. */
export function listsOfBelongings(being: Being): string[] {
  return isCreature(being) ? [being.possessions] : storagePlaces.map((place) => being[place.field]);
}
