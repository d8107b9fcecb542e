import type { PouvoirRow } from '../../../model/pouvoir';
import { daily } from '../features';
import { magic } from './item-rows';

export const bookPowers: readonly PouvoirRow[] = magic([
  { id: 7115, nom_EN: 'Book of the Loremaster', nom_FR: 'Livre du maître du savoir', ...daily },
]);
