/** Subdomains of the domains of living things and their end. */

import type { DomaineRow } from '../../../model/domaine';
import { partsOf } from './subdomain-rows';

/**
 * Each group names its domain by id, and partsOf fills in what a row leaves out. Feather changes
 * places 2, 3 and 6 in the spell list of domain 12 and keeps the rest; its '6257,6259,' takes the
 * place of '3716,', so one power gives way to two, and '9,' is added after the class skills. The
 * closing commas matter, since the text is pasted into a longer list and the next id would
 * otherwise run on. Psychopomp stands twice, as 186 under 24 and 270 under 28. The two name each
 * other in domaine_egal and share spells, power and level, but replace different powers, so a
 * change to one usually belongs in both.
 */
export const lifeSubdomains: readonly DomaineRow[] = [
  // Animal
  ...partsOf(12, [
    {
      id: 165,
      nom_EN: 'Feather',
      nom_FR: 'Plumes',
      spells: { 2: 1176, 3: 2599, 6: 4560 },
      powers: '6257,6259,', // Eyes of the Hawk, Feathered Flight
      replaces: 3716,
      skills: '9,', // Fly
    },
    {
      id: 166,
      nom_EN: 'Fur',
      nom_FR: 'Fourrure',
      spells: { 1: 3160, 3: 2542 },
      powers: '6258,', // Predator's Grace
      replaces: 3716,
    },
  ]),
  // Death
  ...partsOf(24, [
    {
      id: 185,
      nom_EN: 'Murder',
      nom_FR: 'Meurtre',
      spells: { 3: 2891, 5: 8525, 9: 5818 },
      powers: '6277,', // Killing Blow
      replaces: 3747,
    },
    {
      id: 186,
      nom_EN: 'Psychopomp',
      nom_FR: 'Psychopompe',
      domaine_egal: '270,',
      spells: { 3: 8526, 6: 3111, 8: 3035 },
      powers: '8162,', // Spirit Touch
      replaces: 3747,
      level: 6,
    },
    {
      id: 187,
      nom_EN: 'Undead',
      nom_FR: 'Morts-vivants',
      spells: { 2: 2860, 4: 2917, 9: 3056 },
      powers: '6278,', // Death's Kiss
      replaces: 3746,
    },
  ]),
  // Healing
  ...partsOf(18, [
    {
      id: 209,
      nom_EN: 'Restoration',
      nom_FR: 'Restauration',
      spells: { 2: 2366, 4: 2364, 5: 2922 },
      powers: '6293,', // Restorative Touch
      replaces: 3732,
    },
    {
      id: 210,
      nom_EN: 'Resurrection',
      nom_FR: 'Résurrection',
      spells: { 5: 2652, 7: 2383, 9: 3136 },
      powers: '6294,', // Gift of Life
      replaces: 3733,
      level: 8,
    },
  ]),
  // Plant
  ...partsOf(14, [
    {
      id: 232,
      nom_EN: 'Decay',
      nom_FR: 'Décomposition',
      spells: { 3: 2388, 4: 2387, 6: 3118 },
      powers: '6313,', // Aura of Decay
      replaces: 3721,
      level: 8,
    },
    {
      id: 233,
      nom_EN: 'Growth',
      nom_FR: 'Croissance',
      spells: { 1: 1165, 5: 3106 },
      powers: '6312,', // Enlarge
      replaces: 3720,
    },
  ]),
  // Repose
  ...partsOf(28, [
    {
      id: 237,
      nom_EN: 'Ancestors',
      nom_FR: 'Ancêtres',
      spells: { 4: 8549, 6: 2986 },
      powers: '6315,', // Speak with Dead
      replaces: 3757,
    },
    {
      id: 238,
      nom_EN: 'Souls',
      nom_FR: 'Âmes',
      spells: { 3: 1205, 6: 3114, 9: 3035 },
      powers: '6314,', // Touch the Spirit World
      replaces: 3756,
    },
    {
      id: 270,
      nom_EN: 'Psychopomp',
      nom_FR: 'Psychopompe',
      domaine_egal: '186,',
      spells: { 3: 8526, 6: 3111, 8: 3035 },
      powers: '8162,', // Spirit Touch
      replaces: 3757,
      level: 6,
    },
  ]),
  // Scalykind
  ...partsOf(239, [
    {
      id: 240,
      nom_EN: 'Dragon',
      nom_FR: 'Dragon',
      spells: { 3: 5796, 4: 5815, 6: 2832 },
      powers: '8183,', // Dragonbreath
      replaces: 7414,
    },
    {
      id: 241,
      nom_EN: 'Saurian',
      nom_FR: 'Saurien',
      spells: { 4: 2493, 5: 2544, 7: 2496 },
      powers: '8184,', // Dinosaur Companion
      replaces: 7414,
    },
    {
      id: 242,
      nom_EN: 'Venom',
      nom_FR: 'Venin',
      spells: { 2: 8550, 6: 2935 },
      powers: '8185,', // Venomous Saliva
      replaces: 7413,
    },
  ]),
];
