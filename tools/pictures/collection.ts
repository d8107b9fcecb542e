import collection from '@iconify-json/game-icons/icons.json' with { type: 'json' };
import { artists } from '../../src/data/picture-credits.js';

const icons: Record<string, { body: string }> = collection.icons;

/** The path data of a drawing of the collection, in a view box of 512 by 512. */
export function drawing(name: string): string {
  const body = icons[name]?.body;
  if (body === undefined) throw new Error(`The collection has no drawing "${name}"`);
  if (!artists.some(({ drawings }) => drawings.includes(name)))
    throw new Error(`Name the artist of "${name}" in src/data/picture-credits.ts`);
  const paths = [...body.matchAll(/ d="([^"]+)"/g)];
  if (paths.length !== 1) throw new Error(`The drawing "${name}" is not a single path`);
  return paths[0]?.[1] as string;
}
