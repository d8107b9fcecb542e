/*
 * Checks how the dice of an attack change with the body or the size of whoever makes it. The
 * creatures' own pages serve as the measure: a wizard takes a body or a shape while the same
 * creature stands beside him as an ally, and the dice of both are compared. Further cases follow
 * weapons, bombs and claws through changes of size, with the expected dice written out. The last
 * ones count the attacks of a charge. Most comparisons look at dice alone, so that bonuses, which
 * differ between wizard and creature, do not matter.
 */
import { describe, expect, it } from 'vitest';
import { powerIds } from '../../../src/model/ids/powers';
import type { Monstre } from '../../../src/model/monstre';
import type { Perso } from '../../../src/model/perso';
import { modes } from '../../../src/rules/attacks/combat-modes';
import { recalculate } from '../../../src/rules/recalculation/recalculate';
import { contextNamed } from '../../../src/rules/slots/slots';
import { attackTypes } from '../../../src/text/attack-code';
import { character, type More } from '../character';
import { textOf } from '../sheet/text';
import { attackLine, items } from './attack';

/** With natural weapons, weapons in their hands, or both; from a bat to a roc. */
const bodies = {
  bat: 439,
  rat: 1000,
  mite: 22,
  eagle: 5,
  pixie: 1052,
  wolf: 1009,
  satyr: 1051,
  lion: 101,
  tiger: 1015,
  ogre: 700,
  troll: 753,
  minotaur: 1074,
  hillGiant: 1055,
  cloudGiant: 1056,
  elephant: 1020,
  treant: 1061,
  roc: 1026,
} as const;

const human = 492;
const halfling = 496;

/**
 * Takes what directly follows an opening parenthesis, either dice or a plain number. '2 claws, +11
 * (1d8+4 and grab) and bite, +11 (2d6+4 and grab)' gives ['1d8', '2d6']; bonuses and additional
 * dice further inside are left out. The pattern for dice stands first, as otherwise 1d8 would be
 * read as 1.
 */
