/** Subdomains of the domains of the elements and the sky. */

import type { DomaineRow } from '../../../model/domaine';
import { partsOf } from './subdomain-rows';

/**
 * Collects the rows of eight parent domains into a single read-only list, evaluated once at module
 * load. Every group passes through partsOf with its domain number, which is the only place the
 * parent is stated, and the results are spread in source order. That order follows the English
 * domain names in the group comments, from Air (64) to Weather (6), so neither the domain numbers
 * nor the ids ascend. Code that needs a particular row should look it up by id and not by
 * position.
 */
export const elementSubdomains: readonly DomaineRow[] = [
  // Air
  ...partsOf(64, [
    {
      id: 104,
      nom_EN: 'Cloud',
      nom_FR: 'Nuages',
      spells: { 4: 2912, 9: 3137 },
      powers: '6252,', // Thundercloud
      replaces: 3690,
      level: 8,
    },
    {
      id: 105,
      nom_EN: 'Wind',
      nom_FR: 'Vent',
      spells: { 1: 2868, 6: 3121, 9: 5042 },
      powers: '6253,', // Wind Blast
      replaces: 3689,
    },
  ]),
  // Darkness
  ...partsOf(26, [
    {
      id: 183,
      nom_EN: 'Loss',
      nom_FR: 'Perte',
      spells: { 5: 2917, 6: 3146, 9: 3056 },
      powers: '6275,', // Aura of Forgetfulness
      replaces: 3752,
    },
    {
      id: 184,
      nom_EN: 'Night',
      nom_FR: 'Nuit',
      spells: { 1: 1130, 6: 2931 },
      powers: '6274,', // Night Hunter
      replaces: 3751,
    },
    {
      id: 279,
      nom_EN: 'Moon',
      nom_FR: 'Lune',
      spells: { 1: 3158, 4: 5764, 6: 2826 },
      powers: '10940,', // Moonfire
      replaces: 3752,
    },
  ]),
  // Earth
  ...partsOf(31, [
    {
      id: 163,
      nom_EN: 'Caves',
      nom_FR: 'Grottes',
      spells: { 2: 5655, 3: 5701, 6: 5700 },
      powers: '6254,', // Tunnel Runner
      replaces: 3766,
      level: 8,
    },
    {
      id: 164,
      nom_EN: 'Metal',
      nom_FR: 'Métal',
      spells: { 2: 2478, 6: 2970, 8: 3040 },
      powers: '6255,', // Metal Fist
      replaces: 3765,
    },
    {
      id: 192,
      nom_EN: 'Petrification',
      nom_FR: 'Pétrification',
      spells: { 4: 8528, 5: 2897, 6: 2979, 8: 3009 },
      powers: '8165,', // Fossil Form
      replaces: 3765,
    },
  ]),
  // Fire
  ...partsOf(13, [
    {
      id: 200,
      nom_EN: 'Arson',
      nom_FR: 'Incendie',
      spells: { 2: 2853, 5: 2671, 7: 2994 },
      powers: '8170,', // Call Fire
      replaces: 3718,
    },
    {
      id: 201,
      nom_EN: 'Ash',
      nom_FR: 'Cendres',
      spells: { 7: 2977, 9: 5650 },
      powers: '6284,', // Wall of Ashes
      replaces: 3719,
      level: 8,
    },
    {
      id: 202,
      nom_EN: 'Smoke',
      nom_FR: 'Fumée',
      spells: { 2: 2480, 3: 2477 },
      powers: '6285,', // Cloud of Smoke
      replaces: 3718,
    },
  ]),
  // Sun
  ...partsOf(30, [
    {
      id: 247,
      nom_EN: 'Day',
      nom_FR: 'Jour',
      spells: { 2: 2537, 3: 2637 },
      powers: '6320,', // Day's Resurgence
      replaces: 3763,
    },
    {
      id: 248,
      nom_EN: 'Light',
      nom_FR: 'Lumière',
      spells: { 1: 3158, 3: 2637 },
      powers: '6321,', // Blinding Flash
      replaces: 3762,
    },
  ]),
  // Void
  ...partsOf(124, [
    {
      id: 256,
      nom_EN: 'Dark Tapestry',
      nom_FR: 'Sombre Tapisserie',
      spells: { 2: 2375, 5: 2378, 7: 3011 },
      powers: '8190,', // It Came from Beyond
      replaces: 8195,
    },
    {
      id: 257,
      nom_EN: 'Stars',
      nom_FR: 'Étoiles',
      spells: { 2: 2856, 7: 3198, 9: 3050 },
      powers: '7412,', // The Stars Are Right
      replaces: 8196,
    },
  ]),
  // Water
  ...partsOf(11, [
    {
      id: 261,
      nom_EN: 'Flotsam',
      nom_FR: 'Épaves',
      spells: { 2: 2867, 5: 2939, 6: 3112 },
      powers: '8192,', // Sift
      replaces: 3715,
    },
    {
      id: 262,
      nom_EN: 'Flowing',
      nom_FR: 'Courants',
      spells: { 2: 2623, 4: 1685, 6: 5037, 8: 3012 },
      powers: '8193,', // Go with the Flow
      replaces: 3714,
    },
    {
      id: 263,
      nom_EN: 'Ice',
      nom_FR: 'Glace',
      spells: { 7: 2965, 9: 3027 },
      powers: '6328,', // Body of Ice
      replaces: 3715,
      level: 8,
    },
    {
      id: 264,
      nom_EN: 'Oceans',
      nom_FR: 'Océans',
      spells: { 2: 5035, 3: 3093, 9: 4561 },
      powers: '6329,', // Surge
      replaces: 3714,
    },
    {
      id: 265,
      nom_EN: 'Rivers',
      nom_FR: 'Rivières',
      spells: { 1: 5767, 2: 5035, 5: 2836, 6: 5037 },
      powers: '8194,', // Current Flow
      replaces: 3714,
    },
  ]),
  // Weather
  ...partsOf(6, [
    {
      id: 266,
      nom_EN: 'Seasons',
      nom_FR: 'Saisons',
      spells: { 1: 3151, 4: 2950, 8: 3025 },
      powers: '6331,', // Untouched by the Seasons
      replaces: 3704,
    },
    {
      id: 267,
      nom_EN: 'Storms',
      nom_FR: 'Tempêtes',
      spells: { 5: 3183, 6: 5041 },
      powers: '6332,', // Gale Aura
      replaces: 3705,
      level: 6,
    },
  ]),
];
