/*
 * Checks the gold a new character starts with and which archetypes can be combined. Traits are
 * passed as a text of ids, each followed by a comma.
 */
import { describe, expect, it } from 'vitest';
import { Classe } from '../../../src/model/classe';
import { archetypesBeside, archetypesOf, fixedGold, goldLeft, startingGold } from '../../../src/rules/creation/classes';

/**
 * 3d6 average 10.5, and ten times that is the 105 expected below.
 */
const barbarian = new Classe({ id: 1, or: '3d6' });

describe('starting gold', () => {
  it.each([
    ['the average of the class', '', 105],
    ['a brigand has 100 more', '6184,', 205],
    ['rich parents give 900', '4284,', 900],
  ])('%s', (_, traits, gold) => {
    // `true` asks for the average instead of a roll. The trait 6184 adds to it, 105 + 100 = 205,
    // while 4284 replaces it with 900.
    expect(startingGold(barbarian, traits, true)).toBe(gold);
  });

  it('is ten times the dice of the class', () => {
    const rolled = Array.from({ length: 100 }, () => startingGold(barbarian, '', false));
    // Three dice give 3 to 18, hence 30 to 180 in steps of 10.
    expect(rolled.every((gold) => gold % 10 === 0 && gold >= 30 && gold <= 180)).toBe(true);
    expect(new Set(rolled).size).toBeGreaterThan(1);
  });

  it('is halved by some traits', () => {
    // Half of 105 is 52.5, rounded down to 52.
    expect([goldLeft(105, '7303,'), goldLeft(105, '6184,')]).toEqual([52, 105]);
    // `undefined` means that no trait fixes the sum, which a 0 could not express.
    expect([fixedGold('4284,'), fixedGold('')]).toEqual([900, undefined]);
  });
});

it('offers beside an archetype those that leave it whole', () => {
  const [invulnerable] = archetypesOf(1);
  expect(archetypesBeside(invulnerable).map(({ nom_EN }) => nom_EN)).not.toContain('Superstitious');
  // An archetype is not offered beside itself.
  expect(archetypesBeside(invulnerable)).not.toContain(invulnerable);
});
