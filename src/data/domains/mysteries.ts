import type { DomaineRow } from '../../model/domaine';

const mystery = { domaine: 'mystere', niv_pou1: 20 } as const;

/** Mysteries of oracles. Their revelations are chosen by level, but for the last one. */
export const mysteries: readonly DomaineRow[] = [
  {
    id: 106,
    nom_EN: 'Battle',
    nom_FR: 'Bataille',
    ...mystery,
    sorts: '1165,2519,2639,2907,3106,2628,2520,3133,3137,',
    competences: '12,15,16,22,', // Intimidate, Perception, Ride, Knowledge (Engineering)
    pou1: '5053,', // Final Revelation [Battle]
  },
  {
    id: 107,
    nom_EN: 'Heavens',
    nom_FR: 'Cieux',
    ...mystery,
    sorts: '1141,2856,2637,2910,2948,1079,2679,3025,3050,',
    competences: '9,13,15,30,', // Fly, Knowledge (Arcana), Perception, Survival
    pou1: '5072,', // Final Revelation [Heavens]
  },
  {
    id: 108,
    nom_EN: 'Flame',
    nom_FR: 'Flammes',
    ...mystery,
    sorts: '1136,2847,2881,2907,2378,3192,3132,3034,5650,',
    competences: '1,4,12,54,55,56,57,58,59,60,61,62,', // Acrobatics, Climb, Intimidate, every Perform skill
    pou1: '8197,', // Final Revelation [Flame]
  },
  {
    id: 109,
    nom_EN: 'Nature',
    nom_FR: 'Nature',
    ...mystery,
    sorts: '3152,1036,2593,5031,3185,3193,3197,3204,5032,',
    competences: '4,9,16,26,30,31,', // Climb, Fly, Ride, Knowledge (Nature), Survival, Swim
    pou1: '5097,', // Final Revelation [Nature]
  },
  {
    id: 110,
    nom_EN: 'Bones',
    nom_FR: 'Ossements',
    ...mystery,
    sorts: '1159,2865,1205,2489,3104,2972,3005,2392,3058,',
    competences: '3,7,12,20,', // Bluff, Disguise, Intimidate, Stealth
    pou1: '5113,', // Final Revelation [Bones]
  },
  {
    id: 111,
    nom_EN: 'Stone',
    nom_FR: 'Pierre',
    ...mystery,
    sorts: '3072,5614,3089,2940,2897,3193,3009,3203,4559,',
    competences: '2,4,12,30,', // Appraise, Climb, Intimidate, Survival
    pou1: '8198,', // Final Revelation [Stone]
  },
  {
    id: 112,
    nom_EN: 'Lore',
    nom_FR: 'Savoir',
    ...mystery,
    sorts: '1124,2572,2848,2959,2924,2632,2989,3017,3060,',
    competences: '2,13,21,22,23,24,25,26,27,28,29,', // Appraise, every Knowledge skill
    pou1: '8199,', // Final Revelation [Lore]
  },
  {
    id: 113,
    nom_EN: 'Waves',
    nom_FR: 'Vagues',
    ...mystery,
    sorts: '5034,5035,2896,2602,5036,5037,5738,5038,4561,',
    competences: '1,8,26,31,', // Acrobatics, Escape Artist, Knowledge (Nature), Swim
    pou1: '8200,', // Final Revelation [Waves]
  },
  {
    id: 114,
    nom_EN: 'Wind',
    nom_FR: 'Vent',
    ...mystery,
    sorts: '5039,2475,5740,5040,1078,5041,2520,1081,5042,',
    competences: '1,8,9,20,', // Acrobatics, Escape Artist, Fly, Stealth
    pou1: '8201,', // Final Revelation [Wind]
  },
  {
    id: 115,
    nom_EN: 'Life',
    nom_FR: 'Vie',
    ...mystery,
    sorts: '1122,2634,2364,2635,3110,2654,2636,2655,3136,',
    competences: '10,26,30,', // Handle Animal, Knowledge (Nature), Survival
    pou1: '5182,', // Final Revelation [Life]
  },
];
