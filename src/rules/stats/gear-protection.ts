/** What armour and shield add to armour class: the ones worn, or better ones that powers give. */

import { powerIds } from '../../model/ids/powers';
import { attackCodeInUse } from '../../model/numbered-fields';
import type { Objet } from '../../model/objet';
import type { PouvoirBaz } from '../../model/pouvoir-baz';
import { suppressibleSlots } from '../../model/tables/equipment-slots';
import type { Context } from '../context';
import { meldsGear } from '../forms/shape';
import { areFalcatasAndBucklers } from '../items/falcata-and-buckler';
import { armourBonus } from '../items/protection';
import { isBash, itemsInUse } from '../items/weapons-in-hand';
import { type GearSlot, hasAbility, wornItem } from '../items/worn-gear';
import { highest } from '../tables/stacking';
import { calCAbou } from './armour';
import { isGaseous } from './gaseous';
import { isDestroyed } from './worn-state';

/**
 * The three numbers are alternatives to compare, not parts to add up: whatever force gives is
 * already contained in the bonus.
 */
export interface Protection {
  /** With the enhancement in it. */
  bonus: number;
  /** What also counts against the touch of the incorporeal. */
  force: number;
  /** What the item worn gives without its enhancement. */
  worn: number;
}

/**
 * Which field of a power holds which kind of bonus for each slot. The literal types let the names
 * index powers directly.
 */
const bonuses = {
  armure: { plain: 'CA_arm', force: 'CA_arm_force', enhancement: 'CA_arm_alt' },
  bouclier: { plain: 'CA_bou', force: 'CA_bou_force', enhancement: 'CA_bou_alt' },
} as const;

/**
 * The variable of these powers is an index into suppressibleSlots and names the slot whose item is
 * suppressed.
 */
const DISPEL_MAGIC = [3210, 3211];
const TRANSMUTE_ARMOR = 3200;

/** Divine Bond and Holy Vessel raise the enhancement, but never above 5. */
const blessings = { armure: [5508, 7745], bouclier: [7746] };
const highestEnhancement = 5;

/**
 * Works out the enhancement of the worn item alone; protectionOf then compares it with what powers
 * give.
 */
function enhancementOf(c: Context, slot: GearSlot, item: { armure_bou_alt: number }): number {
  const isDispelled = DISPEL_MAGIC.some(
    (power) => c.has(power) && suppressibleSlots[Number(c.variable(power))] === slot,
  );
  // Suppression only takes the item's own enhancement. The blessings below are still added,
  // starting from 0.
  let enhancement = isDispelled || c.has(powerIds.antimagicField) ? 0 : item.armure_bou_alt;
  for (const power of blessings[slot]) {
    // A variable that does not start with a number counts as 0, so the blessing changes nothing.
    const raised = c.has(power) ? Number.parseInt(c.variable(power), 10) || 0 : 0;
    // An item at 4 raised by 2 stops at 5. The cap applies after each blessing, so two on one
    // armour cannot pass it together.
    if (raised > 0) enhancement = Math.min(highestEnhancement, enhancement + raised);
  }
  return enhancement;
}

function armourOf(c: Context, armour: Objet, enhancement: number): number {
  // Broken armour halves base and enhancement together, rounded down: 6 and 3 make 9, which leaves
  // 4.
  const bonus = Math.floor((armourBonus(c, armour) + enhancement) / (c.record.armure_cassee ? 2 : 1));
  // Taken off after the halving, and never below 0.
  return c.has(TRANSMUTE_ARMOR) ? Math.max(0, bonus - Number(c.variable(TRANSMUTE_ARMOR))) : bonus;
}

const IMPROVED_SHIELD_BASH = 1459;
const TALDAN_DUELIST = 7556;

function shieldOf(c: Context, shield: Objet, enhancement: number): number {
  // Bashing gives up the whole shield, enhancement included, so the worn value in protectionOf is
  // 0 as well.
  if (isBash(attackCodeInUse(c.record)) && !c.hasFeat(IMPROVED_SHIELD_BASH)) return 0;
  const isDuel = c.owns(TALDAN_DUELIST) && areFalcatasAndBucklers(itemsInUse(c.record));
  return calCAbou(c, shield, enhancement) + (isDuel ? 1 : 0);
}

const protectionBy = { armure: armourOf, bouclier: shieldOf };

/**
 * All six field names of both slots, so an item that protects like a shield melds even when armour
 * is being worked out.
 */
const protective = Object.values(bonuses).flatMap((fields) => Object.values(fields));

/** Items that protect by armour or shield bonuses are taken into a beastly form, too. */
function isMelded(power: PouvoirBaz): boolean {
  // A penalty counts too, since the test is for anything but 0.
  return power.type === 'objet' && protective.some((field) => power[field] !== 0);
}

/**
 * Shared by both slots; the tables keyed by slot pick the fields and the calculation.
 */
export function protectionOf(c: Context, slot: GearSlot): Protection {
  const fields = bonuses[slot];
  const isMeldedIn = meldsGear(c);
  // The filtered list is used for every bonus from powers below, so melded items give neither
  // enhancement nor force.
  const active = isMeldedIn ? c.active.filter((power) => !isMelded(power)) : c.active;
  const item = isDestroyed(c, slot) ? undefined : wornItem(c, slot);
  // Enhancements do not stack: an item at 2 under a power of 3 counts as 3.
  const enhancement = Math.max(item ? enhancementOf(c, slot, item) : 0, highest(active, fields.enhancement));
  // Clothes can be enhanced like armour.
  const clothes = slot === 'armure' && !isMeldedIn ? enhancement : 0;
  // The winning enhancement goes into the item's calculation. Without an item, only clothes in the
  // armour slot can still carry it.
  const ofItem = item ? protectionBy[slot](c, item, enhancement) : clothes;
  const force = highest(active, fields.force);
  // The same calculation with enhancement 0, so breakage, bashing and the like still count.
  const worn = item ? protectionBy[slot](c, item, 0) : 0;
  // A body without substance keeps only force effects; worn is still reported.
  if (c.record.intangible || isGaseous(c)) return { bonus: force, force, worn };
  const isGhostly =
    (item && hasAbility(item, 'pou_armure_spectrale')) || (slot === 'armure' && c.has(powerIds.instantArmor));
  // The sources compete: an item of 7 beside a power of 4 gives 7, not 11.
  return {
    bonus: Math.max(ofItem, highest(active, fields.plain), force),
    force: isGhostly ? Math.max(ofItem, force) : force,
    worn,
  };
}
