/*
 * Checks arithmetic on dice expressions first (highest, mean, sum, product and comparison), then
 * which texts count as formulas, then real rolls. Rolls draw on `Math.random`, so `showing` queues
 * the numbers that lead to chosen results, and the spies are taken away after each test. Where no
 * result is queued, the tests look at many rolls together.
 */
import { afterEach, describe, expect, it, vi } from 'vitest';
import * as dice from '../../src/text/dice';
import { enlevePlM } from '../../src/text/signs';

/** Lets the next dice show these results. */
function showing(sides: number, ...results: number[]): void {
  // Aims at the middle of a side's share, clear of rounding at its edges: 5 on a d8 gives 4.5 / 8
  // = 0.5625, and 0.5625 * 8 rounded down plus 1 is 5 again. Once the queue is empty, the spy
  // calls the real function.
  const random = vi.spyOn(Math, 'random');
  for (const result of results) random.mockReturnValueOnce((result - 0.5) / sides);
}

// Without this, results queued but not used would show up in the next test.
afterEach(() => vi.restoreAllMocks());

describe('dice expressions', () => {
  // Rounding goes term by term: 1d8 is worth 4.5, so 1d8+1d8 gives 4 + 4 = 8 while 2d8 gives 9. In
  // `deM2` the 23 is 8 for a first die at its highest, 9 for the other two and 6.
  it.each<[string, number, number]>([
    ['deMax', dice.deMax('2d6+1d4-1'), 15],
    ['deMax, left to right', dice.deMax('1d8-1+1d6'), 13],
    ['deMax, twice less', dice.deMax('1d20-2-1'), 17],
    ['deM, each term rounded down', dice.deM('1d8+1d8'), 8],
    ['deM', dice.deM('2d8'), 9],
    ['deM, exact', dice.deM('5d6', true), 17.5],
    ['deM, exact sum', dice.deM('1d6+1d6', true), 6],
    ['deM, negative bonus', dice.deM('2d6+-2'), 5],
    ['deM, negative number', dice.deM('-2'), -2],
    ['deM2', dice.deM2('3d8+6'), 23],
    ['deM2 of no dice', dice.deM2('0d8+6'), 6],
    ['deNb', dice.deNb('2d6+1d4+3'), 3],
    ['deNb, subtracted dice', dice.deNb('1d8-1d4'), 2],
    ['deNb of a number', dice.deNb('10'), 0],
    ['deNb without a count', dice.deNb('d6'), 0],
  ])('%s', (_, result, expected) => expect(result).toBe(expected));

  // 3d8(MO_8) would roll every side again and never end, and a huge number of dice is refused too.
  it.each(['', 'abc', 'd6', '1d6+', '1d6--2', '3d8(MO_8)', '999999999d6', '999999999d6(DIS_1)'])(
    '%j has no value when rolled',
    (text) => expect(dice.de(text)).toBeNaN(),
  );

  // Equal dice are merged, others appended. A bonus below zero is written `+-2`, and one that
  // comes to 0 is left out.
  it.each([
    ['1d6+2', '1d6', '2d6+2'],
    ['1d6+2', 3, '1d6+5'],
    ['1d6', '1d8', '1d6+1d8'],
    ['1d8', '10d6', '1d8+10d6'],
    [2, '1d6', '1d6+2'],
    ['1d6', -2, '1d6+-2'],
    ['2d6+0', '1d6', '3d6'],
    ['1d6+2', -2, '1d6'],
    ['1d6-2', '1d6-2', '2d6+-4'],
    ['', '1d6', '1d6'],
    ['1d6', '0', '1d6'],
  ])('%s plus %s is %s', (a, b, sum) => expect(dice.addDes(a, b)).toBe(sum));

  // Zero times gives '1', not '0', and a negative factor gives no text at all.
  it.each([
    ['1d8+3', 3, '3d8+9'],
    ['1d6', 0, '1'],
    ['2d6+4', 1, '2d6+4'],
    ['1d6', -1, ''],
  ])('%s times %i is %s', (text, times, product) => expect(dice.multDes(text, times)).toBe(product));

  it('keeps the first expression when both are worth the same', () => {
    // Compared by rounded mean: 1d6 counts 3, the same as the plain 3, so the first stays; 2d4
    // with 5 beats 1d8 with 4.
    expect([dice.maxDes('1d6', '1d6+1'), dice.maxDes('1d6', '3'), dice.maxDes('1d8', '2d4')]).toEqual([
      '1d6+1',
      '1d6',
      '2d4',
    ]);
    expect([dice.minDes('2d6', '1d12'), dice.minDes('1d6', '3')]).toEqual(['1d12', '1d6']);
  });
});

