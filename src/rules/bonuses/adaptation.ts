/**
 * Adaptation: a ranger takes on traits of a favoured enemy. What was chosen stands by the enemy's power, as in
 * "3771_1,3,/3793_7#21,": a choice may name a skill after "#".
 */

import { isPouIn } from '../../text/id-lists';
import type { Context } from '../context';

export function adaptations(c: Context, enemy: string | number): string {
  const chosen = c.optionText('adaptation').split('/');
  return chosen.find((entry) => entry.startsWith(`${enemy}_`))?.slice(`${enemy}_`.length) ?? '';
}

/** Whether the enemy entered is the one and the trait was chosen for it. */
export function hasAdapted(c: Context, entered: string | number, enemy: number, trait: number): boolean {
  return Number(entered) === enemy && isPouIn(adaptations(c, enemy), trait);
}
