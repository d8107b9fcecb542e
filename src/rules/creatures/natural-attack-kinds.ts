/** Natural attacks are known by their French names. */

import { weaponIds } from '../../model/ids/weapons';
import type { Monstre } from '../../model/monstre';
import { weaponOf } from '../../store/items';
import { isPouIn } from '../../text/id-lists';
import { creatureRecord } from '../creature-records';

/** The slots in which a creature has its natural weapons. */
export const naturalSlots = [1, 2, 3, 4, 5, 6] as const;

const plurals: Readonly<Record<string, string>> = {
  'coup de queue': 'coups de queue',
  'rayon lumineux': 'rayons lumineux',
  'morsure de serpent': 'morsures de serpent',
  'griffes avant': 'griffes avant',
};

export function convPluArmNat(name: string): string {
  return plurals[name] ?? (name.endsWith('s') ? name : `${name}s`);
}

/** "griffes" and "griffe" are one kind. */
export function singular(kind: string): string {
  return kind.replace(/s$/, '');
}

/** Kinds that are the same attack of different bodies. */
const families: readonly (readonly string[])[] = [
  ...[['aile'], ['pseudopode'], ['sabots'], ['tentacule'], ['coup de queue'], ['dard'], ['nu&eacute;e']],
  ['bec', 'mandibules', 'morsure'],
  ['corne', 'd&eacute;fense'],
  ['pinces', 'griffe', 'serres'],
  ['coup', 'frappe'],
];

export function eqAttNat(kind: string, other: string): boolean {
  return families.some((family) => family.includes(kind) && family.includes(other));
}

const kindsByLimb: Readonly<Record<string, readonly string[]>> = {
  bouche: ['bec', 'mandibules', 'morsure'],
  corne: ['corne', 'd&eacute;fense'],
  main: ['pinces', 'griffe', 'serres', 'coup', 'frappe'],
};

/** The part of the body that makes an attack. A tail or a wing goes by the attack's own name. */
export function getMembreAttNat(kind: string): string {
  return Object.keys(kindsByLimb).find((limb) => kindsByLimb[limb].includes(kind)) ?? kind;
}

const fleshy = ['pseudopode', 'tentacule', 'langue', 'filament', 'morsure de serpent'];

/** Whether an attack is made with flesh alone. */
export function attNatEnChair(kind: string): boolean {
  return fleshy.includes(kind);
}

/** The kinds that a spell on one of them offers, by the number that stands for the player's choice. */
export const offeredKinds: readonly string[] = [
  ...['morsure', 'griffe', 'dard', 'serre', 'tentacule', 'aile', 'corne', 'coup de queue'],
  ...['pinces', 'griffes avant', 'pseudopode', 'sabots', 'coup'],
];

/** The kind that a player chose for a spell. */
export function valToNat(choice: number): string {
  return offeredKinds[choice] ?? offeredKinds[0];
}

/** The items of a natural weapon follow each other by size; a few exist in one size only. */
export function larger(item: number, steps: number): number {
  return weaponOf(item + steps) === weaponOf(item) ? item + steps : item;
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

// Primary and secondary attacks

const primary = [
  ...['bec', 'contact', 'mandibules', 'morsure', 'corne', 'd&eacute;fense', 'coup', 'frappe'],
  ...['dard', 'griffe', 'bras', 'serre'],
];
const DOCILE = 2425;

/**
 * 1 for a primary natural attack, 2 for a secondary one, of a creature with so many of them. An only attack is a primary
 * one; herbivores and docile creatures have none.
 */
export function getAttNatPri(creature: Partial<Monstre> | undefined, item: number, count: number): 1 | 2 {
  const kind = weaponOf(item)?.nat_nom;
  if (kind === undefined) return 2;
  const race = creature?.race_FR ?? '';
  if ((race && creature?.herbivore) || isPouIn(creature?.pouvoirs_du_perso, DOCILE)) return 2;
  const hasPincers = race.startsWith('Scorpion') || race === 'Glabrezu';
  return count === 1 || primary.includes(kind) || (kind === 'pinces' && hasPincers) ? 1 : 2;
}

const longTongues = [201, 203, 204];
const TARASQUE = 833; // Untold: 833

/** As in how many hands it counts: 2 for half as much again of the Strength bonus, 3 for some tails. */
export function getAttNatBra(creature: Partial<Monstre> | undefined, item: number, count: number): 1 | 2 | 3 {
  const weapon = weaponOf(item);
  if (!weapon || weapon.id === weaponIds.unarmedStrike) return 1;
  const isTail = weapon.nat_nom === 'coup de queue';
  if (isTail && (creature?.dragon_veritable || creature?.id === TARASQUE)) return 3;
  if (weapon.nat_nom === 'morsure' && creature?.dragon_veritable) return 2;
  return (count === 1 && weapon.nat_nb === 1) || longTongues.includes(weapon.id) ? 2 : 1;
}

/** How many natural attacks a creature has. */
export function countAttNat(creatureId: number): number {
  const creature = creatureRecord(creatureId);
  const attacksIn = (slot: (typeof naturalSlots)[number]) =>
    weaponOf(Number(creature?.[`att_nat${slot}_base`]))?.nat_nb ?? 0;
  return naturalSlots.reduce((sum, slot) => sum + attacksIn(slot), 0);
}
