import type { DomaineRow } from '../../model/domaine';

/** Domains that a druid can take for a nature bond. `sorts` has one spell for each spell level from 1 to 9. */
const druidDomain = { druide: true, domaine_de_base: true, niv_pou1: 1 };

export const druidDomains: readonly DomaineRow[] = [
  {
    id: 6,
    nom_EN: 'Weather',
    nom_FR: 'Climat',
    ...druidDomain,
    sous_domaines: '266,267,',
    sorts: '1074,2519,2521,2887,2664,1078,2520,1081,3137,',
    pou1: '3704,', // Storm Burst
    pou2: '3705,', // Lightning Lord
    niv_pou2: 8,
  },
  {
    id: 11,
    nom_EN: 'Water',
    nom_FR: 'Eau',
    ...druidDomain,
    sous_domaines: '261,262,263,264,265,',
    sorts: '1074,2519,2896,2976,2664,2662,1080,2392,1082,',
    pou1: '3714,', // Icicle
    pou2: '3715,', // Cold Resistance
    niv_pou2: 6,
  },
  {
    id: 12,
    nom_EN: 'Animal',
    nom_FR: 'Faune',
    ...druidDomain,
    sous_domaines: '165,166,',
    sorts: '3150,3169,3175,2493,2544,3114,3204,2497,2198,',
    competences: '26,', // Knowledge (Nature)
    pou1: '3716,', // Speak with Animals
    pou2: '3717,', // Animal Companion
    niv_pou2: 4,
  },
  {
    id: 13,
    nom_EN: 'Fire',
    nom_FR: 'Feu',
    ...druidDomain,
    sous_domaines: '200,201,202,',
    sorts: '1136,2336,2881,2907,2905,3192,1080,3034,1082,',
    pou1: '3718,', // Fire Bolt
    pou2: '3719,', // Fire Resistance
    niv_pou2: 6,
  },
  {
    id: 14,
    nom_EN: 'Plant',
    nom_FR: 'Flore',
    ...druidDomain,
    sous_domaines: '232,233,',
    sorts: '2527,1036,3174,3179,3186,3191,3195,3202,3205,',
    pou1: '3720,', // Wooden Fist
    pou2: '3721,', // Bramble Armor
    niv_pou2: 6,
  },
  {
    id: 31,
    nom_EN: 'Earth',
    nom_FR: 'Terre',
    ...druidDomain,
    sous_domaines: '163,164,192,',
    sorts: '3072,2484,2919,3180,2940,2897,1080,3133,1082,',
    pou1: '3765,', // Acid Dart
    pou2: '3766,', // Acid Resistance
    niv_pou2: 6,
  },
  {
    id: 64,
    nom_EN: 'Air',
    nom_FR: 'Air',
    ...druidDomain,
    sous_domaines: '104,105,',
    sorts: '1074,1075,1076,1077,1078,1079,1080,1081,1082,',
    pou1: '3689,', // Lightning Arc
    pou2: '3690,', // Electricity Resistance
    niv_pou2: 6,
  },
];
