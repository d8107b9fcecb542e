import { drawing } from './collection.js';
import type { Colour } from './colours.js';
import type { Picture } from './picture.js';

/** File name to the names of its drawings and its colour. */
export type PictureTable = Record<string, [drawings: string | string[], colour: Colour]>;

export const pictures = (table: PictureTable): Record<string, Picture> =>
  Object.fromEntries(
    Object.entries(table).map(([name, [names, colour]]) => [name, { drawings: [names].flat().map(drawing), colour }]),
  );
