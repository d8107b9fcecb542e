/** Subdomains of the domains of strife and its means. */

import type { DomaineRow } from '../../../model/domaine';
import { partsOf } from './subdomain-rows';

/**
 * Ids follow no strict run, as Defense is 122 beside 234 to 236, so a new row needs an id that is
 * unused in the other lists too. Rage shows that a new power can have a short id: '3711,' is found
 * in the text of domain 9 and becomes '3,'. The search is for plain text with its comma, and only
 * the first match in each power list changes. Solitude replaces four spells, at levels 2, 4, 5 and
 * 9, and takes the others from domain 27. A key beyond the length of the domain's spell list would
 * be dropped without notice, as partsOf walks over that list and not over the keys.
 */
export const strifeSubdomains: readonly DomaineRow[] = [
  // Destruction
  ...partsOf(9, [
    {
      id: 188,
      nom_EN: 'Catastrophe',
      nom_FR: 'Catastrophe',
      spells: { 2: 2475, 3: 2521, 7: 2520 },
      powers: '6280,', // Deadly Weather
      replaces: 3711,
    },
    {
      id: 189,
      nom_EN: 'Hatred',
      nom_FR: 'Haine',
      spells: { 1: 8527, 2: 5739 },
      powers: '8163,', // Hateful Aura
      replaces: 3711,
    },
    {
      id: 190,
      nom_EN: 'Rage',
      nom_FR: 'Rage',
      spells: { 2: 2622, 6: 5764 },
      powers: '3,', // Rage
      replaces: 3711,
    },
    {
      id: 191,
      nom_EN: 'Torture',
      nom_FR: 'Torture',
      spells: { 2: 5702, 5: 2951, 8: 3022 },
      powers: '8164,', // Painful Smite
      replaces: 3710,
    },
  ]),
  // Glory
  ...partsOf(17, [
    {
      id: 203,
      nom_EN: 'Heroism',
      nom_FR: 'Héroïsme',
      spells: { 3: 2603, 6: 2960 },
      powers: '6287,', // Aura of Heroism
      replaces: 3729,
    },
    {
      id: 204,
      nom_EN: 'Honor',
      nom_FR: 'Honneur',
      spells: { 2: 3085, 6: 2986 },
      powers: '6288,', // Honor Bound
      replaces: 3728,
    },
  ]),
  // Protection
  ...partsOf(27, [
    {
      id: 122,
      nom_EN: 'Defense',
      nom_FR: 'Défense',
      spells: { 1: 1043, 2: 1036, 7: 8520 },
      powers: '4638,', // Deflection Aura
      replaces: 3754,
    },
    {
      id: 234,
      nom_EN: 'Fortifications',
      nom_FR: 'Fortifications',
      spells: { 1: 1118, 5: 2940, 9: 3013 },
      powers: '8181,', // Sheltering Walls
      replaces: 3754,
    },
    {
      id: 235,
      nom_EN: 'Purity',
      nom_FR: 'Pureté',
      spells: { 1: 1117, 3: 3091, 5: 3108 },
      powers: '4639,', // Purifying Touch
      replaces: 3755,
    },
    {
      id: 236,
      nom_EN: 'Solitude',
      nom_FR: 'Solitude',
      spells: { 2: 3084, 4: 2899, 5: 2934, 9: 8548 },
      powers: '8182,', // Taboo
      replaces: 3754,
    },
  ]),
  // Strength
  ...partsOf(16, [
    {
      id: 245,
      nom_EN: 'Ferocity',
      nom_FR: 'Férocité',
      spells: { 3: 2878, 6: 2628 },
      powers: '6318,', // Ferocious Strike
      replaces: 3725,
    },
    {
      id: 246,
      nom_EN: 'Resolve',
      nom_FR: 'Détermination',
      spells: { 1: 2351, 6: 3115 },
      powers: '6319,', // Bestow Resolve
      replaces: 3726,
    },
  ]),
  // War
  ...partsOf(19, [
    {
      id: 258,
      nom_EN: 'Blood',
      nom_FR: 'Sang',
      spells: { 3: 2573, 5: 3186, 7: 3124 },
      powers: '6326,', // Wounding Blade
      replaces: 3735,
    },
    {
      id: 259,
      nom_EN: 'Duels',
      nom_FR: 'Duels',
      spells: { 2: 8554, 5: 7959, 8: 7960 },
      powers: '8191,', // Divine Challenge
      replaces: 3734,
    },
    {
      id: 260,
      nom_EN: 'Tactics',
      nom_FR: 'Tactique',
      spells: { 2: 1200, 5: 2667, 8: 3128 },
      powers: '6327,', // Seize the Initiative
      replaces: 3734,
    },
  ]),
];
