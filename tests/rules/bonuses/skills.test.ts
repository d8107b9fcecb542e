/*
 * Tests bonuses to skills. The first group goes through the whole skill list for each power, so it
 * also notices a bonus on a skill that should have none. The second asks for single fields, among
 * them some that lie outside that list, such as jumping.
 */
import { describe, expect, it } from 'vitest';
import type { BonusField } from '../../../src/model/pouvoir-baz';
import { skills } from '../../../src/model/tables/skills-list';
import { creature, type Who } from '../creature';
import { gives } from './gives';

/** The skills that a power helps, with the bonus. */
function helped(power: number, who: Who, ending = ''): Record<string, unknown> {
  // Built once and passed on as a context, so the creature is not made anew for each skill in the
  // list.
  const c = creature(who);
  // `ending` picks a variant of the field: '_tra' asks for acrobaties_tra instead of acrobaties.
  const bonuses = skills.map((skill) => [skill, gives(`${skill}${ending}` as BonusField, power, c)]);
  return Object.fromEntries(bonuses.filter(([, bonus]) => bonus !== 0 && bonus !== ''));
}

const option = (option_baz: string): Who => ({ record: { option_baz } });

describe('skills that powers help', () => {
  // Ten ranks double a feat's bonus for the skill that has them. Focus on armour crafting gives 6
  // instead of 3, and feat 1515 gives vol 4 but leaves acrobaties, without ranks, at 2. Half a
  // level is rounded down: level 9 gives 4.
  it.each([
    ['focus on the first skill', 156, {}, { acrobaties: 3 }],
    ['on one of the crafts, with ten ranks', 162, { record: { artisanat_armes_DM: 10 } }, { artisanat_armes: 6 }],
    ['on a profession behind the soothsayer', 218, {}, { profession_fermier: 3 }],
    ['on soothsaying', 2504, {}, { profession_devin: 3 }],
    ['on the last skill', 249, {}, { vol: 3 }],
    ['half the level to alchemy', 983, { levels: { 1: 9 } }, { artisanat_alchimie: 4 }],
    ['and to trapping', 1035, { levels: { 1: 9 } }, { profession_trappeur: 4 }],
    ['two skills of one feat', 1515, { record: { vol_DM: 10 } }, { acrobaties: 2, vol: 4 }],
    [
      'a prodigy in mining and fishing',
      4434,
      { record: { prodigeSkills: '83,74,' } },
      { profession_mineur: 2, profession_pecheur: 2 },
    ],
    ['a scholar of nobility', 7549, option('__erudit:27,__'), { connaissances_noblesse: 2 }],
    ['a talent for dancing', 6746, option('__eager_performer:56_1120__'), { representation_danse: 1 }],
    [
      'a nimble mutagen',
      4940,
      { levels: { 34: 7 }, owns: [5984] },
      { acrobaties: 3, discretion: 3, equitation: 3, escamotage: 3, evasion: 3, sabotage: 3, vol: 3 },
    ],
  ] as [string, number, Who, Record<string, number>][])('%s', (_, power, who, expected) => {
    expect(helped(power, who)).toEqual(expected);
  });

  // The number 26 in the option does two things: it chooses the skill that gets the bonus, and it
  // comes back in the list of class skills.
  it('a trait helps the skill chosen and makes it a class skill', () => {
    const rogue = option('__jenivereCrew:26__');
    expect(helped(6814, rogue, '_tra')).toEqual({ connaissances_nature: 1 });
    expect(gives('comp_de_classe', 6814, rogue)).toBe('26,');
  });
});

/**
 * The 3 in `has` puts the rage in effect. A case that needs another active power must list 3
 * again, because its `has` replaces this one.
 */
const raging = { levels: { 1: 6 }, has: [3] };

// In rage the leap is worth the level, 6, and without it 0. For 3725 the entered 5 counts once
// 1387 is owned and is 0 before that. Mockery turns the entered 2 into a penalty.
it.each([
  ['a jump at caster level 4', 'acrobaties_sauts_alt', 1186, {}, 4, 10],
  ['a jump at caster level 9', 'acrobaties_sauts_alt', 1186, {}, 9, 30],
  ['a leap in rage', 'acrobaties_sauts_alt', 1243, raging, '', 6],
  ['a leap in cold blood', 'acrobaties_sauts_alt', 1243, { levels: { 1: 6 } }, '', 0],
  ['out of a net in rage, with furious weapons', 'evasion', 6063, { ...raging, has: [3, 6209] }, '', 6],
  ['mockery', 'diplomatie', 6129, {}, 2, -2],
  ['strength impresses nobody by itself', 'intimidation', 3725, {}, 5, 0],
  ['only those who show it', 'intimidation', 3725, { owns: [1387] }, 5, 5],
  ['a hunter as silent as an owl', 'discretion_apt', 4714, { levels: { 46: 8 } }, '', 6],
] as [string, BonusField, number, Who, string | number, number][])('%s', (_, field, power, who, entered, expected) => {
  expect(gives(field, power, who, entered)).toBe(expected);
});
