import { type Colour, colours, paper } from './colours.js';
import { blends, rgb } from './palette.js';
import { inInks } from './render.js';

/** A picture of one, two or three drawings in one colour, with a mark in the corner if it has one. */
export interface Picture {
  drawings: string[];
  colour: Colour;
  /** Path data, centred in the view box, shown on a disc. */
  mark?: string;
}

const size = 128;

/** Scale and place of the drawings, by their number. */
const places: Record<number, [scale: number, x: number, y: number][]> = {
  1: [[1, 0, 0]],
  2: [
    [0.56, 0, 0],
    [0.56, 225, 225],
  ],
  3: [
    [0.5, 128, 0],
    [0.5, 0, 256],
    [0.5, 256, 256],
  ],
};

const disc = { x: 396, y: 396, radius: 112, gap: 24 };

function svgOf({ drawings, colour, mark }: Picture): string {
  const paths = drawings.map((path, i) => {
    const [scale, x, y] = places[drawings.length]?.[i] ?? [1, 0, 0];
    return `<path transform="translate(${x} ${y}) scale(${scale})" d="${path}"/>`;
  });
  const { x, y, radius, gap } = disc;
  const marked = mark
    ? `<mask id="free"><rect width="512" height="512" fill="#fff"/><circle cx="${x}" cy="${y}" r="${radius + gap}"/></mask>
      <g mask="url(#free)">${paths.join('')}</g>
      <circle cx="${x}" cy="${y}" r="${radius}" fill="${colours.red}"/>
      <path transform="translate(${x - 256} ${y - 256})" fill="${paper}" d="${mark}"/>`
    : paths.join('');
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 512 512" fill="${colours[colour]}">${marked}</svg>`;
}

export function pngOf(picture: Picture): Buffer {
  const inks = [rgb(colours[picture.colour])];
  if (picture.mark) inks.push(...blends(rgb(colours.red), rgb(paper)));
  return inInks(svgOf(picture), size, inks);
}
