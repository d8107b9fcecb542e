import type { BonusField } from '../../model/pouvoir-baz';
import { information } from '../tables/information';
import type { Telling } from '../tables/telling';
import { tell } from './parts';

/** Conditions that a number was entered for show what they do. */
const inEffect = (t: Telling, field: BonusField) =>
  Math.trunc(Number(t.c.active.find((power) => power.numId === t.id)?.[field])) || 0;

const damaged = (field: BonusField) => tell((t) => String(inEffect(t, field)));

information({
  // Ability damage
  1298: damaged('force_aut'),
  1299: damaged('dexterite_aut'),
  1300: damaged('constitution_aut'),
  1301: damaged('intelligence_aut'),
  1302: damaged('sagesse_aut'),
  1303: damaged('charisme_aut'),
  1304: tell((t) => String(0 - inEffect(t, 'attaque_aut'))), // Negative Levels
});
