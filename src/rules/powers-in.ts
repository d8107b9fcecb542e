/** From ids to the records of the catalogue. */

import type { Pouvoir } from '../model/pouvoir';
import { Pouvoirs } from '../store/powers';
import type { Id } from '../text/id-lists';
import { idSet } from './id-sets';

/**
 * The powers of some ids, in their order, without those that the catalogue lacks. An id list gives each power once:
 * pass `entriesOf(list)` where one that stands twice counts twice.
 */
export function powersIn(ids: string | Iterable<Id>): Pouvoir[] {
  return [...(typeof ids === 'string' ? idSet(ids) : ids)]
    .map((id) => Pouvoirs.getById(Number(id)))
    .filter((power) => power !== undefined);
}
