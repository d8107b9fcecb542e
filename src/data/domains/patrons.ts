/*
 * Holds the witch patrons as plain rows, which index.ts spreads into the combined `domains` list.
 * Each row takes its category from a shared constant and adds an id, two names and nine spell ids,
 * with no `pou` or `niv_pou` fields. Names such as Trickery, Water and Strength also occur among
 * the cleric domains, so only `id` or `domaine` tells those rows apart in the combined list.
 */
import type { DomaineRow } from '../../model/domaine';

/**
 * Spread into each row; a `domaine` written after the spread would override it. `as const` keeps
 * the literal type 'protecteur', which would otherwise widen to string.
 */
const patron = { domaine: 'protecteur' } as const;

/** Patrons of witches: each adds its spells to those that the familiar knows. */
export const patrons: readonly DomaineRow[] = [
  {
    id: 151,
    nom_EN: 'Agility',
    nom_FR: 'Agilité',
    ...patron,
    sorts: '1186,2623,866,1685,2943,2629,2575,3204,3062,',
  },
  {
    id: 152,
    nom_EN: 'Animals',
    nom_FR: 'Animaux',
    ...patron,
    sorts: '3152,2335,3175,2493,2941,3114,2545,3204,2498,',
  },
  {
    id: 153,
    nom_EN: 'Trickery',
    nom_FR: 'Duperie',
    ...patron,
    sorts: '1168,2547,2601,2592,2934,2966,1198,3029,3060,',
  },
  {
    id: 154,
    nom_EN: 'Water',
    nom_FR: 'Eau',
    ...patron,
    sorts: '3065,5035,2896,2976,5036,2837,1080,5038,4561,',
  },
  {
    id: 155,
    nom_EN: 'Elements',
    nom_FR: 'Éléments',
    ...patron,
    sorts: '1133,2853,2881,2602,2671,2965,5738,3132,3050,',
  },
  {
    id: 156,
    nom_EN: 'Endurance',
    nom_FR: 'Endurance',
    ...patron,
    sorts: '1044,2624,2642,2648,3109,2630,2636,3040,3135,',
  },
  {
    id: 157,
    nom_EN: 'Strength',
    nom_FR: 'Force',
    ...patron,
    sorts: '2619,2622,1516,2650,3106,2628,2827,2828,3062,',
  },
  {
    id: 158,
    nom_EN: 'Shadow',
    nom_FR: 'Ombre',
    ...patron,
    sorts: '1144,2384,2563,2564,2565,2967,2998,3030,3051,',
  },
  {
    id: 159,
    nom_EN: 'Plague',
    nom_FR: 'Peste',
    ...patron,
    sorts: '1122,2862,2388,1205,3100,2973,3005,3037,3056,',
  },
  {
    id: 160,
    nom_EN: 'Wisdom',
    nom_FR: 'Sagesse',
    ...patron,
    sorts: '2618,2626,2639,2677,2826,2676,2691,3014,3042,',
  },
  {
    id: 161,
    nom_EN: 'Transformation',
    nom_FR: 'Transformation',
    ...patron,
    sorts: '1186,2624,2542,2543,2544,2832,2833,2834,3062,',
  },
  {
    id: 162,
    nom_EN: 'Deception',
    nom_FR: 'Tromperie',
    ...patron,
    sorts: '1145,2608,2892,2683,2945,2985,2675,3031,3060,',
  },
];
