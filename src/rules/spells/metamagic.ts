/** Feats that put a spell into a slot of a higher level. */

import { powerIds } from '../../model/ids/powers';
import type { Pouvoir } from '../../model/pouvoir';
import { Pouvoirs } from '../../store/powers';
import type { Context } from '../context';
import { powersIn } from '../powers-in';

export function metamagicFeats({ record }: Context): Pouvoir[] {
  return powersIn(record.pouvoirs_du_perso).filter((power) => power.don_metamagie);
}

/** Whether the player says how many levels the feat adds. */
export const asksForLevels = (feat: number) => feat === powerIds.heightenSpell || feat === powerIds.reachSpell;

export const levelsOfFeat = (feat: number) => Pouvoirs.getById(feat)?.niv_metamagie ?? 0;
