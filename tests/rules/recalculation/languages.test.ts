/*
 * Typed language names that the catalogue knows, English or French, become ids after those in
 * `langues`, while unknown names such as "xyz" stay in `langues_sup`.
 */
import { expect, it } from 'vitest';
import { checkLanguesSup } from '../../../src/rules/recalculation/languages';
import { character } from '../character';

it.each([
  ['English, French and unknown names', 'Draconic, xyz, elfe', '10,13,18,', 'xyz'],
  ['none', '', '10,', ''],
])('languages typed by name that the catalogue knows become its own: %s', (_, langues_sup, known, typed) => {
  const perso = character('human barbarian 1', { with: { langues: '10,', langues_sup } });
  checkLanguesSup(perso);
  expect(perso).toMatchObject({ langues: known, langues_sup: typed });
});
