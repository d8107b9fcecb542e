/*
 * Checks that reached gives the value of the highest step not above the level, or of the lowest
 * step when the level is below them all.
 */
import { expect, it } from 'vitest';
import { reached } from '../../../src/rules/levels/by-level';

it.each([
  ['the level before a step has not reached it', 7, 'move'],
  ['the level of a step has', 8, 'swift'],
  ['steps count by their numbers, not as they are written', 20, 'free'],
  ['below all steps the first one holds', -2, 'move'],
])('%s', (_, level, action) => expect(reached(level, { 15: 'free', 0: 'move', 8: 'swift' })).toBe(action));
