import svg2ttf from 'svg2ttf';

/** The side of a drawing, and how much of it stands above the line. */
const SIZE = 512;
const ASCENT = 448;

/** A TrueType font with one square letter for each drawing. */
export function fontOf(family: string, signs: Record<string, string>): Uint8Array {
  const glyphs = Object.entries(signs).map(
    ([letter, path]) => `<glyph unicode="${letter}"><path d="${path}"/></glyph>`,
  );
  const font = `<svg xmlns="http://www.w3.org/2000/svg">
    <font id="${family}" horiz-adv-x="${SIZE}">
      <font-face font-family="${family}" units-per-em="${SIZE}" ascent="${ASCENT}" descent="${ASCENT - SIZE}"/>
      ${glyphs.join('')}
    </font>
  </svg>`;
  // Without a date of its own, the file is the same at every run.
  return svg2ttf(font, { ts: 0 }).buffer;
}
