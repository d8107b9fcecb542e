/**
 * The colours of the pictures: one lightness, so that each stands out from a light page and from a dark one,
 * and only the hue tells the kinds apart.
 */
const lightness = 0.6;

/** An OKLCH colour as a hexadecimal RGB colour. */
function colour(chroma: number, hue: number): string {
  const a = chroma * Math.cos((hue * Math.PI) / 180);
  const b = chroma * Math.sin((hue * Math.PI) / 180);
  const l = (lightness + 0.3963377774 * a + 0.2158037573 * b) ** 3;
  const m = (lightness - 0.1055613458 * a - 0.0638541728 * b) ** 3;
  const s = (lightness - 0.0894841775 * a - 1.291485548 * b) ** 3;
  const channels = [
    4.0767416621 * l - 3.3077115913 * m + 0.2309699292 * s,
    -1.2684380046 * l + 2.6097574011 * m - 0.3413193965 * s,
    -0.0041960863 * l - 0.7034186147 * m + 1.707614701 * s,
  ];
  const byte = (value: number) => {
    const linear = Math.min(1, Math.max(0, value));
    return Math.round(255 * (linear <= 0.0031308 ? 12.92 * linear : 1.055 * linear ** (1 / 2.4) - 0.055));
  };
  return `#${channels.map((value) => byte(value).toString(16).padStart(2, '0')).join('')}`;
}

export const colours = {
  red: colour(0.17, 18),
  orange: colour(0.14, 50),
  gold: colour(0.12, 82),
  brown: colour(0.07, 60),
  green: colour(0.13, 145),
  teal: colour(0.09, 195),
  blue: colour(0.13, 250),
  violet: colour(0.14, 300),
  steel: colour(0.02, 250),
};
export type Colour = keyof typeof colours;

/** The two colours of the app's own sign. */
export const accent = '#9b2335';
export const paper = '#f7f1e8';
