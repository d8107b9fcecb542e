import { about, situational } from './table';

/** Armour class against some attacks only, and what else keeps a creature alive. */
situational('txtCA', {
  // Dying
  1286: (c) => {
    const dc = 10 - c.record.pv_total;
    return about('Stabilization', `Constitution check DC ${dc}`, `test de Constitution DD ${dc}`);
  },
});
