import { portraitGroups } from '../../src/data/portraits.js';
import { drawing } from './collection.js';
import { type Colour, colours, paper } from './colours.js';
import { creatureTypes } from './creatures.js';
import { emblem } from './emblem.js';
import { fontSigns } from './font-signs.js';
import { blends, rgb } from './palette.js';
import { inInks, opaque, shaded } from './render.js';

const uri = (png: Buffer) => `data:image/png;base64,${png.toString('base64')}`;
const emblemOf = (name: string, colour: Colour) => emblem(drawing(name), colours[colour], 0.8);
const shadesOf = (colour: Colour, steps?: number) => blends(rgb(colours[colour]), rgb(paper), steps);
/** Shown at half its size, a portrait needs one step for a smooth edge. */
const STEPS_OF_LARGE = 2;

const portrait = (name: string, colour: Colour, width: number, interlaced = false) =>
  uri(shaded(emblemOf(name, colour), width, shadesOf(colour, STEPS_OF_LARGE), interlaced));
const creaturePortrait = (name: string, colour: Colour) => uri(opaque(emblemOf(name, colour), 150, shadesOf(colour)));

const [elves, dwarves, smallFolk, humans] = portraitGroups;

/** Race group and sex to the portrait of a character who has none. */
export const characterPortraits = {
  '1M': portrait(elves.M, 'green', 300),
  '1F': portrait(elves.F, 'green', 300, true),
  '2M': portrait(dwarves.M, 'orange', 300),
  '2F': portrait(dwarves.F, 'orange', 150, true),
  '3M': portrait(smallFolk.M, 'violet', 300),
  '3F': portrait(smallFolk.F, 'violet', 300),
  '4M': portrait(humans.M, 'blue', 300, true),
  '4F': portrait(humans.F, 'blue', 300, true),
};

const iconsOnly = ['exterieur_diable', 'humanoide_orque'];

/** Creature type to the portrait of a creature that has none. */
export const creaturePortraits = Object.fromEntries(
  Object.entries(creatureTypes)
    .filter(([type]) => !iconsOnly.includes(type))
    .map(([type, [name, colour]]) => [
      type === 'mort_vivant' ? 'mort-vivant' : type.replaceAll('_', ' '),
      creaturePortrait(name, colour),
    ]),
);

const small = (path: string) =>
  uri(
    inInks(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 512 512"><path d="${path}"/></svg>`, 30, [
      rgb('#000000'),
    ]),
  );

/** The signs of an attack line as pictures, for readers without the icon font. */
export const attackSigns = { l: small(fontSigns.l as string), 9: small(fontSigns[9] as string) };
