import { Resvg } from '@resvg/resvg-js';
import { nearest, type Rgb, type Rgba } from './palette.js';
import { indexedPng, rgbPng, shadedPng } from './png.js';

const render = (svg: string, width: number) => new Resvg(svg, { fitTo: { mode: 'width', value: width } }).render();

/** A drawing of few colours as a small picture with see-through parts. */
export function inInks(svg: string, width: number, inks: Rgb[]): Buffer {
  const image = render(svg, width);
  return indexedPng(image.width, image.height, image.pixels, inks);
}

/** A drawing that fills its whole square, as plain colours. Keeping to a few shades makes it much smaller. */
export function opaque(svg: string, width: number, shades: Rgb[]): Buffer {
  const { height, pixels } = inShades(svg, width, shades);
  return rgbPng(width, height, pixels, false);
}

/** The same with its shades in a palette, which takes half the room. */
export function shaded(svg: string, width: number, shades: Rgb[], interlaced: boolean): Buffer {
  const { height, pixels } = inShades(svg, width, shades);
  return shadedPng(width, height, pixels, shades, interlaced);
}

function inShades(svg: string, width: number, shades: Rgb[]) {
  const { height, pixels } = render(svg, width);
  const colours = shades.map((shade): Rgba => [...shade, 255]);
  for (let at = 0; at < pixels.length; at += 4) {
    pixels.set(colours[nearest(colours, [...pixels.subarray(at, at + 4)] as Rgba)], at);
  }
  return { height, pixels };
}
