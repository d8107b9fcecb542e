import type { DomaineRow } from '../model/domaine';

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

export const bloodlines: readonly DomaineRow[] = [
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
