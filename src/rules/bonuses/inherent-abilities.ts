import { abilityNames } from '../../model/tables/abilities';
import { bloodlineLevel, steps } from '../levels/level-in';
import { bonus } from '../tables/bonuses';
import { ifChosen } from '../tables/entries';
import type { NumberRule } from './shared-rows';

/** Inherent bonuses to ability scores. */
const byBloodline: NumberRule = (c, _, id) => steps(bloodlineLevel(c, id), { 0: 2, 13: 4, 17: 6 });

bonus('force_inn', {
  3289: byBloodline, // Strength of the Abyss
  4483: byBloodline, // Strength of the Beast
});

for (const [choice, ability] of abilityNames.entries()) bonus(`${ability}_inn`, { 8137: ifChosen(choice, 2) });
