/*
 * Tests the numbers behind spellcasting: the caster level of a class slot, of a creature that
 * casts like a class, of a single spell and of a magic item, and then the save DCs. Two figures
 * are kept apart for each class slot: `classe1_nls_nb` and `classe1_nls_pui`, of which some
 * effects raise just the second. The casting classes and a made-up prestige class must be in
 * `Classes` before characters are built, which `beforeAll` sees to.
 */
import { beforeAll, describe, expect, it } from 'vitest';
import { Classe } from '../../../src/model/classe';
import type { Perso } from '../../../src/model/perso';
import { contextOf } from '../../../src/rules/character-context';
import { calcNLSNbCla } from '../../../src/rules/spells/caster-levels';
import { getNLSCaracSort, getNLSfBat } from '../../../src/rules/spells/one-spell';
import { bonusDDSort } from '../../../src/rules/spells/save-dcs';
import { Classes } from '../../../src/store/classes';
import { character, type More } from '../character';
import { creature } from '../creature';
import { addCasters } from './classes';

const prestige = 9001;

beforeAll(() => {
  addCasters();
  // Each digit of `sorts_PrC1` stands for one level of the class, from the first on; a 1 adds a
  // caster level. Three levels read `011` and add two.
  Classes.add(
    new Classe({
      id: prestige,
      nom_EN: 'Delver',
      nom_FR: 'Fouilleur',
      typ_classe: 2,
      sorts_PrC1: '01110000000000000000',
    }),
  );
});

describe('caster levels', () => {
  // Worked numbers: a paladin 6 casts at 6 - 3 = 3. Wizard 5 plus two levels from the prestige
  // class makes 7, but just if `PrC_sort_21` names class 6, the wizard. Magical Knack lifts 5 to
  // the 6 hit dice at most, yet leaves 5 + 4 = 9 from the Bead of Karma uncut.
  it.each<[string, string, More, Partial<Perso>]>([
    [
      'a paladin starts three levels late',
      'human paladin 6',
      {},
      { classe1_nls_nb: 6, classe1_nls_pui: 3, nls_divin_max: 3 },
    ],
    ['and has none before', 'human paladin 2', {}, { classe1_nls_pui: 0 }],
    ['some paladins have no spells', 'human paladin 6', { owns: [6614] }, { classe1_nls_pui: 0 }],
    [
      'a prestige class adds the levels that it names',
      'human wizard 5 delver 3',
      { with: { PrC_sort_21: 6 } },
      { classe1_nls_nb: 7, classe1_nls_pui: 7, nls_profane_max: 7 },
    ],
    [
      'it does so for the class chosen alone',
      'human wizard 5 delver 3',
      { with: { PrC_sort_21: 9 } },
      { classe1_nls_nb: 5 },
    ],
    [
      'Magical Knack makes up for other classes',
      'human wizard 5 barbarian 1',
      { owns: [4270], with: { magical_knack_cla: 6 } },
      { classe1_nls_pui: 6 },
    ],
    [
      'and takes nothing from a caster level above the hit dice',
      'human wizard 5',
      { owns: [4270], on: [1992], with: { magical_knack_cla: 6 } },
      { classe1_nls_pui: 9 },
    ],
    [
      'a Bead of Karma raises the caster level alone',
      'human sorcerer 3',
      { on: [1992] },
      { classe1_nls_nb: 3, classe1_nls_pui: 7 },
    ],
    [
      'what raises caster levels makes no caster',
      'human barbarian 3',
      { on: [1992] },
      { classe1_nls_pui: 0, nls_profane_max: 0 },
    ],
  ])('%s', (_, who, more, expected) => {
    expect(character(who, more)).toMatchObject(expected);
  });
});

/** A dragon that casts as a sorcerer, with levels of its own or without. */
const dragon = (classes: string, record: Partial<Perso> = {}) =>
  creature({ bestiary: { FP: 10, niveaux_de_classe: classes, niv_eq_sorts_cla1: '4_7' }, record });

it('a creature casts as a member of a class, and its own levels of it add up', () => {
  // Number 6 asks for the creature's own casting, beyond the five class slots. Without sorcerer
  // levels it stays there with 7.
  expect(calcNLSNbCla(dragon('1_2/0_0/0_0/0_0/0_0'), 6)).toBe(7);
  const sorcerer = dragon('4_2/0_0/0_0/0_0/0_0');
  // Two real sorcerer levels absorb the innate casting: 2 + 7 = 9 in slot 1. Slot 6 must then give
  // 0, or the seven levels would count twice.
  expect([calcNLSNbCla(sorcerer, 1), calcNLSNbCla(sorcerer, 6)]).toEqual([9, 0]);
});

describe('one spell', () => {
  const burningHands = 1136;

  it('is cast by the class with the highest level that has it', () => {
    const perso = character('human magus 3 sorcerer 5, Int 18, Cha 14');
    // The modifier shows which class was picked: 2 comes from Charisma 14, whereas the magus would
    // give 4 from Intelligence 18.
    expect(getNLSCaracSort(contextOf(perso), burningHands)).toEqual({ casterLevel: 5, modifier: 2, spellLevel: 1 });
    expect(getNLSCaracSort(contextOf(character('human cleric 5')), burningHands)).toBeUndefined();
  });

  // The number before the first `///` is the item's own level. A user of level 11 lifts 8 to 11
  // but does not lower 12; an `o` behind a spell keeps the item at its 8.
  it.each([
    ['an item works at the level of its user', '8///1_1136,///2_9999,', 11],
    ['but never below its own', '12///1_1136,', 12],
    ['and by itself where it is marked so', '8///1_1136o,9999o,', 8],
  ])('%s', (_, code, level) => {
    expect(getNLSfBat(contextOf(character('human sorcerer 11')), code)).toBe(level);
  });
});

describe('save DCs', () => {
  // The stored DC leaves out the spell level: 10 + 3 for Charisma 17 is 13. Without spells it is
  // 0, even with a high ability.
  it.each<[string, string, More, Partial<Perso>]>([
    ['follow the ability', 'human sorcerer 1, Cha 17', {}, { classe1_DD: 13 }],
    [
      'Fiendish Sorcery raises it',
      'human sorcerer 1, Cha 17',
      { owns: [6796], with: { lignage: 88 } },
      { classe1_DD: 14 },
    ],
    ['no spells, no DC', 'human barbarian 1, Int 17', {}, { classe1_DD: 0 }],
  ])('%s', (_, who, more, expected) => {
    expect(character(who, more)).toMatchObject(expected);
  });

  const fireball = 2881;

  // The two feats give 1 each, and Spell Perfection doubles the sum to 4 for the spell named in
  // `option_baz`. The bonus for fire goes by the spell after metamagic, so it is lost once the
  // fireball deals cold.
  it.each<[string, Partial<Perso>, readonly number[], number]>([
    ['Spell Focus and its greater form', { dons: '1049,1057,' }, [], 2],
    ['Spell Perfection doubles them', { dons: '1049,1057,5504,', option_baz: '__perfection_magique:2881__' }, [], 4],
    ['focus on another school', { dons: '1045,' }, [], 0],
    ['focus on fire', { dons: '1061,' }, [], 1],
    ['which Snowcaster turns into cold', { dons: '1061,' }, [4630], 0],
  ])('%s', (_, record, metamagic, bonus) => {
    expect(bonusDDSort(creature({ levels: { 4: 6 }, record }), fireball, 4, metamagic)).toBe(bonus);
  });
});
