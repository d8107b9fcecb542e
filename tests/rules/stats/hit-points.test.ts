/*
 * Checks hit points and the figures around them, from the maximum and the hit dice to the death
 * threshold, initiative and base attack. Three of the tables build a creature with `under` from
 * power bonuses and a record, then let `workedOut` return the fields they name. The Constitution
 * table goes through `character` and reads the finished html as text, because current hit points,
 * maximum, dice and state must agree there.
 */
import { expect, it } from 'vitest';
import type { PouvoirBaz } from '../../../src/model/pouvoir-baz';
import { character } from '../character';
import type { Who } from '../creature';
import { textOf } from '../sheet/text';
import { under, workedOut } from './worked-out';

const tough = { constitution_temp: 14, pv_classes: 20 };

// The ability modifier counts once a level: Constitution 14 gives +2, so three levels make 20 + 6
// = 26. The floor of 1 applies to pv_max alone; the dice still read 1d12-5.
it.each([
  ['Constitution counts for each level', [], { levels: { 1: 3 }, record: tough }, 26, '3d12+6'],
  ['it can cost hit points', [], { levels: { 1: 1 }, record: { pv_classes: 10, constitution_temp: 8 } }, 9, '1d12-1'],
  [
    'but a level gives 1 at least',
    [],
    { levels: { 1: 1 }, record: { pv_classes: 3, constitution_temp: 1 } },
    1,
    '1d12-5',
  ],
  [
    'the undead live by Charisma',
    [],
    { levels: { 1: 1, 3: 1 }, record: { archetypes: '39,', charisme_temp: 16, pv_classes: 20 } },
    26,
    '1d12+1d8+6',
  ],
  [
    'powers and the favoured class add to it',
    [{ PV: 3 }, { PV: 2 }],
    { levels: { 1: 1 }, record: { pv_classes: 12, bonpv_pred1: 1 } },
    18,
    '1d12+6',
  ],
  ['a construct has half', [], { levels: { 1: 1 }, has: [8011], record: { pv_classes: 25 } }, 12, '1d12'],
] as [string, Partial<PouvoirBaz>[], Who, number, string][])('%s', (_, bonuses, who, pv_max, DV) => {
  expect(workedOut(under(bonuses, who), 'pv_max', 'DV')).toEqual({ pv_max, DV });
});

const [constitutionDamage, constitutionDrain] = [1300, 4237];

// Six levels at +2 make 40 + 12 = 52, and 58 damage leaves -6. Three points of damage cost one per
// level, 46 - 58 = -12, while death stays at -14. Three points of drain make the score 11, so the
// maximum is 40 and -18 lies beyond -11.
it.each([
  ['a point of Constitution damage takes nothing yet', constitutionDamage, 1, 'hp -6/52 (6d10+12) ; dying'],
  [
    'every two take a hit point a level, but bring death no closer',
    constitutionDamage,
    3,
    'hp -12/46 (6d10+6) ; dying',
  ],
  ['as many as the score kill', constitutionDamage, 14, 'hp -48/10 (6d10-30) ; dead'],
  ['drain lowers the score itself', constitutionDrain, 3, 'hp -18/40 (6d10) ; dead'],
])('%s', (_, power, points, expected) => {
  const fighter = character('human fighter 6, Con 14', {
    with: { pv_classes: 40, deg_let: 58 },
    on: [[power, points]],
  });
  expect(textOf(fighter.html_pv)).toBe(expected);
});

it.each([
  ['damage uses up temporary hit points', 'pv_temp', [{ PV_temp: 10 }], { pv_temp_deg: 15 }, 0],
  ['death comes at minus Constitution', 'valeur_pv_mort', [{ constit_mort: 2 }], { constitution_temp: 14 }, -16],
  ['who has none dies at 0', 'valeur_pv_mort', [], { constitution_temp: '-' }, 0],
  ['the best fast healing counts', 'guerison_acceleree', [{ guerison_acceleree: 3 }, { guerison_acceleree: 5 }], {}, 5],
  [
    'initiative: traits do not add up',
    'init',
    [{ initiative_trait: 2 }, { initiative_trait: 1 }, { initiative_aut: 1 }, { initiative_aut: 1 }],
    { dexterite_temp: 14 },
    6,
  ],
] as const)('%s', (_, field, bonuses, record, expected) => {
  expect(workedOut(under(bonuses, { record }), field)[field]).toBe(expected);
});

// BBA_base leaves out the 2 from the power, which only BBA includes. Fractions are dropped: one
// level of class 4 gives 0, two give 1.
it.each([
  [{ 1: 3, 3: 2 }, 4],
  [{ 4: 1 }, 0],
  [{ 4: 2 }, 1],
])('base attack of the classes %o', (levels, expected) => {
  expect(workedOut(under([{ BBA: 2 }], { levels }), 'BBA_base', 'BBA')).toEqual({
    BBA_base: expected,
    BBA: expected + 2,
  });
});
