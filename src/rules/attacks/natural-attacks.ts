/** Natural attacks are known by their French names. */
const plurals: Readonly<Record<string, string>> = {
  'coup de queue': 'coups de queue',
  'rayon lumineux': 'rayons lumineux',
  'morsure de serpent': 'morsures de serpent',
  'griffes avant': 'griffes avant',
};

export function convPluArmNat(name: string): string {
  return plurals[name] ?? (name.endsWith('s') ? name : `${name}s`);
}

const bodyParts: Readonly<Record<string, string>> = {
  bec: 'bouche',
  mandibules: 'bouche',
  morsure: 'bouche',
  corne: 'corne',
  'd&eacute;fense': 'corne',
  pinces: 'main',
  griffe: 'main',
  serres: 'main',
  coup: 'main',
  frappe: 'main',
};

/** The part of the body that makes the attack. */
export function getMembreAttNat(name: string): string {
  return bodyParts[name] ?? name;
}

/** Attacks without a hard part. */
export function attNatEnChair(name: string): boolean {
  return ['pseudopode', 'tentacule', 'langue', 'filament', 'morsure de serpent'].includes(name);
}

/** The natural weapons of a true dragon in the attack slots 1 to 4: items that follow each other by size. */
const dragonWeapons: Readonly<Record<number, { first: number; fromSize: number }>> = {
  1: { first: 3402, fromSize: 1 },
  2: { first: 3375, fromSize: 1 },
  3: { first: 3857, fromSize: 5 },
  4: { first: 3656, fromSize: 6 },
};

/** The item of a true dragon's natural weapon; '' for a slot that its size does not fill. */
export function getAttDragon(slot: number, size: number): number | '' {
  const weapon = dragonWeapons[slot];
  return weapon && size >= weapon.fromSize ? weapon.first + size : '';
}
