import { readFileSync } from 'node:fs';
import { expect, it } from 'vitest';
import { getCodePerso } from '../../src/app/character-code';
import { Perso } from '../../src/model/perso';
import { bonusesOf, characterIn, valuesOf } from '../../tools/compute.ts';

const json = readFileSync('tools/sample-character.json', 'utf8');

it.each([
  ['its fields', () => json],
  ['its character code', () => `${getCodePerso(Perso.from(JSON.parse(json).perso))}\n`],
])('tells the armour class of the sample and the powers behind it, from %s', (_, text) => {
  const given = characterIn(text());
  expect(valuesOf(given, ['CA'], 0).CA).toContain('<b>AC</b> 17,');
  expect(bonusesOf(given, 'CA', 0)).toEqual(['CA_esq 1 Dodge (1372)', 'CA_par 2 Shield of Faith (2618)']);
});

it('refuses what is no character, and a name that no bonus field has', () => {
  expect(() => characterIn('Brand')).toThrow('neither JSON nor a character code');
  expect(() => bonusesOf(characterIn(json), 'AC', 0)).toThrow('no bonus field begins with AC');
});
