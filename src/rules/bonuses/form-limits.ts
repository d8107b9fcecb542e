/** What spells let a creature take over from the form: the form's own value up to a limit. */

import type { Monstre } from '../../model/monstre';
import type { FormRule } from '../forms/shape-spells';
import { each } from '../tables/bonuses';

export type Limits = readonly (readonly [most: number, spells: readonly number[]])[];

export function upTo(limits: Limits, own: (form: Monstre) => number): Record<number, FormRule<number>> {
  return Object.assign(
    {},
    ...limits.map(([most, spells]) => each(spells, (form: Monstre) => Math.min(own(form), most))),
  );
}

/** What spells give in full, whatever the form has. */
export const outright = (amounts: Limits) => upTo(amounts, () => Number.POSITIVE_INFINITY);
