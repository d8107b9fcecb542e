/*
 * Checks adding and removing templates in a list that has a comma at both ends, or is the empty
 * string when nothing is left.
 */
import { expect, it } from 'vitest';
import { addTemplate, removeTemplate } from '../../../src/rules/forms/templates';

it('templates of an ally are added and taken away', () => {
  expect(addTemplate('', 'demi-dragon', 'or')).toBe(',demi-dragon or,');
  expect(addTemplate(',geante,', 'celeste')).toBe(',geante,celeste,');
  expect(removeTemplate(',geante,demi-dragon or,', 'demi-dragon')).toBe(',geante,');
  // Removal compares from the start of an entry: 'demi-dragon' also removes 'demi-dragon or', but
  // 'squelette' leaves 'champion squelette' alone.
  expect(removeTemplate(',champion squelette,squelette,', 'squelette')).toBe(',champion squelette,');
  expect([removeTemplate(',geante,', 'geante'), removeTemplate('', 'geante')]).toEqual(['', '']);
});
