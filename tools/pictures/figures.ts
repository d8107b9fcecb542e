/*
 * Builds an SVG of a standing body with labelled leader lines and renders it to a PNG for each
 * language and sex, when the module loads. Two lists of places give the words and the points on
 * the body, and a place's rank in its list decides the height of its label. One drawing function
 * puts body, leaders, dots and labels together; the loop at the end stores the results under names
 * made of language and sex.
 */
import { colours } from './colours.js';
import { rgb } from './palette.js';
import { inInks } from './render.js';

const width = 400;
const height = 600;
const margin = 20;

/**
 * The two words come first, so the language number 0 or 1 is also the index of the word in the
 * tuple.
 */
type Place = [english: string, french: string, x: number, y: number];
/**
 * Rows run from the top of the body down, because the label heights are given out in the same
 * order; a row out of order would make leaders cross.
 */
const left: Place[] = [
  ['Headband', 'Front', 187, 62],
  ['Shoulders', 'Épaules', 160, 142],
  ['Chest', 'Torse', 186, 172],
  ['Body', 'Corps', 186, 222],
  ['Wrists', 'Poignets', 126, 268],
  ['Hands', 'Mains', 117, 302],
  ['Feet', 'Pieds', 178, 545],
];
const right: Place[] = [
  ['Head', 'Tête', 208, 46],
  ['Eyes', 'Yeux', 211, 78],
  ['Neck', 'Cou', 202, 118],
  ['Armor', 'Armure', 214, 196],
  ['Belt', 'Taille', 214, 258],
  ['Ring', 'Anneau', 283, 304],
];
/**
 * Shared by both sides and matched by index, so a side can have at most seven rows. The right side
 * has six and stops at 350.
 */
const labelHeights = [50, 110, 170, 230, 290, 350, 545];

/**
 * The arms end at 117 304 and 283 304, right by the points for hands and ring. When the limbs
 * move, those points must move too.
 */
const limbs = (armWidth: number, legWidth: number) =>
  `<g fill="none" stroke-linecap="round" stroke-linejoin="round">
    <path stroke-width="${armWidth}" d="M158 150L136 228L117 304M242 150L264 228L283 304"/>
    <path stroke-width="${legWidth}" d="M184 280L178 410L178 540M216 280L222 410L222 540"/></g>
  <path d="M160 548q0-12 18-12t18 12v12h-46zM240 548q0-12-18-12t-18 12v12h46z"/>`;
const head = '<circle cx="200" cy="74" r="32"/><rect x="188" y="98" width="24" height="34"/>';
const bodies = {
  M: `${head}${limbs(28, 34)}<path d="M160 132h80q18 2 16 24l-20 64l2 72h-76l2-72l-20-64q-2-22 16-24z"/>`,
  F: `${head}${limbs(22, 28)}<path d="M168 74q0-38 32-38t32 38q0 40 14 52h-30l-4-22h-24l-4 22h-30q14-12 14-52z"/>
    <path d="M166 134h68q16 2 12 20l-22 66l40 180h-128l40-180l-22-66q-4-18 12-20z"/>`,
};

function figure(sex: keyof typeof bodies, language: 0 | 1): string {
  const places = [left, right].flatMap((side, atRight) =>
    side.map((place, i) => ({ place, atRight, y: labelHeights[i] as number })),
  );
  const leaders = places.map(({ place, atRight, y }) => `M${atRight ? 318 : 82} ${y}L${place[2]} ${place[3]}`).join('');
  const dots = (radius: number) =>
    places.map(({ place }) => `<circle cx="${place[2]}" cy="${place[3]}" r="${radius}"/>`).join('');
  const labels = places.map(
    ({ place, atRight, y }) =>
      `<text x="${atRight ? 324 : 76}" y="${y + 5}" text-anchor="${atRight ? 'start' : 'end'}">${place[language]}</text>`,
  );
  // Body and leaders have the same colour, so the mask first cuts a wider path out of the body: 8
  // against a line of 2 leaves 3 units clear on each side. The root stroke width of 0 keeps the
  // torso and text from getting an outline.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${-margin} 0 ${width + 2 * margin} ${height}" fill="${colours.steel}" stroke="${colours.steel}" stroke-width="0">
    <mask id="free"><rect x="${-margin}" width="${width + 2 * margin}" height="${height}" fill="#fff"/>
      <g fill="#000" stroke="#000"><path stroke-width="8" d="${leaders}"/>${dots(9)}</g></mask>
    <g mask="url(#free)">${bodies[sex]}</g>
    <path stroke-width="2" d="${leaders}"/>${dots(5)}
    <g font-family="DejaVu Sans" font-weight="bold" font-size="14">${labels.join('')}</g></svg>`;
}

/** A standing figure with the places where magic items are worn, for each language and sex. */
export const figures: Record<string, Buffer> = {};
// The order of the names must match the order of words in a place, as their index picks the word.
for (const [language, name] of ['english', 'francais'].entries())
  for (const sex of ['M', 'F'] as const)
    figures[`MagicItemSlots_${name}_${sex}`] = inInks(figure(sex, language as 0 | 1), (width + 2 * margin) * 1.4, [
      rgb(colours.steel),
    ]);
