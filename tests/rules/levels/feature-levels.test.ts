/*
 * Checks the effective level at which a creature uses a bloodline, a domain, judgments, wild shape
 * or channelled energy. Each case describes a creature by class levels, record fields and powers,
 * builds it with the shared creature helper and asks one function for the number. Class levels are
 * the starting point, which powers, archetypes and race then raise, lower or replace. The domain
 * cases first add domains of their own to the Domaines store, since sub-domains and equal domains
 * are looked up there.
 */
import { describe, expect, it } from 'vitest';
import { Domaine } from '../../../src/model/domaine';
import { calcNbDesCana, calcNbDesCanaMax, calcNivCana, calcNivCanaMax } from '../../../src/rules/levels/channelling';
import {
  calcNivDomaine,
  calcNivFormeAni,
  calcNivJugement,
  calcNivLignage,
} from '../../../src/rules/levels/feature-levels';
import { Domaines } from '../../../src/store/domains';
import { creature, type Who } from '../creature';

const wildShape = 2825;

describe('bloodlines', () => {
  // A list gives the level of its best entry. The sorcerer without a bloodline guards the trailing
  // comma: were the empty end of the list taken as an entry, it could match the unset field and
  // give 5 instead of 0. Power 7121 lifts 5 to 9.
  it.each([
    ['a sorcerer has its own', { levels: { 4: 5 }, record: { lignage: 66 } }, 66, 5],
    ['and no other', { levels: { 4: 5 }, record: { lignage: 66 } }, '69,', 0],
    ['the best of a list counts', { levels: { 4: 5 }, record: { lignage: 66 } }, '69,66', 5],
    ['a list that ends in a comma has no further entry', { levels: { 4: 5 } }, '69,', 0],
    ['borrowed for a time, up to the level of the borrower', lent('0/9/69', 6), 69, 6],
    ['borrowed at a fixed level', lent('1/9/69', 6), 69, 9],
    ['borrowing the own one changes nothing', { ...lent('1/9/66', 6), record: { lignage: 66 } }, 66, 6],
    ['of the heritage, two levels late', heritage([], 5), 69, 3],
    ['at once with power 7843', heritage([7843], 5), 69, 5],
    ['never below 0', heritage([], 1), 69, 0],
    ['a dragon disciple adds levels to a draconic one', { levels: { 28: 4 }, owns: [4075] }, 84, 4],
    ['but to no other', { levels: { 28: 4 }, owns: [4076] }, 85, 0],
    ['a power in effect adds 4', { levels: { 4: 5 }, record: { lignage: 66 }, has: [7121] }, 66, 9],
  ] as [string, Who, string | number, number][])('%s', (_, who, bloodlines, expected) => {
    expect(calcNivLignage(creature(who), bloodlines)).toBe(expected);
  });

  // The entry reads flag/level/bloodline. With flag 0 the level 9 is held down to the borrower's
  // 6, with flag 1 it stays 9. As a hoisted declaration, the function can be called from the table
  // above it.
  function lent(entered: string, level: number): Who {
    return { levels: { 4: level }, has: [7898], entered: { 7898: entered } };
  }

  // The bloodline comes from option_baz and not from the lignage field, and no sorcerer level is
  // involved: 5 levels of class 1 give 3.
  function heritage(owns: number[], level: number): Who {
    return { levels: { 1: level }, owns, record: { option_baz: '__etrangeHeritage_1:69__' } };
  }
});

describe('domains', () => {
  const domain = { nom_EN: 'Stars', nom_FR: 'Astres' };
  // Domain 801 has the sub-domain 802, which in turn names 803 as its equal, so a level found
  // under 803 counts for both. Id 99999 is deliberately absent from the store: it must be passed
  // over as a sub-domain and be worth 0 when chosen.
  Domaines.add(
    new Domaine({ ...domain, id: 801, domaine_de_base: true, sous_domaines: '802,99999,' }),
    new Domaine({ ...domain, id: 802, domaine_egal: '803,' }),
    new Domaine({ ...domain, id: 803 }),
  );
  // Five levels in class 9 count for domaine_pre1 and domaine_pre2, two in class 3 for
  // domaine_dru. Only a domain held through both reaches 7.
  const levels = { 9: 5, 3: 2 };

  it.each([
    ['several classes add up', { levels, record: { domaine_pre1: 801, domaine_dru: 801 } }, 801, 7],
    ['a base domain is worth the best of its sub-domains', { levels, record: { domaine_pre1: 802 } }, 801, 5],
    ['and of those equal to them', { levels, record: { domaine_pre2: 803 } }, 801, 5],
    ['a sub-domain is worth its equals', { levels, record: { domaine_pre2: 803 } }, 802, 5],
    ['but not the base domain', { levels, record: { domaine_pre2: 801 } }, 802, 0],
    ['an unknown one', { levels, record: { domaine_pre2: 99999 } }, 99999, 0],
  ] as [string, Who, number, number][])('%s', (_, who, id, expected) => {
    expect(calcNivDomaine(creature(who), id)).toBe(expected);
  });

  // The third argument lets the owned powers count and turns 5 into 6. Domain 31 stays at 0
  // because the powers raise a level but do not grant a domain.
  it('powers over an element raise a domain that someone has', () => {
    const cleric: Who = { levels, record: { domaine_pre1: 13 }, owns: [122, 149] };
    expect(calcNivDomaine(creature(cleric), 13, true)).toBe(6);
    expect(calcNivDomaine(creature(cleric), 13)).toBe(5);
    expect(calcNivDomaine(creature(cleric), 31, true)).toBe(0);
  });
});

