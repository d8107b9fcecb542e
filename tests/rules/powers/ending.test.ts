/*
 * Checks how switched-on powers run out, replace each other and are restored from a saved set.
 * They live in one string of entries, each made of id, value, initiative and rounds left, where -1
 * rounds means no end. Functions that take the character also keep fields derived from the entries
 * in step, such as the shape assumed and the damage to temporary hit points, and note in
 * recalc_perso what must be calculated again.
 */
import { expect, it } from 'vitest';
import { contextOf } from '../../../src/rules/character-context';
import { enleveUnRoundPouAvecInit, tpsQuiPasse } from '../../../src/rules/powers/ending';
import { typPouActives } from '../../../src/rules/powers/kinds-in-play';
import { chgtPouActives, filterPouLatMeta } from '../../../src/rules/powers/saved-powers';
import { AlliesPers } from '../../../src/store/persisted';
import { changeVarPou, enleveUnRoundPou } from '../../../src/text/rounds';
import { character } from '../character';

const BEAST_SHAPE = 2542;
const ALTER_SELF = 2577;
const FALSE_LIFE = 2865;
const FATIGUED = 1277;

// Three rounds take 12 from 10 to 7 and end 9, which had just 3; entry 7 has no end and stays. A
// fraction or a negative number changes nothing at all, so even the entry with 0 rounds remains.
// The familiar's powers pass through the same time.
it.each([
  [3, '12_0_5_7,7_0_-1_-1,', true],
  ['9', '12_0_5_1,7_0_-1_-1,', true],
  ['3.5', '12_0_5_10,7_0_-1_-1,9_2_5_3,4_0_5_0,', false],
  ['', '12_0_5_10,7_0_-1_-1,9_2_5_3,4_0_5_0,', false],
  [-2, '12_0_5_10,7_0_-1_-1,9_2_5_3,4_0_5_0,', false],
])('time passes by %j rounds', (rounds, left, passes) => {
  const perso = character('human barbarian 1');
  const allies = AlliesPers.records[0];
  perso.pouvoirs_actives = '12_0_5_10,7_0_-1_-1,9_2_5_3,4_0_5_0,';
  allies.familier_pouvoirs_actives = perso.pouvoirs_actives;
  expect(tpsQuiPasse(perso, rounds)).toBe(passes);
  expect([perso.pouvoirs_actives, allies.familier_pouvoirs_actives]).toEqual([left, left]);
  expect(perso.recalc_perso.startsWith('pouAct,')).toBe(passes);
});

// An entry loses its round when the count passes its initiative, with the start left out and the
// end included. From 15 to 8, initiatives 14 and 8 lose one; from 8 to 15 the count wraps round,
// so 7 and 15 do. Equal numbers mean a whole round.
it.each([
  ['a round ends', 15, 15, '1_0_15_2,2_0_14_1,3_0_8_1,4_0_7_1,5_0_-1_-1,', '1_0_15_1,5_0_-1_-1,'],
  ['a delay within the round', 15, 8, '1_0_15_2,2_0_14_2,3_0_8_2,4_0_7_2,', '1_0_15_2,2_0_14_1,3_0_8_1,4_0_7_2,'],
  ['a delay past its end', 8, 15, '1_0_15_2,2_0_14_2,3_0_8_2,4_0_7_2,', '1_0_15_1,2_0_14_2,3_0_8_2,4_0_7_1,'],
])('powers lose their rounds by their initiative: %s', (_, from, to, list, left) => {
  expect(enleveUnRoundPouAvecInit(character('human barbarian 1'), from, to, list, '')).toBe(left);
});

