/** The creatures that a character's powers and the items in use call up. The bestiary's pick list leaves them out. */

import { creatureIds } from '../../model/ids/creatures';
import { powerIds } from '../../model/ids/powers';
import type { MonstreB } from '../../model/monstre-b';
import { MonstresB } from '../../store/creatures';
import { isPouIn } from '../../text/id-lists';
import type { Context } from '../context';
import { ownDomainLevel } from '../levels/level-in';

/** Undead that an oracle raises, from these levels on. */
const raised: readonly (readonly [level: number, creatures: readonly number[]])[] = [
  [0, [780, 781]],
  [7, [782, 783]],
  [15, [784, 785]],
];

const SUMMONED_SHADOW = 4211;

const ofItems: readonly (readonly [power: number, creatures: readonly number[]])[] = [
  [1736, [447]],
  [1825, [457]],
  [1826, [463]],
  [1827, [461]],
  [1828, [448, 451, 452]],
  [1829, [456]],
  [1830, [455]],
  [1831, [454]],
  [1832, [458, 460]],
];

export function calledAllies(c: Context): MonstreB[] {
  const oracleLevel = ownDomainLevel(c, powerIds.raiseTheDead);
  const called = [
    c.owns(SUMMONED_SHADOW) ? [creatureIds.summonedShadow] : [],
    ...(c.owns(powerIds.raiseTheDead)
      ? raised.filter(([level]) => oracleLevel >= level).map(([, creatures]) => creatures)
      : []),
    ...ofItems.filter(([power]) => isPouIn(c.record.pouvoirs_actifs, power)).map(([, creatures]) => creatures),
  ].flat();
  return called.map((id) => MonstresB.getById(id)).filter((creature) => creature !== undefined);
}
