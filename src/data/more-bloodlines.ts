import type { DomaineRow } from '../model/domaine';
import { bloodline, draconic, elemental } from './bloodlines';

/** The other bloodlines of the core rules. */
export const moreBloodlines: readonly DomaineRow[] = [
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
];
