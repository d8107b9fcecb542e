/*
 * Checks the search by typed words: which names match, and in which order the entries of a list
 * are found. Matching ignores word order, case, accents and ligatures, and lets British and
 * American spellings meet.
 */
import { expect, it } from 'vitest';
import { placesFound, searchFor } from '../../src/platform/search';

// The row with gaze sets a limit: if s and z were simply the same letter, it would match the
// beginning of Gaseous.
it.each([
  ['light crossbow', 'Crossbow, Light', true],
  ['+1 longsword', 'Longsword +1', true],
  ['potion cure', 'Potion of Cure Light Wounds', true],
  ['potion d’invis', "Potion d'invisibilité", true],
  ['bulls', 'Bull’s Strength', true],
  ['oeil', 'Œil du mage', true],
  ['œil', 'Oeil du mage', true],
  ['EPEE  longue ', 'Épée longue', true],
  ['demi orque', 'Demi-orque', true],
  ['carreaux', 'Carreau', true],
  ['torches', 'Torch', true],
  ['mage armour', 'Mage Armor', true],
  ['colou', 'Color Spray', true],
  ['maximised', 'Maximized Fireball', true],
  ['manoeuvre', 'Maneuver Training', true],
  ['gaze', 'Gaseous Form', false],
  ['', 'Dagger', true],
  ['heavy crossbow', 'Crossbow, Light', false],
  ['+2 longsword', 'Longsword +1', false],
])('"%s" and "%s": %s', (typed, name, isFound) => {
  expect(searchFor(typed)(name)).toBe(isFound);
});

const shop = [
  { text: 'Axe of Armor Breaking', kind: 'Weapons' },
  { text: 'Boots, leather', kind: 'Clothing' },
  { text: 'Hide', kind: 'Armors' },
  { text: 'Leather', kind: 'Armors' },
  { text: 'Oil of Mage Armor', kind: 'Potions' },
];

// For armor, entries with the word in their text come before those that have it in their kind,
// each group in list order. Boots drop out of leather armor because neither text nor kind has
// armor.
it.each([
  ['leather', ['Leather', 'Boots, leather']],
  ['leather armor', ['Leather']],
  ['armor', ['Axe of Armor Breaking', 'Oil of Mage Armor', 'Hide', 'Leather']],
  [' ', shop.map(({ text }) => text)],
])('"%s" finds the best first', (typed, names) => {
  // The search returns indices into the list, not entries.
  expect(placesFound(typed, shop).map((place) => shop[place].text)).toEqual(names);
});
