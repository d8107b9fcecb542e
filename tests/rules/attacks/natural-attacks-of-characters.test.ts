/*
 * Puts together a natural attack from nothing for many kinds of character, and expects the line it
 * makes to be one that the sheet has already written by itself. Each case goes from a short
 * description to a calculated record, then to a context, to an attack with nothing chosen but its
 * type, to its code and to the printed line. The record is shared by both sides: the sheet's lines
 * are read from the very object that the attack is made for. No line is written out here, so a
 * change of format that reaches both sides alike does not fail these cases.
 */
import { expect, it } from 'vitest';
import { powerIds } from '../../../src/model/ids/powers';
import { newAttack, withType } from '../../../src/rules/attacks/attack-editing';
import { lineToBe } from '../../../src/rules/attacks/attack-line';
import { genCodeAtt } from '../../../src/rules/attacks/defined-attack';
import { contextOf } from '../../../src/rules/character-context';
import { peupleArmesStore } from '../../../src/rules/items/weapon-choices';
import { attackTypes } from '../../../src/text/attack-code';
import { character, type More } from '../character';
import { textOf } from '../sheet/text';

const { abyssalClaws, battleshaping, draconicClaws, dragonBite, feralMutagen, mutagen, rage } = powerIds;

const evolved = (evolutions_base: string): More => ({ with: { evolutions_base } });
/**
 * Each evolution ends in its own comma, so codes can be joined with a plus: CLAWS + TAIL becomes
 * '18_1_0,12_1_0,', a list of two.
 */
const [CLAWS, BITE, TAIL, STING, GORE] = ['18_1_0,', '21_1_0,', '12_1_0,', '14_1_0,', '32_1_0,'];

// The first column is only a title. In `on`, a bare number switches a power on, and a pair such as
// [6243, 2] also passes the choice made for it.
it.each<[source: string, who: string, more?: More]>([
  ['the teeth of a goblin', 'goblin fighter 6, Str 18', { owns: [6723] }],
  ['the beak of a tengu', 'tengu fighter 6, Str 18'],
  ['a tengu with claws', 'tengu fighter 6, Str 18', { owns: [powerIds.tenguClawAttack] }],
  ['the maw of a tiefling', 'tiefling fighter 6, Str 18', { owns: [6799] }],
  ['Razortusk', 'half-orc fighter 6, Str 18', { owns: [5436] }],
  ['a half-dragon', 'human fighter 6, Str 18', { owns: [powerIds.halfDragon] }],
  ['a vampire', 'human fighter 6, Str 18', { owns: [powerIds.vampire] }],
  ['abyssal claws', 'human sorcerer 6, Str 18', { owns: [abyssalClaws] }],
  ['draconic claws', 'halfling sorcerer 6, Str 18', { owns: [draconicClaws] }],
  ['a dragon disciple', 'human sorcerer 5 dragon disciple 6, Str 18', { owns: [draconicClaws, dragonBite] }],
  ["Serpent's Fang", 'human sorcerer 6, Str 18', { owns: [powerIds.serpentsFang] }],
  ['a face scarred by a wolf', 'human witch 6, Str 18', { owns: [powerIds.wolfScarredFace] }],
  ['Battleshaping', 'human wizard 12, Str 18', { on: [[battleshaping, 1]] }],
  ['Animal Fury', 'human barbarian 8, Str 18', { owns: [1226], on: [rage] }],
  ['Lesser Beast Totem', 'human barbarian 8, Str 18', { owns: [6059], on: [rage] }],
  ['Lesser Fiend Totem', 'human barbarian 8, Str 18', { owns: [6065], on: [rage] }],
  ['evolved claws and a tail', 'human summoner 12, Str 18', evolved(CLAWS + TAIL)],
  ['an evolved bite and claws', 'gnome summoner 12, Str 18', evolved(CLAWS + BITE)],
  ['an evolved sting alone', 'human summoner 12, Str 18', evolved(STING)],
  ['evolved horns alone', 'human summoner 12, Str 18', evolved(GORE)],
  ['Feral Mutagen', 'human alchemist 8, Str 18', { owns: [feralMutagen], on: [mutagen] }],
  ['Moonstruck', 'human druid 8, Str 18', { on: [5764] }],
  ['Totem Transformation', 'human druid 8, Str 18', { on: [[6243, 2]] }],
  ['Fluid Form', 'human alchemist 12, Str 18', { on: [5037] }],
  ['Aspect of the Stag', 'halfling druid 8, Str 18', { on: [5622] }],
  ['Divine Vessel', 'human cleric 15, Str 18', { on: [[5778, '15/1']] }],
  ['the thrown rocks of an oracle', 'human oracle 9, Str 18', { owns: [powerIds.rockThrowingOfOracle] }],
  ['Shadow Projection', 'human wizard 8', { on: [5770] }],
])('put together without a change, natural attacks are those of the sheet: %s', (_, who, more) => {
  const perso = character(who, more);
  // What it returns is not used, so it counts only for what it changes; it runs before the context
  // and the attack are made.
  peupleArmesStore(perso);
  const c = contextOf(perso);
  const attack = withType(c, newAttack(c, []), attackTypes.natural);
  const { att1_auto_txt, att2_auto_txt, att1sort_txt } = perso;
  // Any of the three lines may match, since the place where the sheet puts natural attacks is left
  // open here. Both sides go through textOf, so only the text is compared.
  expect([att1_auto_txt, att2_auto_txt, att1sort_txt].map(textOf)).toContain(textOf(lineToBe(c, genCodeAtt(attack))));
});