const diceOf = (line: string) => [...textOf(line).matchAll(/\((\d+d\d+|\d+)/g)].map(([, dice]) => dice);
/**
 * Lines without dice are dropped, so an empty place among the three does not count as a
 * difference.
 */
const diceOfAll = (lines: readonly string[]) => lines.map(diceOf).filter((dice) => dice.length > 0);

/**
 * The power is needed twice, switched on with the creature as its choice and named in the record
 * beside that creature. What else is switched on follows after it, but a `with` in `more` is
 * replaced.
 */
function inShape(power: number, creature: number, more: More = {}): More {
  return {
    ...more,
    on: [[power, creature], ...(more.on ?? [])],
    with: { sort_metamorphose: power, creature_metamorphosee: creature },
  };
}

/** A wizard with the creature as an ally, so that its own page is there, too. */
function besideIts(creature: number, more: More): { wizard: Perso; ally: Monstre } {
  const wizard = character('human wizard 15', { ...more, allies: { allie1: creature } });
  recalculate(wizard, { everything: true });
  // The cast hides that the context may be undefined; if the ally were not there, the test would
  // fail on reading its lines.
  return { wizard, ally: contextNamed(wizard, 'allie1_')?.record as Monstre };
}

describe.each(Object.entries(bodies))('a %s has the dice of its own page', (_, id) => {
  it('in the body that Magic Jar takes', () => {
    const { wizard, ally } = besideIts(id, { on: [[powerIds.magicJar, id]] });
    const own = diceOfAll([ally.att1_txt, ally.att2_txt, ally.att3_txt]);
    // Without this, a creature whose page has no dice would pass by comparing two empty lists.
    expect(own).not.toEqual([]);
    expect(diceOfAll([wizard.att1poss_txt, wizard.att2poss_txt, wizard.att3poss_txt])).toEqual(own);
  });

  it('in the shape taken, with its natural weapons', () => {
    const { wizard, ally } = besideIts(id, inShape(powerIds.shapechange, id));
    const own = [ally.att1_txt, ally.att2_txt, ally.att3_txt];
    const taken = [wizard.att1meta_txt, wizard.att2meta_txt, wizard.att3meta_txt];
    // Here the lines are compared place by place. Where the shape has no line, no dice are
    // expected, whatever the creature's page says there; so attacks that a shape does not take
    // over leave a gap without moving the others.
    expect(taken.map(diceOf)).toEqual(own.map((line, place) => (taken[place] ? diceOf(line) : [])));
  });
});

describe('what is brought along', () => {
  const { longsword, smallLongsword, dagger, longbow } = items;
  const bomb = 4183;
  const enlargePerson = 1165;
  const reducePerson = 1184;
  const thrown = { type: attackTypes.ranged };

  // A longsword of 1d8 becomes 2d6 in the shape of an ogre and 1d6 in that of a halfling, but
  // stays 1d8 when a body is only borrowed. Enlarging turns a dagger in the hand from 1d4 to 1d6;
  // thrown, it stays at 1d4, as a longbow stays at 1d8. Shrinking does reach the bow and makes it
  // 1d6.
  it.each<[rule: string, who: string, attack: Parameters<typeof attackLine>[1], more: More, dice: string]>([
    ['a sword grows with a giant', 'human wizard 11', { weapons: [longsword] }, inShape(2827, bodies.ogre), '2d6'],
    ['and with a gnome', 'gnome sorcerer 8', { weapons: [smallLongsword] }, inShape(2577, human), '1d8'],
    ['it shrinks with a wizard', 'human wizard 15', { weapons: [longsword] }, inShape(2577, halfling), '1d6'],
    ['another body finds it as it is', 'human wizard 15', { weapons: [longsword] }, { on: [[2566, 1055]] }, '1d8'],
    ['in a larger hand', 'human fighter 1', { weapons: [dagger] }, { on: [enlargePerson] }, '1d6'],
    ['not once it is thrown', 'human fighter 1', { weapons: [dagger], ...thrown }, { on: [enlargePerson] }, '1d4'],
    ['nor what is shot', 'human fighter 1', { weapons: [longbow], ...thrown }, { on: [enlargePerson] }, '1d8'],
    ['a smaller bow is weaker', 'human fighter 1', { weapons: [longbow], ...thrown }, { on: [reducePerson] }, '1d6'],
    ['a larger one stronger', 'human wizard 11', { weapons: [longbow], ...thrown }, inShape(2827, bodies.ogre), '2d6'],
    ['nor does a bomb', 'human alchemist 8', { weapons: [bomb], ...thrown }, { on: [enlargePerson] }, '1d6'],
  ])('%s', (_, who, attack, more, dice) => {
    // Only the first dice of the line count, those of the weapon itself.
    expect(diceOf(attackLine(who, attack, more))[0]).toBe(dice);
  });

  it('the claws of a bloodline grow with the form', () => {
    // `owns` comes after the spread, so the claws are there in both calls and the shape is the
    // only difference.
    const sorcerer = (more: More) => character('human sorcerer 5', { ...more, owns: [powerIds.draconicClaws] });
    expect(diceOf(sorcerer({}).att1_auto_txt)).toEqual(['1d4']);
    expect(diceOf(sorcerer(inShape(2827, bodies.ogre)).att1_auto_txt)).toEqual(['1d6']);
  });
});

it.each([
  ['a giant satyr has a larger bow', bodies.satyr, 'geante', '1d8'],
  ['a giant ogre throws larger javelins', bodies.ogre, 'geante', '2d6'],
  ['a young ogre smaller ones', bodies.ogre, 'jeune', '1d6'],
])('%s, and magic makes no more of it', (_, creature, template, dice) => {
  // Both strings are lists and end in a comma. Power 1165 is the one called enlargePerson above:
  // it is active on the ally, yet the dice are to show the step of the template alone.
  const enlarged = { allie1_archetypes: `${template},`, allie1_pouvoirs_actives: '1165_-1_-1_-1,' };
  const wizard = character('human wizard 15', { allies: { allie1: creature, ...enlarged } });
  const ally = contextNamed(wizard, 'allie1_')?.record as Monstre;
  expect(diceOf(ally.att2_txt)).toEqual([dice]);
});

describe('who pounces makes every attack of a charge', () => {
  const charge = { on: [modes.charge] };

  // The end of the second line matters: after the claw must come ' m', not ' and', so a bite
  // joined to the claw would fail the case. The tiger gets claws and bite in the same charge.
  it.each([
    ['a druid as a tiger', bodies.tiger, 'Melee 2 claws, +11 (1d8+4 and grab) and bite, +11 (2d6+4 and grab)'],
    ['not as a dire bear', 139, 'Melee claw, +11 (1d6+4 and grab) m'],
  ])('%s', (_, form, line) => {
    const druid = character('human druid 8, Str 14', inShape(powerIds.wildShape, form, charge));
    expect(textOf(druid.att1meta_txt)).toContain(line);
  });

  it('a raging barbarian with the greater totem of the beast', () => {
    const totems = [6059, 6060, 6061];
    const attack = { weapons: [items.greatsword], hands: 2, modes: [modes.charge] };
    // Cut at the spaces, 'Melee greatsword, +18/+13 (...' has the bonuses as its third piece. This
    // holds as long as the name of the weapon is one word.
    const bonuses = (owns: readonly number[]) =>
      attackLine('human barbarian 10, Str 18', attack, { on: [powerIds.rage], owns }).split(' ')[2];
    // With all three totems the second attack of the charge is there; without the last, 6061, only
    // +18 remains.
    expect([bonuses(totems), bonuses(totems.slice(0, 2))]).toEqual(['+18/+13', '+18']);
  });
});
