import { Resvg } from '@resvg/resvg-js';
import { nearest, type Rgb, type Rgba } from './palette.js';
import { indexedPng, rgbPng } from './png.js';

const render = (svg: string, width: number) => new Resvg(svg, { fitTo: { mode: 'width', value: width } }).render();

/** A drawing of few colours as a small picture with see-through parts. */
export function inInks(svg: string, width: number, inks: Rgb[]): Buffer {
  const image = render(svg, width);
  return indexedPng(image.width, image.height, image.pixels, inks);
}

/** A drawing that fills its whole square, as plain colours. Keeping to a few shades makes it much smaller. */
export function opaque(svg: string, width: number, shades: Rgb[], interlaced = false): Buffer {
  const image = render(svg, width);
  const { pixels } = image;
  const colours = shades.map((shade): Rgba => [...shade, 255]);
  for (let at = 0; at < pixels.length; at += 4) {
    pixels.set(colours[nearest(colours, [...pixels.subarray(at, at + 4)] as Rgba)], at);
  }
  return rgbPng(image.width, image.height, pixels, interlaced);
}
