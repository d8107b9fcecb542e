/** The bonus of an attack: base attack, an ability, the modifiers, and penalties for how the weapon is used. */

import { itemIds } from '../../model/ids/items';
import { powerIds } from '../../model/ids/powers';
import { weaponIds } from '../../model/ids/weapons';
import type { Ability } from '../../model/tables/abilities';
import { modes } from './combat-modes';
import { effortOf } from './effort';
import { gripOf, isAloneInHand } from './grip';
import { handlingOf } from './handling';
import { modifiersOf } from './modifiers';
import { attacksAtEachBonus } from './number-of-attacks';
import type { Strike } from './strike';
import { twoWeaponPenalty } from './two-weapons';

// The ability that counts

const ZEN_ARCHERY = 6554;

/** A scimitar alone in one hand is guided by Dexterity. */
export function dancesWithScimitar(s: Strike): boolean {
  return s.c.owns(powerIds.dervishDance) && s.isWeapon(weaponIds.scimitar, weaponIds.flameBlade) && isAloneInHand(s);
}

const SABRE_FIGHTING = 7640;

/** Light weapons, a touch, and some others in the size of their wielder. */
function isFinesse(s: Strike): boolean {
  const isMade =
    s.weapon.attaque_en_finesse ||
    (s.weapon.id === weaponIds.duelingSword && s.c.owns(powerIds.duelingSwordProficiency)) ||
    (s.weapon.id === weaponIds.sawtoothSabre && s.c.owns(SABRE_FIGHTING));
  const isOfBody = s.isNatural || s.weapon.id === weaponIds.touch;
  return isOfBody || effortOf(s) === 0 || (isMade && s.itemSize === s.fittingSize);
}

/** Spells and powers that strike with another ability than Strength. */
const abilitiesOfItem: Readonly<Record<number, readonly Ability[]>> = {
  3867: ['sagesse', 'charisme'], // Spiritual Weapon
  3872: ['intelligence', 'charisme'], // Mage's Sword
  4228: ['sagesse', 'charisme'], // Spiritual Ally
  4229: ['force', 'dexterite'], // Antlers
  4230: ['force', 'dexterite'], // Antlers
  4236: ['intelligence', 'charisme'], // Twilight Knife
  4240: ['charisme'], // Spirit Totem
};

function meleeAbility(s: Strike): number {
  const { c } = s;
  const best = (...abilities: Ability[]) => Math.max(...abilities.map((ability) => c.modifier(ability)));
  const ofItem = abilitiesOfItem[s.item.id];
  if (ofItem) return best(...ofItem);
  if (s.isItem(itemIds.lionsShieldBite)) return 0;
  if (s.isItem(itemIds.clenchedFist)) return 10 + best('intelligence', 'sagesse', 'charisme');
  if (c.record.intangible) return c.modifier('dexterite');
  if (s.isOfRace('Familier') || dancesWithScimitar(s)) return best('force', 'dexterite');
  const [strength, dexterity] = [c.modifier('force'), c.modifier('dexterite')];
  const isAgile = c.hasFeat(powerIds.weaponFinesse) && isFinesse(s);
  // A shield hinders who relies on agility.
  return isAgile ? Math.max(strength, dexterity - c.record.pen_bou) : strength;
}

function rangedAbility(s: Strike): number {
  const { c } = s;
  if (s.uses(modes.handOfTheApprentice)) return c.modifier('intelligence');
  if (s.uses(modes.handOfTheAcolyte)) return c.modifier('sagesse');
  const isZen = s.isBow && c.owns(ZEN_ARCHERY);
  return Math.max(c.modifier('dexterite'), isZen ? c.modifier('sagesse') : Number.NEGATIVE_INFINITY);
}

// Penalties

function secondaryPenalty(s: Strike): number {
  if (!s.isNatural || gripOf(s).rank === 1) return 0;
  return s.c.owns(powerIds.multiattack) ? -2 : -5;
}

const DAYRUNNER = 4423;

function penalties(s: Strike): number {
  return (
    handlingOf(s).penalty +
    twoWeaponPenalty(s) +
    secondaryPenalty(s) -
    s.c.record.pen_non_formation_arm_bou -
    (s.isRanged && s.c.owns(DAYRUNNER) ? 2 : 0)
  );
}

// The bonus

const FURIOUS_FOCUS = 5409;

/** A weapon in two hands strikes the first blow of a Power Attack without its penalty. */
function focusOfFirst(s: Strike): number {
  const isFocused = s.c.owns(FURIOUS_FOCUS) && s.place === 1 && !s.isNatural && gripOf(s).hands >= 2;
  return isFocused && s.uses(modes.powerAttack) ? s.worth(modes.powerAttack) : 0;
}

/** Blades and hands of force strike by the caster's level. */
function baseAttack(s: Strike): number {
  const { nls_profane_max, nls_divin_max } = s.c.record;
  return s.isItem(itemIds.magesSword, itemIds.clenchedFist) ? Math.max(nls_profane_max, nls_divin_max) : s.baseAttack;
}

function attackBonus(s: Strike): number {
  const ability = s.isRanged ? rangedAbility(s) : meleeAbility(s);
  const bonus = baseAttack(s) + ability;
  return bonus + modifiersOf(s).attack + (s.isItem(itemIds.magesSword) ? 0 : penalties(s));
}

/**
 * The bonus of every attack in turn, from the highest down; none for a weapon that does not strike. A natural weapon
 * that makes several attacks is told once, and rolled several times.
 */
export function attackBonuses(s: Strike, forRolls = false): number[] {
  const highest = attackBonus(s);
  const more = forRolls ? Math.max(0, s.naturalCount - 1) : 0;
  return attacksAtEachBonus(s)
    .flatMap((attacks, step) => Array<number>(attacks + more).fill(highest - 5 * step))
    .map((bonus, turn) => (turn === 0 ? bonus + focusOfFirst(s) : bonus));
}
