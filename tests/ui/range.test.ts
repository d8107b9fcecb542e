/*
 * Checks stepping and rounding within a range, by exact comparison. Plain addition would give
 * 0.7999999999999999 for 0.7 + 0.1, so the first row passes only with rounding.
 */
import { expect, it } from 'vitest';
import { fitted, type Range, stepped } from '../../src/platform/ui/range';

it.each<[string, number, 'up' | 'down', Range, number]>([
  ['a tenth more leaves no crumbs', 0.7, 'up', { step: 0.1 }, 0.8],
  ['one and a half', 4.5, 'up', { step: 1.5 }, 6],
  ['stops at the end', 18, 'up', { max: 18 }, 18],
  ['goes past the end to the other', 100, 'up', { min: 20, max: 100, cycle: true }, 20],
  ['and back', 0.5, 'down', { min: 0.5, max: 1.5, step: 0.1, cycle: true }, 1.5],
  ['cycles only where there is another end', 1, 'down', { min: 1, cycle: true }, 1],
  ['below zero', -5, 'down', {}, -6],
])('a step: %s', (_, value, direction, range, expected) => expect(stepped(value, direction, range)).toBe(expected));

// The step of 1 has no decimals, but the minimum 0.25 has two, so 1.25 stays.
it('keeps the digits that the lowest value has', () => expect(fitted(1.25, { min: 0.25, step: 1 })).toBe(1.25));
