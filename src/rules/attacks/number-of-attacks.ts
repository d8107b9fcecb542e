/** How often a weapon strikes in a full attack. */

import { armourGrades } from '../../model/ids/grades';
import { itemIds } from '../../model/ids/items';
import { powerIds } from '../../model/ids/powers';
import { weaponIds } from '../../model/ids/weapons';
import { modes } from './combat-modes';
import { hurling } from './range';
import type { Strike } from './strike';
import { offHandAttacks } from './two-weapons';
import { abilities, isMadeOrGranted } from './weapon-abilities';

const mostIterative = 4;

// Weapons that are slow to use

/** Rapid Reload, by the weapon that it was learnt for */
const rapidReload: Readonly<Record<number, number>> = {
  91: 1478, // Crossbow, Hand
  21: 1479, // Crossbow, Light
  22: 1480, // Crossbow, Heavy
  93: 5902, // Crossbow, Repeating
  94: 5903, // Crossbow, Repeating Heavy
  92: 5904, // Crossbow, Double
};
/** Juggle Load, Warslinger */
const quickSlingers = [4220, 131];

function mustReload({ c, weapon, isCrossbow }: Strike): boolean {
  if (weapon.id === weaponIds.sling && quickSlingers.some((power) => c.owns(power))) return false;
  if (isCrossbow && c.owns(powerIds.crossbowMastery)) return false;
  return weapon.rechargement > (c.owns(rapidReload[weapon.id]) ? 1 : 0);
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

/** Natural weapons and spells strike once, whatever the base attack; a few do not. */
function strikesOnce(s: Strike): boolean {
  const isIterative = s.isItem(itemIds.lionsShieldBite, itemIds.spiritualAlly) || s.isKind('rocher');
  return !s.isManufactured && !isIterative;
}

function iterativeAttacks(s: Strike): number {
  const { c, place } = s;
  if (strikesOnce(s)) return s.isNatural && place === 1 && c.owns(powerIds.multiattackSecondAttack) ? 2 : 1;
  if (mustReload(s) || mustDraw(s) || s.uses(...hurling, modes.focusedShot, modes.doublestrike)) return 1;
  if (place > 1 && !c.owns(powerIds.superiorTwoWeaponFighting)) return offHandAttacks(s);
  return Math.min(Math.max(1, Math.ceil(s.baseAttack / 5)), mostIterative);
}

// More attacks at the highest bonus

const DIVINE_POWER = 2650;
const BLESSING_OF_FERVOR = 5630;
const extraAttack = 3;
const forceWeapons = [itemIds.spiritualWeapon, itemIds.spiritualAlly];
const KI_ATTACK = 3619;

function isFast(s: Strike): boolean {
  const { c } = s;
  if (s.isItem(...forceWeapons)) return false;
  return (
    c.has(powerIds.haste) ||
    c.has(DIVINE_POWER) ||
    s.activeValue(BLESSING_OF_FERVOR) === extraAttack ||
    (c.has(powerIds.rainOfBlowsBattleDance) && c.record.typ_armure_portee <= armourGrades.light) ||
    isMadeOrGranted(s, abilities.speed)
  );
}

function extraAttacks(s: Strike): number {
  if (s.place > 1 || s.weapon.sort || s.uses(...hurling, modes.doublestrike)) return 0;
  const reasons = [
    isFast(s),
    s.isOfRace('Cobra de mithral'),
    s.uses(modes.flurryOfBlows) && s.c.has(KI_ATTACK),
    s.uses(modes.rapidShot, modes.additionalAttack),
  ];
  return reasons.filter(Boolean).length;
}

// Attacks that are made alone

const single = [
  ...[modes.vitalStrike, modes.improvedVitalStrike, modes.greaterVitalStrike, modes.lastWord],
  ...[modes.charge, modes.mountedCharge, modes.overhandChop],
];

function isSingle(s: Strike): boolean {
  return s.uses(...single) || (s.isCrossbow && s.uses(modes.meteorShot));
}

/** How often each bonus is used, from the highest one down; none for a weapon that does not strike. */
export function attacksAtEachBonus(s: Strike): number[] {
  if (isSingle(s)) return s.place === 1 ? [1] : [];
  const attacks = Array<number>(iterativeAttacks(s)).fill(1);
  attacks[0] += extraAttacks(s);
  return attacks;
}
