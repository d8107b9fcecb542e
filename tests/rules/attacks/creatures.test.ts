/*
 * Turns the values of creatures into attacks and compares the text that a sheet would show. The
 * first group calls the rules directly: the values give natural and held weapons, these give an
 * attack by its number, and a context built from the same values writes its line. The two groups
 * of allies go through a whole character instead and read finished lines from the ally. The last
 * check counts natural attacks and writes no line.
 */
import { describe, expect, it } from 'vitest';
import type { AlliesPer } from '../../../src/model/allies-per';
import { Monstre } from '../../../src/model/monstre';
import { creatureSlots, type SlotName } from '../../../src/model/tables/creature-slots';
import { emptyEquipmentSet } from '../../../src/model/tables/equipment-slots';
import { attCodeToTxt } from '../../../src/rules/attacks/attack-line';
import { attackOfCreature, naturalWeaponsOf } from '../../../src/rules/attacks/creature-attacks';
import { weaponsBornWith } from '../../../src/rules/attacks/weapons-of-allies';
import { Context } from '../../../src/rules/context';
import { countAttNat } from '../../../src/rules/creatures/natural-attack-kinds';
import { setObjEqStr } from '../../../src/rules/items/equipment-sets';
import { recalculate } from '../../../src/rules/recalculation/recalculate';
import { contextNamed } from '../../../src/rules/slots/slots';
import { character } from '../character';
import { creature, form } from '../creature';
import { creatureOf } from '../creatures/stat-block';
import { textOf } from '../sheet/text';
import { shortCode } from './attack';

/**
 * Item numbers. Some rows below repeat the bite as text, in '3362' and 'Sur_3362_F1d4_0H'; these
 * strings do not follow the constant and have to change with it.
 */
const bite = 3362;
const claws = 3371;
const tailSlap = 3661;
const longsword = 58;
const greatsword = 70;
const quarterstaff = 33;
const longbow = 83;

/** An ally of somebody, with base attack 2 and Strength 14. */
function ally(values: Partial<Monstre>): Context {
  const { master, allies } = creature({});
  const scores = { force_temp: 14, dexterite_temp: 12, BBA: 2, pouvoirs_du_perso: '2389,' };
  // Later spreads win, so a row can replace the scores as well as add weapons. With these scores,
  // base attack 2 and +2 for Strength 14 make the +4 of the melee lines; +1 for Dexterity 12 makes
  // the +3 of the longbow.
  const record = new Monstre({ id: 900, FP: 2, ...scores, ...values });
  return new Context(record, master, allies, creatureSlots[1]);
}

/**
 * Needs no context, as the attack is chosen from the values alone. `n` counts from 1; a number
 * without an attack gives undefined, and so does a code such as 'arm2' where `arme2` is not set.
 */
const attackOf = (values: Partial<Monstre>, n: number) =>
  attackOfCreature(values, { natural: naturalWeaponsOf(values), held: weaponsBornWith(values) }, n);

/**
 * Asks for five attacks, more than any row expects, so that a surplus one shows up as an extra
 * line.
 */
const lines = (values: Partial<Monstre>) =>
  [1, 2, 3, 4, 5]
    .map((n) => attackOf(values, n))
    .filter((attack) => attack !== undefined)
    .map((attack) => textOf(attCodeToTxt(ally(values), attack)));

// Damage shows the share of the Strength bonus, here +2: whole for a primary weapon (1d6+2), half
// as much again for an only natural attack or a weapon in two hands (1d6+3, 2d6+3), half for a
// secondary one (1d6+1). A secondary attack also has 5 less to hit, -1 instead of +4. In
// `code_attaques` a slash parts attacks and an underscore joins weapons: 'nat1/arm1b2_nat1' is a
// bite, then greatsword and bite.
describe('attacks of a creature', () => {
  it.each<[layout: string, values: Partial<Monstre>, lines: string[]]>([
    [
      'classic: all natural weapons, then each manufactured one',
      { att_nat1_base: bite, att_nat2_base: claws, arme1: longsword },
      ['Melee bite, +4 (1d6+2) and 2 claws, +4 (1d4+2)', 'Melee longsword, +4 (1d8+2, 19-20/x2)'],
    ],
    ['an only natural attack has half as much Strength again', { att_nat1_base: bite }, ['Melee bite, +4 (1d6+3)']],
    [
      'a tail is a secondary weapon',
      { att_nat1_base: bite, att_nat2_base: tailSlap },
      ['Melee bite, +4 (1d6+2) and tail slap, -1 (1d6+1)'],
    ],
    [
      'in two hands, then at range',
      { arme1: greatsword, arme2: longbow, code_attaques: 'arm1b2/arm2d' },
      ['Melee greatsword, +4 (2d6+3, 19-20/x2)', 'Distance longbow, +3 (1d8, 20/x3, 100 ft ; ammunition - normal)'],
    ],
    [
      'a natural weapon beside a manufactured one is secondary',
      { att_nat1_base: bite, arme1: greatsword, code_attaques: 'nat1/arm1b2_nat1' },
      ['Melee bite, +4 (1d6+3)', 'Melee greatsword, +4 (2d6+3, 19-20/x2) and bite, -1 (1d6+1)'],
    ],
    [
      'natural weapons alone',
      { att_nat1_base: bite, arme1: longsword, code_attaques: 'nat' },
      ['Melee bite, +4 (1d6+3)'],
    ],
    ['a weapon that it does not have', { arme1: longsword, code_attaques: 'arm2' }, []],
    [
      'grabbing with the weapon that its code names',
      { att_nat1_base: bite, att_nat2_base: claws, etreinte: true, etreinte_code: '3362' },
      ['Melee bite, +4 (1d6+2 and grab) and 2 claws, +4 (1d4+2)'],
    ],
    [
      'weakening its victim',
      { att_nat1_base: bite, aff_temp: true, aff_temp_code: 'Sur_3362_F1d4_0H' },
      ['Melee bite, +4 (1d6+3 and 1d4 Str damage)'],
    ],
  ])('%s', (_, values, expected) => {
    expect(lines(values)).toEqual(expected);
  });

  it('tells both ends of a double weapon', () => {
    const attack = attackOf({ arme1: quarterstaff }, 1);
    // The staff, item 33, stands in the code twice; its third field begins with 1 for one end and
    // with 2 for the other. With `attack &&`, a missing attack fails the comparison instead of
    // throwing in `shortCode`.
    expect(attack && shortCode(attack)).toBe('02113001 ///33_0_120///33_0_220///');
  });
});

