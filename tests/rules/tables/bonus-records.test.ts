/*
 * Works out the bonuses that a power gives to one creature and checks how they add up to attack
 * and damage. bonusRecord is asked for single ids, peuplerStoreActif builds a creature's active
 * list from a text of ids, and recalcPouvoir renews an entry after the record has changed. The
 * last table sets active by hand, so that the adding up stands alone.
 */
import { expect, it } from 'vitest';
import { PouvoirBaz } from '../../../src/model/pouvoir-baz';
import '../../../src/rules/bonuses';
import { getBonDeg, getBonTou } from '../../../src/rules/tables/attack-and-damage';
import { bonusRecord, peuplerStoreActif, recalcPouvoir } from '../../../src/rules/tables/bonus-records';
import { creature, form } from '../creature';

const FAST_MOVEMENT = 2;
const RAGE = 3;
const GREATER_POLYMORPH = 2953;
const CALM_EMOTIONS = 3073;
const FALSE_LIFE = 2865;

it('gives what the power always gives, what a rule works out, and what the player entered', () => {
  const c = creature({ levels: { 1: 1 }, entered: { [FALSE_LIFE]: 12 } });
  expect(bonusRecord(c, FAST_MOVEMENT)).toMatchObject({ VD_aut: 10, force_mor: 0, nom_EN: 'Fast Movement' });
  expect(bonusRecord(c, RAGE)).toMatchObject({ CA_aut: -2, force_mor: 4, constitution_mor: 4 });
  expect(bonusRecord(c, FALSE_LIFE)?.PV_temp).toBe(12);
  expect(bonusRecord(c, 999_999)).toBeUndefined();
});

it('takes no part of a number for a bonus', () => {
  // 7.5 gives 0 and not 7: an entry that is no whole number counts for nothing.
  const c = creature({ entered: { [FALSE_LIFE]: 7.5 } });
  expect(bonusRecord(c, FALSE_LIFE)?.PV_temp).toBe(0);
});

it('does not take the creature entered for a change of shape for a bonus', () => {
  const bear = form('animal', 6);
  const wizard = creature({ shape: [GREATER_POLYMORPH, bear], entered: { [GREATER_POLYMORPH]: bear } });
  expect(bonusRecord(wizard, GREATER_POLYMORPH)).toMatchObject({ force_tai: 4, imm_coups_critiques: false });
});

it('works bonuses out again for one creature, and never for another', () => {
  const [barbarian, other] = [creature({ levels: { 1: 1 } }), creature({ levels: { 1: 1 } })];
  // The second 3 and the unknown 999999 are dropped, which leaves [3, 2].
  for (const c of [barbarian, other]) peuplerStoreActif(c, '3,3,999999,2,');
  expect(barbarian.active.map((power) => power.id)).toEqual([3, 2]);
  barbarian.record.pouvoirs_du_perso = '1219,'; // Mighty Rage
  recalcPouvoir(barbarian, '3,', '');
  // Both start at 4; 8 against 4 shows that a change to one creature's power does not reach the
  // other's.
  expect([barbarian.active[0].force_mor, other.active[0].force_mor]).toEqual([8, 4]);
});

it.each([
  [
    'typed bonuses by the highest, others together, and a small size',
    [
      [2, 1],
      [4, 1],
    ],
    [],
    4,
    [7, 6],
  ],
  [
    'no morale while emotions are calmed',
    [
      [2, 1],
      [4, 1],
    ],
    [CALM_EMOTIONS],
    5,
    [2, 2],
  ],
  ['nothing in effect', [], [], 5, [0, 0]],
  [
    'a penalty to morale beside a power without one',
    [
      [-2, 0],
      [0, 0],
    ],
    [],
    5,
    [0, 0],
  ],
])('attack and damage: %s', (_, powers, has, size, expected) => {
  const c = creature({ has, record: { typ_taille_temp: size } });
  c.active = powers.map(
    ([morale, other], id) =>
      new PouvoirBaz({ id, attaque_mor: morale, degats_mor: morale, attaque_aut: other, degats_aut: other }),
  );
  // In the first row morale counts 4, the higher of 2 and 4, and the others 1 + 1, which makes 6;
  // size 4 adds 1 to the attack alone, so 7 and 6. In the last row 0 is higher than -2, so the
  // penalty does not count.
  expect([getBonTou(c), getBonDeg(c)]).toEqual(expected);
});
