import type { ObjetRow } from '../../../model/objet';
import { slotless } from './magic-rows';

/** Pipes, horns, harps, drums and chimes. */
export const magicInstruments: readonly ObjetRow[] = slotless([
  [2983, 'Pipes of the Sewers', "Flûte d'Hamelin", 2, 1150, 3, 1791],
  [2995, 'Pipes of Sounding', 'Flûte à bruitages', 2, 1800, 3, 1802],
  [3002, 'Horn of Fog', 'Corne de brume', 3, 2000, 1, 1808],
  [3022, 'Chime of Opening', "Carillon d'ouverture", 11, 3000, 1, 1818, { charges_max: 10 }],
  [3089, 'Pipes of Haunting', 'Flûte de hantise', 4, 6000, 3, 1969],
  [3093, 'Horn of Goodness/Evil', 'Cor du Bien/du Mal', 6, 6500, 1, 1973],
  [3097, 'Harp of Charming', 'Harpe de suggestion', 5, 7500, 5, 1978],
  [3140, 'Lyre of Building', 'Lyre de bâtisseur', 6, 13000, 5, 2019],
  [3160, 'Chime of Interruption', "Carillon d'interruption", 7, 16800, 1, 2032],
  [3167, 'Horn of Blasting', 'Cor de dévastation', 7, 20000, 1, 2039],
  [3168, 'Horn of Blasting, Greater', 'Cor de dévastation supérieur', 16, 70000, 1, 2040],
  [3220, 'Drums of Panic', 'Timbales de panique', 7, 30000, 10, 2088],
  [3236, 'Horn of Valhalla', 'Cor du Valhalla', 13, 50000, 2, 9050],
  [4406, 'Horn of the Huntmaster', 'Corne du grand veneur', 11, 5000, 5, 7100],
  [4412, 'Doomharp', 'Harpe du destin', 4, 10000, 5, 7107],
  [4419, 'Horn of Antagonism', "Corne d'antagonisme", 3, 20000, 4, 7162],
]);
