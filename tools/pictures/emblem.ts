import { paper } from './colours.js';

/** A light drawing on a coloured square; `share` is the part of the square that the drawing takes. */
export const emblem = (path: string, ground: string, share: number, corner = 0): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 512 512"><rect width="512" height="512" rx="${corner}" fill="${ground}"/>` +
  `<path transform="translate(${256 * (1 - share)} ${256 * (1 - share)}) scale(${share})" fill="${paper}" d="${path}"/></svg>`;
