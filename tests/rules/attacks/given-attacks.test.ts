/*
 * Checks the attacks that a creature is given rather than those a player puts together: by powers
 * and items, by spells, by feats that vary an attack, and by a change of shape. Each generator is
 * asked for its attacks by number, and the answers are compared as shortened codes or, for feats,
 * as lists of modes. For shapes it also matters which of the creature's own attacks remain.
 */
import { describe, expect, it } from 'vitest';
import { genAutoAtt } from '../../../src/rules/attacks/automatic-attacks';
import { genAutoAttMon } from '../../../src/rules/attacks/feat-variants';
import { changeMetaAtt, genAttMeta } from '../../../src/rules/attacks/shape-attacks';
import { genAutoSortAtt } from '../../../src/rules/attacks/spell-attacks';
import type { Context } from '../../../src/rules/context';
import { type AttackCode, readAttack } from '../../../src/text/attack-code';
import { creature, form, type Who } from '../creature';
import { attackCode, items, shortCode } from './attack';

/** The codes of the first attacks that are given, without what they leave empty. */
function codes(c: Context, given: (c: Context, n: number) => AttackCode | undefined): string[] {
  // Numbers without an attack are dropped, so the lists compare the attacks and their order, not
  // the number that each one had.
  return [1, 2, 3, 4, 5]
    .map((n) => given(c, n))
    .filter((attack) => attack !== undefined)
    .map(shortCode);
}

const halfling = 5;
const rage = 3;

// The flurry is spelled out because `shortCode` shortens the modes only where all 35 digits are
// zero; here 13 zeros, a 1 and 21 zeros fill that space. Size shows in the item number: with 1226
// and rage the bite is 3398, but 3397 for a halfling.
describe('attacks of powers and items', () => {
  it.each<[rule: string, who: Who, attacks: string[]]>([
    ['none without any', {}, []],
    [
      'a flurry, with fists of the own size',
      { owns: [22], record: { race: halfling } },
      [`02112011${'0'.repeat(13)}1${'0'.repeat(21)}///331_0_110///331_0_110///`],
    ],
    [
      'Metal Fist: one, then two',
      { owns: [6255] },
      ['01011001 ///4270_0_111///', '02112001 ///4270_0_111///4270_0_111///'],
    ],
    ['dragon disciples bite, too', { owns: [3303, 4079] }, ['02016201 ///3917_0_120///3889_0_110///']],
    [
      'in their order, not in that of the powers',
      { owns: [38, 5076] },
      ['01011001 ///4191_0_110///', '11014001 ///4183_0_110///'],
    ],
    ['Animal Fury only while raging', { owns: [1226] }, []],
    ['raging', { owns: [1226], has: [rage] }, ['01016101 ///3398_0_110///']],
    [
      'a master of battleshaping grows two weapons of three',
      { levels: { 6: 11 }, has: [6549], entered: { 6549: 0 } },
      ['02016201 ///3946_0_110///3362_0_110///'],
    ],
    [
      'what a small barbarian cannot lift takes no number',
      { has: [rage], owns: [6098, 1226], record: { race: halfling } },
      ['01016101 ///3397_0_110///', '11014102 ///4244_0_120///', '11014101 ///4243_0_110///'],
    ],
  ])('%s', (_, who, attacks) => {
    expect(codes(creature(who), genAutoAtt)).toEqual(attacks);
  });
});

// What was entered for a power decides the outcome: 6240 gives no attack with 1, and one attack
// with two natural weapons with 2.
it.each<[rule: string, who: Who, attacks: string[]]>([
  [
    'a feral mutagen for a halfling',
    { has: [4940], owns: [4941], record: { race: halfling } },
    ['02016201 ///3406_0_110///3379_0_110///'],
  ],
  ['a totem that changes the senses alone', { has: [6240], entered: { 6240: 1 } }, []],
  [
    'one that changes the whole body',
    { has: [6240], entered: { 6240: 2 } },
    ['02016201 ///3398_0_110///3443_0_110///'],
  ],
  ['an elemental touch by its energy', { has: [5640], entered: { 5640: '9/3' } }, ['01011101 ///4235_0_110///']],
])('attacks of spells: %s', (_, who, attacks) => {
  expect(codes(creature(who), genAutoSortAtt)).toEqual(attacks);
});

it.each<[rule: string, owns: number[], attack: Parameters<typeof attackCode>[0], variants: number[][]]>([
  [
    'Power Attack and the best Vital Strike',
    [1317, 1389, 1390],
    { natural: [items.bite] },
    [[1317], [1390], [1317, 1390]],
  ],
  [
    'Deadly Aim and Rapid Shot',
    [1512, 1507, 1317],
    { weapons: [items.longbow], type: 4 },
    [[1512], [1507], [1507, 1512]],
  ],
  ['none', [], { natural: [items.bite] }, []],
])('variants with feats: %s', (_, owns, attack, variants) => {
  const c = creature({ owns });
  // Asks for one variant more than the longest list expects, so a fourth would be noticed. Feats
  // that do not apply are absent: 1389 gives way to the better 1390, and 1317, a melee feat, does
  // not appear with the longbow. Order counts, inside a variant as well.
  const found = [1, 2, 3, 4].map((n) => genAutoAttMon(c, readAttack(attackCode(attack)), n));
  const modes = found.filter((variant) => variant !== undefined).map((variant) => [...variant.modes]);
  expect(modes).toEqual(variants);
});

describe('in another shape', () => {
  const beastShape = 2543;
  const alterSelf = 2577;
  const undeadAnatomy = 7907;
  const antimagicField = 2957;
  const wolf = form('animal', 5, { att1: attackCode({ natural: [items.bite] }) });
  const orc = form('humanoide', 5, {
    type_de_corps: 'bipede_mains',
    att1: attackCode({ weapons: [items.longsword] }),
  });
  // The row for this form expects 3362 and 3380, not the claws 3371 that it has itself: the
  // attacks come with the power, not from the creature copied.
  const ghoul = form('mort-vivant', 5, { type_de_corps: 'bipede_mains', att_nat1_base: items.claws });
  const sword = readAttack(attackCode({ weapons: [items.longsword] }));
  // One attack with two parts. As an orc or a ghoul the sword alone is kept, but this one is
  // refused whole, since the bite is lost with the old body.
  const swordAndBite = readAttack(attackCode({ weapons: [items.longsword], natural: [items.bite] }));

  it.each<[rule: string, who: Who, own: [sword: boolean, swordAndBite: boolean], attacks: string[]]>([
    [
      'an animal has its own attacks alone',
      { shape: [beastShape, wolf] },
      [false, false],
      ['01016101 ///3362_0_111///'],
    ],
    ['an orc can hold a sword, but brings none', { shape: [alterSelf, orc] }, [true, false], []],
    [
      'Undead Anatomy gives a bite and claws',
      { shape: [undeadAnatomy, ghoul] },
      [true, false],
      ['02016201 ///3362_0_110///3380_0_110///'],
    ],
    ['not in an antimagic field', { shape: [beastShape, wolf], has: [antimagicField] }, [true, true], []],
  ])('%s', (_, who, own, attacks) => {
    const c = creature(who);
    // An undefined result means that the attack cannot be made in this shape. In the antimagic
    // field both remain and the shape gives none, as if it had not been taken.
    expect([sword, swordAndBite].map((attack) => changeMetaAtt(c, attack) !== undefined)).toEqual(own);
    expect(codes(c, genAttMeta)).toEqual(attacks);
  });
});
