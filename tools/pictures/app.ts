import { coverDrawing } from '../../src/data/portraits.js';
import { drawing } from './collection.js';
import { accent, paper } from './colours.js';
import { emblem } from './emblem.js';
import { blends, rgb } from './palette.js';
import { inInks } from './render.js';

const sign = drawing(coverDrawing);
const icon = emblem(sign, accent, 0.74, 104);
const inks = blends(rgb(accent), rgb(paper));

/** File name to content of the icons of the installed app; the maskable one keeps clear of the edges. */
export const appIcons: Record<string, string | Buffer> = {
  'favicon.svg': icon,
  'icon-192.png': inInks(icon, 192, inks),
  'icon-512.png': inInks(icon, 512, inks),
  'icon-maskable-512.png': inInks(emblem(sign, accent, 0.56), 512, inks),
};
