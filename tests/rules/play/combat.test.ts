/*
 * Checks how time in combat moves the initiative count and round and wears down the powers in
 * effect. Active and waiting powers are strings of id_entry_count_rounds items, kept for the
 * character and again for each ally in AlliesPers. A step can shorten a power, end it, or move a
 * waiting one to the active list, and the table expects the same outcome for both owners.
 */
import { expect, it, vi } from 'vitest';
import type { Perso } from '../../../src/model/perso';
import { delay, endCombat, endShortPowers, nextRound, passTime, startCombat } from '../../../src/rules/play/combat';
import { AlliesPers } from '../../../src/store/persisted';
import { character } from '../character';

const BEAST_SHAPE = 2542;
const ALTER_SELF = 2577;

/** In the second round, at count 15. */
const fighting = (active: string, waiting = '', count = 15): Perso =>
  character('human barbarian 1', {
    with: { mode_combat_on: true, init_comb: count, rd_comb: 2, pouvoirs_actives_latents: waiting },
    allies: { allie1: 83, allie1_pouvoirs_actives: active, allie1_pouvoirs_actives_latents: waiting },
  });

it('begins with a roll for initiative', () => {
  // The mocked value makes the twenty-sided die show 15, and Dexterity 16 adds 3, hence 18.
  vi.spyOn(Math, 'random').mockReturnValueOnce(14 / 20);
  const perso = character('human barbarian 1, Dex 16');
  startCombat(perso);
  expect(perso).toMatchObject({ mode_combat_on: true, rd_comb: 1, init_comb: 18 });
});

// A power loses a round when its own count comes up again, ends when none are left, and with -1
// never runs down. Delaying from 15 to 10 touches counts 14 to 10 but not 15 itself, so the power
// at 10 drops to 8. Going from 10 to 15 passes the end of the round: the waiting power at 8
// starts, the one at 15 loses a round, and the one at 12 goes on waiting.
it.each<[string, (perso: Perso) => unknown, [string, string], [string, string], count?: number]>([
  [
    'a round passes',
    nextRound,
    ['12_0_15_3,13_0_15_1,14_0_-1_-1,', '16_0_8_5,'],
    ['12_0_15_2,14_0_-1_-1,16_0_8_5,', ''],
  ],
  [
    'two rounds pass',
    (perso) => passTime(perso, 2),
    ['12_0_15_3,13_0_15_2,14_0_-1_-1,', '16_0_8_5,17_0_8_1,'],
    ['12_0_15_1,14_0_-1_-1,16_0_8_4,', ''],
  ],
  ['what starts again replaces itself', nextRound, ['12_0_15_3,', '12_7_8_9,'], ['12_7_8_9,', '']],
  [
    'a delay within the round',
    (perso) => delay(perso, 10),
    ['1_0_15_9,2_0_14_9,3_0_10_9,4_0_9_9,', '5_0_12_9,6_0_8_9,'],
    ['1_0_15_9,2_0_14_8,3_0_10_8,4_0_9_9,5_0_12_9,', '6_0_8_9,'],
  ],
  [
    'a delay past its end',
    (perso) => delay(perso, 15),
    ['1_0_15_9,2_0_14_9,3_0_11_9,4_0_10_9,', '5_0_8_9,6_0_12_9,'],
    ['1_0_15_8,2_0_14_9,3_0_11_9,4_0_10_9,5_0_8_9,', '6_0_12_9,'],
    10,
  ],
])('%s, for the character and its creatures', (_, passes, before, after, count) => {
  const perso = fighting(before[0], before[1], count);
  perso.pouvoirs_actives = before[0];
  passes(perso);
  const [allies] = AlliesPers.records;
  expect([perso.pouvoirs_actives, perso.pouvoirs_actives_latents]).toEqual(after);
  expect([allies.allie1_pouvoirs_actives, allies.allie1_pouvoirs_actives_latents]).toEqual(after);
});

it.each<[string, (perso: Perso) => unknown, number]>([
  ['a delay within the round', (perso) => delay(perso, 10), 2],
  ['a delay past its end', (perso) => delay(perso, 20), 3],
  ['the next turn', nextRound, 3],
  ['time', (perso) => passTime(perso, 4), 6],
])('counts the rounds that begin: %s', (_, passes, round) => {
  const perso = fighting('');
  passes(perso);
  expect(perso.rd_comb).toBe(round);
});

// Staying at the same count must not be taken for a trip around the whole round, which would cost
// the power at 15 a round.
it('does nothing when the character keeps its count', () => {
  const perso = fighting('');
  perso.pouvoirs_actives = '1_0_15_9,';
  expect(delay(perso, 15)).toBe(false);
  expect(perso).toMatchObject({ pouvoirs_actives: '1_0_15_9,', rd_comb: 2, init_comb: 15 });
});

it('leaves one change of shape when two start together', () => {
  // The second field holds the creature whose shape is taken. The later of the two, at count 5,
  // wins, and both record fields must follow it.
  const perso = fighting('', `${BEAST_SHAPE}_83_12_9,${ALTER_SELF}_490_5_9,`);
  nextRound(perso);
  expect(perso).toMatchObject({
    pouvoirs_actives: `${ALTER_SELF}_490_5_9,`,
    sort_metamorphose: ALTER_SELF,
    creature_metamorphosee: 490,
  });
});

it('ends with the powers that waited, and with short ones when the player agrees', () => {
  const perso = fighting('1_0_9_10,2_0_9_11,3_0_-1_-1,', '4_0_9_9,');
  endCombat(perso);
  const [allies] = AlliesPers.records;
  expect(allies).toMatchObject({
    allie1_pouvoirs_actives: '1_0_9_10,2_0_9_11,3_0_-1_-1,',
    allie1_pouvoirs_actives_latents: '',
  });
  // Ten rounds or fewer count as short, so 10 goes and 11 stays. The -1 of a lasting power is also
  // below ten and needs to be spared.
  endShortPowers(perso);
  expect(allies.allie1_pouvoirs_actives).toBe('2_0_9_11,3_0_-1_-1,');
});
