import { expect, it } from 'vitest';
import { searchFor } from '../../src/platform/search';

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
  ['', 'Dagger', true],
  ['heavy crossbow', 'Crossbow, Light', false],
  ['+2 longsword', 'Longsword +1', false],
])('"%s" and "%s": %s', (typed, name, isFound) => {
  expect(searchFor(typed)(name)).toBe(isFound);
});