describe('allies attack as the bestiary has them', () => {
  it.each<[creature: string, id: number, lines: string[]]>([
    ['dire wolf', 102, ['Melee bite, +7 (1d8+6 and trip)']],
    ['crocodile', 82, ['Melee bite, +5 (1d8+4 and grab) and tail slap, +0 (1d12+2)']],
    ['dire lion', 130, ['Melee bite, +12 (1d8+7 and grab) and 2 claws, +13 (1d6+7)']],
    ['mite', 22, ['Melee dagger, +0 (1d3-1, 19-20/x2)', 'Distance dart, +2 (1d3-1, 20 ft)']],
  ])('%s', (_, allie1, expected) => {
    const perso = character('human druid 5', { allies: { allie1 } });
    recalculate(perso, { everything: true });
    const record = contextNamed(perso, 'allie1_')?.record;
    // The wolf has a single attack, so an empty second line must go before the lists are compared.
    // An ally that is not found leaves an empty list, which fails too.
    const told = [record?.att1_txt, record?.att2_txt].filter((line) => line);
    expect(told.map((line) => textOf(line ?? ''))).toEqual(expected);
  });
});

describe('allies fight with what they were given', () => {
  const ogre = 700;
  // Ends in a comma, so that a row can append one more entry, as in '34_2_0,'.
  const biped = '10_1_0,11_1_0,18_1_0,';
  // The item is among the possessions in both cases. Where `equipped` is false, the last spread
  // adds nothing, and the weapon is carried but in no slot.
  const own = (item: number, equipped: boolean): Partial<AlliesPer> => ({
    allie1: ogre,
    allie1_personalisation_possetequip: true,
    allie1_possessions: `${item}_1_-1/_-1/,`,
    ...(equipped && { allie1_objets_equipes: setObjEqStr(emptyEquipmentSet, 'arme1', item) }),
  });

  it.each<[string, SlotName, Partial<AlliesPer>, string[]]>([
    ['as the bestiary has it', 'allie1', { allie1: ogre }, ['greatclub, +7', 'javelin, +1']],
    ['what is equipped', 'allie1', own(greatsword, true), ['greatsword, ']],
    ['what is carried, where nothing is equipped', 'allie1', own(greatsword, false), ['greatsword, ']],
    [
      'under Magic Weapon',
      'allie1',
      { allie1: ogre, allie1_pouvoirs_actives: '1188_-1_-1_-1,' },
      ['greatclub, +8', 'javelin, +2'],
    ],
    [
      'a zombie also with its slam',
      'allie1',
      { allie1: ogre, allie1_archetypes: ',zombi,' },
      ['slam, +9', 'greatclub, +9'],
    ],
    [
      'an eidolon that was trained',
      'eidolon',
      {
        eidolon_evolutions_base: `${biped}34_2_0,`,
        eidolon_objets_equipes: setObjEqStr(emptyEquipmentSet, 'arme1', greatsword),
      },
      ['2 claws, +10', 'greatsword, +10/+5'],
    ],
    [
      'a Small one, which takes both hands for a longsword',
      'eidolon',
      {
        eidolon_profil_modele: '1_0_4',
        eidolon_evolutions_base: `${biped}34_2_0,`,
        eidolon_objets_equipes: setObjEqStr(emptyEquipmentSet, 'arme1', longsword),
      },
      ['2 claws, +9 (1d3+2)', 'longsword, +7/+2 (1d8+3'],
    ],
    [
      'an eidolon with all its force behind its only attack',
      'eidolon',
      { eidolon_profil_modele: '2_0_5', eidolon_evolutions_base: '11_2_0,21_1_0,' },
      ['bite, +9 (1d6+4)'],
    ],
  ])('%s', (_, name, allies, expected) => {
    // The result is not used, but the call has to come first: `creatureOf` gets a name and no
    // character, so it relies on what this one leaves behind.
    character('human summoner 8', { allies });
    const { att1_txt, att2_txt } = creatureOf(name);
    const told = [att1_txt, att2_txt].filter(Boolean).map((line) => textOf(line));
    // Number and order of the lines must match, but a text may stand anywhere in its line. So
    // 'greatsword, ' leaves the bonus open, while '(1d8+3' proves both hands on the longsword:
    // Strength +2 and half of it again.
    expect(told).toEqual(expected.map((start) => expect.stringContaining(start)));
  });
});

it.each([
  ['a secondary attack among three', { att_nat1_base: claws, att_nat2_base: tailSlap }, 3],
  ['primary ones alone', { att_nat1_base: bite, att_nat2_base: claws }, 3],
])('natural attacks that call for Multiattack: %s', (_, values, count) => {
  // Claws count as two, a bite or a tail slap as one, so both rows come to 3.
  expect(countAttNat(form('animal', 5, values))).toBe(count);
});
