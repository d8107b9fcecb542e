/*
 * Checks that creatures and screens have the pictures they call for, asking the picture rules
 * about each record and searching the source text for icon names.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { expect, it } from 'vitest';
import { glyphs } from '../../src/platform/glyphs';
import { getBase64Monster } from '../../src/rules/creatures/creature-pictures';
import { Monstres_tot } from '../../src/store/creatures';
import { drawing } from '../../tools/pictures/collection';

it('every creature has a portrait and an icon', () => {
  const without = Monstres_tot.records.filter(({ type_base, sous_types_base }) => {
    // One function serves both forms: with false its answer must not be empty, with true it must
    // be the path of a file on disk.
    const picture = (asPath: boolean) => getBase64Monster(type_base, '', { sous_types: sous_types_base }, asPath);
    return picture(false) === '' || !existsSync(picture(true));
  });
  expect(without.map(({ nom_EN }) => nom_EN)).toEqual([]);
});

it('every icon that a screen names is drawn', () => {
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter((file) => file.endsWith('.ts'));
  // Finds names written as literals, after 'icon:' or 'icon ='.
  const named = files.flatMap((file) => [
    ...readFileSync(`src/${file}`, 'utf8').matchAll(/\bicon(?::| =) '([\w-]+)'/g),
  ]);
  expect(named.map(([, name]) => name).filter((name) => !(name in glyphs))).toEqual([]);
});

it('a drawing is refused until its artist is named', () => {
  // The call is wrapped so that toThrow can catch the error.
  expect(() => drawing('abacus')).toThrow('Name the artist');
});
