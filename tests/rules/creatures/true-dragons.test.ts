/*
 * Exercises `chgtVarDragon`, which takes a race, an age from 1 to 12, a base value and the name of
 * a statistic, and returns that statistic for the age. The first table follows one statistic
 * through all the ages, the second looks at single ages where the base is a number or a coded
 * string, and the last test covers known spells. What the base must contain depends on the
 * statistic, so the rows also document its formats.
 */
import { describe, expect, it } from 'vitest';
import { chgtVarDragon } from '../../../src/rules/creatures/true-dragons';

const white = 'Dragon blanc';
const red = 'Dragon rouge';
const blue = 'Dragon bleu';
const silver = "Dragon d'argent";
const gold = "Dragon d'or";
const brass = "Dragon d'airain";
const ages = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12];

describe('true dragons grow with age', () => {
  it.each([
    ['FP', red, [0, 2, 4, 5, 7, 8, 9, 11, 12, 13, 14, 16]],
    ['tai', white, [3, 4, 5, 5, 6, 6, 6, 7, 7, 7, 7, 8]],
    ['tai', red, [4, 5, 6, 6, 7, 7, 7, 8, 8, 8, 8, 9]],
    ['DV', red, [0, 2, 4, 6, 8, 10, 12, 14, 16, 18, 20, 22]],
    ['nat', red, [0, 3, 6, 9, 12, 15, 18, 21, 24, 27, 30, 33]],
    ['force', red, [0, 4, 8, 10, 12, 14, 16, 18, 20, 22, 24, 26]],
    ['dexterite', red, [0, -2, -2, -2, -4, -4, -4, -6, -6, -6, -8, -8]],
    ['constitution', red, [0, 2, 4, 6, 6, 8, 8, 10, 10, 12, 12, 14]],
    ['sagesse', red, [0, 2, 2, 4, 4, 6, 6, 8, 8, 10, 10, 12]],
    ['RD', red, [0, 0, 0, 0, 5, 5, 10, 10, 15, 15, 20, 20]],
    ['NLS', white, [0, 0, 0, 0, 0, 1, 3, 5, 7, 9, 11, 13]],
    ['pres', white, [0, 0, 0, 0, 0, 180, 210, 240, 270, 300, 330, 360]],
  ])('%s of a %s', (statistic, race, expected) => {
    // With a base of 0, a statistic that is added to the base shows its change by age alone: the
    // hit dice of a red dragon give 0, 2, 4 and so on, two for each age after the first.
    const values = ages.map((age) => chgtVarDragon(race, age, 0, statistic));
    // `Number(value) || 0` turns an empty or non-numeric result into 0, so the zeros in the table
    // do not tell a real 0 from "nothing at this age".
    expect(values.map((value) => Number(value) || 0)).toEqual(expected);
  });

  // The fourth column is the base. For breath it is dice: '2d6' at age 3 gives '6d6', three times
  // two dice. For feats and languages a filled list wins: '12,' stays '12,', and '18_7,' returns
  // the '7,' behind the underscore. An unknown race still gets the two powers '4572,4563,', and a
  // statistic without a rule, such as BBA, returns its base.
  it.each([
    ['a gold dragon flies as if larger', gold, 1, 6, 'VD_vol', 200],
    ['a silver dragon flies better', silver, 1, 8, 'vol_man', 2],
    ['reach by size', red, 1, 9, 'allonge', 20],
    ['spell resistance from age 5', red, 5, 10, 'RM', 21],
    ['the breath grows each time', red, 3, '2d6', 'souf', '6d6'],
    ['a cone of fire', red, 9, '10d10_8', 'souf_code', 'Ref/0_60/cone_10d10/fire_1d4'],
    ['a line is twice as long', blue, 5, '4d8_6', 'souf_code', 'Ref/0_80/line_4d8/electricity_1d4'],
    ['powers by size and age', white, 2, 7, 'pou', '4572,4563,4569,4571,'],
    ['feats', white, 2, '', 'dons', '1509,1489,1317,'],
    ['feats of its own stay', white, 2, '12,', 'dons', '12,'],
    ['languages of a clever dragon', brass, 1, '14_', 'langues', '13,10,16,6,25,2,9,18,19,21,22,32,34,'],
    ['of a dull one', white, 1, '10_', 'langues', '13,'],
    ['languages of its own stay', white, 1, '18_7,', 'langues', '7,'],
    ['spells at will', red, 6, 15, 'pou_mag', '15///v_1039,2480,2488,'],
    ['none yet', red, 2, 9, 'pou_mag', ''],
    ['a dragon of another colour', 'Dragon mauve', 5, 7, 'pou', '4572,4563,'],
    ['other statistics', red, 12, 3, 'BBA', 3],
  ])('%s', (_, race, age, base, statistic, expected) => {
    // `toBe` is strict, so the kind of value counts too: flight speed must come back as the number
    // 200, breath as a string.
    expect(chgtVarDragon(race, age, base, statistic)).toBe(expected);
  });

  it('spells known come, and some go again', () => {
    // Five blocks joined by '///', in which nothing stands between the markers of the spell
    // levels.
    const none = Array(5).fill('_0__1__2__3__4__5__6__7__8__9__10_').join('///');
    // Splitting '_0_list_1_' at the underscores gives '', '0', 'list', so index 2 is the list of
    // level 0 in the first block.
    const cantrips = (race: string, age: number) => String(chgtVarDragon(race, age, none, 'sorts')).split('_')[2];
    expect(cantrips(red, 5)).toBe('1113,1105,1095,1107,1108,1041,');
    // Between ages 5 and 6 the spells 1111 and 1112 come in and 1105 drops out; at age 7 it is
    // back. The list is therefore not simply the previous one with additions.
    expect(cantrips(red, 6)).toBe('1113,1095,1107,1111,1108,1112,1041,');
    expect(cantrips(red, 7)).toContain('1105,');
    // A white dragon has no caster level before age 6, so the empty spell string must come back
    // unchanged. The next line does the same for a string that already holds a spell.
    expect(chgtVarDragon(white, 5, none, 'sorts')).toBe(none);
    expect(chgtVarDragon(red, 5, '_0_7,', 'sorts')).toBe('_0_7,');
  });
});
