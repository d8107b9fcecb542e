/*
 * Checks the levels that stand behind class options such as revelations, curses, rage powers,
 * companions, bardic performances, fighter feats, sneak attack and armour training. Some functions
 * take a built creature and others only its record, so the cases pass whichever is needed.
 * Performances, sneak attack and armour training also depend on the archetypes, and for the latter
 * two the needed class and archetypes are put into the stores first.
 */
import { describe, expect, it } from 'vitest';
import { Archetype } from '../../../src/model/archetype';
import { Classe } from '../../../src/model/classe';
import { Perso } from '../../../src/model/perso';
import {
  calcNivAttSour,
  calcNivEidolon,
  calcNivGueDon,
  calcNivImp,
  calcNivMal,
  calcNivPouDeRage,
  calcNivRepBard,
  calcNivRev,
  genRepBard,
  getEntArmureNiv,
} from '../../../src/rules/levels/option-levels';
import { Archetypes } from '../../../src/store/archetypes';
import { Classes } from '../../../src/store/classes';
import { creature, type Who } from '../creature';

const elf = 3;

describe('feature levels', () => {
  const oracle = { levels: { 16: 5, 38: 2 } };

  // Two choices of the same power are worth one level, rounded down: 56_3 lifts 5 to 6 and 1189_4
  // lifts 5 to 7, while the entry for power 12 is ignored. A half-elf's elven choices are read
  // from the third part. For the curse set by a power, the first number of 9/2 becomes the level.
  it.each([
    ['a revelation', calcNivRev, 56, oracle, 5],
    ['a revelation of a rage prophet', calcNivRev, 56, { ...oracle, owns: [6014] }, 7],
    ['a revelation that an elf favours', calcNivRev, 56, favouring(elf, 16, '56_3,12_4,'), 6],
    ['one that a half-elf took from the elven options', calcNivRev, 56, favouring(1, 16, '0/0/56_2,'), 6],
    ['a curse that a gnome favours', calcNivMal, 1189, favouring(4, 16, '1189_4,'), 7],
    ['a curse set by a power', calcNivMal, 1189, { ...oracle, has: [8050], entered: { 8050: '9/2' } }, 9],
    ['rage powers, by class and domain', calcNivPouDeRage, 0, { levels: { 1: 3 }, owns: [122] }, 3],
  ] as [string, typeof calcNivRev, number, Who, number][])('%s', (_, levelOf, power, who, expected) => {
    expect(levelOf(creature(who), power)).toBe(expected);
  });

  function favouring(race: number, classId: number, code: string): Who {
    return { levels: { [classId]: 5 }, record: { race, classe_pred1: classId, bonspe_pred1: code } };
  }

  it('companions and healing need their class feature', () => {
    const summoner = creature({ levels: { 14: 4 } }).record;
    expect(calcNivEidolon(summoner)).toBe(0);
    // Object.assign changes the record in place, so the same summoner is worth 0 before it has
    // power 48 and 4 afterwards.
    expect(calcNivEidolon(Object.assign(summoner, { pouvoirs_du_perso: '48,' }))).toBe(4);
    expect(calcNivImp(creature({ levels: { 8: 4, 13: 3 }, owns: [3634, 4968] }).record)).toBe(5);
  });
});

