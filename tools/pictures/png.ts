/*
 * Writes PNG files from rows of RGBA pixels, in three forms: a palette with opacity, plain RGB and
 * a small opaque palette. Each form makes its scan lines, every one behind a filter byte of 0,
 * then compresses them and frames them with a header and, where needed, palette chunks. The two
 * opaque forms share the walk over the pixels, which can be split into interlacing passes.
 */
import { crc32, deflateSync } from 'node:zlib';
import { nearest, palette, type Rgb, type Rgba } from './palette.js';

const signature = Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]);

function chunk(type: string, data: Uint8Array): Buffer {
  const body = Buffer.concat([Buffer.from(type, 'latin1'), data]);
  // The 8 extra bytes are the length before the body and the checksum after it. The length counts
  // the data alone, but the checksum covers the type as well.
  const framed = Buffer.alloc(body.length + 8);
  framed.writeUInt32BE(data.length, 0);
  body.copy(framed, 4);
  framed.writeUInt32BE(crc32(body), body.length + 4);
  return framed;
}

function header(width: number, height: number, depth: number, colourType: number, interlaced = false): Buffer {
  const data = Buffer.alloc(13);
  data.writeUInt32BE(width, 0);
  data.writeUInt32BE(height, 4);
  data.set([depth, colourType, 0, 0, interlaced ? 1 : 0], 8);
  return chunk('IHDR', data);
}

const file = (...chunks: Buffer[]) => Buffer.concat([signature, ...chunks, chunk('IEND', Buffer.alloc(0))]);
const pixels = (lines: Buffer) => chunk('IDAT', deflateSync(lines, { level: 9 }));

/** A picture with see-through parts in a few inks: 4 bits a pixel for a single ink, else 8. */
export function indexedPng(width: number, height: number, rgba: Uint8Array, inks: Rgb[]): Buffer {
  const colours = palette(inks);
  // The palette has 1 + 15 entries for each ink: one ink gives 16, which fits 4 bits, and two give
  // 31. At 8 bits the limit is 17 inks, or 256 entries.
  const depth = colours.length <= 16 ? 4 : 8;
  const known = new Map<string, number>();
  const lineLength = 1 + Math.ceil((width * depth) / 8);
  // The zero fill matters twice: it sets the filter byte of each line, and pixels are added to
  // their byte with OR.
  const lines = Buffer.alloc(lineLength * height);
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      const at = (y * width + x) * 4;
      const pixel = [...rgba.subarray(at, at + 4)] as Rgba;
      const key = pixel.join();
      // Equal pixels are looked up once, as the search goes through the whole palette. `??` lets a
      // stored index of 0 count as found.
      const index = known.get(key) ?? nearest(colours, pixel);
      known.set(key, index);
      const byte = y * lineLength + 1 + Math.floor((x * depth) / 8);
      // At 4 bits the left pixel of a pair takes the high half: x = 4 and x = 5 share the third
      // byte after the filter byte.
      lines[byte] = (lines[byte] as number) | (depth === 4 && x % 2 === 0 ? index << 4 : index);
    }
  }
  return file(
    header(width, height, depth, 3),
    chunk('PLTE', Buffer.from(colours.flatMap((colour) => colour.slice(0, 3)))),
    chunk('tRNS', Buffer.from(colours.map((colour) => colour[3]))),
    pixels(lines),
  );
}

type Pass = [x: number, y: number, stepX: number, stepY: number];
const whole: Pass[] = [[0, 0, 1, 1]];
/**
 * The seven Adam7 passes, in the order the format fixes. In a tile of 8 by 8 they take 1, 1, 2, 4,
 * 8, 16 and 32 pixels, so each of the 64 comes once.
 */
const coarseToFine: Pass[] = [
  [0, 0, 8, 8],
  [4, 0, 8, 8],
  [0, 4, 4, 8],
  [2, 0, 4, 4],
  [0, 2, 2, 4],
  [1, 0, 2, 2],
  [0, 1, 1, 2],
];

/** The lines of a picture, each behind the sign that it is not filtered. A line is made of the places of its pixels. */
function linesOf(width: number, height: number, interlaced: boolean, lineOf: (places: number[]) => number[]): Buffer {
  const bytes: number[] = [];
  for (const [startX, startY, stepX, stepY] of interlaced ? coarseToFine : whole) {
    for (let y = startY; y < height; y += stepY) {
      const places: number[] = [];
      for (let x = startX; x < width; x += stepX) places.push(y * width + x);
      bytes.push(0, ...lineOf(places));
    }
  }
  return Buffer.from(bytes);
}

/** A picture without see-through parts, three bytes a pixel. */
export function rgbPng(width: number, height: number, rgba: Uint8Array, interlaced: boolean): Buffer {
  const lines = linesOf(width, height, interlaced, (places) =>
    places.flatMap((place) => [...rgba.subarray(place * 4, place * 4 + 3)]),
  );
  return file(header(width, height, 8, 2, interlaced), pixels(lines));
}

/** The same in up to 16 shades, half a byte a pixel. */
export function shadedPng(width: number, height: number, rgba: Uint8Array, shades: Rgb[], interlaced: boolean): Buffer {
  // Pixels must already be exact shades, as `inShades` makes them; another colour would fall back
  // to index 0.
  const indexOf = new Map(shades.map((shade, index) => [shade.join(), index]));
  const lines = linesOf(width, height, interlaced, (places) => {
    const indices = places.map((place) => indexOf.get(rgba.subarray(place * 4, place * 4 + 3).join()) ?? 0);
    // Pairs are formed within a line of the pass, not by x. Indices 3, 7, 2 become the bytes 55
    // and 32, the last one padded with 0.
    return indices.flatMap((index, i) => (i % 2 === 0 ? [(index << 4) | (indices[i + 1] ?? 0)] : []));
  });
  return file(header(width, height, 4, 3, interlaced), chunk('PLTE', Buffer.from(shades.flat())), pixels(lines));
}
