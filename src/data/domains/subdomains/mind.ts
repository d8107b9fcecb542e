/** Subdomains of the domains of the mind, magic and fortune. */

import type { DomaineRow } from '../../../model/domaine';
import { partsOf } from './subdomain-rows';

/**
 * A level is given only where the second power comes at another level than in the domain.
 * Education sets 8, which becomes niv_pou2, while Memory gives none and keeps the level of domain
 * 8. The level goes to the second power whichever one is replaced, as niv_pou1 is fixed at 1. Rows
 * need not say which of the two powers they replace, because partsOf looks for the id in both. The
 * keys of spells count from 1: those of Education, 1, 2, 6 and 8, change indexes 0, 1, 5 and 7 of
 * the split list. Several rows may replace the same power, as four do with 3712, since each starts
 * from the unchanged domain.
 */
export const mindSubdomains: readonly DomaineRow[] = [
  // Charm
  ...partsOf(5, [
    {
      id: 177,
      nom_EN: 'Captivation',
      nom_FR: 'Captivation',
      spells: { 1: 1128, 2: 2856, 4: 2910 },
      powers: '8160,', // Entrancing Aura
      replaces: 3703,
    },
    {
      id: 178,
      nom_EN: 'Love',
      nom_FR: 'Amour',
      spells: { 2: 3079, 8: 4558 },
      powers: '6269,', // Adoration
      replaces: 3702,
    },
    {
      id: 179,
      nom_EN: 'Lust',
      nom_FR: 'Luxure',
      spells: { 2: 2851, 4: 2683 },
      powers: '6270,', // Anything to Please
      replaces: 3703,
    },
  ]),
  // Knowledge
  ...partsOf(8, [
    {
      id: 211,
      nom_EN: 'Education',
      nom_FR: 'Éducation',
      spells: { 1: 8536, 2: 2625, 6: 8537, 8: 8538 },
      powers: '8173,', // Teaching Moment
      replaces: 3709,
      level: 8,
    },
    {
      id: 212,
      nom_EN: 'Memory',
      nom_FR: 'Mémoire',
      spells: { 2: 8539, 6: 3146, 8: 3017 },
      powers: '6295,', // Recall
      replaces: 3708,
    },
    {
      id: 213,
      nom_EN: 'Thought',
      nom_FR: 'Pensée',
      spells: { 3: 8540, 5: 2925, 8: 3012 },
      powers: '6296,', // Read Minds
      replaces: 3709,
      level: 8,
    },
  ]),
  // Luck
  ...partsOf(3, [
    {
      id: 222,
      nom_EN: 'Curse',
      nom_FR: 'Malédiction',
      spells: { 1: 3068, 3: 2918, 6: 2974 },
      powers: '6301,', // Malign Eye
      replaces: 3696,
    },
    {
      id: 223,
      nom_EN: 'Fate',
      nom_FR: 'Destin',
      spells: { 2: 3075, 3: 8543 },
      powers: '6300,', // Tugging Strands
      replaces: 3697,
      level: 8,
    },
    {
      id: 224,
      nom_EN: 'Imagination',
      nom_FR: 'Imagination',
      spells: { 1: 1144, 2: 1196, 3: 2601, 5: 2826 },
      powers: '8179,', // Haze of Daydreams
      replaces: 3697,
    },
  ]),
  // Madness
  ...partsOf(15, [
    {
      id: 225,
      nom_EN: 'Insanity',
      nom_FR: 'Démence',
      spells: { 4: 5764, 6: 5820 },
      powers: '6304,', // Insane Focus
      replaces: 3722,
    },
    {
      id: 226,
      nom_EN: 'Nightmare',
      nom_FR: 'Cauchemar',
      spells: { 4: 2909, 6: 8544 },
      powers: '6303,', // Fearful Touch
      replaces: 3722,
    },
  ]),
  // Magic
  ...partsOf(22, [
    {
      id: 227,
      nom_EN: 'Arcane',
      nom_FR: 'Profane',
      spells: { 1: 1140, 4: 2901, 6: 2958 },
      powers: '6307,', // Arcane Beacon
      replaces: 3742,
    },
    {
      id: 228,
      nom_EN: 'Divine',
      nom_FR: 'Divin',
      spells: { 2: 3065, 5: 5773, 7: 2383, 9: 3135 },
      powers: '6308,', // Divine Vessel
      replaces: 3742,
    },
    {
      id: 229,
      nom_EN: 'Rites',
      nom_FR: 'Rites',
      spells: { 1: 7723, 5: 2949, 8: 3021 },
      powers: '8180,', // Enduring Ritual
      replaces: 3742,
    },
  ]),
  // Rune
  ...partsOf(29, [
    {
      id: 243,
      nom_EN: 'Language',
      nom_FR: 'Langage',
      spells: { 1: 1120, 2: 5756, 3: 2572, 5: 2925 },
      powers: '8186,', // Rune Shift
      replaces: 3761,
      level: 6,
    },
    {
      id: 244,
      nom_EN: 'Wards',
      nom_FR: 'Protections',
      spells: { 1: 2983, 4: 2600, 6: 2956 },
      powers: '6316,', // Warding Rune
      replaces: 3761,
      level: 6,
    },
  ]),
  // Trickery
  ...partsOf(10, [
    {
      id: 251,
      nom_EN: 'Deception',
      nom_FR: 'Tromperie',
      spells: { 2: 2547, 7: 2999 },
      powers: '6324,', // Sudden Shift
      replaces: 3712,
    },
    {
      id: 252,
      nom_EN: 'Espionage',
      nom_FR: 'Espionnage',
      spells: { 2: 8551, 4: 3147, 8: 3012 },
      powers: '8187,', // Deep Cover
      replaces: 3712,
    },
    {
      id: 253,
      nom_EN: 'Greed',
      nom_FR: 'Avidité',
      spells: { 2: 8552, 6: 2956, 8: 8547 },
      powers: '8188,', // More for Me
      replaces: 3712,
    },
    {
      id: 254,
      nom_EN: 'Innuendo',
      nom_FR: 'Insinuation',
      spells: { 1: 8553, 3: 2488, 6: 2961 },
      powers: '8189,', // Fool's Privilege
      replaces: 3712,
    },
    {
      id: 255,
      nom_EN: 'Thievery',
      nom_FR: 'Vol',
      spells: { 3: 2848, 7: 2575 },
      powers: '6325,', // Thief of the Gods
      replaces: 3713,
    },
  ]),
];
