/** How often a weapon strikes in a full attack. */

import { armourGrades } from '../../model/ids/grades';
import { itemIds } from '../../model/ids/items';
import { powerIds } from '../../model/ids/powers';
import { weaponIds } from '../../model/ids/weapons';
import { modes } from './combat-modes';
import { isSlow } from './slow-weapons';
import { Strike } from './strike';
import { offHandAttacks } from './two-weapons';
import { abilities, isMadeOrGranted } from './weapon-abilities';

const mostIterative = 4;

const forceWeapons = [itemIds.spiritualWeapon, itemIds.spiritualAlly];

/** Natural weapons and spells strike once, whatever the base attack; a few do not. */
function strikesOnce(s: Strike): boolean {
  const isIterative = s.isItem(itemIds.lionsShieldBite, itemIds.flameBlade, ...forceWeapons) || s.isKind('rocher');
  return !s.isManufactured && !isIterative;
}

function iterativeAttacks(s: Strike): number {
  const { c, place } = s;
  if (strikesOnce(s)) return s.isNatural && !s.isLater && c.owns(powerIds.multiattackSecondAttack) ? 2 : 1;
  if (isSlow(s) || s.uses(modes.doublestrike)) return 1;
  if (place > 1 && !c.owns(powerIds.superiorTwoWeaponFighting)) return offHandAttacks(s);
  return Math.min(Math.max(1, Math.ceil(s.baseAttack / 5)), mostIterative);
}

// More attacks at the highest bonus

const DIVINE_POWER = 2650;
const BLESSING_OF_FERVOR = 5630;
const extraAttack = 3;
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

/** Whether another weapon than the first is the one that is quick. */
function isQuickerThanFirst(s: Strike): boolean {
  if (!isMadeOrGranted(s, abilities.speed)) return false;
  const first = Strike.of(s.c, s.attack, 1);
  return first !== undefined && !isFast(first);
}

function extraAttacks(s: Strike): number {
  if (!(s.isNatural || s.isManufactured) || isSlow(s) || s.uses(modes.doublestrike)) return 0;
  if (s.isLater) return isQuickerThanFirst(s) ? 1 : 0;
  const reasons = [
    isFast(s),
    s.isOfRace('Cobra de mithral'),
    s.uses(modes.flurryOfBlows) && s.c.has(KI_ATTACK),
    s.uses(modes.rapidShot, modes.additionalAttack),
  ];
  const wrath = s.uses(modes.medusasWrath) && s.weapon.id === weaponIds.unarmedStrike ? 2 : 0;
  return reasons.filter(Boolean).length + wrath;
}

/** How often each bonus is used, from the highest one down; none for a weapon that does not strike. */
export function attacksAtEachBonus(s: Strike): number[] {
  if (s.isSingle && !s.isItem(itemIds.spiritTotem)) return s.place === 1 ? [1] : [];
  const attacks = Array<number>(iterativeAttacks(s)).fill(1);
  attacks[0] += extraAttacks(s);
  return attacks;
}
