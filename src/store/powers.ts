import { powerFiles } from '../data/powers';
import { Pouvoir, type PouvoirRow } from '../model/pouvoir';
import { Store } from '../platform/store';
import { catalogueValues, withNames } from './catalogue';

/** The catalogue of every power that the rules know, in the order of the ids. */
export const Pouvoirs = new Store<Pouvoir>(
  powerFiles
    .flat()
    .sort((a, b) => a.id - b.id)
    .map((row: PouvoirRow) => new Pouvoir({ ...catalogueValues(withNames(row)), numId: row.id })),
);
