import type { PouvoirRow } from '../../../model/pouvoir';
import { choices } from '../features';

/** What sorcerers gain beside the powers of their bloodlines. */
export const sorcererPowers: readonly PouvoirRow[] = [
  ...choices('Ext', [{ id: 15, nom_EN: 'Bloodline', nom_FR: 'Lignage' }]),
  ...choices('Nat', [{ id: 3380, nom_EN: 'Bloodline Feat', nom_FR: 'Don de lignage' }]),
];
