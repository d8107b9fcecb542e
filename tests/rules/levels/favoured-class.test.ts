/*
 * Checks how the bonuses chosen for a favoured class are kept in one string, counted up, read back
 * and put into words. createOptCode gives the empty string, predOptCode adds a choice to it, and
 * predOptDecode turns it into a bonus. Underscores split counters, chosen powers are id_count
 * entries ending in a comma, and half-elves and half-orcs have three parts split by slashes. Later
 * cases read such strings from a Perso record, then compare the texts with the option numbers on
 * offer.
 */
import { describe, expect, it } from 'vitest';
import { Monstre } from '../../../src/model/monstre';
import { Perso } from '../../../src/model/perso';
import { isPossibleOpt, predOptText } from '../../../src/rules/leveling/favoured-class-texts';
import {
  createOptCode,
  genAddPouClasPred,
  getValFavClass,
  isAddSortCode,
  isDblCode,
  isTroisPlusCode,
  optionBonus,
  predOptCode,
  predOptDecode,
} from '../../../src/rules/levels/favoured-class';

const [halfElf, halfOrc, elf, gnome, halfling, human, dwarf] = [1, 2, 3, 4, 5, 6, 7];

describe('the code of a favoured class', () => {
  // Slashes split the half race's own options, those of the human parent and those of the other
  // parent, in this order. The middle part of a half-elf fighter therefore has the ten zeros of a
  // human fighter.
  it.each([
    ['human fighter', 5, human, '0_0_0_0_0_0_0_0_0_0'],
    ['half-elf bard', 2, halfElf, '0/0/0_0'],
    ['half-elf fighter', 5, halfElf, '0_0/0_0_0_0_0_0_0_0_0_0/0_0'],
    ['dwarf inquisitor', 15, dwarf, '0_0_0_0_0_0_0_0_0'],
    ['elf wizard', 6, elf, '0'],
  ])('of a %s begins empty', (_, classId, race, expected) => {
    expect(createOptCode(classId, race)).toBe(expected);
  });

  // Parts and counters are numbered from 1, and part 0 goes with a code that has no parts. An
  // empty key raises the first counter, while a key past the end changes nothing. Ids are compared
  // whole: 12 must not be found inside 112_3, so it gets its own entry. A plain count is dropped
  // once a power is chosen.
  it.each([
    ['a counter', '3', 1, dwarf, 0, '', '', '4'],
    ['one of two counters', '0_1', 5, elf, 0, 2, '', '0_2'],
    ['a counter that is not there', '0_1', 5, elf, 0, 3, '', '0_1'],
    ['two manoeuvres of a human fighter', '0_0_0_0_0_0_0_0_0_0', 5, human, 0, 3, 8, '0_0_1_0_0_0_0_1_0_0'],
    ['the same manoeuvre twice', '0_0_0_0_0_0_0_0_0_0', 5, human, 0, 3, 3, '0_0_2_0_0_0_0_0_0_0'],
    ['a halfling monk, who has nothing to choose', '0_0', 7, halfling, 0, '', '', '1_0'],
    ['the first power of a list', '0', 4, elf, 0, 112, '', '112_1,'],
    ['a power again', '3046_1,112_1,', 4, elf, 0, 112, '', '3046_1,112_2,'],
    ['a power whose id ends another one', '112_3,', 4, elf, 0, 12, '', '112_3,12_1,'],
    ['a list after a choice without a power', '1', 4, elf, 0, 112, '', '112_1,'],
    ['the part of the other parent', '0/0/0_0', 2, halfElf, 3, 2, '', '0/0/0_1'],
    ['the human part', '2/0/0', 7, halfOrc, 2, '', '', '2/1/0'],
  ] as const)('counts %s', (_, code, classId, race, part, key, secondKey, expected) => {
    expect(predOptCode(code, classId, race, part, key, secondKey)).toBe(expected);
  });

  // Fractions are rounded down: 7 halves give 3 and 5 thirds give 1. The half-elf's 6 is 1 from
  // its own part, 2 from the human third counter and 3 from the elven part.
  it.each([
    ['speed comes in steps of 5 feet', '9', 1, elf, 'VDbase', 5],
    ['half points are rounded down', '7_5', 1, human, 'sensPieges', 3],
    ['thirds too', '7_5', 1, human, 'superstition', 1],
    ['a gnome barbarian senses traps', '5', 1, gnome, 'sensPieges', 2],
    ['half a use for each choice of a power', '112_2,12_1,', 4, elf, 112, 1],
    ['a whole level for each choice of a revelation', '112_2,', 16, elf, 112, 2],
    ['a half-elf adds up all three parts', '1_0/0_0_2_0_0_0_0_0_0_0/3_0', 5, halfElf, 'DMDdesa', 6],
    ['an unknown key', '7', 1, dwarf, 'nbKi', 0],
  ] as const)('reads %s', (_, code, classId, race, key, expected) => {
    expect(predOptDecode(code, classId, race, key)).toBe(expected);
  });

  it('tells the kinds of code', () => {
    // Builds one row for each race from 1 to 8 with the class ids up to 21 that pass, so a wrong
    // pairing shows in the row of its race.
    const pairs = (test: (classId: number, race: number) => boolean) =>
      [1, 2, 3, 4, 5, 6, 7, 8].map((race) =>
        Array.from({ length: 21 }, (_, i) => i + 1).filter((id) => test(id, race)),
      );
    expect(pairs(isDblCode)).toEqual([[5], [], [2, 5, 11], [5], [1, 5, 7], [1, 10, 14], [5], []]);
    expect(pairs(isTroisPlusCode)).toEqual([[3, 4], [9], [4, 6, 9], [4, 6], [4, 9], [], [3, 9], []]);
    const spells = [[16, 17], [16], [12, 15, 17], [], [12], [2, 4, 6, 12, 15, 16, 17], [], []];
    expect(pairs(isAddSortCode)).toEqual(spells);
  });
});

