/** Subdomains of the domains of how people live together. */

import type { DomaineRow } from '../../../model/domaine';
import { partsOf } from './subdomain-rows';

/**
 * The number given to partsOf decides everything inherited; the comment above a group is only for
 * the reader. An id that no cleric domain has raises no error: the rows come out with empty
 * powers, and with no spells but one given for level 1. A replaces that is in neither power list
 * also passes silently, and the new power is then missing from the row. No row here sets a level,
 * so the second power keeps that of the domain. In Community, Cooperation and Family give up 3706
 * and keep 3707, while Home does the reverse.
 */
export const societySubdomains: readonly DomaineRow[] = [
  // Artifice
  ...partsOf(1, [
    {
      id: 167,
      nom_EN: 'Construct',
      nom_FR: 'Créatures artificielles',
      spells: { 7: 3010, 8: 3041 },
      powers: '6261,', // Animate Servant
      replaces: 3692,
    },
    {
      id: 168,
      nom_EN: 'Industry',
      nom_FR: 'Industrie',
      spells: { 1: 8521, 7: 3002, 9: 8522 },
      powers: '8155,', // Aura of Efficiency
      replaces: 3692,
    },
    {
      id: 169,
      nom_EN: 'Toil',
      nom_FR: 'Labeur',
      spells: { 1: 2666, 5: 2952, 7: 3008 },
      powers: '6262,', // Aura of Repetition
      replaces: 3692,
    },
  ]),
  // Community
  ...partsOf(7, [
    {
      id: 180,
      nom_EN: 'Cooperation',
      nom_FR: 'Coopération',
      spells: { 1: 8524, 2: 5756, 3: 5669 },
      powers: '8161,', // Synergistic Touch
      replaces: 3706,
    },
    {
      id: 181,
      nom_EN: 'Family',
      nom_FR: 'Famille',
      spells: { 2: 3073, 3: 3088 },
      powers: '6271,', // Binding Ties
      replaces: 3706,
    },
    {
      id: 182,
      nom_EN: 'Home',
      nom_FR: 'Foyer',
      spells: { 1: 1042, 3: 3090, 7: 2956 },
      powers: '6272,', // Guarded Hearth
      replaces: 3707,
    },
  ]),
  // Liberation
  ...partsOf(20, [
    {
      id: 220,
      nom_EN: 'Freedom',
      nom_FR: 'Liberté',
      spells: { 1: 2620, 5: 2595 },
      powers: '6298,', // Liberty's Blessing
      replaces: 3737,
    },
    {
      id: 221,
      nom_EN: 'Revolution',
      nom_FR: 'Révolution',
      spells: { 2: 3079, 6: 2962 },
      powers: '6299,', // Powerful Persuader
      replaces: 3738,
    },
  ]),
  // Nobility
  ...partsOf(25, [
    {
      id: 230,
      nom_EN: 'Leadership',
      nom_FR: 'Commandement',
      spells: { 1: 2351, 3: 3094, 6: 8545 },
      powers: '6309,', // Inspiring Command
      replaces: 3748,
    },
    {
      id: 231,
      nom_EN: 'Martyr',
      nom_FR: 'Martyr',
      spells: { 2: 3081, 6: 8546 },
      powers: '6310,', // Sacrificial Bond
      replaces: 3749,
    },
  ]),
  // Travel
  ...partsOf(32, [
    {
      id: 249,
      nom_EN: 'Exploration',
      nom_FR: 'Exploration',
      spells: { 1: 1185, 4: 2900, 9: 5032 },
      powers: '6323,', // Door Sight
      replaces: 3768,
    },
    {
      id: 250,
      nom_EN: 'Trade',
      nom_FR: 'Commerce',
      spells: { 1: 1134, 5: 2948, 9: 3054 },
      powers: '6322,', // Silver-Tongued Haggler
      replaces: 3768,
    },
  ]),
];
