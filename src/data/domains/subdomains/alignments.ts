/** Subdomains of the domains of the four ends of alignment. */

import type { DomaineRow } from '../../../model/domaine';
import { partsOf } from './subdomain-rows';

/**
 * Builds one flat, read-only list of rows when the module loads. Each group is handed to partsOf
 * with the number of its parent domain, and the spread joins the returned rows in the order the
 * groups are written: 4, 23, 2, then 21. The entries hold only what is particular to a subdomain,
 * so the link to the parent comes from the first argument and not from the entry itself. Moving an
 * entry to another group therefore changes its parent, and its replaces value has to change with
 * it.
 */
export const alignmentSubdomains: readonly DomaineRow[] = [
  // Chaos
  ...partsOf(4, [
    {
      id: 170,
      nom_EN: 'Azata',
      nom_FR: 'Azata',
      domaine_egal: '268,',
      spells: { 1: 1185, 3: 2599, 6: 3111 },
      powers: '6263,', // Elysium's Call
      replaces: 3699,
    },
    {
      id: 171,
      nom_EN: 'Demodand',
      nom_FR: 'Démodande',
      domaine_egal: '196,',
      spells: { 6: 7949 },
      powers: '8156,', // Faith-Stealing Strike
      replaces: 3699,
    },
    {
      id: 172,
      nom_EN: 'Demon',
      nom_FR: 'Démon',
      domaine_egal: '269,',
      spells: { 1: 2432, 3: 2878, 6: 2938 },
      powers: '6264,', // Fury of the Abyss
      replaces: 3699,
    },
    {
      id: 173,
      nom_EN: 'Entropy',
      nom_FR: 'Entropie',
      spells: { 1: 3067, 3: 2526, 5: 2683, 7: 2393 },
      powers: '8157,', // Hasten the End
      replaces: 3700,
    },
    {
      id: 174,
      nom_EN: 'Protean',
      nom_FR: 'Protéen',
      spells: { 1: 2524, 3: 2882, 6: 2938 },
      powers: '6265,', // Aura of Chaos
      replaces: 3700,
    },
    {
      id: 175,
      nom_EN: 'Revelry',
      nom_FR: 'Réjouissances',
      spells: { 2: 2849, 3: 3142, 6: 3115, 8: 2531 },
      powers: '8158,', // Intense Celebration
      replaces: 3700,
    },
    {
      id: 176,
      nom_EN: 'Riot',
      nom_FR: 'Émeute',
      spells: { 4: 2683, 7: 3148, 9: 8523 },
      powers: '8159,', // Aura of Bedlam
      replaces: 3700,
    },
  ]),
  // Evil
  ...partsOf(23, [
    {
      id: 193,
      nom_EN: 'Cannibalism',
      nom_FR: 'Cannibalisme',
      spells: { 1: 3160, 2: 8529, 3: 3163 },
      powers: '8166,', // Consume the Enemy
      replaces: 3744,
    },
    {
      id: 194,
      nom_EN: 'Corruption',
      nom_FR: 'Corruption',
      spells: { 2: 2488, 6: 8530 },
      powers: '8167,', // Spark Malfeasance
      replaces: 3745,
    },
    {
      id: 195,
      nom_EN: 'Daemon',
      nom_FR: 'Daémon',
      spells: { 1: 1159, 3: 2573, 6: 2938 },
      powers: '6282,', // Whispering Evil
      replaces: 3745,
    },
    {
      id: 196,
      nom_EN: 'Demodand',
      nom_FR: 'Démodande',
      domaine_egal: '171,',
      spells: { 6: 7949 },
      powers: '8156,', // Faith-Stealing Strike
      replaces: 3744,
    },
    {
      id: 197,
      nom_EN: 'Devil',
      nom_FR: 'Diable',
      domaine_egal: '271,',
      spells: { 1: 2666, 3: 2488, 6: 2938 },
      powers: '6281,', // Hell's Corruption
      replaces: 3744,
    },
    {
      id: 198,
      nom_EN: 'Fear',
      nom_FR: 'Peur',
      spells: { 1: 1159, 3: 2863, 4: 2489 },
      powers: '8168,', // Feed on Fear
      replaces: 3745,
    },
    {
      id: 199,
      nom_EN: 'Kyton',
      nom_FR: 'Kyton',
      spells: { 1: 8531, 2: 8532, 3: 8533, 5: 2951 },
      powers: '8169,', // Pain Is Power
      replaces: 3745,
    },
    {
      id: 269,
      nom_EN: 'Demon',
      nom_FR: 'Démon',
      domaine_egal: '172,',
      spells: { 1: 2432, 3: 2878, 6: 2938 },
      powers: '6264,', // Fury of the Abyss
      replaces: 3744,
    },
  ]),
  // Good
  ...partsOf(2, [
    {
      id: 205,
      nom_EN: 'Agathion',
      nom_FR: 'Agathion',
      spells: { 1: 2618, 3: 2572, 6: 3111 },
      powers: '6289,', // Protective Aura
      replaces: 3694,
    },
    {
      id: 206,
      nom_EN: 'Archon',
      nom_FR: 'Archon',
      domaine_egal: '272,',
      spells: { 1: 2619, 3: 3094, 6: 3111 },
      powers: '6290,', // Aura of Menace
      replaces: 3694,
    },
    {
      id: 207,
      nom_EN: 'Friendship',
      nom_FR: 'Amitié',
      spells: { 2: 3081, 5: 2925 },
      powers: '8171,', // Powerful Bond
      replaces: 3693,
    },
    {
      id: 208,
      nom_EN: 'Redemption',
      nom_FR: 'Rédemption',
      spells: { 2: 8534, 4: 8535, 5: 3108 },
      powers: '8172,', // Aura of Sanctification
      replaces: 3694,
    },
    {
      id: 268,
      nom_EN: 'Azata',
      nom_FR: 'Azata',
      domaine_egal: '170,',
      spells: { 1: 1185, 3: 2599, 6: 3111 },
      powers: '6263,', // Elysium's Call
      replaces: 3693,
    },
  ]),
  // Law
  ...partsOf(21, [
    {
      id: 214,
      nom_EN: 'Inevitable',
      nom_FR: 'Inévitable',
      spells: { 3: 2862, 5: 2667, 6: 2938 },
      powers: '6297,', // Command
      replaces: 3739,
    },
    {
      id: 215,
      nom_EN: 'Judgment',
      nom_FR: 'Jugement',
      spells: { 2: 8541, 4: 5789, 5: 3107 },
      powers: '8174,', // Chastisement
      replaces: 3739,
    },
    {
      id: 216,
      nom_EN: 'Legislation',
      nom_FR: 'Législation',
      spells: { 1: 8542, 5: 7902, 9: 2673 },
      powers: '8175,', // Prohibition
      replaces: 3739,
    },
    {
      id: 217,
      nom_EN: 'Loyalty',
      nom_FR: 'Loyauté',
      spells: { 1: 2659, 5: 2667 },
      powers: '8176,', // Touch of Loyalty
      replaces: 3739,
    },
    {
      id: 218,
      nom_EN: 'Slavery',
      nom_FR: 'Esclavage',
      spells: { 1: 1126, 5: 2576, 8: 3021 },
      powers: '8177,', // Master's Yoke
      replaces: 3740,
    },
    {
      id: 219,
      nom_EN: 'Tyranny',
      nom_FR: 'Tyrannie',
      spells: { 1: 2666, 3: 2918, 7: 2962 },
      powers: '8178,', // Tyrannical Strike
      replaces: 3740,
    },
    {
      id: 271,
      nom_EN: 'Devil',
      nom_FR: 'Diable',
      domaine_egal: '197,',
      spells: { 1: 2666, 3: 2488, 6: 2938 },
      powers: '6281,', // Hell's Corruption
      replaces: 3739,
    },
    {
      id: 272,
      nom_EN: 'Archon',
      nom_FR: 'Archon',
      domaine_egal: '206,',
      spells: { 1: 2619, 3: 3094, 6: 3111 },
      powers: '6290,', // Aura of Menace
      replaces: 3740,
    },
  ]),
];
