/*
 * Checks what single powers give to one type of armour class bonus, each time for a creature that
 * has only what the rule in question needs. Many cases come in pairs that differ in one detail,
 * such as a shield, a condition or the weight of armour, so that the detail must be what turns the
 * bonus on or off. The entered value stays empty unless the power asks for a choice.
 */
import { expect, it } from 'vitest';
import type { BonusField } from '../../../src/model/pouvoir-baz';
import { creature, form, type Who } from '../creature';
import { gives } from './gives';
import { armed, shield } from './items';

const FIGHT_DEFENSIVELY = 1351;
const TOTAL_DEFENSE = 1352;
const SWORD = 31;

/**
 * Three ranks in acrobatics raise the bonus from 2 to 3. The five ranks in dance do that only for
 * whoever chose 4461, so ranks(2, 5) gives 2 in one case and 3 in another.
 */
const ranks = (acrobaties_DM: number, representation_danse_DM = 0) => ({ acrobaties_DM, representation_danse_DM });
/**
 * Wisdom 14 adds 2 and level 8 a quarter, 2 more, which makes 4. With the robe the level counts as
 * 13, whose quarter is rounded down to 3: 5 in all.
 */
const monk = (level: number, has: number[] = []): Who => ({ levels: { 7: level }, has, record: { sagesse_temp: 14 } });

it.each([
  ['fighting defensively helps the untrained by 2', 'CA_esq', FIGHT_DEFENSIVELY, { record: ranks(2, 5) }, '', 2],
  ['and acrobats by 3', 'CA_esq', FIGHT_DEFENSIVELY, { record: ranks(3) }, '', 3],
  [
    'a versatile dancer dances out of reach',
    'CA_esq',
    FIGHT_DEFENSIVELY,
    { chose: [4461], record: ranks(2, 5) },
    '',
    3,
  ],
  ['two weapons ward off blows', 'CA_bou', 1343, armed(SWORD, SWORD), '', 1],
  ['and more in total defence', 'CA_bou', 1343, { ...armed(SWORD, SWORD), has: [TOTAL_DEFENSE] }, '', 2],
  ['one weapon does not', 'CA_bou', 1343, armed(SWORD), '', 0],
  ['a monk adds Wisdom and a quarter of the level', 'CA_aut', 3613, monk(8), '', 4],
  ['a monk in a robe for monks counts five levels more', 'CA_aut', 3613, monk(8, [2020]), '', 5],
  ['a pinned monk has no such bonus', 'CA_aut', 3613, monk(8, [1281]), '', 0],
  ['a monk with a shield has none either', 'CA_aut', 3613, { levels: { 7: 8 }, ...shield(18) }, '', 0],
  ['haste and a rain of blows do not add up', 'CA_esq', 866, { record: { pouvoirs_actives_liId: '4457,' } }, '', 0],
  [
    'heavier armour slows the dance, not the haste',
    'CA_esq',
    866,
    { record: { pouvoirs_actives_liId: '4457,', typ_armure_portee: 2 } },
    '',
    1,
  ],
] as [string, BonusField, number, Who, string | number, number][])('%s', (_, field, power, who, entered, expected) => {
  // Two cases ask for haste while 4457 is active. It gives 0 as long as the dance grants its own
  // bonus, and 1 once medium armour has taken that away.
  expect(gives(field, power, who, entered)).toBe(expected);
});

it.each([
  ['chosen profane', 'LG', '__inq_bon:2__', [0, 2]],
  ['good without a choice', 'LG', '', [2, 0]],
  ['evil without a choice', 'NE', '', [0, 2]],
  ['neutral without a choice', 'N', '', [2, 0]],
])('the judgment of protection is sacred or profane: %s', (_, alignement, option_baz, expected) => {
  const inquisitor = creature({ levels: { 15: 5 }, record: { alignement, option_baz } });
  // Both fields are read each time, because the bonus must stand in one and be 0 in the other;
  // otherwise it would count twice. A choice in option_baz goes before the alignment.
  expect([gives('CA_sac', 5013, inquisitor), gives('CA_mal', 5013, inquisitor)]).toEqual(expected);
});

// The kind of creature matters as well as its size: a humanoid gets 0, but one with the giant
// subtype gets 4.
it.each([
  ['a Large dragon', 2953, form('dragon', 6), 6],
  ['a Huge animal', 2953, form('animal', 7), 6],
  ['a humanoid: no thicker skin', 2943, form('humanoide', 5), 0],
  ['a humanoid giant counts as giant', 3062, form('humanoide', 6, { sous_types_base: '__geant:true__' }), 4],
  ['an ooze', 2825, form('vase', 5), 0],
])('natural armour in the form of %s', (_, power, shape, expected) => {
  expect(gives('CA_nat', power, { shape: [power, shape] })).toBe(expected);
});

it.each([
  ['a trait that toughens the skin', '__adaptation:3772_6,__', 2],
  ['another trait', '__adaptation:3772_4,__', 0],
  ['the same number for another enemy', '__adaptation:3772_2,/3771_4,__', 0],
])('a ranger adapted to animals by %s', (_, option_baz, expected) => {
  // The last argument is the enemy faced. The adaptation must pair that enemy with trait 6 to give
  // 2; paired with 4 it gives 0.
  expect(gives('CA_nat', 6646, { record: { option_baz } }, 3772)).toBe(expected);
});