describe('what a character has from its favoured classes', () => {
  // The bard class is in the second favoured slot, so its code must come from bonspe_pred2. The 3
  // is the half-elf part, and the final 1 is the second elven counter.
  const bard = new Perso({ race: halfElf, classe_pred1: 9, classe_pred2: 2, bonspe_pred2: '3/0/0_1' });

  it('reads the race asked only', () => {
    expect(getValFavClass(bard, 2, halfElf)).toBe(3);
    expect(getValFavClass(bard, 2, halfElf, true, 'DMDdest')).toBe(1);
    expect(getValFavClass(bard, 2, elf, true, 'DMDdest')).toBe(0);
    expect(getValFavClass(new Monstre(), 2, halfElf)).toBe(0);
  });

  // Where getValFavClass wants the character's own race and adds up the parts, optionBonus looks
  // at a single part: DMDdest is found under elf but not under half-elf.
  it('reads the options of a parent race by themselves', () => {
    expect(optionBonus(bard, 2, elf, 'DMDdest')).toBe(1);
    expect(optionBonus(bard, 2, halfElf, 'DMDdest')).toBe(0);
    expect(optionBonus(bard, 2, halfElf)).toBe(3);
    expect(optionBonus(bard, 2, dwarf, 'DMDdest')).toBe(0);
  });

  it('does not take the power chosen for a count', () => {
    const sorcerer = new Perso({ race: elf, classe_pred1: 4, bonspe_pred1: '112_2,' });
    expect(getValFavClass(sorcerer, 4, elf)).toBe(0);
  });

  // Class 0 adds nothing, and repeats are kept: both elven classes lead to 5308, so it is listed
  // twice.
  it.each([
    [halfElf, 5, 6, '5312,5316,5308,4411,'],
    [elf, 2, 5, '5308,5308,'],
    [halfling, 1, 17, '5337,'],
    [halfling, 13, 0, '5334,'],
    [8, 1, 5, ''],
  ])('race %i, classes %i and %i act through %s', (race, class1, class2, expected) => {
    expect(genAddPouClasPred(race, class1, class2)).toBe(expected);
  });
});

describe('the texts of favoured classes', () => {
  const prefix = '<i>Alternate Favored Class Bonuses. </i>';

  it('give a half-elf three, with an empty one where a class offers nothing', () => {
    const trapSense = "Add a +1/4 bonus to the barbarian's trap sense.";
    expect(
      predOptText(1, halfElf, 'english')
        .split('</br>')
        .map((line) => line.slice(0, 5)),
    ).toEqual(['#1. <', '#2. <', '#3. <']);
    expect(predOptText(1, halfElf, 'english', true)).toBe(prefix + trapSense);
    // Empty options keep their number, which lets isPossibleOpt answer with 2 although it is the
    // only text left.
    const magus = predOptText(19, halfElf, 'english');
    expect(magus).toBe(`#1. </br>#2. ${prefix}Add +1/4 point to the magus' arcane pool.</br>#3. `);
    expect(isPossibleOpt(magus, halfElf)).toBe('2,');
  });

  it('have French texts', () => {
    const untranslated = [];
    for (let classId = 1; classId <= 21; classId++) {
      for (let race = 1; race <= 8; race++) {
        // Only the words after the prefix are compared, because a translated prefix would hide a
        // body still in English. Pairs without any option are skipped.
        const french = predOptText(classId, race, 'francais', true);
        if (french && french.split('</i>')[1] === predOptText(classId, race, 'english', true).split('</i>')[1]) {
          untranslated.push([classId, race]);
        }
      }
    }
    expect(untranslated).toEqual([]);
  });

  it('offer nothing to an orc who is no barbarian', () => {
    expect(predOptText(5, 8, 'english')).toBe('');
    expect([isPossibleOpt('', 8), isPossibleOpt(predOptText(1, 8, 'english'), 8)]).toEqual(['', '1,']);
  });
});
