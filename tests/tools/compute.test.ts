/*
 * Checks that the command-line calculation reads a character from JSON or from its code, works out
 * values with the bonuses behind them, and refuses bad input with a message that says what is
 * wrong.
 */
import { readFileSync } from 'node:fs';
import { expect, it } from 'vitest';
import { bonusesOf, characterIn, codeOf, valuesOf } from '../../tools/compute.ts';

const json = readFileSync('tools/sample-character.json', 'utf8');

// The second row turns the sample into its code and reads it back; the line break at the end must
// do no harm.
it.each([
  ['its fields', () => json],
  ['its character code', () => `${codeOf(characterIn(json))}\n`],
])('tells the armour class of the sample and the powers behind it, from %s', (_, text) => {
  const given = characterIn(text());
  expect(valuesOf(given, ['CA'], 0).CA).toContain('<b>AC</b> 17,');
  expect(bonusesOf(given, 'CA', 0)).toEqual(['CA_esq 1 Dodge (1372)', 'CA_par 2 Shield of Faith (2618)']);
});

it('refuses what is no character, and names that no field has or that are worked out', () => {
  expect(() => characterIn('Brand')).toThrow('neither JSON nor a character code');
  expect(() => characterIn('{"perso": {"forc": 18}}')).toThrow('there is no field forc');
  expect(() => characterIn('{"perso": {}, "allies": {}}')).toThrow('allies stands neither in perso nor in alliesPer');
  // A field that is worked out is refused, and the message names the one to enter in its place.
  expect(() => characterIn('{"perso": {"objets_equipes_doigt1": 2817}}')).toThrow('enter objets_equipes_doigt1_base');
  // The name is taken as the beginning of bonus fields: CA finds CA_esq and CA_par, while AC finds
  // none and throws instead of giving an empty list.
  expect(() => bonusesOf(characterIn(json), 'AC', 0)).toThrow('no bonus field begins with AC');
});
