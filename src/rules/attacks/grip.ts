/** How a weapon is held, and as what it counts: both decide how much of the Strength goes into the blow. */

import { evolutionIds } from '../../model/ids/evolutions';
import { itemIds } from '../../model/ids/items';
import { powerIds } from '../../model/ids/powers';
import { weaponIds } from '../../model/ids/weapons';
import { timesEvolved } from '../forms/eidolon';
import { modes } from './combat-modes';
import { effortOf, hasFreeHand } from './effort';
import { once } from './once';
import type { Strike } from './strike';

export interface Grip {
  hands: number;
  /** 1 for the main weapon or a primary natural attack, 2 for the others. */
  rank: number;
}

/** Natural attacks that are primary ones for some creatures. */
const primaryOfRace: readonly (readonly [kind: string, race: string])[] = [
  ['griffe', 'Xill'],
  ['dard', 'Osyluth'],
  ['sabots', 'Diable de Pointesable'],
];

const POWERFUL_PINCERS = 2465; // Untold: 2465
const POWERFUL_BITE = 2517;
const EVOLVED_BITE = 5257;

const VAMPIRES_SLAM = 123;
const BITE_OF_FURY = 121;
const ANIMAL_FURY = 1226;

/** Into an only natural attack, and some others, characters put as much force as into a weapon in two hands. */
function isForceful({ attack, c, entry, isNatural, weapon }: Strike): boolean {
  if (!c.character || entry.rank !== 1) return false;
  if (weapon.id === weaponIds.draconicBite || (weapon.id === VAMPIRES_SLAM && c.owns(powerIds.vampire))) return true;
  const isOfFury = weapon.id === BITE_OF_FURY && c.has(powerIds.rage) && c.owns(ANIMAL_FURY);
  return isNatural && attack.weapons.length === 1 && weapon.nat_nb === 1 && !weapon.contact && !isOfFury;
}

function handsOnNatural(s: Strike, hands: number): number {
  const { c } = s;
  if (s.isKind('pinces') && c.owns(POWERFUL_PINCERS)) return 2;
  if (s.isKind('coup') && c.owns(powerIds.powerfulBlows)) return 2;
  if (!s.isKind('morsure')) return hands;
  if (c.owns(POWERFUL_BITE)) return 3;
  if (c.owns(powerIds.savageBite)) return 2;
  if (c.owns(EVOLVED_BITE)) return timesEvolved(c, evolutionIds.bite) >= 2 ? 2 : hands;
  return hands;
}

export const gripOf = once((s): Grip => {
  const { attack, entry, weapon } = s;
  // A monk who strikes unarmed has no off hand.
  const isMonksFist = weapon.id === weaponIds.unarmedStrike && s.levelIn('monk') > 0;
  const isPrimary =
    isMonksFist ||
    (s.uses(modes.flurryOfBlows) && !s.isNatural) ||
    primaryOfRace.some(([kind, race]) => s.isKind(kind) && s.isOfRace(race));
  // A Small eidolon takes a Medium sword in both hands, though no player says so.
  const isLarge = s.c.slot.kind === 'eidolon' && !s.isNatural && effortOf(s) === 2 && hasFreeHand(s);
  // The rod is taken as what it has become asks for.
  const least = entry.item === itemIds.rodOfLordlyMight ? weapon.nb_mains : isLarge ? 2 : 1;
  const isOneHanded = (weapon.arm_double && attack.twoWeapons) || s.uses(modes.spellCombat);
  const hands = isOneHanded ? 1 : Math.max(entry.hands, least);
  return { hands: handsOnNatural(s, isForceful(s) ? 2 : hands), rank: isPrimary ? 1 : entry.rank };
});

/** The grip as far as it lends force: a light weapon or a rapier strikes no harder in two hands. */
export function forcefulGrip(s: Strike): Grip {
  const grip = gripOf(s);
  const isSlender = !s.isNatural && !s.isRanged && (effortOf(s) <= 0 || s.weapon.id === weaponIds.rapier);
  return isSlender ? { ...grip, hands: Math.min(grip.hands, 1) } : grip;
}

const DOUBLE_SLICE = 1341;

/** The grip with all that lets more Strength into the damage. */
export function strengthGrip(s: Strike): Grip {
  const { c, attack } = s;
  const grip = forcefulGrip(s);
  const isEven = c.hasFeat(DOUBLE_SLICE) || c.owns(powerIds.superiorTwoWeaponFighting);
  const chop = s.uses(modes.overhandChop) && grip.hands >= 2 ? 1 : 0;
  return {
    hands: grip.hands + chop,
    rank: !s.isNatural && attack.twoWeapons && isEven ? 1 : grip.rank,
  };
}

/** How many times the Strength bonus counts: one and a half times for two hands, half for the other hand. */
export function strengthFactor({ hands, rank }: Grip): number {
  return 1 + (hands - rank) / 2;
}

/** Whether one hand holds the weapon, and the other nothing. */
export function isAloneInHand(s: Strike): boolean {
  return !s.isNatural && !s.attack.twoWeapons && hasFreeHand(s) && gripOf(s).hands === 1;
}
