import { type ContourPoint, contours } from './contours.js';

const unitsPerEm = 1024;
const ascent = 896;
const descent = -128;

const int16 = (...values: number[]) => {
  const data = Buffer.alloc(values.length * 2);
  values.forEach((value, i) => {
    data.writeUInt16BE(value & 0xffff, i * 2);
  });
  return data;
};
const int32 = (...values: number[]) => int16(...values.flatMap((value) => [value >>> 16, value]));
const padded = (data: Buffer) => Buffer.concat([data, Buffer.alloc((4 - (data.length % 4)) % 4)]);

interface Glyph {
  data: Buffer;
  points: number;
  contours: number;
  box: [left: number, bottom: number, right: number, top: number];
}
const blank: Glyph = { data: Buffer.alloc(0), points: 0, contours: 0, box: [0, 0, 0, 0] };

/** A drawing of 512 by 512 as the outlines of a letter. */
function glyphOf(path: string): Glyph {
  const place = ({ x, y, onCurve }: ContourPoint) => ({
    x: Math.round(x * 2),
    y: Math.round(ascent - y * 2),
    onCurve,
  });
  const outlines = contours(path).map((outline) => outline.map(place));
  const points = outlines.flat();
  const xs = points.map((point) => point.x);
  const ys = points.map((point) => point.y);
  const steps = (values: number[]) => int16(...values.map((value, i) => value - (values[i - 1] ?? 0)));
  let last = -1;
  const ends = outlines.map((outline) => {
    last += outline.length;
    return last;
  });
  const box: Glyph['box'] = [Math.min(...xs), Math.min(...ys), Math.max(...xs), Math.max(...ys)];
  const flags = Buffer.from(points.map((point) => (point.onCurve ? 1 : 0)));
  const data = padded(Buffer.concat([int16(outlines.length, ...box, ...ends, 0), flags, steps(xs), steps(ys)]));
  return { data, points: points.length, contours: outlines.length, box };
}

/** The table that leads from letters, in rising order, to the glyphs after the blank one. */
function characterMap(codes: number[]): Buffer {
  const ends = [...codes, 0xffff];
  const power = 2 ** Math.floor(Math.log2(ends.length));
  const segments = int16(
    ends.length * 2,
    power * 2,
    Math.log2(power),
    (ends.length - power) * 2,
    ...ends,
    0,
    ...ends,
    ...codes.map((code, i) => i + 1 - code),
    1,
    ...ends.map(() => 0),
  );
  return Buffer.concat([int16(0, 1, 3, 1), int32(12), int16(4, segments.length + 6, 0), segments]);
}

function names(family: string): Buffer {
  const values: [id: number, text: string][] = [
    [1, family],
    [2, 'Regular'],
    [3, family],
    [4, family],
    [5, 'Version 1.0'],
    [6, family],
  ];
  const texts = values.map(([, text]) => Buffer.from(text, 'utf16le').swap16());
  let offset = 0;
  const records = values.flatMap(([id], i) => {
    const length = texts[i]?.length ?? 0;
    offset += length;
    return [3, 1, 0x409, id, length, offset - length];
  });
  return Buffer.concat([int16(0, values.length, 6 + values.length * 12, ...records), ...texts]);
}

const checksum = (data: Buffer) => {
  const whole = padded(data);
  let sum = 0;
  for (let at = 0; at < whole.length; at += 4) sum = (sum + whole.readUInt32BE(at)) >>> 0;
  return sum;
};

/** A TrueType font with one square letter for each drawing. */
export function fontOf(family: string, signs: Record<string, string>): Buffer {
  const letters = Object.keys(signs).sort();
  const codes = letters.map((letter) => letter.charCodeAt(0));
  const glyphs = [blank, ...letters.map((letter) => glyphOf(signs[letter] as string))];
  const offsets = [0];
  for (const glyph of glyphs) offsets.push((offsets.at(-1) as number) + glyph.data.length);
  const most = (key: 'points' | 'contours') => Math.max(...glyphs.map((glyph) => glyph[key]));
  const box = glyphs.reduce(
    ([l, b, r, t], { box: [left, bottom, right, top] }): Glyph['box'] => [
      Math.min(l, left),
      Math.min(b, bottom),
      Math.max(r, right),
      Math.max(t, top),
    ],
    blank.box,
  );
  const [first, final] = [codes[0] as number, codes.at(-1) as number];
  const vendor = [0x5441, 0x5652];
  const tables: Record<string, Buffer> = {
    'OS/2': int16(
      ...[4, unitsPerEm, 400, 5, 0, 512, 512, 0, 0, 512, 512, 0, 0, 50, 300, 0],
      ...[0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0],
      ...[...vendor, 0x40, first, final, ascent, descent, 0, ascent, -descent],
      ...[0, 1, 0, 0, 512, ascent, 0, 32, 0],
    ),
    cmap: characterMap(codes),
    glyf: Buffer.concat(glyphs.map((glyph) => glyph.data)),
    head: Buffer.concat([
      int32(0x10000, 0x10000, 0, 0x5f0f3cf5),
      int16(0, unitsPerEm),
      int32(0, 0, 0, 0),
      int16(...box, 0, 8, 2, 1, 0),
    ]),
    hhea: int16(1, 0, ascent, descent, 0, unitsPerEm, 0, 0, box[2], 1, 0, 0, 0, 0, 0, 0, 0, glyphs.length),
    hmtx: int16(...glyphs.flatMap((glyph) => [unitsPerEm, glyph.box[0]])),
    loca: int32(...offsets),
    maxp: int16(1, 0, glyphs.length, most('points'), most('contours'), 0, 0, 2, 0, 0, 0, 0, 0, 0, 0, 0),
    name: names(family),
    post: int32(0x30000, 0, 0, 0, 0, 0, 0, 0),
  };
  const entries = Object.entries(tables);
  const power = 2 ** Math.floor(Math.log2(entries.length));
  let offset = 12 + entries.length * 16;
  const directory = entries.map(([tag, data]) => {
    const entry = Buffer.concat([Buffer.from(tag, 'latin1'), int32(checksum(data), offset, data.length)]);
    offset += padded(data).length;
    return entry;
  });
  const start = Buffer.concat([
    int32(0x10000),
    int16(entries.length, power * 16, Math.log2(power), (entries.length - power) * 16),
  ]);
  const font = Buffer.concat([start, ...directory, ...entries.map(([, data]) => padded(data))]);
  const headAt = 12 + entries.length * 16 + padded(tables['OS/2'] as Buffer).length;
  const head = headAt + ['cmap', 'glyf'].reduce((sum, tag) => sum + padded(tables[tag] as Buffer).length, 0);
  font.writeUInt32BE((0xb1b0afba - checksum(font)) >>> 0, head + 8);
  return font;
}
