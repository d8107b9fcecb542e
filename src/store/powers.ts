import { powerFiles } from '../data/powers';
import { Pouvoir, type PouvoirRow } from '../model/pouvoir';
import { catalogueOf, catalogueValues, withNameEntities, withNames } from './catalogue';

function powerOf({ excused, ...row }: PouvoirRow): Pouvoir {
  return new Pouvoir({ ...withNameEntities(catalogueValues(withNames(row))), numId: row.id });
}

/** The catalogue of every power that the rules know, in the order of the ids. */
export const Pouvoirs = catalogueOf(
  powerFiles.flat().sort((a, b) => a.id - b.id),
  powerOf,
);
