/** Inherent bonuses to ability scores. */

import { abilityNames } from '../../model/tables/abilities';
import { reached } from '../levels/by-level';
import { bloodlineLevel } from '../levels/level-in';
import { bonus } from '../tables/bonuses';
import { ifChosen } from '../tables/entries';
import type { NumberRule } from './shared-rows';

const byBloodline: NumberRule = (c, _, id) => reached(bloodlineLevel(c, id), { 0: 2, 13: 4, 17: 6 });

bonus('force_inn', {
  3289: byBloodline, // Strength of the Abyss
  4483: byBloodline, // Strength of the Beast
});

for (const [choice, ability] of abilityNames.entries()) bonus(`${ability}_inn`, { 8137: ifChosen(choice, 2) }); // Lasting Improvement