describe('bardic performance', () => {
  // Class 27 counts from its third level, so level 3 is worth 1. Power 7194 gives 1 whatever the 4
  // levels of another class.
  it.each([
    ['a bard', { 2: 4 }, '', 4],
    ['a class that begins to count at level 3', { 27: 3 }, '', 1],
    ['by a power alone', { 1: 4 }, '7194,', 1],
  ])('%s', (_, levels, powers, expected) => {
    expect(calcNivRepBard(creature({ levels }).record, powers)).toBe(expected);
  });

  // A replacing performance takes the place of the old one in the list: 6164 stands third, where 9
  // was. Level 0 gives an empty string.
  it.each([
    ['at level 1', 1, 0, '7,8,9,10,'],
    ['without level', 0, 0, ''],
    ['a dervish dancer loses most', 20, 13, '7,8,9,3225,'],
    ['a savage skald gains one', 12, 26, '7,8,6164,10,3225,6165,3227,3228,6167,6166,'],
  ])('performances %s', (_, level, archetype, expected) => {
    expect(genRepBard(undefined, level, archetype)).toBe(expected);
  });

  it('follows the archetypes of a record; the first one takes a performance that both replace', () => {
    // The bard is the second class, and its archetypes are in arch3 and arch4, so the slots must
    // be matched to the right class.
    const bard = new Perso({ classe1: 4, classe2: 2, arch3: 20, arch4: 19 });
    expect(genRepBard(bard, 1)).toBe('8,9,6111,');
  });
});

describe('fighters and rogues', () => {
  const names = { nom_EN: 'Guard', nom_FR: 'Garde' };
  // Archetype 911 takes away power 35, on which sneak attack rests. Archetype 912 removes two
  // steps of armour training, at levels 3 and 7, and gives the second one back at level 9.
  Archetypes.add(
    new Archetype({ ...names, id: 14, classe: 7 }),
    new Archetype({ ...names, id: 911, classe: 11, pou_remp_niv1: '35,' }),
    new Archetype({ ...names, id: 912, classe: 5, pou_remp_niv3: '3382,', pou_remp_niv7: '3383,', pou_niv9: '3383,' }),
  );
  Classes.add(
    new Classe({ ...names, id: 5, pou_niv3: '3382,', pou_niv7: '3383,', pou_niv11: '3384,', pou_niv15: '3385,' }),
  );

  // The optional arguments are the class about to gain a level and whether monk weapons are meant.
  // Class 5 as the first one makes 3 count as 4, and 5 magus levels add 2.
  it.each([
    ['fighter and eldritch knight', { levels: { 5: 3, 26: 2 } }, [], 5],
    ['with the level being taken', { levels: { 5: 3 } }, [5], 4],
    ['with half the magus levels', { levels: { 5: 3, 19: 5 }, chose: [7662] }, [], 5],
    ['a martial artist and monk weapons', { levels: { 5: 3, 7: 4 }, record: { arch3: 14 } }, [0, true], 8],
  ] as [string, Who, [number?, boolean?], number][])('feats: %s', (_, who, args, expected) => {
    expect(calcNivGueDon(creature(who).record, ...args)).toBe(expected);
  });

  // The result is in dice, one for every two rogue levels begun. The class being taken counts as
  // one level more, so 2 levels are treated as 3 and give 2 dice.
  it.each([
    ['a rogue', { levels: { 11: 1 } }, 0, 1],
    ['about to reach level 2', { levels: { 11: 1 } }, 11, 1],
    ['about to reach level 3', { levels: { 11: 2 } }, 11, 2],
    ['whose archetype has none', { levels: { 11: 5 }, record: { arch1: 911 } }, 0, 0],
    ['by race', { bestiary: { nom_FR: 'Babau' } }, 0, 2],
  ] as [string, Who, number, number][])('sneak attack: %s', (_, who, taken, expected) => {
    expect(calcNivAttSour(creature(who).record, taken)).toBe(expected);
  });

  // A step that is not gained is written as 99, which keeps four places in the string. With
  // archetype 912 the first step is lost and the second moves from 7 to 9.
  it('armour training comes at the levels that class and archetypes give', () => {
    expect(getEntArmureNiv(new Perso({ classe1: 5 }))).toBe('3_7_11_15');
    expect(getEntArmureNiv(new Perso({ classe2: 5, arch4: 912 }))).toBe('99_9_11_15');
    expect(getEntArmureNiv(new Perso({ classe1: 1 }))).toBe('99_99_99_99');
  });
});
