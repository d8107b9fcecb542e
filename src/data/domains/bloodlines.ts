import type { DomaineRow } from '../../model/domaine';
import { craftChoices, skillChoices } from '../powers/skill-choices';

/** A bloodline gives its powers in five steps, from these levels on. */
const bloodline = {
  domaine: 'lignage',
  niv_pou1: 1,
  niv_pou2: 3,
  niv_pou3: 9,
  niv_pou4: 15,
  niv_pou5: 20,
} as const;

/** What all draconic bloodlines share. */
const draconic = {
  ...bloodline,
  sorts: '1146,2847,2599,2489,3109,2832,2833,2834,2686,',
  dons_lignage: '1317,1344,1088,1486,1489,249,1510,187,',
  competences: '15,', // Perception
  pou1: '3303,', // Draconic Claws
  pou4: '3314,', // Wings
};

/** What all elemental bloodlines share. */
const elemental = {
  ...bloodline,
  sorts: '1136,2609,2642,2835,2836,2837,1080,2381,1082,',
  dons_lignage: '1316,1317,1372,1084,1481,1489,1510,190,',
  competences: '28,', // Knowledge (Planes)
};

/** Skill Focus for each Craft: its variants follow the order of the skills. */
const focusOnCrafts = craftChoices.map((craft) => `${156 + skillChoices.indexOf(craft)},`).join('');