it('ends with a power the shape that it gave, and the damage to its hit points', () => {
  const perso = character('human barbarian 1', { on: [[FALSE_LIFE, 8]] });
  expect(perso.pv_temp).toBe(8);
  Object.assign(perso, { pv_temp_deg: 10, sort_metamorphose: BEAST_SHAPE, creature_metamorphosee: 50 });
  enleveUnRoundPouAvecInit(perso, 9, 9, `${BEAST_SHAPE}_50_9_1,${FALSE_LIFE}_8_9_1,`, '');
  // The 8 temporary hit points that end take 8 of the damage with them: 10 - 8 = 2.
  expect(perso).toMatchObject({ pv_temp_deg: 2, sort_metamorphose: 0, creature_metamorphosee: 0 });
});

it.each([
  ['the first', `${BEAST_SHAPE}_50_12_9,`, `${BEAST_SHAPE}_50_12_9,`],
  ['the later one', `3_-1_1_1,${BEAST_SHAPE}_50_12_9,${ALTER_SELF}_51_5_9,`, `${ALTER_SELF}_51_5_9,3_-1_1_1,`],
  ['the one after the end of the round', `${ALTER_SELF}_51_5_9,${BEAST_SHAPE}_50_12_9,`, `${BEAST_SHAPE}_50_12_9,`],
])('only one change of shape is in effect: %s', (_, list, left) => {
  // In both rows with two shapes the later entry of the list stays, whichever initiative is
  // higher, and it is put first.
  expect(filterPouLatMeta(list, 10)).toBe(left);
});

it('replaces the powers switched on by a saved set, but no condition', () => {
  const perso = character('human barbarian 1', { on: [3, FATIGUED, [12, 1]] });
  chgtPouActives(perso, perso.pouvoirs_actives, `12_2_-1_-1,${BEAST_SHAPE}_50_-1_-1,`);
  expect(perso).toMatchObject({
    pouvoirs_actives: `${BEAST_SHAPE}_50_-1_-1,12_2_-1_-1,${FATIGUED}_-1_-1_-1,`,
    sort_metamorphose: BEAST_SHAPE,
    creature_metamorphosee: 50,
  });
  // What stays as it was asks for nothing; another value does.
  expect(perso.recalc_perso).toContain('connaissances_nature,');
  expect(perso.recalc_perso).not.toContain('force_aut,');
});

it('keeps the rounds that are left of what is on, and brings back no condition', () => {
  const perso = character('human barbarian 1');
  const saved = `866_0_12_5,${FALSE_LIFE}_12_12_5,${FATIGUED}_0_12_5,`;
  chgtPouActives(perso, `866_0_12_1,${FALSE_LIFE}_9_12_1,`, saved);
  // Entry 866 has the same value in both lists and keeps its 1 round left, so loading can't renew
  // it. False Life's value differs (9 against 12), so the saved entry replaces it, rounds
  // included.
  expect(perso.pouvoirs_actives).toBe(`866_0_12_1,${FALSE_LIFE}_12_12_5,`);
});

it('groups the powers switched on for the head of the sheet', () => {
  const [PRAYER, FORETELL, ENEMY] = [3094, 6525, 1];
  const perso = character('human barbarian 1', { on: [3, FATIGUED, 2544, 99999, [PRAYER, ENEMY], [FORETELL, 0]] });
  const powers = typPouActives(contextOf(perso));
  // The condition and the unknown id 99999 appear in no group.
  expect(powers).toEqual([`3,2544,${FORETELL},`, `${PRAYER},`, '', '', '']);
});

it('changes one part of an entry', () => {
  expect([changeVarPou('12_0_5_10,', 'nbr', 9), changeVarPou('12_0_5_10', 'var', '1/2')]).toEqual([
    '12_0_5_9',
    '12_1/2_5_10',
  ]);
  // Of two entries with the same id, just the first loses a round.
  expect(enleveUnRoundPou(7, '12_0_5_1,7_0_5_2,7_0_5_9,')).toBe('12_0_5_1,7_0_5_1,7_0_5_9,');
  expect(enleveUnRoundPou(12, '12_0_5_1,7_0_5_2,')).toBe('7_0_5_2,');
});
