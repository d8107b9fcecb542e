/** Whether the wielder can use the weapon at all, and how badly who is not used to it or its size. */

import { classIds } from '../../model/ids/classes';
import { weaponGrades } from '../../model/ids/grades';
import { itemIds } from '../../model/ids/items';
import { powerIds } from '../../model/ids/powers';
import { raceIds } from '../../model/ids/races';
import { weaponIds } from '../../model/ids/weapons';
import { optionBonus } from '../levels/favoured-class';
import { fogs } from '../stats/speeds';
import { effortOf, undersized } from './effort';
import { difficultyOf } from './familiar-weapons';
import { gripOf } from './grip';
import { once } from './once';
import type { Strike } from './strike';
import { weaponProficiency } from './weapon-proficiency';

/**
 * Judges one strike by two separate answers: whether the weapon can be used, and what using it
 * costs. handlingOf asks withWeapon, which lets some weapons through at once and sends the rest
 * through canHold for the first answer and through training, size and bow strength for the second.
 * The penalties add up and do not make a strike impossible by themselves. Training compares the
 * wielder's proficiency with the grade from difficulty, which depends on the grip, so a change to
 * gripOf can alter both answers.
 */
export interface Handling {
  isPossible: boolean;
  /** 0 or less. */
  penalty: number;
}

// Training

/** What one is trained with who can use it. */
const sameTraining: Readonly<Record<number, number>> = {
  [weaponIds.compositeShortbow]: 65,
  [weaponIds.compositeLongbow]: 67,
};

/** Exotic in one hand alone: bastard sword, dwarven waraxe, katana. */
const easierInTwoHands: readonly number[] = [76, 80, 101];

/** 1 simple, 2 martial, 3 exotic. The blades of duellists and assassins can be swung as common swords. */
export function difficulty(s: Strike): number {
  const { c, weapon } = s;
  const isCommon =
    (weapon.id === weaponIds.duelingSword && !c.owns(powerIds.duelingSwordProficiency)) ||
    (easierInTwoHands.includes(weapon.id) && gripOf(s).hands >= 2);
  // A bastard sword held in two hands is graded 2 here, so martial training is enough for it; in
  // one hand the grade comes from difficultyOf.
  return isCommon || weapon.id === weaponIds.sawtoothSabre
    ? weaponGrades.martial
    : difficultyOf(weapon, (trait) => c.owns(trait));
}

export const isTrained = once((s): boolean => {
  if (s.entry.trained) return true;
  const { group, weapons } = weaponProficiency(s.c);
  // The ids are compared as whole entries of a comma-separated list, so that 6 is not found inside
  // 65.
  const knows = (weapon: number) => weapons.split(',').includes(String(weapon));
  if (s.isItem(itemIds.sunBlade))
    return group >= weaponGrades.martial || [weaponIds.shortSword, s.weapon.id].some(knows);
  // The substitute id serves only the search by id; the grade still comes from the weapon in use.
  const weapon = s.isItem(itemIds.flameBlade) ? weaponIds.scimitar : (sameTraining[s.weapon.id] ?? s.weapon.id);
  return group >= difficulty(s) || knows(weapon);
});

const bracersOfArchery = [3085, 3086];

export function wearsBracersOfArchery({ c, isBow }: Strike): boolean {
  return isBow && bracersOfArchery.includes(c.record.objets_equipes_poignets);
}

function untrainedPenalty(s: Strike): number {
  if (isTrained(s) || wearsBracersOfArchery(s)) return 0;
  // The bonus can cancel the 4 but not turn into a gain: 1 leaves -3, and 5 leaves 0.
  return -Math.max(0, 4 - optionBonus(s.c.record, classIds.oracle, raceIds.dwarf, s.weapon.id));
}

// Size

const OVERSIZED_WEAPON = 2518;
const GIANT_BLOODED = 6898;
const QUARTERSTAFF_MASTER = 7765;
const CATCH_OFF_GUARD = 1500;
const SURVIVALIST = 5930;
const DIRTY_FIGHTING = 7624;

function sizePenalty(s: Strike): number {
  const larger = s.itemSize - s.fittingSize;
  // Only a weapon exactly one step too large is forgiven, neither a smaller one nor one two steps
  // larger.
  const unusual = larger === 1 && s.c.owns(OVERSIZED_WEAPON) ? 0 : larger;
  // Both differences are summed before the sign is dropped, so opposite ones cancel out. Two steps
  // in all cost 4, or 2 for the giant-blooded.
  const penalty = 2 * Math.abs(unusual + undersized(s));
  return -(s.c.owns(GIANT_BLOODED) ? Math.ceil(penalty / 2) : penalty);
}

function canHold(s: Strike): boolean {
  const { c, weapon } = s;
  const effort = effortOf(s);
  const isMastered = weapon.id === weaponIds.quarterstaff && c.owns(QUARTERSTAFF_MASTER);
  // gripOf reports one hand for a double weapon in a two-weapon attack, although both hands are on
  // it, so the grip is not asked here.
  const hands = weapon.arm_double || isMastered ? 2 : gripOf(s).hands;
  // A lance of effort 2 can be held in one hand, but the limit of 2 below still applies to its
  // full effort.
  const needed = weapon.id === weaponIds.lance ? effort - 1 : effort;
  return effort >= 0 && effort <= 2 && needed <= hands;
}

// Both

const THROWN_STAR = 3243;
/** Catch Off-Guard, Improvised Weapon Mastery, Survivalist, Battle Scavenger, Dirty Fighting */
const improvising = [
  CATCH_OFF_GUARD,
  powerIds.improvisedWeaponMastery,
  SURVIVALIST,
  powerIds.battleScavenger,
  DIRTY_FIGHTING,
];

function withWeapon(s: Strike): Handling {
  const { c, weapon } = s;
  // The early returns here and below skip canHold as well as the penalties for training and size,
  // so their order decides which rules a weapon meets.
  if (s.isItem(itemIds.spiritTotem)) return { isPossible: true, penalty: 0 };
  if (s.isWeapon(weaponIds.improvisedWeapon)) {
    return { isPossible: true, penalty: improvising.some((power) => c.owns(power)) ? 0 : -4 };
  }
  const isEasy = !s.isManufactured || [weaponIds.unarmedStrike, weaponIds.splashWeapon].some((id) => id === weapon.id);
  if (isEasy || s.isItem(THROWN_STAR)) return { isPossible: true, penalty: 0 };
  const isComposite = weapon.id in sameTraining;
  // The cost is a flat 2, however far the Strength modifier falls short of the bow's rating.
  const weakness = isComposite && c.modifier('force') < s.item.arc_for ? -2 : 0;
  return { isPossible: canHold(s), penalty: untrainedPenalty(s) + sizePenalty(s) + weakness };
}

export const handlingOf = once((s): Handling => {
  // Fog rules out ranged strikes only, and the penalty found for the weapon is kept in the result.
  const isInFog = s.isRanged && !s.isDispelled && fogs.some((fog) => s.c.switchedOn(fog));
  const handling = withWeapon(s);
  return isInFog ? { ...handling, isPossible: false } : handling;
});
