/** What the attack in use is made with. */

import { weaponIds } from '../../model/ids/weapons';
import { attackAt } from '../attacks/own-attacks';
import { Strike } from '../attacks/strike';
import type { Context } from '../context';

interface AttackInUse {
  /** With a weapon in each hand, or a double weapon. */
  twoWeapons: boolean;
  strikes: readonly Strike[];
}

function attackInUse(c: Context): AttackInUse {
  const attack = c.character && attackAt(c, c.character.att_utilisee);
  if (!attack) return { twoWeapons: false, strikes: [] };
  const strikes = attack.weapons.map((_, place) => Strike.of(c, attack, place + 1));
  return { twoWeapons: attack.twoWeapons, strikes: strikes.filter((strike) => strike !== undefined) };
}

/** Whether it is made with two weapons or a double one. Fists and claws are none. */
export function hasWeaponInEachHand(c: Context): boolean {
  const { twoWeapons, strikes } = attackInUse(c);
  return twoWeapons && strikes.every(({ weapon }) => !weapon.nat);
}

/** Whether one of its weapons can block. */
export function blocks(c: Context): boolean {
  return attackInUse(c).strikes.some(({ weapon }) => weapon.special.includes('blocage'));
}

export function strikesNaturally(c: Context): boolean {
  const { strikes } = attackInUse(c);
  return strikes.length > 0 && strikes.every(({ isNatural }) => isNatural);
}

/** The hands on an Aldori dueling sword used alone; 0 with any other attack. */
export function handsOnDuelingSword(c: Context): number {
  const { twoWeapons, strikes } = attackInUse(c);
  const isDuel = !twoWeapons && strikes[0]?.weapon.id === weaponIds.duelingSword;
  return isDuel ? strikes[0].entry.hands : 0;
}

export function staffInUse(c: Context): Strike | undefined {
  return attackInUse(c).strikes.find(({ weapon }) => weapon.id === weaponIds.quarterstaff);
}
