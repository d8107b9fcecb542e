/*
 * Lists magic staves as rows made of two names and a string that says which spells their charges
 * pay for. Most come from a small builder that adds the fixed part of the names and stores the
 * string; two that do not fit it are written out as objects. The whole list then passes through
 * magic in one call.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { gives } from '../effects';
import { magic } from './item-rows';

/** A staff: the caster level, then for each number of charges the spells that cost as many. */
function staff(id: number, nom_EN: string, nom_FR: string, code: string): PouvoirRow {
  // The French prefix stops at Bâton because the linking word varies, so nom_FR brings its own:
  // 'de feu', "d'envoûtement", 'du grand essaim'. The code is stored unchanged and unchecked, so a
  // slip in it raises no error here.
  return { id, nom_EN: `Staff of ${nom_EN}`, nom_FR: `Bâton ${nom_FR}`, ...gives({ pou_mag_bat: code }) };
}

/**
 * Groups are parted by /// and headed by their cost, so a cost can be skipped: in
 * '11///1_2654,///5_2652,' the level is 11, spell 2654 costs 1 charge and 2652 costs 5. Row 1750
 * is written out because it passes a second argument to gives, which staff cannot do, and 1760
 * because it holds bonuses of 2 instead of a code.
 */
export const staffPowers: readonly PouvoirRow[] = magic([
  staff(1739, 'Charming', "d'envoûtement", '8///1_1126,///2_2574,'),
  staff(1740, 'Fire', 'de feu', '8///1_1136,///2_2881,///3_2907,'),
  staff(1741, 'Swarming Insects', 'du grand essaim', '9///1_2858,///3_3105,'),
  staff(1742, 'Size Alteration', "d'altération de taille", '8///1_1165,1184,///2_2895,///3_1206,2921,'),
  staff(1743, 'Healing', 'de guérison', '8///1_2634,2358,///2_3091,///3_2366,'),
  staff(1744, 'Frost', 'de givre', '10///1_2664,///2_2602,///3_2662,'),
  staff(1745, 'Abjuration', "d'abjuration", '13///1_1043,2847,2526,///2_2677,2651,///3_2955,'),
  staff(1746, 'Illumination', 'de clarté', '15///1_1093,1096,///2_2637,///3_3025,'),
  staff(1747, 'Defense', 'de défense', '15///1_1043,2618,3081,///3_3130,'),
  staff(1748, 'Conjuration', "d'invocation", '13///1_1154,2858,2477,///2_2913,2935,///3_2379,'),
  staff(1749, 'Earth and Stone', 'de pierre et terre', '11///1_2945,2978,'),
  {
    id: 1750,
    nom_EN: 'Staff of the Woodlands',
    nom_FR: 'Bâton de la forêt profonde',
    ...gives({ pou_mag_bat: '13///1_3152,2335,///2_1036,///3_2495,3186,///4_3195,' }, 'pou_mag'),
  },
  staff(1751, 'Life', 'de vie', '11///1_2654,///5_2652,'),
  staff(1752, 'Passage', 'de transport', '17///1_2914,2945,///2_3003,2539,3059,'),
  staff(
    1753,
    'Power',
    'de surpuissance',
    '15///1_2881m1083/5,2548m1083/5,2537,1195,1138,1161m1083/5,///2_2662,2676,2672,2678,',
  ),
  staff(1754, 'Divination', 'de divination', '13///1_1123,2848,2572,///2_2900,2926,///3_2570,'),
  staff(1755, 'Enchantment', "d'enchantement", '13///1_1130,2849,2488,///2_2903,2927,///3_2961,'),
  staff(1756, 'Evocation', "d'évocation", '13///1_1138,2852,2881,///2_2664,2678,///3_1079,'),
  staff(1757, 'Illusion', "d'illusion", '13///1_1143,2547,2601,///2_2910,2663,///3_2966,'),
  staff(1758, 'Necromancy', 'de nécromancie', '13///1_1159,2860,2888,///2_2917,2952,///3_2972,'),
  staff(1759, 'Transmutation', 'de transmutation', '13///1_1185,2577,2892,///2_2943,2944,///3_2977,'),
  {
    id: 1760,
    nom_EN: 'Staff of Power (luck)',
    nom_FR: 'Bâton de surpuissance (chance)',
    ...gives({ CA_cha: 2, JS_cha: 2 }),
  },
]);
