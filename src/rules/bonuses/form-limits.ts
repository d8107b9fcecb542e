import type { CreatureRecord } from '../creature-records';
import type { FormRule } from '../forms/shape-spells';
import { each } from '../tables/bonuses';

/** What spells let a creature take over from the form: the form's own value up to a limit. */
export type Limits = readonly (readonly [most: number, spells: readonly number[]])[];

export function upTo(limits: Limits, own: (form: CreatureRecord) => number): Record<number, FormRule<number>> {
  return Object.assign(
    {},
    ...limits.map(([most, spells]) => each(spells, (form: CreatureRecord) => Math.min(own(form), most))),
  );
}