describe('judgments', () => {
  // The level entered with 8051 replaces the 7 even though it is lower, and the 9 entered with
  // 8052 plays no part for this judgment. For the dwarf, 3 in the seventh counter adds 1.
  it.each([
    ['of an inquisitor', { levels: { 15: 7 } }, 7],
    ['set by a power', { levels: { 15: 7 }, has: [8051, 8052], entered: { 8051: 3, 8052: 9 } }, 3],
    ['raised for the one chosen', { levels: { 15: 7 }, has: [5028, 7861], entered: { 5028: 'purete' } }, 15],
    ['not for another', { levels: { 15: 7 }, has: [5028], entered: { 5028: 'justice' } }, 7],
    ['of a dwarf', { levels: { 15: 7 }, record: { race: 7, classe_pred1: 15, bonspe_pred1: '0_0_0_0_0_0_3_0_0' } }, 8],
  ] as [string, Who, number][])('%s', (_, who, expected) => {
    expect(calcNivJugement(creature(who), 'purete')).toBe(expected);
  });
});

describe('wild shape', () => {
  // The increase of 4 stops at the character's total level: 9 + 4 would be 13, but 9 + 2 levels
  // allow only 11.
  it.each([
    ['needs the class feature', { levels: { 3: 9 } }, 0],
    ['is worth the druid level', { levels: { 3: 9 }, owns: [wildShape] }, 9],
    ['comes later to an aquatic druid', { levels: { 3: 9 }, owns: [wildShape], record: { arch1: 15 } }, 7],
    ['is raised by 4 up to all levels', { levels: { 3: 9, 1: 2 }, owns: [wildShape, 7850] }, 11],
  ] as [string, Who, number][])('%s', (_, who, expected) => {
    expect(calcNivFormeAni(creature(who))).toBe(expected);
  });
});

describe('channelling', () => {
  // Half levels are rounded down, so 5 cavalier levels add 2 to the cleric's 5. The level can fall
  // below 0 here; calcNbDesCana is what turns a negative level into no dice.
  it.each([
    ['a cleric', 31, { levels: { 9: 5 } }, 5],
    ['a cavalier of the right order adds half its levels', 31, { levels: { 9: 5, 13: 5 }, owns: [4968] }, 7],
    ['a paladin who is no hospitaler', 5183, { levels: { 8: 5, 40: 2 } }, -1],
    ['a wizard commands undead', 1353, { levels: { 6: 5, 40: 2 }, owns: [3586, 4654] }, 11],
  ] as [string, number, Who, number][])('%s', (_, power, who, expected) => {
    expect(calcNivCana(creature(who), power)).toBe(expected);
  });

  it('tells the best level and its energy', () => {
    expect(calcNivCanaMax(creature({ levels: { 18: 6 } }))).toEqual([6, 'neg']);
    expect(calcNivCanaMax(creature({ levels: { 9: 6 } }))).toEqual([6, 'pos']);
    expect(calcNivCanaMax(creature({}))).toEqual([0, 'pos']);
  });

  // The dice are half the level rounded up, 3 for level 5, and a matching phylactery adds 2. Item
  // 2012 goes with power 32, so 2013 leaves that at 3 and helps the cleric instead.
  it('a phylactery adds dice to its own energy', () => {
    expect(calcNbDesCana(creature({}), 31, 6)).toBe(3);
    expect(calcNbDesCana(creature({ has: [2012] }), 32, 5)).toBe(5);
    expect(calcNbDesCana(creature({ has: [2013] }), 32, 5)).toBe(3);
    expect(calcNbDesCana(creature({}), 5183, -3)).toBe(0);
    expect(calcNbDesCanaMax(creature({ levels: { 9: 5 }, has: [2013] }))).toBe(5);
  });
});
