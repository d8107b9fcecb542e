import { optionBonus } from '../levels/favoured-class';
import { difficultyOf } from './familiar-weapons';
import { gripOf, hasFreeHand } from './grip';
import { once } from './once';
import type { Strike } from './strike';
import { weaponProficiency } from './weapon-proficiency';
import { weaponIds } from './weapon-used';

/** Whether the wielder can use the weapon at all, and how badly who is not used to it or its size. */
export interface Handling {
  isPossible: boolean;
  /** 0 or less. */
  penalty: number;
}

const MARTIAL = 2;

// Training

const FLAME_BLADE = 3868;
const SUN_BLADE = 2617;

/** What one is trained with who can use it. */
const sameTraining: Readonly<Record<number, number>> = {
  [weaponIds.compositeShortbow]: 65,
  [weaponIds.compositeLongbow]: 67,
};

const DUELING_SWORD_TRAINING = 6195;

/** 1 simple, 2 martial, 3 exotic. The blades of duellists and assassins can be swung as common swords. */
export function difficulty({ c, weapon }: Strike): number {
  const isCommon = weapon.id === weaponIds.duelingSword && !c.owns(DUELING_SWORD_TRAINING);
  return isCommon || weapon.id === weaponIds.sawtoothSabre ? MARTIAL : difficultyOf(weapon, (trait) => c.owns(trait));
}

export const isTrained = once((s): boolean => {
  if (s.entry.trained) return true;
  const { group, weapons } = weaponProficiency(s.c);
  const knows = (weapon: number) => weapons.split(',').includes(String(weapon));
  if (s.isItem(SUN_BLADE)) return group >= MARTIAL || knows(weaponIds.shortSword);
  const weapon = s.isItem(FLAME_BLADE) ? weaponIds.scimitar : (sameTraining[s.weapon.id] ?? s.weapon.id);
  return group >= difficulty(s) || knows(weapon);
});

const bracersOfArchery = [3085, 3086];

export function wearsBracersOfArchery({ c, isBow }: Strike): boolean {
  return isBow && bracersOfArchery.includes(c.record.objets_equipes_poignets);
}

const oracle = 16;
const dwarf = 7;

function untrainedPenalty(s: Strike): number {
  if (isTrained(s) || wearsBracersOfArchery(s)) return 0;
  return -Math.max(0, 4 - optionBonus(s.c.record, oracle, dwarf, s.weapon.id));
}

// Size

const OVERSIZED_WEAPON = 2518;
const UNDERSIZED_WEAPONS = 4518;
const PHALANX_FIGHTING = 6499;
const GIANT_BLOODED = 6898;
const QUARTERSTAFF_MASTER = 7765;

/** How much smaller weapons the wielder uses than others of its size. */
const undersized = ({ c }: Strike) => (c.owns(UNDERSIZED_WEAPONS) ? 1 : 0);

function sizePenalty(s: Strike): number {
  const larger = s.itemSize - s.fittingSize;
  const unusual = larger === 1 && s.c.owns(OVERSIZED_WEAPON) ? 0 : larger;
  const penalty = 2 * Math.abs(unusual + undersized(s));
  return -(s.c.owns(GIANT_BLOODED) ? Math.ceil(penalty / 2) : penalty);
}

/** A weapon of another size takes more or fewer hands: 0 light, 1 one-handed, 2 two-handed. */
export function effortOf(s: Strike): number {
  const { c, weapon } = s;
  const larger = s.itemSize - s.fittingSize;
  const isInPhalanx =
    c.owns(PHALANX_FIGHTING) && (weapon.gpe_lances || weapon.gpe_armesdhast) && larger === 0 && !hasFreeHand(s);
  return (isInPhalanx ? Math.min(weapon.nb_mains, 1) : weapon.nb_mains) + larger + undersized(s);
}

function canHold(s: Strike): boolean {
  const { c, weapon } = s;
  const effort = effortOf(s);
  const isMastered = weapon.id === weaponIds.quarterstaff && c.owns(QUARTERSTAFF_MASTER);
  const hands = weapon.arm_double || isMastered ? 2 : gripOf(s).hands;
  const needed = weapon.id === weaponIds.lance ? effort - 1 : effort;
  return effort >= 0 && effort <= 2 && needed <= hands;
}

// Both

const fogs = [2912, 2968]; // Solid Fog, Acid Fog
const THROWN_STAR = 3243;
/** Catch Off-Guard, Improvised Weapon Mastery, Survivalist, Destructive, Dirty Fighting */
const improvising = [1500, 1402, 5930, 1251, 7624];

function withWeapon(s: Strike): Handling {
  const { c, weapon } = s;
  if (s.isWeapon(weaponIds.improvisedWeapon)) {
    return { isPossible: true, penalty: improvising.some((power) => c.owns(power)) ? 0 : -4 };
  }
  const isEasy = !s.isManufactured || [weaponIds.unarmedStrike, weaponIds.splashWeapon].some((id) => id === weapon.id);
  if (isEasy || s.isItem(THROWN_STAR)) return { isPossible: true, penalty: 0 };
  const isComposite = weapon.id in sameTraining;
  const weakness = isComposite && c.modifier('force') < s.item.arc_for ? -2 : 0;
  return { isPossible: canHold(s), penalty: untrainedPenalty(s) + sizePenalty(s) + weakness };
}

export const handlingOf = once((s): Handling => {
  const isInFog = s.isRanged && !s.isDispelled && fogs.some((fog) => s.c.switchedOn(fog));
  const handling = withWeapon(s);
  return isInFog ? { ...handling, isPossible: false } : handling;
});
