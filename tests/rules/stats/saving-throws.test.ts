/*
 * Checks saving throws, both as totals from `calcJS` and as the itemised text from `genJSTxt`.
 * Rows give class levels, power bonuses and a record; the type of a bonus decides whether it adds
 * up. The last test runs one creature through two slots to show where its base saves come from.
 */
import { expect, it } from 'vitest';
import type { PouvoirBaz } from '../../../src/model/pouvoir-baz';
import { calcJS, genJSTxt, type Save } from '../../../src/rules/stats/saving-throws';
import type { Who } from '../creature';
import { under } from './worked-out';

const barbarian = { 1: 3 }; // Fortitude +3, others +1

// Luck and untyped bonuses for all saves and for one are summed, while for morale the higher
// counts: 2 and 1 make 2. An orb replaces the total, so the 9 beside it does not raise 24.
it.each([
  ['good for a barbarian of level 3', 'Vig', [], { levels: barbarian }, 3],
  ['poor', 'Ref', [], { levels: barbarian }, 1],
  ['classes add up', 'Vig', [], { levels: { 1: 3, 3: 2 } }, 6],
  ['luck to all saves and to one add up', 'Ref', [{ JS_cha: 2 }, { JS_Ref_cha: 1 }], {}, 3],
  ['morale does not', 'Ref', [{ JS_mor: 2 }, { JS_Ref_mor: 1 }], {}, 2],
  ['nor does it count when emotions are calmed', 'Ref', [{ JS_mor: 2 }], { has: [3073] }, 0],
  ['untyped bonuses do', 'Vol', [{ JS_aut: 1 }, { JS_Vol_aut: 1 }], {}, 2],
  [
    'sidestepping takes the better of Dexterity and Charisma',
    'Ref',
    [],
    { owns: [5143], record: { charisme_temp: 14 } },
    2,
  ],
  ['an orb of the gold dragon gives its Will', 'Vol', [{ JS_aut: 9 }], { has: [2162] }, 24],
  ['of two orbs the better one counts', 'Vol', [], { has: [2158, 2162, 2165] }, 24],
] as [string, Save, Partial<PouvoirBaz>[], Who, number][])('%s', (_, save, bonuses, who, expected) => {
  expect(calcJS(under(bonuses, who), save)).toBe(expected);
});

// The ability is listed even at +0. For archetype 39 Charisma takes the place of Constitution: 2 +
// 3 + 1 = 6.
it.each([
  ['english', 'Ref', [{ JS_res: 1 }], { dexterite_temp: 8 }, 'Ref +1 (Dex -1, classes +1, resistance +1)'],
  [
    'francais',
    'Vig',
    [{ JS_cha: 1 }],
    { archetypes: '39,', charisme_temp: 14 },
    'Vig +6 (Cha +2, classes +3, chance +1)',
  ],
  ['francais', 'Vol', [], {}, 'Vol +1 (Sag +0, classes +1)'],
  ['english', 'Vig', [{ JS_aut: -2 }], {}, 'Fort +1 (Con +0, classes +3, other -2)'],
] as const)('the parts of a save, %s: %s', (langue, save, bonuses, record, expected) => {
  expect(genJSTxt(under(bonuses, { levels: barbarian, record: { langue, ...record } }), save)).toBe(expected);
});

it("a humanoid's hit dice have good Reflexes; a familiar saves by its master's classes", () => {
  const kobold = { FP: 1, nbDV: 6, niveaux_de_classe: '', niveaux_de_classe_base: '' } as const;
  const master = under([], { levels: barbarian });
  // Only the slot differs between the calls. Six hit dice give the ally 2, 5, 2; the familiar has
  // the master's 3 and 1, but a Reflex of 2.
  const saves = (slot: 'allie1' | 'familier') => {
    const ally = under([], { bestiary: kobold, slot, of: master });
    return [calcJS(ally, 'Vig'), calcJS(ally, 'Ref'), calcJS(ally, 'Vol')];
  };
  expect(saves('allie1')).toEqual([2, 5, 2]);
  expect(saves('familier')).toEqual([3, 2, 1]);
});
