import type { DomaineRow } from '../../model/domaine';

/** A bloodline gives its powers in five steps, from these levels on. */
export const bloodline = {
  domaine: 'lignage',
  niv_pou1: 1,
  niv_pou2: 3,
  niv_pou3: 9,
  niv_pou4: 15,
  niv_pou5: 20,
} as const;

/** What all draconic bloodlines share. */
export const draconic = {
  ...bloodline,
  sorts: '1146,2847,2599,2489,3109,2832,2833,2834,2686,',
  dons_lignage: '1317,1344,1088,1486,1489,249,1510,187,',
  competences: '15,', // Perception
  pou1: '3303,', // Draconic Claws
  pou4: '3314,', // Wings
};

/** What all elemental bloodlines share. */
export const elemental = {
  ...bloodline,
  sorts: '1136,2609,2642,2835,2836,2837,1080,2381,1082,',
  dons_lignage: '1316,1317,1372,1084,1481,1489,1510,190,',
  competences: '28,', // Knowledge (Planes)
};

/** Bloodlines of the core rules. */
export const coreBloodlines: readonly DomaineRow[] = [
  {
    id: 65,
    nom_EN: 'Aberrant',
    nom_FR: 'Aberrant',
    ...bloodline,
    sorts: '1165,2551,2572,2916,2687,2684,2595,3012,3062,',
    dons_lignage: '1399,1378,1497,1489,1490,1513,1089,182,',
    competences: '21,', // Knowledge (Dungeoneering)
    arcane_lignage: 3279,
    pou1: '3280,', // Acidic Ray
    pou2: '3281,', // Long Limbs
    pou3: '3282,', // Unusual Anatomy
    pou4: '3283,', // Alien Resistance
    pou5: '3284,', // Aberrant Form
  },
  {
    id: 66,
    nom_EN: 'Abyssal',
    nom_FR: 'Abyssal',
    ...bloodline,
    sorts: '1159,2622,2878,2897,2651,2981,2539,2390,2382,',
    dons_lignage: '1367,1317,1318,1084,1320,1322,1510,190,',
    competences: '28,', // Knowledge (Planes)
    arcane_lignage: 3285,
    pou1: '3287,', // Abyssal Claws
    pou2: '3288,', // Demon Resistances
    pou3: '3289,', // Strength of the Abyss
    pou4: '3290,', // Added Summonings
    pou5: '3291,', // Demonic Might
  },
  {
    id: 69,
    nom_EN: 'Celestial',
    nom_FR: 'Céleste',
    ...bloodline,
    sorts: '2351,2847,2533,2657,2671,2688,2653,3025,3054,',
    dons_lignage: '1347,1316,1345,1372,1085,1373,1513,191,',
    competences: '11,', // Heal
    arcane_lignage: 3292,
    pou1: '3294,', // Heavenly Fire
    pou2: '3295,', // Celestial Resistances
    pou3: '3296,', // Wings of Heaven
    pou4: '3297,', // Conviction
    pou5: '3298,', // Ascension
  },
  {
    id: 70,
    nom_EN: 'Destined',
    nom_FR: 'Destinée',
    ...bloodline,
    sorts: '1042,2474,2642,1685,2922,2966,2691,3017,3046,',
    // Weapon Focus with a ray and with the weapons that sorcerers carry: dagger, quarterstaff, spear, crossbows.
    dons_lignage: '1392,1371,1370,1474,1481,1091,185,1069,259,271,272,275,276,',
    competences: '24,', // Knowledge (History)
    arcane_lignage: 3373,
    pou1: '3374,', // Touch of Destiny
    pou2: '3375,', // Fated
    pou3: '3376,', // It Was Meant to Be
    pou4: '3377,', // Within Reach
    pou5: '3378,', // Destiny Realized
  },
  {
    id: 71,
    nom_EN: 'Elemental - Air',
    nom_FR: 'Élémentaire - air',
    ...elemental,
    arcane_lignage: 3319,
    pou1: '3323,', // Elemental Ray
    pou2: '3327,', // Elemental Resistance
    pou3: '3331,', // Elemental Blast
    pou4: '3335,', // Elemental Movement
    pou5: '3339,', // Elemental Body
  },
  {
    id: 72,
    nom_EN: 'Elemental - Earth',
    nom_FR: 'Élémentaire - terre',
    ...elemental,
    arcane_lignage: 3322,
    pou1: '3326,',
    pou2: '3330,',
    pou3: '3334,',
    pou4: '3338,',
    pou5: '3342,',
  },
  {
    id: 73,
    nom_EN: 'Elemental - Fire',
    nom_FR: 'Élémentaire - feu',
    ...elemental,
    arcane_lignage: 3321,
    pou1: '3325,', // Elemental Ray
    pou2: '3329,', // Elemental Resistance
    pou3: '3333,', // Elemental Blast
    pou4: '3337,', // Elemental Movement
    pou5: '3341,', // Elemental Body
  },
  {
    id: 74,
    nom_EN: 'Elemental - Water',
    nom_FR: 'Élémentaire - eau',
    ...elemental,
    arcane_lignage: 3320,
    pou1: '3324,',
    pou2: '3328,',
    pou3: '3332,',
    pou4: '3336,',
    pou5: '3340,',
  },
  {
    id: 75,
    nom_EN: 'Draconic - Black',
    nom_FR: 'Draconique - noir',
    ...draconic,
    arcane_lignage: 3301,
    pou2: '3306,', // Dragon Resistances (acid)
    pou3: '3313,', // Breath Weapon (line of acid)
    pou5: '3317,', // Power of Wyrms (acid)
  },
  {
    id: 76,
    nom_EN: 'Draconic - Blue',
    nom_FR: 'Draconique - bleu',
    ...draconic,
    arcane_lignage: 3302,
    pou2: '3307,', // Dragon Resistances (electricity)
    pou3: '3311,', // Breath Weapon (line of electricity)
    pou5: '3318,', // Power of Wyrms (electricity)
  },
  {
    id: 77,
    nom_EN: 'Draconic - Green',
    nom_FR: 'Draconique - vert',
    ...draconic,
    arcane_lignage: 3301,
    pou2: '3306,', // Dragon Resistances (acid)
    pou3: '3310,', // Breath Weapon (cone of acid)
    pou5: '3317,', // Power of Wyrms (acid)
  },
  {
    id: 78,
    nom_EN: 'Draconic - Red',
    nom_FR: 'Draconique - rouge',
    ...draconic,
    arcane_lignage: 3299,
    pou2: '3304,', // Dragon Resistances (fire)
    pou3: '3308,', // Breath Weapon (cone of fire)
    pou5: '3315,', // Power of Wyrms (fire)
  },
  {
    id: 79,
    nom_EN: 'Draconic - White',
    nom_FR: 'Draconique - blanc',
    ...draconic,
    arcane_lignage: 3300,
    pou2: '3305,', // Dragon Resistances (cold)
    pou3: '3309,', // Breath Weapon (cone of cold)
    pou5: '3316,', // Power of Wyrms (cold)
  },
  {
    id: 80,
    nom_EN: 'Draconic - Brass',
    nom_FR: 'Draconique - airain',
    ...draconic,
    arcane_lignage: 3299,
    pou2: '3304,', // Dragon Resistances (fire)
    pou3: '3312,', // Breath Weapon (line of fire)
    pou5: '3315,', // Power of Wyrms (fire)
  },
  {
    id: 81,
    nom_EN: 'Draconic - Bronze',
    nom_FR: 'Draconique - bronze',
    ...draconic,
    arcane_lignage: 3302,
    pou2: '3307,', // Dragon Resistances (electricity)
    pou3: '3311,', // Breath Weapon (line of electricity)
    pou5: '3318,', // Power of Wyrms (electricity)
  },
  {
    id: 82,
    nom_EN: 'Draconic - Copper',
    nom_FR: 'Draconique - cuivre',
    ...draconic,
    arcane_lignage: 3301,
    pou2: '3306,', // Dragon Resistances (acid)
    pou3: '3313,', // Breath Weapon (line of acid)
    pou5: '3317,', // Power of Wyrms (acid)
  },
  {
    id: 83,
    nom_EN: 'Draconic - Gold',
    nom_FR: 'Draconique - or',
    ...draconic,
    arcane_lignage: 3299,
    pou2: '3304,', // Dragon Resistances (fire)
    pou3: '3308,', // Breath Weapon (cone of fire)
    pou5: '3315,', // Power of Wyrms (fire)
  },
  {
    id: 84,
    nom_EN: 'Draconic - Silver',
    nom_FR: 'Draconique - argent',
    ...draconic,
    arcane_lignage: 3300,
    pou2: '3305,', // Dragon Resistances (cold)
    pou3: '3309,', // Breath Weapon (cone of cold)
    pou5: '3316,', // Power of Wyrms (cold)
  },
  {
    id: 87,
    nom_EN: 'Fey',
    nom_FR: 'Féerique',
    ...bloodline,
    sorts: '2527,2849,3144,2387,3187,2966,3003,2531,2198,',
    dons_lignage: '1372,1088,1481,1489,1373,1501,1503,188,',
    competences: '26,', // Knowledge (Nature)
    arcane_lignage: 3343,
    pou1: '3344,', // Laughing Touch
    pou2: '3273,', // Woodland Stride
    pou3: '3345,', // Fleeting Glance
    pou4: '3346,', // Fey Magic
    pou5: '3347,', // Soul of the Fey
  },
  {
    id: 88,
    nom_EN: 'Infernal',
    nom_FR: 'Infernal',
    ...bloodline,
    sorts: '1115,2609,2488,2574,2576,2938,2539,2685,3050,',
    dons_lignage: '1344,1377,1388,1085,1378,1513,190,1368,',
    competences: '5,', // Diplomacy
    arcane_lignage: 3348,
    pou1: '3349,', // Corrupting Touch
    pou2: '3350,', // Infernal Resistances
    pou3: '3351,', // Hellfire
    pou4: '3352,', // On Dark Wings
    pou5: '3353,', // Power of the Pit
  },
  {
    id: 92,
    nom_EN: 'Undead',
    nom_FR: 'Mort-vivant',
    ...bloodline,
    sorts: '1156,2865,2573,1205,2952,2971,3006,2392,3056,',
    dons_lignage: '1399,1371,1370,1513,191,1045,1046,1047,1048,1049,1050,1051,1052,1090,1486,',
    competences: '29,', // Knowledge (Religion)
    arcane_lignage: 3354,
    pou1: '3355,', // Grave Touch
    pou2: '3356,', // Death's Gift
    pou3: '3357,', // Grasp of the Dead
    pou4: '3358,', // Incorporeal Form
    pou5: '3359,', // One of Us
  },
  {
    id: 95,
    nom_EN: 'Arcane',
    nom_FR: 'Profane',
    ...bloodline,
    sorts: '1124,2608,2526,2914,2948,2570,2539,2685,2686,',
    dons_lignage: '20,1090,1399,1489,1499,1513,187,1045,1046,1047,1048,1049,1050,1051,1052,',
    revelations_mys: '20,1090,1399,1489,1499,1513,187,1070,',
    arcane_lignage: 3360,
    // Arcane Bond and New Arcana are choices of the player, as is the school of School Power.
    pou2: '3362,', // Metamagic Adept
    pou5: '3364,', // Arcane Apotheosis
  },
];
