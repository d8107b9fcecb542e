import { letterEntities } from '../../text/entities';

/** Words that the rules keep in French, in the language shown. */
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
  'rayon lumineux': 'light ray',
  'contact intangible': 'incorporeal touch',
  filament: 'strand',
  'morsure de serpent': 'snake bite',
};

/** The weapon whose filaments are tendrils. */
const tendrils = 263;

export function convFrtoENAttNat(name: string, language: string, weapon: number): string {
  if (language === 'francais') return name;
  return name === 'filament' && weapon === tendrils ? 'tendril' : (naturalAttacks[name] ?? name);
}

const creatureTypes: Readonly<Record<string, { english: string; french?: string }>> = {
  'creature artificielle': { english: 'construct', french: 'créature artificielle' },
  fee: { english: 'fey', french: 'fée' },
  humanoide: { english: 'humanoid', french: 'humanoïde' },
  'creature magique': { english: 'magical beast', french: 'créature magique' },
  'humanoide monstrueux': { english: 'monstruous humanoid', french: 'humanoïde monstrueux' },
  vase: { english: 'ooze' },
  exterieur: { english: 'outsider', french: 'extérieur' },
  plante: { english: 'plant' },
  'mort-vivant': { english: 'undead' },
  vermine: { english: 'vermin' },
};

export function convTypeFrtoEN(type: string, language: string): string {
  const words = creatureTypes[type];
  return letterEntities((language === 'english' ? words?.english : words?.french) ?? type);
}

/** How well a creature flies, 1 to 5. */
const manoeuvrabilities: Readonly<Record<string, readonly string[]>> = {
  francais: ['deplorable', 'mediocre', 'moyenne', 'bonne', 'parfaite'],
  english: ['clumsy', 'poor', 'average', 'good', 'perfect'],
};

export function convManoeuv(grade: number, language: string): string {
  return manoeuvrabilities[language || 'english']?.[grade - 1] ?? '';
}

/** The combat manoeuvres that one can specialize in. */
export const manoeuvres = [
  ...['Bull Rush', 'Dirty Trick', 'Disarm', 'Drag', 'Grapple'],
  ...['Overrun', 'Reposition', 'Steal', 'Sunder', 'Trip'],
];
