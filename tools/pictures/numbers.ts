/*
 * Draws digits, dice and ringed numbers as path data on the 24 by 24 grid. Each digit is a
 * function of its centre, and `number` sets digits side by side; the dice and `numbered` put such
 * a number inside a thicker outline.
 */
import { type Point, pen } from './strokes.js';

const { line, arc, ring } = pen(1.6);

/** The digits, each drawn around a point. */
const digits: Record<string, (x: number, y: number) => string> = {
  0: (x, y) =>
    arc(x, y - 1.6, 1.9, 180, 360) +
    line([x + 1.9, y - 1.6], [x + 1.9, y + 1.6]) +
    arc(x, y + 1.6, 1.9, 0, 180) +
    line([x - 1.9, y + 1.6], [x - 1.9, y - 1.6]),
  1: (x, y) => line([x - 1.3, y - 2.2], [x + 0.6, y - 3.5], [x + 0.6, y + 3.5]),
  // The arc ends at 395 and not 35, because its sweep is `to - from`: 205 degrees picks the large
  // arc. It ends near x + 1.6, y - 0.5, where the line takes over.
  2: (x, y) => arc(x, y - 1.6, 1.9, 190, 395) + line([x + 1.6, y - 0.5], [x - 1.9, y + 3.5], [x + 2, y + 3.5]),
  3: (x, y) => arc(x - 0.2, y - 1.7, 1.8, 200, 450) + arc(x - 0.2, y + 1.7, 1.8, -90, 160),
  4: (x, y) => line([x + 1, y + 3.5], [x + 1, y - 3.5], [x - 2.2, y + 1.5], [x + 2.4, y + 1.5]),
  5: (x, y) => line([x + 1.8, y - 3.5], [x - 1.5, y - 3.5], [x - 1.7, y - 0.2]) + arc(x - 0.2, y + 1.4, 2.1, -130, 150),
  6: (x, y) => ring(x, y + 1.5, 2) + line([x + 1.2, y - 3.5], [x - 1.8, y + 0.6]),
  7: (x, y) => line([x - 2, y - 3.5], [x + 2, y - 3.5], [x - 0.8, y + 3.5]),
  8: (x, y) => ring(x, y - 1.8, 1.7) + ring(x, y + 1.7, 1.9),
  // The 6 turned by half a circle: every offset has its sign changed.
  9: (x, y) => ring(x, y - 1.5, 2) + line([x - 1.2, y + 3.5], [x + 1.8, y - 0.6]),
};

/** A number of one or two digits, centred on a point. */
export function number(value: number, x = 12, y = 12): string {
  const text = String(value);
  // Digits stand 5.6 apart around the centre: for 20 at x = 12 they fall at 9.2 and 14.8. A
  // character without a drawing, such as a minus sign, adds nothing but still takes its place.
  return [...text].map((digit, i) => digits[digit]?.(x + (i - (text.length - 1) / 2) * 5.6, y)).join('');
}

const bold = pen(1.8);
/**
 * The height of the number is set for each shape, as in the triangle of the d4, where the room is
 * low down.
 */
const die = (faces: number, y: number, ...corners: Point[]) => bold.outline(...corners) + number(faces, 12, y);

export const dice = {
  d4: die(4, 14.8, [12, 2.5], [22.5, 20.5], [1.5, 20.5]),
  d6: bold.box(3, 3, 18, 18) + number(6),
  d8: die(8, 12, [12, 1.5], [22, 12], [12, 22.5], [2, 12]),
  d10: die(10, 11.7, [12, 1.5], [22.5, 10], [22.5, 14], [12, 22.5], [1.5, 14], [1.5, 10]),
  d12: die(12, 12.8, [12, 1.5], [22.5, 9.5], [18.5, 22], [5.5, 22], [1.5, 9.5]),
  d20: die(20, 12, [12, 1.5], [21.5, 6.7], [21.5, 17.3], [12, 22.5], [2.5, 17.3], [2.5, 6.7]),
  d100: bold.ring(7, 7, 3) + bold.ring(17, 17, 3) + bold.line([18.5, 4.5], [5.5, 19.5]),
};

export const numbered = (value: number): string => bold.ring(12, 12, 9.5) + number(value);
