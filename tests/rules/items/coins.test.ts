/*
 * Checks money in a character's bags and the daily uses kept in item lists. Both live in strings
 * of entries that end in commas, so the helpers write such strings and read them back through
 * `calcCoinEnt`. `addOr` and `depenserOr` change the `Perso` they are given, which is why the
 * tests build a new one for each case. Amounts are in gold pieces with two decimals.
 */
import { describe, expect, it } from 'vitest';
import { Perso } from '../../../src/model/perso';
import { addOr, calcCoinEnt, depenserOr, wealthOf } from '../../../src/rules/items/coins';
import { changeUtQuotVal } from '../../../src/text/daily-uses';

/** Coins in the order platinum, gold, silver, copper. */
const coins = ['pp', 'po', 'pa', 'pc'] as const;
/**
 * A count of 0 yields no entry at all, as an empty purse has none.
 */
const entry = (item: number, count: number) => (count > 0 ? `${item}_${count}_-1/_-1/,` : '');
/**
 * The item ids do not follow the value of the coins: platinum is 4, gold 1, silver 3 and copper 2.
 */
const purse = (pp: number, po: number, pa: number, pc: number) =>
  entry(4, pp) + entry(1, po) + entry(3, pa) + entry(2, pc);
/**
 * Place 0 is the backpack; further down, 1 stands for `dos` and 5 for `entrepot1`.
 */
const held = (perso: Perso, place = 0) => coins.map((coin) => calcCoinEnt(perso, place, coin));

describe('receiving money', () => {
  // 0.57 is there for its rounding: 0.57 * 100 is slightly less than 57 in floating point, and
  // cutting it off would lose a copper piece.
  it.each([
    [12.34, false, [0, 12, 3, 4]],
    [0.57, false, [0, 0, 5, 7]],
    [1234.56, true, [123, 4, 5, 6]],
    [0, true, [0, 0, 0, 0]],
  ])('%d gold pieces, platinum %s', (gold, withPlatinum, expected) => {
    const perso = new Perso();
    addOr(perso, gold, withPlatinum);
    expect(held(perso)).toEqual(expected);
  });
});

describe('paying', () => {
  // For 0.25 the 3 copper go first, which leaves 22 to pay; three silver cover 30 and 8 copper
  // come back, so 7 silver and 8 copper remain.
  it.each([
    ['change for gold', 1.5, purse(0, 5, 0, 0), [0, 3, 5, 0]],
    ['small coins first', 0.25, purse(0, 0, 10, 3), [0, 0, 7, 8]],
    ['change for platinum', 0.01, purse(1, 0, 0, 0), [0, 9, 9, 9]],
    ['nothing', 0, purse(0, 1, 0, 0), [0, 1, 0, 0]],
  ])('%s', (_, price, list, left) => {
    const perso = new Perso({ sac_a_dos: list });
    expect(depenserOr(perso, price)).toBe(true);
    expect(held(perso)).toEqual(left);
  });

  it('takes coins from the backpack first', () => {
    const perso = new Perso({ sac_a_dos: purse(0, 1, 0, 0), dos: purse(0, 5, 0, 0), entrepot1: purse(0, 5, 0, 0) });
    depenserOr(perso, 3);
    // The backpack gives its single gold piece, `dos` the other two, and the store is not touched.
    expect([held(perso)[1], held(perso, 1)[1], held(perso, 5)[1]]).toEqual([0, 3, 5]);
  });

  it('leaves the purse alone when it holds too little', () => {
    const perso = new Perso({ sac_a_dos: purse(0, 2, 0, 0) });
    expect(depenserOr(perso, 2.01)).toBe(false);
    // A refused payment must not take part of the money: the wealth is still 2 afterwards.
    expect(wealthOf(perso)).toBe(2);
  });
});

describe('daily uses spent', () => {
  // An entry reads id, number of units, then the uses spent by each: '5_2_2/1/' is two units of
  // item 5 with 2 and 1 uses. The change goes to a unit that has spent exactly `before`; with none
  // at 0, a new unit is added, and one that returns to 0 disappears. Item 15 stands in the lists
  // so that a search for 5 cannot match inside it.
  it.each([
    ['the first use', '', 0, 1, '5_1_1/,'],
    ['a second use', '5_1_1/,', 1, 2, '5_1_2/,'],
    ['the last one given back', '15_1_1/,5_1_1/,', 1, 0, '15_1_1/,'],
    ['of the unit that spent as many', '15_1_1/,5_2_2/1/,6_1_1/,', 1, 2, '15_1_1/,5_2_2/2/,6_1_1/,'],
    ['of another unit', '5_1_2/,', 0, 1, '5_2_2/1/,'],
    ['all uses of one unit at once', '5_2_1/3/,', 3, 0, '5_1_1/,'],
    ['no change', '', 1, 1, ''],
  ])('%s', (_, list, before, after, expected) => expect(changeUtQuotVal(list, 5, before, after)).toBe(expected));
});
