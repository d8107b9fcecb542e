/*
 * Checks what single powers give to ability scores, without calculating a whole character. A field
 * is named by an ability and a type of bonus, and the same question is put for all six abilities,
 * so a case also shows which of them must stay untouched. Results are rows of numbers, with the
 * three physical abilities first and the three mental ones after them.
 */
import { describe, expect, it } from 'vitest';
import type { BonusField } from '../../../src/model/pouvoir-baz';
import { creature, form, type Who } from '../creature';
import { gives } from './gives';

/**
 * The order matters: expected rows are read by position, and the tests cut this list after the
 * third entry.
 */
const abilities = ['force', 'dexterite', 'constitution', 'intelligence', 'sagesse', 'charisme'];

/** What a power gives to the six abilities under one type of bonus. */
function scores(power: number, type: string, who: Who, entered: string | number = ''): unknown[] {
  const context = creature(who);
  return abilities.map((ability) => gives(`${ability}_${type}` as BonusField, power, context, entered));
}

describe('ability bonuses', () => {
  // A mutagen is spread over two types of bonus: the gain of the body is 'alc', the loss of the
  // mind 'aut'. So each case asks twice and keeps one half of each answer.
  it.each([
    ['a mutagen raises the first ability when nothing was chosen', [], '', [4, 0, 0], [-2, 0, 0]],
    ['a greater mutagen raises two', [4937], 3, [0, 6, 4], [0, -2, -2]],
    ['a grand mutagen raises all three', [4937, 4939], 1, [8, 4, 6], [-2, -2, -2]],
    ['a true mutagen raises all alike', [4939, 4954], 5, [8, 8, 8], [-2, -2, -2]],
  ])('%s', (_, owns, choice, physical, mental) => {
    expect(scores(4940, 'alc', { owns }, choice).slice(0, 3)).toEqual(physical);
    expect(scores(4940, 'aut', { owns }, choice).slice(3)).toEqual(mental);
  });

  // The curse counts abilities from 0: choice 2 is Constitution, and 6 lies beyond the last one,
  // so nothing is lowered. The evolutions count from 1 in their last part: those ending in 3 and 1
  // raise Constitution and Strength by 2, and the second one ending in 1 adds nothing.
  it.each([
    ['a curse lowers the chosen ability', 2918, {}, 2, [0, 0, -6, 0, 0, 0]],
    ['a curse on saving throws lowers none', 2918, {}, 6, [0, 0, 0, 0, 0, 0]],
    [
      'an eidolon is raised by the first increase of each ability',
      5275,
      { allies: { eidolon_evolutions_base: '29_1_3,29_1_1,29_4_1,' }, of: creature({}), slot: 'eidolon' },
      '',
      [2, 0, 2, 0, 0, 0],
    ],
    [
      'a robe of powerlessness hits the ability of the best caster level',
      2135,
      {
        levels: { 3: 5, 4: 2 },
        record: { nls_divin_max: 5, nls_profane_max: 2, classe1_nls_pui: 5, classe2_nls_pui: 2 },
      },
      '',
      [undefined, undefined, undefined, 0, -10, 0],
    ],
  ] as [string, number, Who, string | number, unknown[]][])('%s', (_, power, who, entered, expected) => {
    const all = scores(power, 'aut', who, entered);
    // An undefined value means that the ability is not checked. The result is blanked at the same
    // place, so the robe is tested on the mental abilities alone.
    expect(expected.map((value, i) => (value === undefined ? undefined : all[i]))).toEqual(expected);
  });

  it('a wizard enhances a second ability at level 20', () => {
    const at = (level: number) => scores(3589, 'alt', { levels: { 6: level } }, 3).slice(0, 3);
    expect([at(19), at(20)]).toEqual([
      [4, 0, 0],
      [5, 5, 0],
    ]);
  });

  it('a belt of dwarvenkind strengthens everyone but dwarves', () => {
    // Number 7 stands for dwarves here: the same belt gives them 0 and another race 2.
    expect(gives('constitution_alt', 2022, { record: { race: 3 } })).toBe(2);
    expect(gives('constitution_alt', 2022, { record: { race: 7 } })).toBe(0);
  });
});

describe('size bonuses of a form', () => {
  const spells = { greaterPolymorph: 2953, changeShape: 3591, undeadAnatomy: 7909, wildShape: 2825 };

  // The number in a form is its size: 3 is Tiny, 5 Medium and 6 Large. Kind, size and subtypes
  // together decide the row.
  it.each([
    ['a Medium magical beast', spells.greaterPolymorph, form('creature magique', 5), [4, 0, 0]],
    ['a Large animal', spells.greaterPolymorph, form('animal', 6), [4, -2, 0]],
    [
      'a Large earth elemental',
      spells.greaterPolymorph,
      form('exterieur', 6, { sous_types_base: '__elementaire:true__terre:true__' }),
      [6, -2, 2],
    ],
    ['a magical beast by a low wizard', spells.changeShape, form('creature magique', 3), [-2, 8, 0]],
    ['a Tiny undead of the strongest spell', spells.undeadAnatomy, form('mort-vivant', 3), [-2, 8, 0]],
    ['no form yet', spells.wildShape, 0, [0, 0, 0]],
    ['a form that the power does not cover', spells.greaterPolymorph, form('fee', 5), [0, 0, 0]],
  ])('%s', (_, power, shape, expected) => {
    // The shape is stored under the power that is asked about. A missing or unsuitable form must
    // give 0, not undefined.
    expect(scores(power, 'tai', { shape: [power, shape] }).slice(0, 3)).toEqual(expected);
  });
});
