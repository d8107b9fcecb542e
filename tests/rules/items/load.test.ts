/*
 * Checks how much a body can bear, how heavy a given load counts as, and what armour proficiency
 * means for the text and the penalties. The load grades run from 1 for light to 4 for too much.
 */
import { expect, it } from 'vitest';
import { poidsTrans } from '../../../src/rules/items/load';
import { calcChargeTransportee } from '../../../src/rules/stats/encumbrance';
import type { Who } from '../creature';
import { under, workedOut } from '../stats/worked-out';

// Strength 18 gives 300 pounds; a small biped bears three quarters of it, 225, and a small
// quadruped all of it. A large quadruped with Strength 16 bears 230 x 3 = 690.
it.each([
  [10, 5, 'bipede_mains', 100],
  [18, 4, 'bipede_mains', 225],
  [18, 4, 'quadrupede_griffes', 300],
  [16, 6, 'quadrupede_sabots', 690],
  [35, 9, 'quadrupede_griffes', 76800],
  [30, 5, '', 1600],
  [0, 5, '', 0],
])('Strength %i and size %i on a body such as %s: %i pounds', (strength, size, body, expected) => {
  expect(poidsTrans(strength, size, body)).toBe(expected);
});

// The pairs 33 and 34 sit on either side of the first limit for Strength 10. Deep pockets make 40
// pounds light again, but do not raise the maximum of 100.
it.each([
  ['light', 33, {}, 1],
  ['medium', 34, {}, 2],
  ['heavy', 67, {}, 3],
  ['too much', 101, {}, 4],
  ['without Strength, "-" counts as 10', 34, { record: { force: 0 } }, 2],
  ['deep pockets carry more lightly', 40, { has: [4055] }, 1],
  ['but not more', 101, { has: [4055] }, 4],
  ['the player leaves loads aside', 500, { record: { Non_cencumbrance_opt: true } }, 1],
  ['the paralyzed', 500, { has: [1289] }, 1],
] as [string, number, Who, number][])('%s: %i pounds', (_, poids_porte, who, expected) => {
  expect(calcChargeTransportee(under([], { ...who, record: { poids_porte, ...who.record } }))).toBe(expected);
});

it.each([
  ['by class', { levels: { 1: 1 } }, 'Medium armors, Shields'],
  ['by feat', { levels: { 1: 1 }, record: { dons: '1468,1464,' } }, 'Heavy armors, Tower shield'],
  ['French, without any', { levels: { 4: 1 }, record: { langue: 'francais' } }, 'Aucune armure, Aucun bouclier'],
] as [string, Who, string][])('armour proficiency %s', (_, who, expected) => {
  const proficiency = workedOut(under([], who), 'expertise_armures', 'expertise_boucliers', 'expertise_armures_txt');
  expect(proficiency.expertise_armures_txt).toBe(expected);
});

it('full plate without training costs its penalty on attacks', () => {
  const wizard = under([], { levels: { 4: 1 }, record: { objets_equipes_armure: 1632, pen_arm: 6, pen_bou: 2 } });
  // Only the armour's 6 counts; the shield's 2 in the record is not added.
  expect(workedOut(wizard, 'pen_non_formation_arm_bou', 'echec_sorts')).toEqual({
    pen_non_formation_arm_bou: 6,
    echec_sorts: 35,
  });
});
