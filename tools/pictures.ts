/*
 * Draws the pictures and writes them out as soon as it is loaded, from top to bottom. The tables
 * become PNG icons, the files of the app and a font under resources, and then two TypeScript
 * modules under src that hold path data and portraits as constants. The paths are relative, so it
 * has to run from the root of the project.
 */
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import svgPath from 'svgpath';
import { appIcons } from './pictures/app.js';
import { attackSigns, characterPortraits, creaturePortraits } from './pictures/built-in.js';
import { controls } from './pictures/controls.js';
import { creatures } from './pictures/creatures.js';
import { figures } from './pictures/figures.js';
import { fontOf } from './pictures/font.js';
import { fontSigns } from './pictures/font-signs.js';
import { items } from './pictures/items.js';
import { menu } from './pictures/menu.js';
import { pngOf } from './pictures/picture.js';
import { powers } from './pictures/powers.js';

function write(path: string, content: string | Uint8Array) {
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, content);
}

/**
 * The header and each constant end in a line break, so the join leaves a blank line between the
 * parts.
 */
const module = (path: string, ...parts: string[]) =>
  write(
    path,
    ['// Made by tools/pictures.ts: change the tables in tools/pictures/ and run it again.\n', ...parts].join('\n'),
  );
/**
 * The declaration goes in as it stands and may therefore carry a type, as that of glyphs does;
 * without one, the type follows from the value.
 */
const constant = (comment: string, declaration: string, value: unknown) =>
  `/** ${comment} */\nexport const ${declaration} = ${JSON.stringify(value, null, 2)};\n`;

/** The same in whole steps from point to point, which compresses to half the size. */
const inSteps = (path: string) => svgPath(path).rel().round(0).toString();

/**
 * Figures are finished PNGs already, while the other tables still go through pngOf. Where a name
 * occurs twice, the later table wins.
 */
const icons: Record<string, Buffer> = { ...figures };
for (const [name, picture] of Object.entries({ ...menu, ...powers, ...creatures, ...items })) {
  icons[name] = pngOf(picture);
}
// Comes after all icons are drawn, so a drawing that throws leaves the old folder whole. Clearing
// it removes icons that the tables no longer have, and force allows for a folder that does not
// exist yet.
rmSync('resources/icons', { recursive: true, force: true });
for (const [name, png] of Object.entries(icons)) write(`resources/icons/${name}.png`, png);
for (const [name, content] of Object.entries(appIcons)) write(`resources/app/${name}`, content);
write('resources/app/glyphex.ttf', fontOf('glyphex', fontSigns));

module(
  'src/platform/glyphs.ts',
  constant(
    'Icon name to SVG path data in a view box of 512 by 512.',
    'glyphs: Record<string, string>',
    Object.fromEntries(Object.entries(controls).map(([name, path]) => [name, inSteps(path)])),
  ),
);
module(
  'src/data/built-in-pictures.ts',
  constant(
    'Race group and sex to the portrait of a character who has none.',
    'characterPortraits: Record<string, string>',
    characterPortraits,
  ),
  constant(
    'Creature type to the portrait of a creature that has none; giants have one of their own.',
    'creaturePortraits: Record<string, string>',
    creaturePortraits,
  ),
  constant(
    'Letter of the icon font to the same sign as a picture, for readers without the font.',
    'attackSigns',
    attackSigns,
  ),
);
