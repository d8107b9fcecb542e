/*
 * Builds the rows of the staves, with the item type and the number of charges given once for the
 * whole table. The two staves that can be wielded as weapons share one set of weapon fields,
 * handed over in the last place of their rows.
 */
import { alsoWeapon, carriedItems } from './magic-rows';

/**
 * Kind of weapon 17 with a bonus of 2; the Rod of the Python uses the same kind with a bonus of 1.
 */
const QUARTERSTAFF = alsoWeapon(17, 2);
/**
 * Spreading makes a new object, so the link to 1760 stays off the Staff of the Woodlands. That
 * link comes on top of the staff's own number, 1753, in its row.
 */
const STAFF_OF_POWER = { ...QUARTERSTAFF, pou_lie: true, id_pou_lie: 1760 };

/** Staves hold ten charges. Two are weapons, too; the one of power brings luck to whoever wields it. */
export const staves = carriedItems({ type1: 18, charges_max: 10 }, [
  [2914, 'Staff of Charming', "Bâton d'envoûtement", 8, 17600, 5, 1739],
  [2915, 'Staff of Fire', 'Bâton de feu', 8, 18950, 5, 1740],
  [2916, 'Staff of Swarming Insects', 'Bâton du grand essaim', 9, 22800, 5, 1741],
  [2917, 'Staff of Size Alteration', "Bâton d'altération de taille", 8, 26150, 5, 1742],
  [2918, 'Staff of Healing', 'Bâton de guérison', 8, 29600, 5, 1743],
  [2919, 'Staff of Frost', 'Bâton de givre', 10, 41400, 5, 1744],
  [2920, 'Staff of Abjuration', "Bâton d'abjuration", 13, 82000, 5, 1745],
  [2921, 'Staff of Illumination', 'Bâton de clarté', 15, 51500, 5, 1746],
  [2922, 'Staff of Defense', 'Bâton de défense', 15, 62000, 5, 1747],
  [2923, 'Staff of Conjuration', "Bâton d'invocation", 13, 82000, 5, 1748],
  [2924, 'Staff of Earth and Stone', 'Bâton de pierre et terre', 11, 85800, 5, 1749],
  [2925, 'Staff of the Woodlands', 'Bâton de la forêt profonde', 13, 100400, 5, 1750, QUARTERSTAFF],
  [2926, 'Staff of Life', 'Bâton de vie', 11, 109400, 5, 1751],
  [2927, 'Staff of Passage', 'Bâton de transport', 17, 206900, 5, 1752],
  [2928, 'Staff of Power', 'Bâton de surpuissance', 15, 235000, 5, 1753, STAFF_OF_POWER],
  [2929, 'Staff of Divination', 'Bâton de divination', 13, 82000, 5, 1754],
  [2930, 'Staff of Enchantment', "Bâton d'enchantement", 13, 82000, 5, 1755],
  [2931, 'Staff of Evocation', "Bâton d'évocation", 13, 82000, 5, 1756],
  [2932, 'Staff of Illusion', "Bâton d'illusion", 13, 82000, 5, 1757],
  [2933, 'Staff of Necromancy', 'Bâton de nécromancie', 13, 82000, 5, 1758],
  [2934, 'Staff of Transmutation', 'Bâton de transmutation', 13, 82000, 5, 1759],
]);
