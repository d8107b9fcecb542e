/*
 * Sets base attack and initiative. A character's base attack is first summed from its classes into
 * BBA_base, which the rule for everyone then raises by active powers.
 */
import { Perso } from '../../model/perso';
import { Classes } from '../../store/classes';
import type { Context } from '../context';
import { forEveryone } from '../everyone';
import { classLevels } from '../levels/class-levels';
import { highest, total } from '../tables/stacking';
import { abilityCheck } from './ability-checks';

/** What the classes give, each rounded down. */
function baseAttack({ record }: Context): number {
  // Rounding comes before the sum: levels 3 and 5 at 0.75 give 2 + 3 = 5, not 6. An unknown class
  // adds 0.
  return classLevels(record).reduce((sum, [id, level]) => sum + Math.floor(level * (Classes.getById(id)?.BBA ?? 0)), 0);
}

Perso.rules<Context<Perso>>({ BBA_base: baseAttack });

forEveryone({
  BBA: ({ active, record }) => record.BBA_base + total(active, 'BBA'),
  init: (c) =>
    abilityCheck(c, 'dexterite') +
    highest(c.active, 'initiative_trait') +
    highest(c.active, 'initiative_int') +
    total(c.active, 'initiative_aut'),
});
