import { expect, it } from 'vitest';
import { Pouvoirs } from '../../src/store/powers';
import { convTypeText } from '../../src/text/vocabulary';

it('all that a player switches on is listed under a heading, not under its code', () => {
  const types = new Set(Pouvoirs.where((power) => power.activation_utile).map(({ type }) => type));
  expect(types.size).toBeGreaterThan(10);
  expect([...types].filter((type) => convTypeText(type, 'english') === type)).toEqual([]);
});
