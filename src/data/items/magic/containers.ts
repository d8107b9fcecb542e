import type { ObjetRow } from '../../../model/objet';
import { slotless } from './magic-rows';

/** Bags, bottles, scabbards and other things that hold something. */
export const magicContainers: readonly ObjetRow[] = slotless([
  [2996, 'Quiver, Efficient', 'Carquois efficace', 9, 1800, 2, 9042],
  [3009, 'Bag of Holding I', 'Sac sans fond I', 9, 2500, 15, 9037],
  [3010, 'Bag of Holding II', 'Sac sans fond II', 9, 5000, 25, 9038],
  [3011, 'Bag of Holding III', 'Sac sans fond III', 9, 7400, 35, 9039],
  [3012, 'Bag of Holding IV', 'Sac sans fond IV', 9, 10000, 60, 9040],
  [3025, 'Bag of Tricks, Gray', 'Sac à malice gris', 3, 3400, 1, 9041],
  [3026, 'Bag of Tricks, Rust', 'Sac à malice rouille', 5, 8500, 1, 9041],
  [3027, 'Bag of Tricks, Tan', 'Sac à malice brun', 9, 16000, 1, 9041],
  [3031, 'Haversack, Handy', 'Havresac du mage', 9, 2000, 5, 1824],
  [3088, 'Bottle, Eversmoking', 'Urne fumigène', 3, 5400, 1, 1967],
  [3095, 'Bottle of Air', "Flacon d'air pur", 7, 7250, 2, 1975],
  [3105, 'Decanter of Endless Water', 'Carafe intarissable', 9, 9000, 2, 1987],
  [3159, 'Scabbard of Keen Edges', "Fourreau d'affûtage", 5, 16000, 1, 9044],
  [3171, 'Portable Hole', 'Puits portable', 12, 20000, 0, 9045],
  [3258, 'Efreeti Bottle', 'Urne du mauvais génie', 14, 145000, 1, 9055],
  [3260, 'Iron Flask', 'Flasque de fer', 20, 170000, 1, 9057],
  [4402, 'Scabbard of Vigor', 'Fourreau de vigueur', 5, 1800, 3, 7043],
  [4426, 'Cauldron of Resurrection', 'Chaudron de résurrection', 13, 33000, 35, 7172],
]);
