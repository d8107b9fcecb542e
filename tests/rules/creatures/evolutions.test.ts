/*
 * Checks the arithmetic of eidolon evolutions: costs, limits, conditions and the choices offered.
 * Evolutions travel as one string of `id_rank_option,` entries, which the functions parse afresh,
 * so most cases are plain tables of strings and results. What is free depends on the base form,
 * passed as a number.
 */
import { describe, expect, it } from 'vitest';
import { Perso } from '../../../src/model/perso';
import { getOptEidolon } from '../../../src/rules/creatures/evolution-options';
import {
  calcAttDecoulantEidolon,
  calcCoutRang,
  calcPtsEidolon,
  checkCondEvo,
  effAttaqueCor,
  getMaxRgEvo,
} from '../../../src/rules/creatures/evolutions';
import { calcVarCompAni } from '../../../src/rules/creatures/progression';

const biped = 1;
const ownBody = 0;

// The same three entries cost 0 for a biped and 1 for a body without a form. With 47 the Strength
// increase doubles: 4 for the size, 4 for Strength and 2 for the other ability make 10.
it.each([
  ['what a form has is free', '10_1_0,11_1_0,18_1_0,', biped, 0],
  ['a summoner has arms and legs', '10_1_0,11_1_0,18_1_0,', ownBody, 1],
  ['further ranks can be cheaper', '17_3_0,', ownBody, 5],
  ['each ability increase', '29_1_1,29_1_4,', biped, 4],
  ['the strength of a Large eidolon costs more', '29_1_1,29_1_4,47_1_0,', biped, 10],
  ['unknown evolutions cost nothing', '999_2_0,', biped, 0],
])('evolution points: %s', (_, list, form, points) => expect(calcPtsEidolon(list, form)).toBe(points));

it.each([
  [1, 1, 3, 3],
  [4, 3, 7, 4],
  [9, 7, 13, 5],
  [20, 15, 26, 7],
])('the eidolon of a summoner of level %i', (level, hitDice, points, attacks) => {
  const summoner = new Perso({ classe1: 14, classe1_niv: level, pouvoirs_du_perso: '48,' });
  const values = (['DV', 'evolutions', 'att_max'] as const).map((value) => calcVarCompAni(summoner, 'eidolon', value));
  expect(values).toEqual([hitDice, points, attacks]);
});

// A comma ends each requirement and `|` separates alternatives. After a rank, `=` means exactly,
// `+` at least and `-` at most; a missing evolution counts as rank 0, so `17_1-` holds for an
// empty list.
it.each([
  ['', '', true],
  ['18,|19,', '19_1_0,', true],
  ['21,32,', '21_1_0,', false],
  ['17_1=,', '17_2_0,', false],
  ['17_2+,', '17_2_0,', true],
  ['17_1-,', '17_2_0,', false],
  ['17_1-,', '', true],
])('the condition "%s" with "%s"', (condition, list, holds) => expect(checkCondEvo(condition, list)).toBe(holds));

// A fraction is rounded down: `1+1/4` at level 9 gives 1 + 2 = 3. With `inf` the limbs set the
// limit, here two ranks of arms, or else a cap of 30.
it.each([
  ['3', '1', 48, '', 3],
  ['1+1/4', '1', 48, '', 3],
  ['1', '1+1/6', 29, '', 2],
  ['inf', '1', 18, '10_2_0,', 2],
  ['inf', '1', 9, '10_2_0,', 4],
  ['inf', '1', 1, '', 30],
])('ranks "%s", for one option "%s", of evolution %i at level 9', (ranks, ofOption, id, list, most) => {
  expect(getMaxRgEvo(ranks, ofOption, id, 9, list)).toBe(most);
});

it('arms carry claws and slams', () => {
  const arms = 10;
  // One rank of claws is a pair and slams count singly: 2 + 2 = 4.
  expect(calcAttDecoulantEidolon(arms, '10_2_0,18_1_0,9_2_0,')).toBe(4);
});

// The flag is true when a kind of attack appears or disappears, and false when only its rank
// changes or another evolution still provides it.
it.each([
  ['a new kind of attack', 21, '31_1_morsure,', 0, 1, ['31_1_morsure,', true]],
  ['a better one', 21, '31_1_morsure,', 1, 2, ['31_1_morsure,', false]],
  ['one that is gone takes along what was bound to it', 21, '31_1_morsure,34_1_0,', 1, 0, ['34_1_0,', true]],
  ['claws on the legs are still claws', 18, '19_1_0,31_1_griffes,', 1, 0, ['19_1_0,31_1_griffes,', false]],
] as const)('%s', (_, id, list, before, after, expected) => {
  expect(effAttaqueCor(id, list, before, after)).toEqual(expected);
});

describe('options', () => {
  const summoner = new Perso({ alignement: 'CG' });

  // The result is the text of an array with unquoted keys, not JSON, so it is compared as a
  // string.
  it.each([
    ['elem2', '', '{text: "acid", value: 3}'],
    ['typ_att3', '14_1_0,21_1_0,9_1_0,', '{text: "bite", value: "morsure"},{text: "sting", value: "dard"}'],
    ['att', '12_2_0,', '{text: "tail slap #1", value: "queue1"},{text: "tail slap #2", value: "queue2"}'],
    ['alig', '', '{text: "evil", value: 4},{text: "lawful", value: 1}'],
  ])('%s', (kind, list, options) => expect(getOptEidolon(kind, list, summoner, 'english')).toContain(options));

  it('none', () => {
    expect(getOptEidolon('alig', '', new Perso({ alignement: 'N' }), 'english')).toBe('[]');
    expect(getOptEidolon('comp', '', summoner, 'english')).toBe('[]');
  });
});

it('ranks cost what the code says, the last cost counting on', () => {
  // Ranks past the end repeat the last cost: 1 + 2 + 3 + 3 + 3 = 12. The optional third argument
  // is the ranks already held, which are not paid again.
  expect(calcCoutRang('1_2_3', 5)).toBe(12);
  expect([calcCoutRang('1_2_3', 2, 1), calcCoutRang('1_2_3', 3, 3), calcCoutRang('4', 3)]).toEqual([2, 0, 12]);
});
