import { Resvg } from '@resvg/resvg-js';

export interface ContourPoint {
  x: number;
  y: number;
  onCurve: boolean;
}

type Pair = [x: number, y: number];
const between = ([ax, ay]: Pair, [bx, by]: Pair, t: number): Pair => [ax + (bx - ax) * t, ay + (by - ay) * t];

/** The control point and end of the quadratic curves that follow a cubic one, halved twice. */
function quadratics(a: Pair, b: Pair, c: Pair, d: Pair, halvings = 2): [Pair, Pair][] {
  if (halvings === 0) {
    const control = (i: 0 | 1) => (3 * (b[i] + c[i]) - a[i] - d[i]) / 4;
    return [[[control(0), control(1)], d]];
  }
  const [ab, bc, cd] = [between(a, b, 0.5), between(b, c, 0.5), between(c, d, 0.5)];
  const [abc, bcd] = [between(ab, bc, 0.5), between(bc, cd, 0.5)];
  const middle = between(abc, bcd, 0.5);
  return [...quadratics(a, ab, abc, middle, halvings - 1), ...quadratics(middle, bcd, cd, d, halvings - 1)];
}

/** The closed outlines of path data as lines and quadratic curves, the way fonts keep them. */
export function contours(path: string): ContourPoint[][] {
  // the renderer turns every kind of path step into absolute M, L, Q, C and Z
  const plain = new Resvg(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 512 512"><path d="${path}"/></svg>`);
  const steps = / d="([^"]+)"/.exec(plain.toString())?.[1] ?? '';
  const all: ContourPoint[][] = [];
  let at: Pair = [0, 0];
  const add = ([x, y]: Pair, onCurve: boolean) => all.at(-1)?.push({ x, y, onCurve });
  for (const [, step, text = ''] of steps.matchAll(/([MLQCZ])([^MLQCZ]*)/g)) {
    const numbers = text
      .trim()
      .split(/[\s,]+/)
      .map(Number);
    const pairs = Array.from({ length: numbers.length >> 1 }, (_, i) => numbers.slice(2 * i, 2 * i + 2) as Pair);
    if (step === 'Z') continue;
    if (step === 'M') all.push([]);
    if (step === 'C') {
      for (const [control, end] of quadratics(at, ...(pairs as [Pair, Pair, Pair]))) {
        add(control, false);
        add(end, true);
      }
    } else {
      pairs.forEach((pair, i) => {
        add(pair, i === pairs.length - 1);
      });
    }
    at = pairs.at(-1) as Pair;
  }
  return all;
}
