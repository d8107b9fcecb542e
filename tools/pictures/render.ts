import { Resvg } from '@resvg/resvg-js';
import type { Rgb } from './palette.js';
import { indexedPng, rgbPng } from './png.js';

const render = (svg: string, width: number) => new Resvg(svg, { fitTo: { mode: 'width', value: width } }).render();

/** A drawing of few colours as a small picture with see-through parts. */
export function inInks(svg: string, width: number, inks: Rgb[]): Buffer {
  const image = render(svg, width);
  return indexedPng(image.width, image.height, image.pixels, inks);
}

/** A drawing that fills its whole square, as plain colours. */
export function opaque(svg: string, width: number, interlaced = false): Buffer {
  const image = render(svg, width);
  return rgbPng(image.width, image.height, image.pixels, interlaced);
}
