import type { DomaineRow } from '../../model/domaine';
import { bloodline } from './core-bloodlines';

/** Bloodlines beyond those of the core rules. */
export const furtherBloodlines: readonly DomaineRow[] = [
  {
    id: 67,
    nom_EN: 'Aquatic',
    nom_FR: 'Aquatique',
    ...bloodline,
    sorts: '5767,5035,5754,5036,2976,2545,2380,5038,5032,',
    dons_lignage: '1315,1404,1370,1510,1089,1486,1367,203,',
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
    dons_lignage: '1392,1370,1371,1387,1317,1486,1084,247,',
    competences: '30,', // Survival
    arcane_lignage: 6347,
    pou1: '6342,', // Cold Steel
    pou2: '6343,', // Icewalker
    pou3: '6344,', // Snow Shroud
    pou4: '6345,', // Blizzard
    pou5: '6346,', // Child of Ancient Winters
  },
  {
    id: 86,
    nom_EN: 'Starsoul',
    nom_FR: 'Âme stellaire',
    ...bloodline,
    sorts: '1154,2482,2892,3183,2948,2955,1198,3018,3050,',
    dons_lignage: '1344,1370,1489,1499,1088,1486,1513,188,',
    competences: '26,', // Knowledge (Nature)
    arcane_lignage: 6349,
    pou1: '6350,', // Minute Meteors
    pou2: '6351,', // Voidwalker
    pou3: '6352,', // Aurora Borealis
    pou4: '6353,', // Breaching the Gulf
    pou5: '6354,', // Starborn
  },
  {
    id: 93,
    nom_EN: 'Shadow',
    nom_FR: 'Ombre',
    ...bloodline,
    sorts: '1161,2869,2563,2564,2565,2967,2992,3030,3051,',
    dons_lignage: '1344,1372,1373,1354,1481,1089,1399,194,',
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
    dons_lignage: '1509,1326,1372,1489,1513,1088,1399,205,',
    competences: '11,', // Heal
    arcane_lignage: 6361,
    pou1: '6362,', // Lullaby
    pou2: '6363,', // Combat Precognition
    pou3: '6364,', // Dreamshaper
    pou4: '6365,', // Eye of Somnus
    pou5: '6366,', // Solipsism
  },
  {
    id: 96,
    nom_EN: 'Deep Earth',
    nom_FR: 'Profondeurs terrestres',
    ...bloodline,
    sorts: '5680,2869,5802,2897,3180,3193,3203,3133,4559,',
    dons_lignage: '1509,1344,1510,1322,1486,1090,1399,182,',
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
    dons_lignage: '1465,1377,1378,1510,1497,1481,1486,190,',
    competences: '28,', // Knowledge (Planes)
    arcane_lignage: 6374,
    pou1: '6375,', // Protoplasm
    pou2: '6376,', // Protean Resistances
    pou3: '6377,', // Reality Wrinkle
    pou4: '6378,', // Spatial Tear
    pou5: '6379,', // Avatar of Chaos
  },
  {
    id: 99,
    nom_EN: 'Stormborn',
    nom_FR: 'Rejeton de la tempête',
    ...bloodline,
    sorts: '1133,2475,2548,2906,2948,1079,2520,1081,3137,',
    dons_lignage: '1084,1086,1087,1510,1489,1481,1486,188,',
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
    dons_lignage: '1388,1326,1380,1469,1354,1089,1513,181,',
    competences: '5,', // Diplomacy
    arcane_lignage: 6380,
    pou1: '6381,', // Serpent's Fang
    pou2: '6382,', // Serpentfriend
    pou3: '6383,', // Snakeskin
    pou4: '6384,', // Den of Vipers
    pou5: '6385,', // Scaled Soul
  },
  {
    id: 102,
    nom_EN: 'Verdant',
    nom_FR: 'Verdoyant',
    ...bloodline,
    sorts: '2527,1036,2593,3179,3186,3194,2831,3195,3205,',
    dons_lignage: '1370,1371,1475,1510,1085,1087,1486,188,',
    competences: '26,', // Knowledge (Nature)
    arcane_lignage: 6392,
    pou1: '6393,', // Tanglevine
    pou2: '6394,', // Photosynthesis
    pou3: '6395,', // Massmorph
    pou4: '6396,', // Rooting
    pou5: '6397,', // Shepherd of the Trees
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
