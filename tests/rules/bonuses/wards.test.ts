/*
 * Checks, through `gives`, what a single power adds to a single bonus field. A row names the
 * field, the power, the creature that has it and the value entered in play; several rows come in
 * pairs, so that a bonus is seen both granted and withheld.
 */
import { expect, it } from 'vitest';
import type { BonusField } from '../../../src/model/pouvoir-baz';
import type { Who } from '../creature';
import { gives } from './gives';

// Levels 5 and 6 stand on both sides of a step: the bonus goes from 2 to 3 between them, and is 5
// at level 20.
it.each([
  ['bark at caster level 5', 'CA_nat_alt', 1036, {}, 5, 2],
  ['bark at caster level 6', 'CA_nat_alt', 1036, {}, 6, 3],
  ['bark at caster level 20', 'CA_nat_alt', 1036, {}, 20, 5],
  ['a robe guards arcane casters', 'CA_arm_force', 2110, { record: { nls_profane_max: 3 } }, '', 5],
  ['and nobody else', 'CA_arm_force', 2110, {}, '', 0],
  ['the lame grow tireless', 'imm_fatigue', 1189, { levels: { 16: 5 } }, '', true],
  ['exhaustion stays for longer', 'imm_epuisement', 1189, { levels: { 16: 14 } }, '', false],
  ['a stance steels the stomach', 'imm_nausee', 5915, { has: [5906] }, '', true],
  ['an inherent bonus for the ability chosen', 'intelligence_inn', 8137, {}, 3, 2],
  ['and for no other', 'force_inn', 8137, {}, 3, 0],
  ['rage strengthens the vital', 'constitution_mor', 3, { owns: [1216, 5603] }, '', 8],
] as [string, BonusField, number, Who, string | number, number | boolean][])(
  '%s',
  (_, field, power, who, entered, expected) => {
    // `toBe` tells `false` from 0 and `true` from 1, so an immunity must come back as a boolean
    // and a bonus as a number.
    expect(gives(field, power, who, entered)).toBe(expected);
  },
);
