/** What the sizes of a page depend on. */
export interface Display {
  /** Of the screen as it is held, in pixels. */
  width: number;
  /** Whether it is a phone, or as small as one. */
  isSmall: boolean;
  /** The player's text size, from 0 to 20; 10 is the usual one. */
  textStep: number;
  /** How much of the width the pages of allies take, in percent; 0 while they are hidden. */
  alliesShare: number;
}

const usualStep = 10;

function widthOf({ width, textStep, alliesShare }: Display, ofAlly: boolean, growth: number): number {
  const share = alliesShare === 0 ? 100 : ofAlly ? alliesShare : 100 - alliesShare;
  return (width * (1 + growth * (textStep - usualStep)) * share) / 100;
}

/** The text size of a page, in em. */
export function calcSizeEM(display: Display, ofAlly: boolean): number {
  const width = widthOf(display, ofAlly, 0.05);
  if (width >= 768) return (width - 768) * 0.00098 + 1.1;
  return Math.max(0.4, display.isSmall ? (width - 320) * 0.00089 + 0.7 : (width - 384) * 0.00052 + 0.9);
}

/** What the player's text size makes of the usual one, which the style sheet gives. */
export function textScale(display: Display, ofAlly: boolean): number {
  return calcSizeEM(display, ofAlly) / calcSizeEM({ ...display, textStep: usualStep }, ofAlly);
}

const widest = 25;

/**
 * The width of the portrait, in percent. It grows with the lines beside it: `lines` are those that effects add, and
 * `levelLines` is 1 for a creature with a line for its classes.
 */
export function calcSizeAv(display: Display, ofAlly: boolean, lines: number, levelLines = 0): number {
  const width = widthOf(display, ofAlly, 0.07);
  if (ofAlly) {
    const usual = width <= 500 ? (768 - width) * 0.0077 + 20 : (500 - width) * 0.0077 + 22;
    const least = 4 + levelLines;
    return Math.min(widest, ((usual * least) / 7) * ((least + lines) / least));
  }
  const usual = (768 - width) * (width <= 768 ? 0.0077 : 0.0024) + 20;
  return Math.min(widest, (usual * (7 + lines + (width < 700 ? 1 : 0))) / 7);
}
