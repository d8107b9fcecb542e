/** What grows with the age category of a true dragon. */

import type { Context } from '../context';
import { each } from '../tables/bonuses';
import { gained, growsWith, level, times } from '../tables/growth';
import { variables } from '../tables/variables';

export const ageCategory = (c: Context) => c.creature?.dragon_vet_cat_age || 1;

const age = growsWith(ageCategory);

const metallic = ["d'argent", "d'airain", "d'or", 'de bronze', 'de cuivre'].map((of) => `dragon ${of}`);

/** The auras of metallic dragons widen later. */
export const isMetallic = (c: Context) => metallic.includes(c.creature?.race_FR.toLowerCase() ?? '');

variables(
  // Cold Aura, Fire Aura, Electricity Aura, Slow Aura
  each(
    [4565, 4573, 4583, 4605, 4610],
    age((category, c) => (category >= (isMetallic(c) ? 10 : 8) ? 10 : 5)),
  ),
  {
    4593: age((category) => 2 * Math.max(1, gained(8, 2)(category))), // Acidic Bite
    4609: age(times(10, level)), // Wave Mastery
    4619: age(level), // Weakening Breath
  },
);
