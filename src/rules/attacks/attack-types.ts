/** What each type of attack is made with: its form asks for it, and its code keeps it. */

import { type AttackType, attackTypes } from '../../text/attack-code';

export interface TypeOfAttack {
  /** Manufactured weapons: one, or one for each hand. */
  weapons: 0 | 1 | 2;
  isRanged?: true;
  /** The second weapon is the other end of the first. */
  isDouble?: true;
  /** One hand or two can hold the weapon. */
  asksHands?: true;
}

export const typesOfAttack: Readonly<Record<AttackType, TypeOfAttack>> = {
  [attackTypes.oneWeapon]: { weapons: 1, asksHands: true },
  [attackTypes.twoWeapons]: { weapons: 2 },
  [attackTypes.doubleWeapon]: { weapons: 2, isDouble: true },
  [attackTypes.ranged]: { weapons: 1, isRanged: true },
  [attackTypes.twoRanged]: { weapons: 2, isRanged: true },
  [attackTypes.natural]: { weapons: 0 },
};
