/*
 * Tests the fields whose value is a list of ids: powers given for good, powers in effect along
 * with another, and languages. The lists are strings in which a comma follows each id, so the last
 * one has a comma too and an empty list is ''. Choices reach the rules by two ways, as text in
 * `option_baz` on the record or as the entered value.
 */
import { describe, expect, it } from 'vitest';
import { creature, type Who } from '../creature';
import { gives } from './gives';

const option = (option_baz: string): Who => ({ record: { option_baz } });
/**
 * An eidolon needs all three: its evolutions, a summoner in `of` and its slot. The summoner here
 * is an empty creature, as these cases turn on the evolutions.
 */
const eidolon = (eidolon_evolutions_base: string): Who => ({
  allies: { eidolon_evolutions_base },
  of: creature({}),
  slot: 'eidolon',
});
/**
 * The 9 is the manoeuvre chosen, tripping. At level 6 the result is '56,', at 11 it is
 * '56,1382,1383,', and at 11 without the choice it is '56,' again.
 */
const battleOracle = (level: number): Who => ({ levels: { 16: level }, ...option('__maitrise_des_manoeuvres:9__') });

describe('powers that a power gives for good', () => {
  // In '0/12/87/3350/9' the last part is the level needed and the one before it the power: level 8
  // yields '', level 9 yields '3350,'. The '77,' case shows that ids already entered are kept when
  // the rule adds none.
  it.each([
    ['a red mantis assassin of level 6', 7640, { levels: { 50: 6 } }, '', '650,545,'],
    ['an oracle who masters tripping, too early', 5048, battleOracle(6), '', '56,'],
    ['and late enough for both feats', 5048, battleOracle(11), '', '56,1382,1383,'],
    ['an oracle who chose no manoeuvre', 5048, { levels: { 16: 11 } }, '', '56,'],
    ['the last improved attack of an eidolon counts', 5250, eidolon('5_1_griffes,5_1_morsure,'), '', '2283,'],
    ['one improved twice does not', 5250, eidolon('5_2_morsure,'), '77,', '77,'],
    ['an eidolon that flies by magic', 5262, eidolon('17_2_0,'), '', '5264,'],
    ['the feat that a war priest entered', 3735, {}, 1372, '1372,'],
    ['the one trap that was learnt with a feat', 7703, option('__piegeRodeur:7710__'), '', '7710,'],
    ['borrowed blood gives nothing below its level', 7898, { levels: { 1: 8 } }, '0/12/87/3350/9', ''],
    ['and its power from there on', 7898, { levels: { 1: 9 } }, '0/12/87/3350/9', '3350,'],
  ] as [string, number, Who, string | number, string][])('%s', (_, power, who, entered, expected) => {
    expect(gives('pouvoirs_ajoutes_glob', power, who, entered)).toBe(expected);
  });

  it("a hunter's companion has its evasion by the hunter's level", () => {
    // The companion has no levels of its own; the 12 that counts is found on its master through
    // `of`.
    const companion = creature({ of: creature({ levels: { 46: 12 } }), slot: 'compagnon_animal' });
    expect(gives('pouvoirs_ajoutes_glob', 4713, companion)).toBe('3263,');
  });
});

describe('powers in effect with another power', () => {
  // One entry per enemy, parted by slashes: the enemy's id, an underscore, then the traits chosen.
  // The entered value picks the entry, so 3772, which has none, gives ''.
  const adapted = option('__adaptation:3771_1,3,/3791_6#21,1,/3777_5,__');

  it.each([
    ['traits of aberrations', adapted, 3771, '2194,1513,'],
    ['elf blood, and a skill of choice', adapted, 3791, '76,182,'],
    ['stealth of the undead', adapted, 3777, '194,'],
    ['no trait chosen for this enemy', adapted, 3772, ''],
  ])('%s', (_, who, enemy, expected) => {
    expect(gives('pouvoirs_ajoutes_actifs', 6646, who, enemy)).toBe(expected);
  });

  // Nothing entered counts as the first choice for 8050. For 5824 the first of the three parts
  // decides: 1 gives '866,' and 2 gives ''.
  it.each([
    ["an oracle's vessel with nothing entered takes the first curse", 8050, '', '1194,'],
    ['a transformation hastes with the first choice', 5824, '1/2/2', '866,'],
    ['and not with others', 5824, '2/2/2', ''],
  ])('%s', (_, power, entered, expected) => {
    expect(gives('pouvoirs_ajoutes_actifs', power, {}, entered)).toBe(expected);
  });
});

// With no choice the list is '0,' rather than ''. From 3_4_13_18 the last two become the list.
it('languages stand in a list also when none was chosen', () => {
  expect(gives('langue_sup', 7581)).toBe('0,');
  expect(gives('langue_sup', 5419, option('__cosmopolite:3_4_13_18__'))).toBe('13,18,');
});
