/** Fighting with a weapon in each hand. */

import { itemIds } from '../../model/ids/items';
import { powerIds } from '../../model/ids/powers';
import { weaponIds } from '../../model/ids/weapons';
import { modes } from './combat-modes';
import type { Strike } from './strike';

const TWO_WEAPON_FIGHTING = 863;
const MULTIWEAPON_FIGHTING = 2297;
const IMPROVED = 864;
const GREATER = 865;
const MULTIWEAPON_MASTERY = 2560;
/** Superior Two-Weapon Fighting, Multiweapon Mastery */
const masteries = [powerIds.superiorTwoWeaponFighting, MULTIWEAPON_MASTERY];

const ROD_OF_FLAILING = 2910;
const GREATER_BRAWLER = 6074;
/** Improved Balance, Perfect Balance */
const balances = [6424, 6426];
const STEADY_MAIN_HAND = 6855;

/**
 * Each feat that hasFeat is asked about needs an entry here. A level compared with undefined gives
 * false, so without one the feat would count as missing in a flurry.
 */
const monkLevelOf: Readonly<Record<number, number>> = { [TWO_WEAPON_FIGHTING]: 1, [IMPROVED]: 8, [GREATER]: 15 };

/** In a flurry the monk's level counts, and no feat. */
function hasFeat(s: Strike, feat: number): boolean {
  return s.uses(modes.flurryOfBlows) ? s.levelIn('monk') >= monkLevelOf[feat] : s.c.owns(feat);
}

function isSkilled(s: Strike): boolean {
  const isBrawling = s.weapon.id === weaponIds.unarmedStrike && s.c.has(powerIds.rage) && s.c.owns(GREATER_BRAWLER);
  return hasFeat(s, TWO_WEAPON_FIGHTING) || s.c.owns(MULTIWEAPON_FIGHTING) || s.isItem(ROD_OF_FLAILING) || isBrawling;
}

/**
 * Gates both exported functions: where this fails there is no penalty, and the second weapon makes
 * one attack.
 */
function fightsWithTwo(s: Strike): boolean {
  return s.attack.twoWeapons && !s.isSingle && s.isManufactured && !s.isItem(itemIds.spiritTotem);
}

export function twoWeaponPenalty(s: Strike): number {
  const { c, attack, place } = s;
  if (!fightsWithTwo(s) || masteries.some((power) => c.owns(power))) return 0;
  if (s.isShield && c.owns(powerIds.shieldMaster)) return 0;
  if (place === 1 && c.owns(STEADY_MAIN_HAND)) return 0;
  const balance = balances.filter((power) => c.owns(power)).length;
  const isLight = attack.lightOffHand || balance > 0;
  // With a heavy off-hand weapon, the first balance power is spent on making it count as light,
  // and only a second one eases the penalty. Skilled with a heavy weapon: none gives -4, one gives
  // -2, two give -1.
  const eased = attack.lightOffHand ? balance : Math.max(0, balance - 1);
  const unskilled = place === 1 ? 4 : 8;
  const penalty = isSkilled(s) ? 2 : unskilled;
  return Math.min(0, eased - (isLight ? penalty : penalty + 2));
}

/** The attacks that the second weapon makes. */
export function offHandAttacks(s: Strike): number {
  if (s.place !== 2 || !fightsWithTwo(s)) return 1;
  // The highest feat is tested first, so Greater gives 3 attacks even where Improved is not owned.
  if (hasFeat(s, GREATER)) return 3;
  return hasFeat(s, IMPROVED) ? 2 : 1;
}
