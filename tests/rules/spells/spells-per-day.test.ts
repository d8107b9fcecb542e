/*
 * Checks how many spells a class can cast each day and how many it knows. Most cases build a
 * character from a short description and read the counts that it has worked out; the tables for
 * progressions are also asked directly. The last test reads the summary line that joins slots,
 * caster level and checks. The hook from ./classes runs once before the first case.
 */
import { beforeAll, describe, expect, it } from 'vitest';
import { maxNivSorts, nbSortsConnus, nbSortsConnusLeveling } from '../../../src/rules/spells/spells-per-day';
import { character, type More } from '../character';
import { addCasters } from './classes';

beforeAll(addCasters);

/** The spells per day of the first class, from level 0 on. */
function perDay(who: string, more: More = {}): string {
  const perso = character(who, more);
  // The literal types let the compiler accept classe1_nbsorts0 to classe1_nbsorts9 as keys of the
  // character.
  const levels = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9] as const;
  return levels.map((level) => perso[`classe1_nbsorts${level}`].replace('&infin;', '∞')).join(' ');
}

describe('spells per day', () => {
  // A dash means that the level cannot be cast, while 0 means that it is open but has no spells,
  // as for the paladin with Charisma 11. Level 9 needs a score of 19: Int 18 leaves a dash, Int 19
  // gives the one spell of the table. The ring doubles just that table value: the specialist goes
  // from 1+1 to 2+1, which is 3, and the sorcerer's 13 is 6 doubled plus 1 for Charisma.
  it.each<[string, string, More, string]>([
    ['bonus spells follow the ability', 'human wizard 1, Int 16', {}, '3 2 - - - - - - - -'],
    ['a level takes a score of 10 more', 'human wizard 17, Int 18', {}, '4 5 5 5 5 4 4 3 2 -'],
    ['a score just high enough gives no bonus', 'human wizard 17, Int 19', {}, '4 5 5 5 5 4 4 3 2 1'],
    ['cantrips have no limit', 'human sorcerer 1, Cha 10', {}, '∞ - - - - - - - - -'],
    ['without the ability there are none', 'human sorcerer 1, Cha 9', {}, '- - - - - - - - - -'],
    ['a paladin of level 4 has bonus spells alone', 'human paladin 4, Cha 14', {}, '- 1 - - - - - - - -'],
    ['which a low Charisma does not give', 'human paladin 4, Cha 11', {}, '- 0 - - - - - - - -'],
    ['a specialist has one more a level', 'human wizard 1, Int 11', { with: { ecole: 42 } }, '3 2 - - - - - - - -'],
    ['a universalist has not', 'human wizard 1, Int 11', { with: { ecole: 47 } }, '3 1 - - - - - - - -'],
    ['nor has an Arcane Crafter', 'human wizard 1, Int 11', { with: { ecole: 275 } }, '3 1 - - - - - - - -'],
    ['a cleric has a domain spell a level', 'human cleric 6, Wis 12', {}, '4 5 4 - - - - - - -'],
    ['a magus has few cantrips', 'human magus 2, Int 12', {}, '4 3 - - - - - - - -'],
    ['a class without spells', 'human barbarian 5, Int 18', {}, '- - - - - - - - - -'],
    ['a ring of wizardry doubles a level', 'human sorcerer 4, Cha 12', { on: [1678] }, '∞ 13 3 - - - - - - -'],
    [
      '... but not the slot of a school',
      'human wizard 1, Int 11',
      { on: [1678], with: { ecole: 42 } },
      '3 3 - - - - - - - -',
    ],
    ['a sacred servant has a domain spell a level', 'human paladin 4, Cha 14', { owns: [6618] }, '- 2 - - - - - - - -'],
  ])('%s', (_, who, more, expected) => {
    expect(perDay(who, more)).toBe(expected);
  });

  // A result of -1 says there are no spells at all, be it that the progression is empty or that,
  // as with rod before level 4, it has not begun. Class levels past 20 do not go beyond 9.
  it.each([
    ['mag', 1, 1],
    ['mag', 17, 9],
    ['mag', 30, 9],
    ['ens', 3, 1],
    ['bar', 20, 6],
    ['rod', 3, -1],
    ['rod', 4, 1],
    ['', 20, -1],
  ])('the progression %s at level %i reaches spell level %i', (progression, classLevel, highest) => {
    expect(maxNivSorts(classLevel, progression)).toBe(highest);
  });
});

it('spontaneous casters know some spells, and learn more', () => {
  // The first argument is the class level, the second the spell level.
  expect([0, 1, 2, 3].map((level) => nbSortsConnus(4, level, 'ens', 4))).toEqual([6, 3, 1, 0]);
  // This is the gain over the level before: 6 cantrips and 1 spell of level 2 are one more each
  // than at level 3, and level 1 stays at 3.
  expect([0, 1, 2, 3].map((level) => nbSortsConnusLeveling(4, level, 'ens', 4))).toEqual([1, 0, 1, 0]);
  // At the first level the gain is all that is known.
  expect(nbSortsConnusLeveling(1, 1, 'bar', 2)).toBe(2);
  expect(nbSortsConnusLeveling(5, 1, '', 6)).toBe(0);
});

// The +1 in 4+1 is the domain slot, which the counts above include: 5 and 4 for the same cleric.
// Concentration adds the ability modifier to the caster level, 6+1, while the SR test uses the
// caster level alone.
it.each<[string, string, More, string]>([
  [
    'the slot for a domain spell is told apart',
    'human cleric 6, Wis 12',
    {},
    '(4/4+1/3+1 ; CL 6th ; Concentration +7 ; SR test +6)',
  ],
  [
    'armour makes spells fail',
    'human sorcerer 1, Cha 12',
    { worn: { armure: 1621 } },
    '(&infin;/4 ; CL 1st ; Concentration +2 ; SR test +1 ; Spell failure 20%)',
  ],
  ['no spells, no summary', 'human paladin 3', {}, ''],
])('%s', (_, who, more, summary) => {
  // Only tags are removed, so the infinity sign is still an entity in the expected text.
  const plain = character(who, more).classe1_nbsorts_txt.replace(/<[^>]*>/g, '');
  expect(plain.trim()).toBe(summary);
});
