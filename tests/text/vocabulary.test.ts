/*
 * Checks that the types of powers that can be switched on have a heading, and that kinds of
 * creatures get their plural in both languages.
 */
import { expect, it } from 'vitest';
import { Pouvoirs } from '../../src/store/powers';
import { convTypeText, severalOf } from '../../src/text/vocabulary';

it('all that a player switches on is listed under a heading, not under its code', () => {
  const types = new Set(Pouvoirs.where((power) => power.activation_utile).map(({ type }) => type));
  // With an empty set the next check would pass without testing anything.
  expect(types.size).toBeGreaterThan(10);
  expect([...types].filter((type) => convTypeText(type, 'english') === type)).toEqual([]);
});

// The plural goes before a bracket, and in French on both words of a pair.
it.each([
  ['Animal', 'animals', 'Animal', 'animaux'],
  ['Undead', 'undead', 'Mort-vivant', 'morts-vivants'],
  ['Monstrous humanoid', 'monstrous humanoids', 'Humano&iuml;de monstrueux', 'humano&iuml;des monstrueux'],
  ['Outsider (air)', 'outsiders (air)', 'Ext&eacute;rieur (air)', 'ext&eacute;rieurs (air)'],
])('several of the kind %s', (kind, kinds, french, frenchKinds) => {
  expect([severalOf(kind, 'english'), severalOf(french, 'francais')]).toEqual([kinds, frenchKinds]);
});
