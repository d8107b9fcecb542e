/** The attacks that a character or creature makes of its own, by number: what was put together for it. */

import { attackCodeAt } from '../../model/numbered-fields';
import { weaponOf } from '../../store/items';
import { type AttackCode, attackTypes, readAttack } from '../../text/attack-code';
import type { Context } from '../context';
import { weaponAtHand } from '../items/weapons-in-hand';
import { handsFor } from './attack-editing';
import { placeInHand } from './attack-options';
import { genCodeAtt } from './defined-attack';
import { changeMetaAtt } from './shape-attacks';

/** A plain attack with the first weapon in hand. */
function attackInHand(c: Context): AttackCode | undefined {
  const weapon = weaponAtHand(c.record);
  if (!weapon) return undefined;
  const type = weaponOf(weapon.id)?.distance_uniquement ? attackTypes.ranged : attackTypes.oneWeapon;
  const held = { item: weapon.id, ammunition: 0, trained: false, powers: [] };
  return genCodeAtt({ type, hands: handsFor(c, type, weapon.id), weapons: [held], natural: [], modes: [] });
}

export function attackAt(c: Context, number: number): AttackCode | undefined {
  const isInHand = c.character && placeInHand(c.character) === number;
  return isInHand ? attackInHand(c) : readAttack(attackCodeAt(c.record, number));
}

/** The attack as far as it can be made now. */
export const ownAttack = (c: Context, number: number) => changeMetaAtt(c, attackAt(c, number));
