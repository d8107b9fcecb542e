/**
 * Damage dice of weapons that are larger or smaller. `chgtTaiArme2` works out those on the sheet: it moves along a
 * progression, two places at a time from Medium size up. `chgtTaiArme`, which only tests call, looks each step up in a
 * table. Some weapons have dice of their own at some steps: `variant` is their number, 0 for the others.
 */

import { sizes } from '../../model/ids/sizes';

type Steps = number | string;

const smaller: Readonly<Record<string, string>> = {
  '0': '0',
  '1': '0',
  '1d2': '1',
  '1d3': '1d2',
  '1d4': '1d3',
  '1d6': '1d4',
  '1d8': '1d6',
  '1d10': '1d8',
  '1d12': '1d10',
  '2d12': '2d10',
  '2d4': '1d6',
  '2d6': '1d10',
  '2d8': '2d6',
  '2d10': '2d8',
  '3d4': '1d8',
  '4d4': '2d6',
  '3d6': '2d6',
  '3d8': '2d8',
  '4d8': '3d8',
  '4d6': '2d8',
  '6d8': '4d8',
  '6d6': '4d6',
  '8d8': '6d8',
  '8d6': '4d6',
  '12d8': '8d8',
  '12d6': '8d6',
};

const larger: Readonly<Record<string, string>> = {
  '0': '1',
  '1': '1d2',
  '1d2': '1d3',
  '1d3': '1d4',
  '1d4': '1d6',
  '1d6': '1d8',
  '1d8': '2d6',
  '1d10': '2d8',
  '1d12': '3d6',
  '2d12': '6d6',
  '2d3': '2d4',
  '2d4': '2d6',
  '2d6': '2d8',
  '2d8': '4d6',
  '2d10': '4d8',
  '3d4': '3d6',
  '3d6': '4d6',
  '3d8': '4d8',
  '4d4': '4d6',
  '4d8': '6d8',
  '4d10': '8d6',
  '4d6': '6d6',
  '6d8': '8d8',
  '6d6': '8d6',
  '8d8': '12d8',
  '8d6': '12d6',
};

/** Steps of single variants, before those of all weapons. */
const smallerVariants: Readonly<Record<number, Readonly<Record<string, string>>>> = { 11: { '2d4': '2d3' } };
const largerVariants: Readonly<Record<number, Readonly<Record<string, string>>>> = {
  1: { '2d8': '2d10' },
  2: { '1d10': '1d12' },
  3: { '1d8': '1d12' },
  4: { '1d6': '2d4' },
  5: { '2d6': '3d6' },
  6: { '2d8': '3d8' },
  7: { '4d6': '4d10' },
  8: { '1d8': '3d4' },
  9: { '2d6': '4d4' },
  10: { '1d8': '1d10' },
};

export function chgtTaiArme(dice: string, steps: Steps, variant = 0): string {
  const count = wholeSteps(steps);
  const [table, variants] = count > 0 ? [larger, largerVariants] : [smaller, smallerVariants];
  let result = dice;
  for (let left = Math.abs(count); left > 0; left--) result = variants[variant]?.[result] ?? table[result] ?? result;
  return result;
}

const progression = [
  ...['1', '1d2', '1d3', '1d4', '1d6', '1d8', '1d10', '2d6', '2d8', '3d6'],
  ...['3d8', '4d6', '4d8', '6d6', '6d8', '8d6', '8d8', '12d6', '12d8', '16d6'],
];

const smallest = progression[0];
const largest = progression[progression.length - 1];

const largerInProgression: Readonly<Record<number, Readonly<Record<string, string>>>> = {
  1: { '2d8': '2d10' },
  2: { '1d8': '1d12' },
  3: { '2d8': '2d10', '1d6': '1d10' },
  4: { '1d4': '2d4' },
  7: { '4d8': '4d10' },
  8: { '1d8': '3d4' },
  9: { '1d10': '4d4' },
  10: { '1d6': '1d10' },
};

/** The dice after size steps, `size` being the size before the first one. */
export function chgtTaiArme2(dice: string, steps: Steps, size: number, variant = 0): string {
  const count = wholeSteps(steps);
  let result = dice;
  for (let taken = 0; taken < count; taken++) result = stepUp(result, size + taken, variant);
  for (let taken = 0; taken < -count; taken++) result = stepDown(result, size - taken, variant);
  return result;
}

function stepUp(dice: string, size: number, variant: number): string {
  const own = largerInProgression[variant];
  if (own?.[dice]) return own[dice];
  const { count, sides } = parts(dice);
  if (sides === 10 && count > 1) return `${2 * count}d8`;
  const equal = inProgression(dice);
  const place = progression.indexOf(equal);
  if (place < 0) return dice;
  return own?.[equal] ?? progression[place + (size > sizes.small && place > 4 ? 2 : 1)] ?? largest;
}

function stepDown(dice: string, size: number, variant: number): string {
  const own = smallerVariants[variant];
  if (own?.[dice]) return own[dice];
  const { count, sides } = parts(dice);
  if (sides === 10 && count > 1) return `${count}d8`;
  const place = progression.indexOf(inProgression(dice));
  return place < 0 ? dice : (progression[place - (size > sizes.medium && place > 5 ? 2 : 1)] ?? smallest);
}

/** Dice that the progression lacks, as the ones in it that they are worth. */
function inProgression(dice: string): string {
  if (progression.includes(dice)) return dice;
  const { count, sides } = parts(dice);
  if (sides === 12) return inProgression(`${2 * count}d6`);
  if (sides === 4) {
    return inProgression(count % 2 === 0 ? `${count / 2}d8` : `${Math.round((2 * count) / 3)}d6`);
  }
  if (sides === 6) {
    const fewer = [12, 8, 6, 4].find((listed) => listed < count);
    if (fewer) return progression[progression.indexOf(`${fewer}d6`) + 1];
  }
  if (sides === 8) {
    const more = [6, 8, 12].find((listed) => listed > count);
    if (more) return progression[progression.indexOf(`${more}d8`) - 1];
  }
  return dice === '2d3' ? '1d6' : dice;
}

function parts(dice: string): { count: number; sides: number } {
  const [count, sides] = dice.split('d').map(Number);
  return { count, sides };
}

function wholeSteps(steps: Steps): number {
  const count = Number(steps);
  return Number.isInteger(count) ? count : 0;
}
