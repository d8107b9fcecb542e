/** Armour, shield and load, as bonuses depend on them. */

import { armourGrades } from '../../model/ids/grades';
import { loads } from '../../model/ids/loads';
import { powerIds } from '../../model/ids/powers';
import type { Context } from '../context';
import { equippedItem, movesFreely } from '../items/worn-gear';
import { calCAbou } from '../stats/armour';
import { isHelpless } from '../stats/defences';

export function wearsArmour(c: Context): boolean {
  return c.record.typ_armure_portee > armourGrades.none;
}

export function inLightArmour(c: Context): boolean {
  return c.record.typ_armure_portee <= armourGrades.light;
}

export function lightlyLoaded(c: Context): boolean {
  return c.record.charge_transportee <= loads.light;
}

export function isUnburdened(c: Context): boolean {
  return lightlyLoaded(c) && !wearsArmour(c);
}

/** Without armour, shield and heavy load, neither pinned nor helpless. */
export function movesAsMonk(c: Context): boolean {
  return movesFreely(c) && !c.has(powerIds.pinned) && !isHelpless(c);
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
  18: 'buckler', // Buckler
  19: 'light', // Shield, light wooden
  20: 'light', // Shield, light steel
  21: 'light', // Shield, light wooden (quickdraw)
  22: 'light', // Shield, light steel (quickdraw)
  23: 'heavy', // Shield, heavy wooden
  24: 'heavy', // Shield, heavy steel
  25: 'tower', // Shield, tower
};

export function shieldKind(c: Context): ShieldKind | undefined {
  return shieldKinds[equippedItem(c, 'bouclier')?.bouclier ?? 0];
}
