/** Attacks that the rules put together themselves. */

import { type AttackCode, type AttackWeapon, attackTypes } from './attack-code';

interface Weapon {
  item: number;
  rank?: number;
  hands?: number;
  trained?: boolean;
}

export function attackWeapon({ item, rank = 1, hands = 1, trained = false }: Weapon): AttackWeapon {
  return { item, ammunition: 0, rank, hands, trained, powers: new Map() };
}

/** An attack with these weapons; what is not said is as for one weapon in one hand. */
export function givenAttack(weapons: readonly Weapon[], more: Partial<AttackCode> = {}): AttackCode {
  return {
    ranged: false,
    twoWeapons: false,
    lightOffHand: true,
    type: attackTypes.oneWeapon,
    naturalAttacks: 0,
    modesChosen: 0,
    hands: 1,
    modes: new Set(),
    weapons: weapons.map(attackWeapon),
    ...more,
  };
}

/** A melee attack with one item, or with a natural weapon that counts as one. */
export const melee = (item: number, more?: Partial<AttackCode>) => givenAttack([{ item }], more);

export const ranged = (item: number, more?: Partial<AttackCode>) =>
  givenAttack([{ item }], { ranged: true, type: attackTypes.ranged, ...more });

/** Natural attacks alone. */
export function natural(...weapons: readonly Weapon[]): AttackCode {
  return givenAttack(weapons, { type: attackTypes.natural, naturalAttacks: weapons.length });
}
