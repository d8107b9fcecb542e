/*
 * Gives the highest of three rank counts (recorded, lent by the spindle, lent by a headband),
 * except that skeletons and zombies get 0 before any of these is looked at.
 */
import { powerIds } from '../../model/ids/powers';
import { type Skill, skillIds } from '../../model/tables/skills-list';
import { getValSlCode } from '../../text/numbered-codes';
import type { Context } from '../context';
import { skillFields } from './field-names';
import { headbandSkill } from './headbands';

const SPINDLE_OF_PERFECT_KNOWLEDGE = 7193;

/** The ranks that count: the creature's own, or those that an item lends. */
export function ranksIn(c: Context, skill: Skill): number {
  if (c.owns(powerIds.skeleton) || c.owns(powerIds.zombie)) return 0;
  const spindle = c.has(SPINDLE_OF_PERFECT_KNOWLEDGE) ? c.variable(SPINDLE_OF_PERFECT_KNOWLEDGE) : '';
  const isLearned = [1, 2].some((place) => getValSlCode(spindle, place) === skillIds[skill]);
  const fromHeadband = c.has(headbandSkill(skill)) ? c.level : 0;
  // Sources do not add up: 3 recorded ranks and a headband at level 8 give 8.
  return Math.max(Number(c.record[skillFields[skill].ranks]) || 0, isLearned ? 5 : 0, fromHeadband);
}
