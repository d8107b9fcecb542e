/*
 * Checks that neverInEffect finds nothing in the powers as they are, and finds a power as soon as
 * the flag that puts it in effect is off.
 */
import { expect, it, onTestFinished } from 'vitest';
import { Pouvoirs } from '../../src/store/powers';
import { neverInEffect } from '../../tools/never-in-effect.ts';

it('a power with a bonus or a situational text can be in effect: it needs `always` or `activation_utile`', () => {
  expect(neverInEffect()).toEqual([]);
});

it.each([
  ['a bonus row', 1352, 'activation_utile'], // Total Defense
  ['a fixed bonus', 1372, 'toujours_actif'], // Dodge
  ['a situational row', 6442, 'toujours_actif'], // Agility
] as const)('a power with %s is found once nothing puts it in effect', (_, id, way) => {
  const power = Pouvoirs.getById(id);
  if (!power) throw new Error(`no power ${id}`);
  // Were the flag off already, switching it off would prove nothing.
  expect(power[way]).toBe(true);
  power[way] = false;
  // The record is shared through the store, so the flag is restored even when the check fails.
  onTestFinished(() => {
    power[way] = true;
  });
  expect(neverInEffect()).toContain(id);
});
