/** When an attack threatens a critical hit, and how much harder it is then. */

import { armourGrades } from '../../model/ids/grades';
import { itemIds } from '../../model/ids/items';
import { powerIds } from '../../model/ids/powers';
import { weaponIds } from '../../model/ids/weapons';
import { Dieux } from '../../store/origins';
import { Armes } from '../../store/weapons';
import { entriesOf } from '../../text/id-lists';
import { modes } from './combat-modes';
import { gripOf } from './grip';
import { laid } from './laid-powers';
import type { Strike } from './strike';
import { abilities, isMadeOrGranted } from './weapon-abilities';

export interface Critical {
  /** The lowest roll that threatens. */
  threat: number;
  multiplier: number;
  /**
   * Threats become critical hits without a confirmation roll.
   */
  isConfirmed: boolean;
}

type Range = readonly [threat: number, multiplier: number];

// Of the weapon

const forceWeapons: readonly number[] = [itemIds.spiritualWeapon, itemIds.spiritualAlly];
/**
 * Keyed by item id, these win over the figures of the weapon's own record in `rangeOfWeapon`.
 */
const ownRanges: Readonly<Record<number, Range>> = {
  4229: [19, 2], // Antlers
  4230: [19, 2], // Antlers
  4236: [19, 2], // Twilight Knife
};

/** A weapon of force takes the shape of the one that the deity favours, or one that suits the alignment. */
function favouredWeapon({ c }: Strike): number {
  const [favoured] = entriesOf(Dieux.getById(c.record.dieu)?.arme);
  const alignment = c.record.alignement_temp;
  if (favoured) return Number(favoured);
  // Good and evil are tested before chaos, so "CG" gives 45 and "CN" gives 44. An alignment that
  // meets none of the tests gets the longsword.
  if (alignment.endsWith('G')) return 45; // Warhammer
  if (alignment.endsWith('E')) return 43; // Flail
  return alignment.startsWith('C') ? 44 : weaponIds.longsword; // Battleaxe
}

function rangeOfWeapon(s: Strike): Range {
  const { item, weapon } = s;
  if (ownRanges[item.id]) return ownRanges[item.id];
  const shape = s.isItem(...forceWeapons) ? (Armes.getById(favouredWeapon(s)) ?? weapon) : weapon;
  // The two ends of a double weapon have separate figures, so the second head must read its own
  // pair.
  return s.isSecondHead ? [shape.crit_deb2, shape.crit_mult2] : [shape.crit_deb, shape.crit_mult];
}

const AUGMENTED_CRITICAL = 7251;

/**
 * Powers replace figures here instead of adding to them, and the first match returns: a savage
 * bite stays at 19 even if the creature also owns AUGMENTED_CRITICAL. The claws need a rage in
 * effect, not merely the power to rage.
 */
function baseRange(s: Strike): Range {
  const { c } = s;
  const [threat, multiplier] = rangeOfWeapon(s);
  if (s.isKind('morsure')) {
    if (c.owns(powerIds.savageBite)) return [19, multiplier];
    if (c.owns(AUGMENTED_CRITICAL)) return [18, 3];
  }
  if (s.isKind('coup') && c.owns(powerIds.powerfulBlows)) return [19, multiplier];
  if (s.isKind('griffe') && c.owns(powerIds.greaterBeastTotem) && c.has(powerIds.rage)) return [threat, 3];
  return [threat, multiplier];
}

// Of its wielder

const MIGHTY_CHARGE = 5000;
const RAZORS_KISS = 4458;
const IMPROVED_CRITICAL_SHORT_SWORD = 784;

/** What doubles the threat range; it does so once. */
function isKeen(s: Strike): boolean {
  const { c, weapon } = s;
  if (s.isItem(...forceWeapons)) return false;
  const isSharp = s.damageTypes.includes('T') || s.damageTypes.includes('P');
  const dancesLightly = c.record.typ_armure_portee <= armourGrades.light && s.isManufactured;
  // All sources are joined into one yes or no, so two of them widen the range no further than one.
  return (
    isMadeOrGranted(s, abilities.keen) ||
    (isSharp && s.bears(laid.keenEdge)) ||
    c.owns(weapon.pou_sccri) ||
    (s.isItem(itemIds.sunBlade) && c.owns(IMPROVED_CRITICAL_SHORT_SWORD)) ||
    (weapon.id === weaponIds.splashWeapon && c.owns(powerIds.improvisedWeaponMastery)) ||
    (c.owns(MIGHTY_CHARGE) && s.uses(modes.mountedCharge)) ||
    (s.isBow && c.has(powerIds.aspectOfTheFalcon)) ||
    s.activeValue(laid.wrath) >= 12 ||
    (dancesLightly && c.has(RAZORS_KISS)) ||
    (s.isThrown && c.owns(powerIds.thrownWeaponMastery))
  );
}

export function isDevastating(s: Strike): boolean {
  return s.uses(modes.devastatingBlow) && gripOf(s).hands >= 2;
}

function threatOf(s: Strike, base: number): number {
  // The order ranks the cases. A devastating blow threatens on 2 even with a broken weapon, and
  // mastery of improvised weapons gives 19 before the broken state is looked at. A broken weapon
  // gets 20 and never reaches `isKeen`.
  if (isDevastating(s)) return 2;
  if (s.isWeapon(weaponIds.improvisedWeapon) && s.c.owns(powerIds.improvisedWeaponMastery)) return 19;
  if (s.bears(laid.broken)) return 20;
  // 21 - base is how many rolls threaten, and that count is doubled: 19 has two, so four and 17;
  // 20 becomes 19, and 18 becomes 15.
  return isKeen(s) ? 21 - 2 * (21 - base) : base;
}

function multiplierOf(s: Strike, base: number): number {
  if (s.bears(laid.broken)) return 2;
  // The falcon's 3 replaces the base, and the bonuses are added afterwards: a crossbow of x2
  // becomes x3, then x4 with the power in `pou_maiAr`. A broken weapon has already returned x2
  // without them.
  const aimed = s.isCrossbow && s.c.has(powerIds.aspectOfTheFalcon) ? 3 : base;
  return aimed + (s.c.owns(s.weapon.pou_maiAr) ? 1 : 0) + (s.bears(laid.swornEnemy) ? 1 : 0);
}

export function criticalOf(s: Strike): Critical {
  const [threat, multiplier] = baseRange(s);
  return {
    threat: threatOf(s, threat),
    multiplier: multiplierOf(s, multiplier),
    isConfirmed: s.uses(modes.quarry, modes.improvedQuarry) || s.c.owns(s.weapon.pou_maiAr),
  };
}
