/*
 * Works out ability scores from a base, a set of bonuses and the conditions a creature is under.
 * Calls to under build the creature with its bonuses; calcCaracTemp then gives the score of the
 * moment and calcCaracPerm the lasting one. Some conditions replace the sum instead of adding to
 * it. The last tests cover a companion tied to its rider and an item being put on.
 */
import { expect, it } from 'vitest';
import type { PouvoirBaz } from '../../../src/model/pouvoir-baz';
import type { Ability } from '../../../src/model/tables/abilities';
import { calcCaracPerm, calcCaracTemp, calcIntPermComp } from '../../../src/rules/stats/abilities';
import { form, type Who } from '../creature';
import { under } from './worked-out';

/**
 * Marks a bonus as one that the permanent score may count.
 */
const lasting = { bonus_carac_permanent: true };

// Scores start at 10 unless the record says otherwise. Growth and shrinking are each reduced to
// their strongest, so 4, 2 and -2 make 10+4-2, which is 12. A dash means that the creature lacks
// the ability, which is not the same as 0: the paralyzed have Strength 0 even with a bonus of 4.
it.each([
  ['enhancement bonuses do not add up', 'force', [{ force_alt: 4 }, { force_alt: 2 }], {}, 14],
  ['untyped ones do', 'force', [{ force_aut: 1 }, { force_aut: 1 }], {}, 12],
  [
    'the best growth and the worst shrinking count',
    'force',
    [{ force_tai: 4 }, { force_tai: 2 }, { force_tai: -2 }],
    {},
    12,
  ],
  ['no score falls below 0', 'force', [{ force_tai: -4 }], { record: { force: 3 } }, 0],
  [
    'the mindless have no Intelligence',
    'intelligence',
    [{ intelligence_alt: 2 }],
    { record: { intelligence: 0 } },
    '-',
  ],
  ['feeblemind leaves 1 to them, too', 'intelligence', [], { record: { intelligence: 0 }, has: [2687] }, 1],
  ['the paralyzed have Strength 0, not none', 'force', [{ force_alt: 4 }], { has: [1289] }, 0],
  ['the helpless can use their Strength', 'force', [], { has: [1294] }, 10],
  ['the undead have no Constitution', 'constitution', [], { record: { archetypes: '39,' } }, '-'],
  ['a skeleton has Wisdom 10', 'sagesse', [], { owns: [2406], record: { sagesse: 16 } }, 10],
  ['calm emotions end all morale bonuses', 'force', [{ force_mor: 4 }], { has: [3073] }, 10],
  [
    "who baleful polymorph turns has the form's mind",
    'sagesse',
    [],
    { shape: [2954, form('animal', 4, { sagesse: 7 })], has: [2954] },
    7,
  ],
] as [string, Ability, Partial<PouvoirBaz>[], Who, number | '-'][])('%s', (_, ability, bonuses, who, expected) => {
  expect(calcCaracTemp(under(bonuses, who), ability)).toBe(expected);
});

it.each([
  ['only lasting bonuses', [{ force_alt: 4, ...lasting }, { force_alt: 6 }, { force_aut: 2 }], {}, 14],
  ['paralysis counts all the same', [], { has: [1289] }, 0],
] as [string, Partial<PouvoirBaz>[], Who, number][])('permanent Strength: %s', (_, bonuses, who, expected) => {
  // Of 4, 6 and 2 only the first carries the lasting mark, so 10 becomes 14.
  expect(calcCaracPerm(under(bonuses, who), 'force')).toBe(expected);
});

it('the living Constitution of an undead is the permanent one', () => {
  // The same archetype gives a dash for the score of the moment, yet the permanent one keeps the
  // 12 of the record.
  expect(calcCaracPerm(under([], { record: { archetypes: '39,', constitution: 12 } }), 'constitution')).toBe(12);
});

it('rage takes hold of a companion that can share it', () => {
  const rider = under([]);
  // The companion needs its rider in "of" and its place in "slot" besides the power and the active
  // rage.
  const companion = under([{ force_mor: 1 }], { owns: [1255], has: [3], of: rider, slot: 'compagnon_animal' });
  // The morale bonus of 1 does not come on top of the 2 points gained, or this would be 13.
  expect(calcCaracTemp(companion, 'force')).toBe(12);
  expect(calcCaracTemp(companion, 'charisme')).toBe(12);
});

it('a headband of intelligence brings its own skill, and no skill points', () => {
  const headband = 1850;
  const hero = under([], { record: { intelligence: 13 } });
  // Kept to compare afterwards, as the calculation has to deal with an item that the hero does not
  // wear.
  const before = hero.active;
  // The score stays at 13, without what the headband would add.
  expect(calcIntPermComp(hero, `${headband},`)).toBe(13);
  // Asking the question must leave the hero's active powers as they were.
  expect(hero.active).toBe(before);
});
