/*
 * Checks the texts shown for items: count with weight, category headings and natural weapon names.
 * A character is put in the store and made the one in use, because the headings take their
 * language from it.
 */
import { afterAll, beforeAll, expect, it } from 'vitest';
import { Perso } from '../../../src/model/perso';
import '../../../src/rules/items';
import { countAndWeight } from '../../../src/rules/items/inventory-texts';
import { Objets } from '../../../src/store/items';
import { Persos } from '../../../src/store/persisted';
import { settings } from '../../../src/store/settings';
import type { Language } from '../../../src/text/language';

const perso = new Perso();
beforeAll(() => {
  Persos.add(perso);
  settings().persoUtilise = perso.id;
});
// The store and the settings are shared, so both are put back after the tests.
afterAll(() => {
  settings().persoUtilise = '';
  Persos.remove(perso);
});

it.each<[Language, number, number, string]>([
  ['francais', 1, 10, '(x10) - 0,1 kg'],
  ['english', 58, 3, '(x3) - 12 lbs'],
  ['english', 58, 1, ' - 4 lbs'],
])('in %s, item %i %i times', (language, id, count, text) => {
  const item = Objets.getById(id);
  // Three longswords weigh 3 × 4 = 12 lbs. A single one shows no count but keeps the leading dash.
  expect(item && countAndWeight(item, count, language)).toBe(text);
});

it('heads items in the language in use', () => {
  const item = Objets.getById(58);
  perso.langue = 'francais';
  expect(item?.type1txt).toBe('Armes');
  perso.langue = 'english';
  expect(item?.type1txt).toBe('Weapons');
});

it('lists natural weapons with the dice of their size', () => {
  expect([3371, 3372].map((id) => Objets.getById(id)?.nomCS_EN)).toEqual(['2 claws (1d4)', '2 claws (1d6)']);
});
