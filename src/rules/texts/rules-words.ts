/** Words that the rules keep in French, in the language shown. */

import { letterEntities } from '../../text/entities';
import { type Bilingual, bilingual, type Language } from '../../text/language';

/**
 * Keys are French names with accents written as HTML entities, and the lookup is exact. Several
 * keys share one English word, such as "bec", "mandibules" and "morsure" for "bite", so the table
 * cannot be read backwards.
 */
const naturalAttacks: Readonly<Record<string, string>> = {
  aile: 'wing',
  pseudopode: 'pseudopod',
  sabots: 'hooves',
  tentacule: 'tentacle',
  bec: 'bite',
  mandibules: 'bite',
  morsure: 'bite',
  corne: 'gore',
  'd&eacute;fense': 'gore',
  coup: 'slam',
  bras: 'arms',
  frappe: 'slam',
  'coup de queue': 'tail slap',
  pinces: 'pincers',
  dard: 'sting',
  griffe: 'claw',
  'griffe monstrueuse': 'great claw',
  serres: 'talons',
  serre: 'talon',
  'nu&eacute;e': 'swarm',
  langue: 'tongue',
  'griffes avant': 'foreclaws',
  rocher: 'rock',
  crachat: 'spit',
  'cha&icirc;ne': 'chain',
  'rayon lumineux': 'light ray',
  'contact intangible': 'incorporeal touch',
  filament: 'strand',
  pique: 'spike',
  'morsure de serpent': 'snake bite',
};

/** The weapon whose filaments are tendrils. */
const TENDRILS = 263;

/**
 * French names come back unchanged, and any other language gets the English word. A name that the
 * table lacks is returned as it was given.
 */
export function convFrtoENAttNat(name: string, language: Language, weapon: number): string {
  if (language === 'francais') return name;
  // The weapon is tested before the table, which would otherwise turn its "filament" into
  // "strand".
  return name === 'filament' && weapon === TENDRILS ? 'tendril' : (naturalAttacks[name] ?? name);
}

/**
 * Keys are written without accents. Each pair holds English first and French second, the order in
 * which `convTypeFrtoEN` builds its own fallback pair.
 */
const creatureTypes: Readonly<Record<string, Bilingual>> = {
  'creature artificielle': ['construct', 'créature artificielle'],
  fee: ['fey', 'fée'],
  humanoide: ['humanoid', 'humanoïde'],
  'creature magique': ['magical beast', 'créature magique'],
  'humanoide monstrueux': ['monstrous humanoid', 'humanoïde monstrueux'],
  vase: ['ooze', 'vase'],
  exterieur: ['outsider', 'extérieur'],
  plante: ['plant', 'plante'],
  'mort-vivant': ['undead', 'mort-vivant'],
  vermine: ['vermin', 'vermine'],
};

/**
 * A type without an entry stands for itself in both languages, so only types whose wording differs
 * from their key need a line in the table.
 */
export function convTypeFrtoEN(type: string, language: Language): string {
  return letterEntities(bilingual(creatureTypes[type] ?? [type, type], language));
}

/** How well a creature flies, 1 to 5. */
const manoeuvrabilities: readonly Bilingual[] = [
  ['clumsy', 'déplorable'],
  ['poor', 'médiocre'],
  ['average', 'moyenne'],
  ['good', 'bonne'],
  ['perfect', 'parfaite'],
];

/**
 * Grades start at 1 and the list at 0, so grade 3 reads position 2, "average". A grade outside 1
 * to 5 falls back to a pair of empty texts.
 */
export function convManoeuv(grade: number, language: Language): string {
  return letterEntities(bilingual(manoeuvrabilities[grade - 1] ?? ['', ''], language));
}

/** The combat manoeuvres that one can specialize in. */
export const manoeuvres = [
  ...['Bull Rush', 'Dirty Trick', 'Disarm', 'Drag', 'Grapple'],
  ...['Overrun', 'Reposition', 'Steal', 'Sunder', 'Trip'],
];
