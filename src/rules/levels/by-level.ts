/** What follows from a level alone: half of it, the step that it has reached, the DC of a saving throw. */

import type { Ability } from '../../model/tables/abilities';
import type { Context } from '../context';

export const half = (level: number): number => Math.floor(level / 2);
export const halfAtLeast1 = (level: number): number => Math.max(1, half(level));

/** Values by the level from which they hold. The one under 0 holds until another is reached. */
export type Steps<V> = Readonly<Record<number, V>> & { readonly 0: V };

/** The value of the highest step that a level has reached: `reached(level, { 0: 2, 8: 4, 15: 6 })`. */
export function reached<V>(level: number, steps: Steps<V>): V {
  return steps[Number(Object.keys(steps).findLast((from) => level >= Number(from)) ?? 0)];
}

/** The DC of a saving throw against a power: 10, half the level and the modifier of an ability, if one counts. */
export function saveDC(ability: Ability | undefined) {
  return (level: number, c: Context): number => 10 + half(level) + (ability ? c.modifier(ability) : 0);
}
