import { series, slotless } from './magic-rows';

/** Ioun stones, which circle their owner, and pearls of power. */
export const magicStones = slotless([
  ...series(2970, 1779, 17, 0, [1000, 4000, 9000, 16000, 25000, 36000, 49000, 64000, 81000, 70000]), // Pearl of Power
  [3065, 'Ioun Stone, Clear Spindle', 'Pierre ioun, fuseau transparent', 12, 4000, 0, 1947],
  [3069, 'Ioun Stone, Dusty Rose Prism', 'Pierre ioun, prisme rose poussiéreux', 12, 5000, 0, 1948],
  ...series(3070, 1949, 12, 0, [8000, 8000, 8000, 8000, 8000, 8000]), // Pale Blue Rhomboid and five more
  [3138, 'Ioun Stone, Dark Blue Rhomboid', 'Pierre ioun, rhomboïde bleu foncé', 12, 10000, 0, 2017],
  [3161, 'Ioun Stone, Iridescent Spindle', 'Pierre ioun, fuseau iridescent', 12, 18000, 0, 2033],
  [3169, 'Ioun Stone, Pearly White Spindle', 'Pierre ioun, fuseau blanc nacré', 12, 20000, 0, 2041],
  [3172, 'Ioun Stone, Pale Lavender Ellipsoid', 'Pierre ioun, ellipsoïde bleu lavande', 12, 20000, 0, 9012],
  [3221, 'Ioun Stone, Orange Prism', 'Pierre ioun, prisme orange', 12, 30000, 0, 2086],
  [3222, 'Ioun Stone, Pale Green Prism', 'Pierre ioun, prisme vert pâle', 12, 30000, 0, 2087],
  [3225, 'Ioun Stone, Vibrant Purple Prism', 'Pierre ioun, prisme violet', 12, 36000, 0, 9014],
  [3227, 'Ioun Stone, Lavender and Green Ellipsoid', 'Pierre ioun, ellipsoïde vert et lavande', 12, 40000, 0, 9013],
]);
