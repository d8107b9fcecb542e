/**
 * Dice expressions: dice and whole numbers joined by "+" or "-", as in "2d6+1d4-1". Dice may carry a tag: in
 * "3d8(MO_1)" every 1 is rolled again, in "4d6(DIS_1)" the lowest die is left out, and "1d6(2)" is fire damage.
 * An expression that cannot be read has no number as its value.
 */

interface Term {
  sign: 1 | -1;
  /** How many dice, or the number itself. */
  count: number;
  sides?: number;
  text: string;
}

type Dice = string | number;

const BEFORE_SIGN = /(?=[+-])/;
const ROLL_TAG = /\((MO|DIS)_(\d+)\)/;
const DAMAGE_TAG = /\((\d+)\)/;
const DAMAGE_TYPES = 6;
/** More dice in one term are taken for a typing error: rolling them would stop the app. */
const MOST_DICE = 10_000;

const TERM = String.raw`\d+(d\d+(\((MO|DIS)_\d+\))?)?`;
const FORMULA = new RegExp(`^ *[+-]?${TERM}( *(\\+-|[+-]) *${TERM})* *$`);

/** Whether all of a typed text is an expression to roll. Those who read one look only at how each term starts. */
export const isFormula = (typed: string): boolean => FORMULA.test(typed);

/** The largest total. */
export function deMax(dice: string): number {
  return sum(termsOf(dice), ({ count, sides = 1 }) => count * sides);
}

/** The average, rounded down; keepFraction keeps the half of a lone term. */
export function deM(dice: string, keepFraction = false): number {
  return average(termsOf(dice), keepFraction, mean);
}

/** The average with the first die at its maximum. */
export function deM2(dice: string, keepFraction = false): number {
  const terms = termsOf(dice);
  return average(terms, keepFraction, (term) => {
    const { count, sides } = term;
    if (term !== terms[0] || sides === undefined) return mean(term);
    return count < 1 ? 0 : sides + mean({ ...term, count: count - 1 });
  });
}

/** How many dice are rolled, whether they are added or subtracted. */
export function deNb(dice: string): number {
  return termsOf(dice).reduce((total, { count, sides }) => (sides === undefined ? total : total + count), 0);
}

export function maxDes(a: string, b: string): string {
  return deM(b) > deM(a) ? b : a;
}

export function minDes(a: string, b: string): string {
  return deM(b) < deM(a) ? b : a;
}

/** The sum of two expressions: dice of one size are counted together, numbers are added and stand last. */
export function addDes(a: Dice, b: Dice): string {
  const [left, right] = [String(a), String(b)];
  if (left === '' || left === '0') return right;
  if (right === '' || right === '0') return left;
  const countOfSides = new Map<number, number>();
  let number = 0;
  for (const { sign, count, sides } of [...termsOf(left), ...termsOf(right)]) {
    if (sides === undefined) number += sign * count;
    else countOfSides.set(sides, (countOfSides.get(sides) ?? 0) + sign * count);
  }
  const terms = [...countOfSides].filter(([, count]) => count !== 0).map(([sides, count]) => `${count}d${sides}`);
  if (number !== 0 || terms.length === 0) terms.push(String(number));
  return terms.join('+');
}

export function multDes(dice: string, times: number): string {
  if (times === 0) return '1';
  let product = '';
  for (let i = 0; i < times; i++) product = addDes(product, dice);
  return product;
}

/** Rolls an expression. */
export function de(dice: string): number {
  return sum(termsOf(dice), (term) => {
    const { count, sides, text } = term;
    if (sides === undefined) return count;
    const [, tag, value] = ROLL_TAG.exec(text) ?? [];
    const n = Number(value);
    if (tag === 'DIS') return count <= MOST_DICE ? desBestKeep(count, sides, count - n) : Number.NaN;
    return rollDice(count, sides, tag === 'MO' ? n + 1 : 1);
  });
}

/**
 * Rolls damage: the rolls as text and a total for each damage type, in the order untyped, fire, acid, cold,
 * electricity, sonic.
 */
export function rollDamage(dice: string): { text: string; totals: number[] } {
  const totals = Array<number>(DAMAGE_TYPES).fill(0);
  let text = '';
  for (const { sign, count, sides, text: term } of termsOf(dice)) {
    const value = sides === undefined ? count : rollDice(count, sides);
    const type = Number(DAMAGE_TAG.exec(term)?.[1] ?? 1);
    if (type >= 1 && type <= DAMAGE_TYPES) totals[type - 1] += sign * value;
    text += `${sign < 0 ? '-' : ''}+${sides === undefined ? value : `[${value}]`}`;
  }
  return { text, totals };
}

/** Rolls dice and adds the highest of them. */
export function desBestKeep(count: number, sides: number, kept: number): number {
  const rolls = Array.from({ length: count }, () => getRandomInt(1, sides));
  return rolls
    .sort((a, b) => b - a)
    .slice(0, Math.max(kept, 0))
    .reduce((total, roll) => total + roll, 0);
}

/** An ability score: four six-sided dice without the lowest. */
export function deCarStand(): number {
  return desBestKeep(4, 6, 3);
}

/** A whole number from min to max, both included. Every chance in the rules comes from here. */
export function getRandomInt(min: Dice, max: Dice): number {
  const lowest = Number(min);
  return Math.floor(Math.random() * (Number(max) - lowest + 1)) + lowest;
}

/** Dice that would be rolled again below a lowest result fall evenly on the results from there on. */
function rollDice(count: number, sides: number, lowest = 1): number {
  if (!(count <= MOST_DICE && lowest <= sides)) return Number.NaN;
  let total = 0;
  for (let i = 0; i < count; i++) total += getRandomInt(lowest, sides);
  return total;
}

function termsOf(dice: string): Term[] {
  return dice
    .replaceAll('+-', '-')
    .split(BEFORE_SIGN)
    .map((signed) => {
      const text = signed[0] === '+' || signed[0] === '-' ? signed.slice(1) : signed;
      const d = text.indexOf('d');
      return {
        sign: signed[0] === '-' ? -1 : 1,
        count: Number.parseInt(text, 10),
        sides: d > 0 ? Number.parseInt(text.slice(d + 1), 10) : undefined,
        text,
      };
    });
}

function sum(terms: Term[], worthOf: (term: Term) => number): number {
  return terms.reduce((total, term) => total + term.sign * worthOf(term), 0);
}

function mean({ count, sides }: Term): number {
  return sides === undefined ? count : (count * (sides + 1)) / 2;
}

function average(terms: Term[], keepFraction: boolean, worthOf: (term: Term) => number): number {
  if (terms.length === 1 && keepFraction) return sum(terms, worthOf);
  return sum(terms, (term) => Math.floor(worthOf(term)));
}
