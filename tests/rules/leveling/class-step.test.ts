/*
 * Covers the step in which a level gets its class: the hit points of a die, the features that come
 * with the level, the classes on offer and the reasons for refusing one. Levels are made from a
 * short description of the character, the choices collected so far and fields to set on it. Some
 * tests add archetypes or classes to the shared stores first, so that their ids are known there
 * when the level is worked out.
 */
import { describe, expect, it } from 'vitest';
import { Archetype } from '../../../src/model/archetype';
import { Classe } from '../../../src/model/classe';
import { freeSlot, offeredClasses, refusalOf } from '../../../src/rules/leveling/class-choice';
import { featuresOfLevel } from '../../../src/rules/leveling/class-features';
import { hitPointsOf } from '../../../src/rules/leveling/hit-points';
import { Archetypes } from '../../../src/store/archetypes';
import { Classes } from '../../../src/store/classes';
import { character } from '../character';
import { firstLevel, nextLevel } from './new-level';

const barbarian = 1;
const sorcerer = 4;
const paladin = 8;
const hellknight = 48;

const names = (classes: readonly Classe[]) => classes.map((classe) => classe.nom_EN);

it.each([
  [8, 5],
  [10, 6],
  [12, 7],
])('the average of a d%i is %i', (die, points) => {
  // With 2 the result is the fixed average, half the die plus one: 8 / 2 + 1 = 5. With 1 it is a
  // roll, so just its range can be checked.
  expect(hitPointsOf(2, die)).toBe(points);
  // A missing result becomes 0, which is below the range and fails the test.
  const rolled = hitPointsOf(1, die) ?? 0;
  expect(rolled >= 1 && rolled <= die).toBe(true);
});

describe('the features of a level', () => {
  it.each([
    ['those of the class', 'human barbarian 2', {}, '1213,'],
    ['those of a new class are those of its first level', 'human barbarian 2', { classe: paladin }, '25,26,27,3686,'],
  ])('%s', (_, who, collected, features) => {
    // A barbarian of level 2 who turns to paladin gets the paladin's first level, although it is
    // the third level of the character.
    expect(featuresOfLevel(nextLevel(who, collected))).toBe(features);
  });

  it('an archetype adds its own behind them and takes others away', () => {
    // For level 3 the class alone gives 1213. The archetype names it as replaced and brings 500,
    // so 500 is what remains.
    Archetypes.add(new Archetype({ id: 9001, classe: barbarian, pou_niv3: '500,', pou_remp_niv3: '1213,' }));
    expect(featuresOfLevel(nextLevel('human barbarian 2', {}, { with: { arch1: 9001 } }))).toBe('500,');
  });

  it('the discipline of a Hellknight is that of the order', () => {
    Classes.add(new Classe({ id: hellknight, nom_EN: 'Hellknight', typ_classe: 2, pou_niv3: '12,7604,' }));
    // The order is read from the option text. Entry 7604 gives way to the discipline of that
    // order, while 12 stays untouched.
    const order = (name: string) =>
      nextLevel('human hellknight 2', {}, { with: { option_baz: `__ordreChevalierInfernal:${name}__` } });
    expect(featuresOfLevel(order('Rack'))).toBe('12,7608,');
    expect(featuresOfLevel(order('God Claw'))).toBe('12,7611,');
  });
});

describe('a new class', () => {
  it('is one that the character has not got, of the kind asked', () => {
    Classes.add(new Classe({ id: hellknight, nom_EN: 'Hellknight', typ_classe: 2 }));
    const level = nextLevel('human barbarian 2 sorcerer 1');
    expect(names(offeredClasses(level, 0, false))).not.toContain('Barbarian');
    expect(names(offeredClasses(level, 0, false))).toContain('Druid');
    expect(names(offeredClasses(level, 2, false))).toContain('Hellknight');
    // Kind 4 does not separate the classes: the prestige class and an ordinary one stand in the
    // same list.
    expect(names(offeredClasses(level, 4, false))).toEqual(expect.arrayContaining(['Hellknight', 'Paladin']));
  });

  it('is one whose requirements are met, when they are checked', () => {
    const level = nextLevel('human barbarian 2', {}, { with: { alignement: 'CN' } });
    // A chaotic neutral character can be a druid but not a paladin, who has to be lawful good. The
    // last argument switches this check on.
    expect(names(offeredClasses(level, 0, true))).toContain('Druid');
    expect(names(offeredClasses(level, 0, true))).not.toContain('Paladin');
  });

  it('goes into the first free slot, and is refused when there is none', () => {
    // Together with the barbarian in the first slot these fill five slots, one level each, so the
    // Hellknight would be a sixth class.
    const full = { classe2: 3, classe3: 4, classe4: 8, classe5: 9, niveau: 5 };
    // Slots are counted from 1, so with two classes the next free one is 3.
    expect(freeSlot(character('human barbarian 1 druid 1'))).toBe(3);
    const level = nextLevel('human barbarian 1', { classe: hellknight }, { with: full });
    expect(refusalOf(level)).toBe('Your character cannot have more than five classes');
  });
});

it.each([
  ['without a class', firstLevel({ classe: 0 }), 'No class selected'],
  ['beyond its last level', nextLevel('human sorcerer 20'), 'Maximum level already achieved for this class'],
  ['of the first level', firstLevel({ classe: sorcerer }), undefined],
])('a level %s: %s', (_, level, refusal) => {
  // No refusal is undefined rather than an empty text.
  expect(refusalOf(level)).toBe(refusal);
});