it.each([
  [true, ['3', '1d12+2d6+9', '1d6 - 1', '1d6+-1', '3d8(MO_1)+5', '4d6(DIS_1)']],
  [false, ['', 'd6', '2D6+3', '1d6*2', '2d6x10', '4d6(dis_1)', '1d6+', '1.5']],
])('takes for a formula: %s', (isOne, typed) => {
  // Lists the texts judged wrongly, so a failure names them.
  expect(typed.filter((text) => dice.isFormula(text) !== isOne)).toEqual([]);
});

describe('rolls', () => {
  it('adds and subtracts from left to right', () => {
    showing(20, 20);
    // Taking 2 - 1 first would give 19.
    expect(dice.de('1d20-2-1')).toBe(17);
  });

  it('leaves out the lowest dice', () => {
    // Of 3, 1, 6 and 2 the 1 is dropped, which leaves 11. With all four dropped the sum is 0
    // whatever they show.
    showing(6, 3, 1, 6, 2);
    expect(dice.de('4d6(DIS_1)')).toBe(11);
    expect(dice.de('4d6(DIS_4)')).toBe(0);
    showing(6, 1, 4, 5, 6);
    expect(dice.deCarStand()).toBe(15);
  });

  it('shows no result that is rolled again', () => {
    // 1 and 2 are rolled again, so only 3 and 4 remain.
    const rolls = Array.from({ length: 500 }, () => dice.de('1d4(MO_2)'));
    expect(new Set(rolls)).toEqual(new Set([3, 4]));
  });

  it('covers the whole range evenly, limits as text too', () => {
    const rolls = Array.from({ length: 6000 }, () => dice.getRandomInt(1, '6'));
    // About 1000 are expected for each side; 800 leaves room for chance.
    for (let side = 1; side <= 6; side++) expect(rolls.filter((roll) => roll === side).length).toBeGreaterThan(800);
    expect(new Set(rolls).size).toBe(6);
  });

  it('splits damage by type', () => {
    showing(8, 5);
    // 0.55 shows a 4 on a d6. The `(2)` puts it into the second total, while 5 + 3 = 8 stay in the
    // first.
    const random = vi.spyOn(Math, 'random').mockReturnValueOnce(0.55).mockReturnValueOnce(0.55);
    expect(dice.rollDamage('1d8+3+1d6(2)')).toEqual({ text: '+[5]+3+[4]', totals: [8, 4, 0, 0, 0, 0] });
    random.mockReturnValueOnce(0.55);
    expect(dice.rollDamage('1d6-2')).toEqual({ text: '+[4]-+2', totals: [2, 0, 0, 0, 0, 0] });
  });
});

// A `+0` goes only where it follows a term: at the start, after a space, a bracket or a slash it
// is a value of its own and stays.
it.each([
  ['+0 Str +0, Dex +-1', '+0 Str +0, Dex -1'],
  ['1d8+0', '1d8'],
  ['1d8+0+0+-2', '1d8-2'],
  ['(+0) [+0] 3/+0', '(+0) [+0] 3/+0'],
  ['++-+2', '-2'],
  ['5--2', '5--2'],
  [0, '0'],
])('tidies %j into %j', (text, tidy) => expect(enlevePlM(text)).toBe(tidy));
