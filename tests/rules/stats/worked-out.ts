import type { Being } from '../../../src/model/being';
import '../../../src/rules/stats';
import type { Perso } from '../../../src/model/perso';
import { PouvoirBaz } from '../../../src/model/pouvoir-baz';
import { calculating } from '../../../src/platform/calculation';
import { recompute } from '../../../src/platform/record';
import type { Context } from '../../../src/rules/context';
import { type Character, creature, type Who } from '../creature';

type Bonuses = Partial<PouvoirBaz>;

/** A creature with what its powers in effect give it: one power for each set of bonuses. */
export function under(bonuses: readonly Bonuses[], who?: Character): Context<Perso>;
export function under(bonuses: readonly Bonuses[], who: Who): Context;
export function under(bonuses: readonly Bonuses[], who: Who = {}): Context {
  const c = creature(who);
  c.active = bonuses.map((given) => new PouvoirBaz({ type: 'don', ...given }));
  return c;
}

/** The fields, worked out in this order. */
export function workedOut<R extends Being, K extends keyof R & string>(c: Context<R>, ...fields: K[]): Pick<R, K> {
  calculating(c, () => recompute(c.record, ...fields));
  return Object.fromEntries(fields.map((field) => [field, c.record[field]])) as Pick<R, K>;
}
