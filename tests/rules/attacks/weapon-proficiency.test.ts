/*
 * Builds whole characters and compares the text of their weapon proficiencies, as classes, spells,
 * powers, a weapon of choice and the language make it. Groups absorb what they contain: the
 * longsword is named beside simple weapons, but vanishes in martial ones.
 */
import { expect, it } from 'vitest';
import { character, type More } from '../character';

const transformation = 2981;
const mimicry = 2389;
const longsword = 42;

it.each<[string, string, More, string]>([
  ['barbarians know martial weapons', 'human barbarian 1', {}, 'Martial weapons, Simple weapons'],
  [
    'druids know a few weapons',
    'human druid 1',
    {},
    'Club, Dagger, Dart, Quarterstaff, Scimitar, Scythe, Shortspear, Sickle, Sling, Spear',
  ],
  ['the better of two classes counts', 'human sorcerer 1 paladin 1', {}, 'Martial weapons, Simple weapons'],
  ['Transformation', 'human sorcerer 11', { on: [transformation] }, 'Martial weapons, Simple weapons'],
  ['a doppelganger knows all', 'human sorcerer 1', { owns: [mimicry] }, 'All weapons'],
  ['one martial weapon more', 'human sorcerer 1', { with: { arme_HdP: longsword } }, 'Longsword, Simple weapons'],
  [
    'one that is martial anyway',
    'human paladin 1',
    { with: { arme_HdP: longsword } },
    'Martial weapons, Simple weapons',
  ],
  ['in French', 'human sorcerer 1', { with: { langue: 'francais' } }, 'Armes courantes'],
])('%s', (_, who, more, expected) => {
  // The whole text must match, so the order of the names and the commas between them count as
  // well.
  expect(character(who, more).expertise).toBe(expected);
});
