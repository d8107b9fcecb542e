import { emptySlotItem } from '../../model/tables/equipment-slots';
import { Objets } from '../../store/items';
import { calCAbou } from '../armour';
import type { Context } from '../context';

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
  return isItem(c.record.objets_equipes_bouclier);
}

export function hasArmour(c: Context): boolean {
  return isItem(c.record.objets_equipes_armure);
}

function isItem(id: number): boolean {
  return Boolean(id) && id !== emptySlotItem;
}

export function armourItem(c: Context) {
  return hasArmour(c) ? Objets.getById(c.record.objets_equipes_armure) : undefined;
}

function shieldItem(c: Context) {
  return hasShield(c) ? Objets.getById(c.record.objets_equipes_bouclier) : undefined;
}

/** What the shield adds to armour class. */
export function shieldBonus(c: Context): number {
  const shield = shieldItem(c);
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
  return shieldKinds[shieldItem(c)?.bouclier ?? 0];
}
