/** Weapons that must be loaded or drawn anew for each attack. */

import { firearms, rapidReloadWith } from '../../data/firearms';
import { itemIds } from '../../model/ids/items';
import { powerIds } from '../../model/ids/powers';
import { weaponIds } from '../../model/ids/weapons';
import type { Strike } from './strike';

/** Rapid Reload, by the weapon that it was learnt for */
const rapidReload: Readonly<Record<number, number>> = {
  91: 1478, // Crossbow, Hand
  21: 1479, // Crossbow, Light
  22: 1480, // Crossbow, Heavy
  93: 5902, // Crossbow, Repeating
  94: 5903, // Crossbow, Repeating Heavy
  92: 5904, // Crossbow, Double
  ...Object.fromEntries(firearms.map(({ id }) => [id, rapidReloadWith(id)])),
};
/** Juggle Load, Warslinger */
const quickSlingers = [4220, 131];

const ALCHEMICAL_CARTRIDGE = 6;

function mustReload({ c, weapon, isCrossbow, ammunition }: Strike): boolean {
  if (weapon.id === weaponIds.sling && quickSlingers.some((power) => c.owns(power))) return false;
  if (isCrossbow && c.owns(powerIds.crossbowMastery)) return false;
  const quicker = [c.owns(rapidReload[weapon.id]), ammunition?.munition === ALCHEMICAL_CARTRIDGE].filter(Boolean);
  return weapon.rechargement > quicker.length;
}

const QUICK_DRAW = 1313;
const FAST_BOMBS = 4933;
const DAGGER_OF_DOUBLING = 4328;

function mustDraw(s: Strike): boolean {
  const { c, weapon } = s;
  if (!s.isRanged || !s.isThrown || weapon.id === weaponIds.shuriken) return false;
  if (weapon.id === weaponIds.splashWeapon) return !c.owns(FAST_BOMBS);
  return !c.owns(QUICK_DRAW) && !s.isItem(DAGGER_OF_DOUBLING);
}

/** Whether a round leaves time for one attack only. */
export const isSlow = (s: Strike) => mustReload(s) || mustDraw(s) || s.isItem(itemIds.spiritTotem);
