/** The rolls of the attack in use or, while that cannot be made, of the first one that the sheet shows. */

import type { Perso } from '../../model/perso';
import type { AttackCode } from '../../text/attack-code';
import { readRolls } from '../../text/roll-code';
import { range } from '../../text/sequences';
import type { Context } from '../context';
import { rollsOf } from './attack-line';
import { genAutoAtt } from './automatic-attacks';
import { ownAttack } from './own-attacks';
import { attackOfBodyNow, genAttMeta } from './shape-attacks';
import { genAutoSortAtt } from './spell-attacks';

type Given = (c: Context, n: number) => AttackCode | undefined;

/** Whoever has another shape or body fights with that, and a spell was cast to be used. */
const attacks: readonly (readonly [count: number, attack: Given])[] = [
  [3, genAttMeta],
  [3, attackOfBodyNow],
  [10, ownAttack],
  [3, genAutoSortAtt],
  [5, genAutoAtt],
];

const canBeRolled = (rolls: string) => readRolls(rolls).length > 0;

/** '' for who has no attack at all. */
export function rollsAtHand(c: Context<Perso>): string {
  if (canBeRolled(c.record.att_utilisee_code)) return c.record.att_utilisee_code;
  for (const [count, attack] of attacks) {
    for (const number of range(1, count)) {
      const code = attack(c, number);
      const rolls = code ? rollsOf(c, code, attack !== ownAttack) : '';
      if (canBeRolled(rolls)) return rolls;
    }
  }
  return '';
}
