import type { Pouvoir } from '../../model/pouvoir';
import { Pouvoirs } from '../../store/powers';
import type { Context } from '../context';
import { powersIn } from '../texts/choices';

/** Feats that put a spell into a slot of a higher level. */
export function metamagicFeats({ record }: Context): Pouvoir[] {
  return powersIn(record.pouvoirs_du_perso).filter((power) => power.don_metamagie);
}

const HEIGHTEN_SPELL = 1083;
const REACH_SPELL = 5568;

/** Whether the player says how many levels the feat adds. */
export const asksForLevels = (feat: number) => feat === HEIGHTEN_SPELL || feat === REACH_SPELL;

export const levelsOfFeat = (feat: number) => Pouvoirs.getById(feat)?.niv_metamagie ?? 0;
