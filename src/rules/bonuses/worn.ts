import type { Context } from '../context';
import { equippedItem } from '../items/worn-gear';
import { calCAbou } from '../stats/armour';

/** Armour, shield and load, as bonuses depend on them. */
const NO_ARMOUR = 0;
const LIGHT = 1;

export function wearsArmour(c: Context): boolean {
  return c.record.typ_armure_portee > NO_ARMOUR;
}

export function inLightArmour(c: Context): boolean {
  return c.record.typ_armure_portee <= LIGHT;
}

export function lightlyLoaded(c: Context): boolean {
  return c.record.charge_transportee <= LIGHT;
}

export function hasShield(c: Context): boolean {
  return equippedItem(c, 'bouclier') !== undefined;
}

/** What the shield adds to armour class. */
export function shieldBonus(c: Context): number {
  const shield = equippedItem(c, 'bouclier');
  return shield ? calCAbou(c, shield) : 0;
}

export type ShieldKind = 'buckler' | 'light' | 'heavy' | 'tower';

const shieldKinds: Readonly<Record<number, ShieldKind>> = {
  18: 'buckler',
  19: 'light',
  20: 'light',
  21: 'light',
  22: 'light',
  23: 'heavy',
  24: 'heavy',
  25: 'tower',
};

export function shieldKind(c: Context): ShieldKind | undefined {
  return shieldKinds[equippedItem(c, 'bouclier')?.bouclier ?? 0];
}
