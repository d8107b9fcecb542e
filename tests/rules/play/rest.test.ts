/*
 * Checks what a night's rest restores for a character and its creatures: daily uses, spells,
 * ability damage, hit points and the time left on active powers. Each test sets up spent or
 * damaged state, rests once and compares the stored fields. Several tests also hold something that
 * must survive the night, such as weekly uses or a creature that does not rest.
 */
import { expect, it } from 'vitest';
import { noSpontaneousSpells } from '../../../src/model/allies-per';
import { renew, restForNight } from '../../../src/rules/play/rest';
import { recalculate } from '../../../src/rules/recalculation/recalculate';
import { AlliesPers } from '../../../src/store/persisted';
import { Pouvoirs } from '../../../src/store/powers';
import { ajoutSort, lancerSort } from '../../../src/text/prepared-spells';
import { character } from '../character';

const RAGE = 3;
const BARKSKIN = 1036;
const [STRENGTH_DAMAGE, WISDOM_DAMAGE] = [1298, 1302];
const DOG = 83;

/**
 * Takes the first power with this period, so the test needs no fixed id; 0 means that there is
 * none.
 */
const usedUp = (period: string) => Pouvoirs.find('typ_util_quot', period)?.id ?? 0;

it('gives back what a night gives back, and no more', () => {
  const weekly = `${usedUp('s')}_1_1/,`;
  const perso = character('elf druid 5, Wis 16', {
    with: { utilQuotPou: `${RAGE}_2_1/3/,${weekly}`, utilQuotPouMag: '2909_5_0_1,', classe1_nbsorts1_utilises: 2 },
    on: [
      [STRENGTH_DAMAGE, 1],
      [WISDOM_DAMAGE, 3],
    ],
  });
  const prepared = ajoutSort(perso.sorts_cla1, BARKSKIN, 0, 0, 2);
  // The spell is prepared and then cast, so the rest must bring the list back to exactly the text
  // it had before the casting.
  perso.sorts_cla1 = lancerSort(prepared, BARKSKIN, 0, 0, 2);
  restForNight(perso);
  // One point of ability damage heals: strength goes from 1 to 0 and its entry disappears, wisdom
  // goes from 3 to 2. The weekly use stays.
  expect(perso).toMatchObject({
    utilQuotPou: weekly,
    utilQuotPouMag: '',
    classe1_nbsorts1_utilises: 0,
    sorts_cla1: prepared,
    pouvoirs_actives: `${WISDOM_DAMAGE}_2_-1_-1,`,
  });
  // With true as its last argument, renew clears the weekly uses too.
  renew(perso, '', true);
  expect(perso.utilQuotPou).toBe('');
});

it('lets eight hours pass', () => {
  const perso = character('human barbarian 1');
  perso.pouvoirs_actives = '12_0_5_600,13_0_5_10000,14_0_-1_-1,';
  restForNight(perso);
  // Eight hours are 4800 rounds of six seconds, so 10000 becomes 5200, 600 runs out and its entry
  // goes, and -1, which has no end, is left alone.
  expect(perso.pouvoirs_actives).toBe('13_0_5_5200,14_0_-1_-1,');
});

it('heals the character and the creatures that rest with it', () => {
  const hurt = (slot: string, rests: boolean) => ({
    [slot]: DOG,
    [`${slot}_recup`]: rests,
    [`${slot}_deg_let`]: 4,
    [`${slot}_sorts_spon`]: 'spent',
  });
  const perso = character('human barbarian 5', {
    with: { deg_let: 9, deg_non_let: 50 },
    allies: { ...hurt('allie1', true), ...hurt('allie2', false) },
  });
  restForNight(perso);
  // At level 5 the night heals 5 lethal points, 9 to 4, and 40 non-lethal ones, 50 to 10.
  expect([perso.deg_let, perso.deg_non_let]).toEqual([4, 10]);
  const [allies] = AlliesPers.records;
  expect(allies.allie1_deg_let).toBeLessThan(4);
  expect([allies.allie1_sorts_spon, allies.allie2_sorts_spon]).toEqual([noSpontaneousSpells, 'spent']);
  expect(allies.allie2_deg_let).toBe(4);
  recalculate(perso);
  expect(perso.html_pv).toContain('non-lethal 10');
});

it('brings back no weekly spell-like ability', () => {
  const [PLANAR_ALLY, CALL_CELESTIAL_ALLY] = [3095, 6620];
  const perso = character('human paladin 9', {
    owns: [CALL_CELESTIAL_ALLY],
    with: { utilQuotPouMag: `${PLANAR_ALLY}_9_0_1,2909_5_0_1,` },
  });
  restForNight(perso);
  // The entry that stays carries the id of the spell, 3095, and not that of the owned ability,
  // 6620. The other entry is not weekly and goes.
  expect(perso.utilQuotPouMag).toBe(`${PLANAR_ALLY}_9_0_1,`);
});

it('does not heal an eidolon, which has its uses back', () => {
  const perso = character('human summoner 5', {
    allies: { eidolon: 4, eidolon_deg_let: 9, eidolon_utilQuotPou: '2230_1_1/,' },
  });
  restForNight(perso);
  expect(AlliesPers.records[0]).toMatchObject({ eidolon_deg_let: 9, eidolon_utilQuotPou: '' });
});
