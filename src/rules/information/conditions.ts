/** Conditions that a number was entered for show what they do. */

import type { BonusField } from '../../model/pouvoir-baz';
import { information } from '../tables/information';
import type { PowerTextContext } from '../tables/power-text-context';
import { brackets } from './parts';

const inEffect = (t: PowerTextContext, field: BonusField) =>
  Math.trunc(Number(t.c.active.find((power) => power.numId === t.id)?.[field])) || 0;

const damaged = (field: BonusField) => brackets((t) => String(inEffect(t, field)));

information({
  1298: damaged('force_aut'), // Ability Damage [strength]
  1299: damaged('dexterite_aut'), // Ability Damage [dexterity]
  1300: damaged('constitution_aut'), // Ability Damage [constitution]
  1301: damaged('intelligence_aut'), // Ability Damage [intelligence]
  1302: damaged('sagesse_aut'), // Ability Damage [wisdom]
  1303: damaged('charisme_aut'), // Ability Damage [charisma]
  4235: damaged('force_aut'), // Ability Drain [Strength]
  4236: damaged('dexterite_aut'), // Ability Drain [Dexterity]
  4237: damaged('constitution_aut'), // Ability Drain [Constitution]
  4238: damaged('intelligence_aut'), // Ability Drain [Intelligence]
  4239: damaged('sagesse_aut'), // Ability Drain [Wisdom]
  4240: damaged('charisme_aut'), // Ability Drain [Charisma]
  1304: brackets((t) => String(0 - inEffect(t, 'attaque_aut'))), // Negative levels
});
