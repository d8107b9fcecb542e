export type Rgb = [red: number, green: number, blue: number];
export type Rgba = [...Rgb, alpha: number];

export const rgb = (hex: string): Rgb =>
  [1, 3, 5].map((start) => Number.parseInt(hex.slice(start, start + 2), 16)) as Rgb;

const mix = (from: Rgb, to: Rgb, share: number): Rgb =>
  from.map((value, i) => Math.round(value + ((to[i] as number) - value) * share)) as Rgb;

/** Two colours and the steps between them, for the edge of one on the other. */
export const blends = (from: Rgb, to: Rgb, steps = 4): Rgb[] =>
  Array.from({ length: steps + 1 }, (_, step) => mix(from, to, step / steps));

const opacities = 15;

/** Each ink at even steps of opacity, after the empty colour. */
export const palette = (inks: Rgb[]): Rgba[] => [
  [0, 0, 0, 0],
  ...inks.flatMap((ink) =>
    Array.from({ length: opacities }, (_, i): Rgba => [...ink, Math.round((255 * (i + 1)) / opacities)]),
  ),
];

/** The place in the palette that looks most like a pixel whose colour is multiplied by its opacity. */
export function nearest(colours: Rgba[], pixel: Rgba): number {
  let best = 0;
  let least = Number.POSITIVE_INFINITY;
  colours.forEach(([r, g, b, a], i) => {
    const share = a / 255;
    const distance =
      (r * share - pixel[0]) ** 2 + (g * share - pixel[1]) ** 2 + (b * share - pixel[2]) ** 2 + (a - pixel[3]) ** 2;
    if (distance < least) [best, least] = [i, distance];
  });
  return best;
}