/** The bloodlines of sorcerers. */
export const bloodlines: readonly DomaineRow[] = [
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
    id: 67,
    nom_EN: 'Aquatic',
    nom_FR: 'Aquatique',
    ...bloodline,
    sorts: '5767,5035,5754,5036,2976,2545,2380,5038,5032,',
    dons_lignage: '1315,8142,1404,1372,1373,1089,203,1486,',
    competences: '31,', // Swim
    arcane_lignage: 4467,
    pou1: '6336,', // Dehydrating Touch
    pou2: '6337,', // Aquatic Adaptation
    pou3: '6338,', // Aquatic Telepathy
    pou4: '6339,', // Raise the Deep
    pou5: '6340,', // Deep One
  },
  {
    id: 68,
    nom_EN: 'Boreal',
    nom_FR: 'Boréal',
    ...bloodline,
    sorts: '1165,2878,5627,2602,2662,2981,2827,3027,3050,',
    dons_lignage: '1392,1371,1084,1370,362,1317,201,1486,',
    competences: '30,', // Survival
    arcane_lignage: 6347,
    pou1: '6342,', // Cold Steel
    pou2: '6343,', // Icewalker
    pou3: '6344,', // Snow Shroud
    pou4: '6345,', // Blizzard
    pou5: '6346,', // Child of Ancient Winters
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
    id: 85,
    nom_EN: 'Efreeti',
    nom_FR: 'Éfrit',
    ...elemental,
    sorts: '1165,2609,2881,2907,2663,2938,2595,2828,2686,',
    arcane_lignage: 3321,
    pou1: '3325,', // Elemental Ray
    pou2: '3329,', // Elemental Resistance
    pou3: '8560,', // Efreeti Form
    pou4: '3337,', // Elemental Movement
    pou5: '8561,', // Power of the Efreet
  },
  {
    id: 86,
    nom_EN: 'Starsoul',
    nom_FR: 'Âme stellaire',
    ...bloodline,
    sorts: '1154,2482,2892,3183,2948,2955,1198,3018,3050,',
    dons_lignage: '1344,8701,1372,1370,1499,1514,1513,1088,204,1486,',
    competences: '26,', // Knowledge (Nature)
    arcane_lignage: 6349,
    pou1: '6350,', // Minute Meteors
    pou2: '6351,', // Voidwalker
    pou3: '6352,', // Aurora Borealis
    pou4: '6353,', // Breaching the Gulf
    pou5: '6354,', // Starborn
  },
  {
    id: 87,
    nom_EN: 'Fey',
    nom_FR: 'Féerique',
    ...bloodline,
    sorts: '2527,2849,3144,2387,3187,2966,3003,2531,3062,',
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
    id: 89,
    nom_EN: 'Maestro',
    nom_FR: 'Maestro',
    ...bloodline,
    sorts: '1145,2849,2488,2906,2576,2961,2992,3024,3058,',
    dons_lignage: '1388,1056,8450,1469,1048,8451,1090,237,238,239,240,241,242,243,244,245,',
    competences: '54,55,56,57,58,59,60,61,62,', // every Perform skill
    arcane_lignage: 8570,
    pou1: '8571,', // Beguiling Voice
    pou2: '8572,', // Fascinating Music
    pou3: '8573,', // Perfect Voice
    pou4: '8574,', // Inspire
    pou5: '8575,', // Grand Maestro
  },
  {
    id: 90,
    nom_EN: 'Marid',
    nom_FR: 'Marid',
    ...elemental,
    sorts: '1074,2551,1076,2602,2663,2837,2595,3027,2686,',
    arcane_lignage: 3320,
    pou1: '3324,', // Elemental Ray
    pou2: '3328,', // Elemental Resistance
    pou3: '8562,', // Water's Fury
    pou4: '3336,', // Elemental Movement
    pou5: '8563,', // Power of the Marid
  },
  {
    id: 91,
    nom_EN: 'Accursed',
    nom_FR: 'Maudit',
    ...bloodline,
    sorts: '1161,2851,2890,2918,2687,2974,3011,3015,3056,',
    dons_lignage: '1509,1344,1399,1388,1404,1370,1510,1345,',
    competences: '15,', // Perception
    arcane_lignage: 8580,
    pou1: '8581,', // Horrific Visage
    pou2: '8582,', // Wretched Endurance
    pou3: '8583,', // Dread Gaze
    pou4: '8584,', // Dream Walking
    pou5: '8585,', // Fearsome Survival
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
    id: 93,
    nom_EN: 'Shadow',
    nom_FR: 'Ombre',
    ...bloodline,
    sorts: '1161,2869,2563,2564,2565,2967,2992,3030,3051,',
    dons_lignage: '1515,1344,1372,1313,1089,194,1354,1316,',
    competences: '20,', // Stealth
    arcane_lignage: 6355,
    pou1: '6356,', // Shadowstrike
    pou2: '6357,', // Nighteye
    pou3: '6358,', // Shadow Well
    pou4: '6359,', // Enveloping Darkness
    pou5: '6360,', // Shadow Master
  },
  {
    id: 94,
    nom_EN: 'Dreamspun',
    nom_FR: 'Onirique',
    ...bloodline,
    sorts: '1130,3075,3144,3097,2826,2967,2989,3017,3059,',
    dons_lignage: '1509,1344,1377,1388,1083,1380,1469,236,',
    competences: '17,', // Sense Motive
    arcane_lignage: 6361,
    pou1: '6362,', // Lullaby
    pou2: '6363,', // Combat Precognition
    pou3: '6364,', // Dreamshaper
    pou4: '6365,', // Eye of Somnus
    pou5: '6366,', // Solipsism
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
  {
    id: 96,
    nom_EN: 'Deep Earth',
    nom_FR: 'Profondeurs terrestres',
    ...bloodline,
    sorts: '5680,2869,5802,2897,3180,3193,3203,3133,4559,',
    dons_lignage: '1306,1509,1344,8705,1305,204,1354,1090,',
    competences: '21,', // Knowledge (Dungeoneering)
    arcane_lignage: 6368,
    pou1: '6369,', // Tremor
    pou2: '6370,', // Rockseer
    pou3: '6371,', // Crystal Shard
    pou4: '6372,', // Earth Glide
    pou5: '6373,', // Strength of Stone
  },
  {
    id: 97,
    nom_EN: 'Protean',
    nom_FR: 'Protéen',
    ...bloodline,
    sorts: '3067,2474,1076,2683,2939,2977,2953,3041,3062,',
    dons_lignage: `1465,1404,1086,1510,1511,1070,1486,${focusOnCrafts}`,
    competences: '28,', // Knowledge (Planes)
    arcane_lignage: 6374,
    pou1: '6375,', // Protoplasm
    pou2: '6376,', // Protean Resistances
    pou3: '6377,', // Reality Wrinkle
    pou4: '6378,', // Spatial Tear
    pou5: '6379,', // Avatar of Chaos
  },
  {
    id: 98,
    nom_EN: 'Rakshasa',
    nom_FR: 'Rakshasa',
    ...bloodline,
    sorts: '1126,2608,2488,2899,2926,2961,2953,3012,3047,',
    dons_lignage: '1473,1472,1388,8452,1084,1466,361,1354,',
    competences: '7,', // Disguise
    arcane_lignage: 8590,
    pou1: '8591,', // Silver Tongue
    pou2: '8592,', // Mind Reader
    pou3: '8593,', // Hide Aura
    pou4: '8594,', // Borrowed Shape
    pou5: '8595,', // Outsider
  },
  {
    id: 99,
    nom_EN: 'Stormborn',
    nom_FR: 'Rejeton de la tempête',
    ...bloodline,
    sorts: '1133,2475,2548,2906,2948,1079,2520,1081,3137,',
    dons_lignage: '1512,1372,1086,1502,1510,1501,249,1375,',
    competences: '26,', // Knowledge (Nature)
    arcane_lignage: 6386,
    pou1: '6387,', // Thunderstaff
    pou2: '6388,', // Stormchild
    pou3: '6389,', // Thunderbolt
    pou4: '6390,', // Ride the Lightning
    pou5: '6391,', // Storm Lord
  },
  {
    id: 100,
    nom_EN: 'Serpentine',
    nom_FR: 'Serpentin',
    ...bloodline,
    sorts: '1128,3082,2376,2387,2672,2961,2380,2531,3047,',
    dons_lignage: '1399,1326,1388,1355,1469,1089,181,1354,',
    competences: '5,', // Diplomacy
    arcane_lignage: 6380,
    pou1: '6381,', // Serpent's Fang
    pou2: '6382,', // Serpentfriend
    pou3: '6383,', // Snakeskin
    pou4: '6384,', // Den of Vipers
    pou5: '6385,', // Scaled Soul
  },
  {
    id: 101,
    nom_EN: 'Shaitan',
    nom_FR: 'Shaitan',
    ...elemental,
    sorts: '1121,2482,1516,2897,2940,2970,2595,3040,2686,',
    arcane_lignage: 3322,
    pou1: '3326,', // Elemental Ray
    pou2: '3330,', // Elemental Resistance
    pou3: '8564,', // Avalanche
    pou4: '3338,', // Elemental Movement
    pou5: '8565,', // Power of the Shaitan
  },
  {
    id: 102,
    nom_EN: 'Verdant',
    nom_FR: 'Verdoyant',
    ...bloodline,
    sorts: '2527,1036,2593,3179,3186,3194,2831,3195,3205,',
    dons_lignage: '1306,8702,1370,1085,1475,1305,188,1486,',
    competences: '26,', // Knowledge (Nature)
    arcane_lignage: 6392,
    pou1: '6393,', // Tanglevine
    pou2: '6394,', // Photosynthesis
    pou3: '6395,', // Massmorph
    pou4: '6396,', // Rooting
    pou5: '6397,', // Shepherd of the Trees
  },
  {
    id: 103,
    nom_EN: 'Djinni',
    nom_FR: 'Djinn',
    ...elemental,
    sorts: '1133,2608,2599,2913,2948,1079,2595,3032,2686,',
    dons_lignage: '1372,1084,1510,1489,1481,1317,190,250,',
    arcane_lignage: 3319,
    pou1: '3323,', // Elemental Ray
    pou2: '3327,', // Elemental Resistance
    pou3: '8566,', // Whirlwind Form
    pou4: '3335,', // Elemental Movement
    pou5: '8567,', // Power of the Djinn
  },
  {
    id: 278,
    nom_EN: 'Orc',
    nom_FR: 'Orque',
    ...bloodline,
    sorts: '1136,2622,2878,2907,2935,2981,2994,3040,3050,',
    dons_lignage: '1371,1370,1510,1387,1324,1317,1486,1087,',
    competences: '30,', // Survival
    arcane_lignage: 4480,
    pou1: '4481,', // Touch of Rage
    pou2: '4482,', // Fearless
    pou3: '4483,', // Strength of the Beast
    pou4: '4484,', // Power of Giants
    pou5: '4485,', // Warlord Reborn
  },
];
