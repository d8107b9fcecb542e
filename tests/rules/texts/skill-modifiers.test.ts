/*
 * Reads and replaces the modifiers in a printed line of skills, and checks the tables that
 * translate skill ids and rules words. A skill is given by its id and looked up in the line by its
 * name in the chosen language.
 */
import { describe, expect, it } from 'vitest';
import { classSkills, skillFamilies } from '../../../src/model/tables/skills-list';
import { transCompIdToCode } from '../../../src/rules/skills/field-names';
import { convFrtoENAttNat, convManoeuv, convTypeFrtoEN } from '../../../src/rules/texts/rules-words';
import { getModComp, rempModComp } from '../../../src/rules/texts/skill-modifiers';

const [acrobatics, climb, perception, swim] = [1, 4, 15, 31];

describe('modifiers in a line of skills', () => {
  it('are read with their sign', () => {
    const line = 'Acrobatics +5 (+9 to jump), Climb -1, Perception +12 ; in woods, +2';
    // A modifier that is found comes back as a text with its sign, a missing skill as the number
    // 0. The +2 for woods is not taken for Swim.
    expect([acrobatics, climb, perception, swim].map((skill) => getModComp(line, skill, 'english'))).toEqual([
      ...['+5', '-1', '+12', 0],
    ]);
  });

  it.each([
    ['changed', 'Acrobatics +5, Climb +3, ', climb, -2, 'Acrobatics +5, Climb -2, '],
    ['with the note on jumps', 'Acrobatics +5 (+9 to jump), ', acrobatics, 7, 'Acrobatics +7 (+11 to jump), '],
    ['added at the start', 'Climb +3, Swim +2, ', acrobatics, 0, 'Acrobatics +0, Climb +3, Swim +2, '],
    ['added between', 'Acrobatics +5, Swim +3, ', climb, 4, 'Acrobatics +5, Climb +4, Swim +3, '],
    ['added at the end', 'Acrobatics +5, ', swim, 4, 'Acrobatics +5, Swim +4, '],
  ])('are %s', (_, line, skill, modifier, expected) => {
    // The note on jumps moves by the same difference: from +5 to +7 is 2, so +9 becomes +11. A new
    // skill goes to its place in the alphabet.
    expect(rempModComp(line, skill, modifier, 'english')).toBe(expected);
  });
});

it('every skill has the record fields of its name', () => {
  // The two family entries are taken out because the members of skillFamilies stand in for them.
  const { artisanat, profession, ...single } = classSkills;
  const fields = { ...single, ...skillFamilies.artisanat, ...skillFamilies.profession };
  expect([artisanat, profession]).toEqual([33, 63]);
  // Values and keys come in the same order, so each id must lead back to its own key.
  expect(Object.values(fields).map(transCompIdToCode)).toEqual(Object.keys(fields));
});

it('words that the rules keep in French', () => {
  // The number decides between two English words for the same French one.
  expect(convFrtoENAttNat('filament', 'english', 263)).toBe('tendril');
  expect(convFrtoENAttNat('filament', 'english', 1)).toBe('strand');
  expect(convFrtoENAttNat('griffe', 'francais', 1)).toBe('griffe');
  expect(convTypeFrtoEN('humanoide', 'francais')).toBe('humano&iuml;de');
  expect([convTypeFrtoEN('fee', 'english'), convTypeFrtoEN('dragon', 'english')]).toEqual(['fey', 'dragon']);
  expect([convManoeuv(3, 'english'), convManoeuv(5, 'francais'), convManoeuv(0, 'english')]).toEqual([
    ...['average', 'parfaite', ''],
  ]);
});
