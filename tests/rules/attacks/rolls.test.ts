/** What the attack roller gets from whole characters. */

import { expect, it } from 'vitest';
import { powerIds } from '../../../src/model/ids/powers';
import type { Perso } from '../../../src/model/perso';
import { rollsAtHand } from '../../../src/rules/attacks/attack-to-roll';
import { modes } from '../../../src/rules/attacks/combat-modes';
import { laid } from '../../../src/rules/attacks/laid-powers';
import { contextOf } from '../../../src/rules/character-context';
import { attackTypes } from '../../../src/text/attack-code';
import { readRolls } from '../../../src/text/roll-code';
import { character, type More } from '../character';
import { attackCode, items } from './attack';

type Attack = Parameters<typeof attackCode>[0];

/**
 * The rolls come as a code and are read back from it, so each case tests the writing and the
 * reading together.
 */
const rollsOf = (perso: Perso) => readRolls(rollsAtHand(contextOf(perso)));

/**
 * `more` is spread last and can replace the weapon. The oathbow case relies on it: its 0 is
 * discarded in favour of a weapon that carries a power of its own.
 */
const shot = (item: number, more: Attack = {}): Attack => ({ weapons: [item], type: attackTypes.ranged, ...more });
const owning = (...powers: number[]): More => ({ owns: powers });

const spiritedCharge = 1348;
const backswing = 6432;
const [javelinOfLightning, rodOfWithering, oathbow, dwarvenThrower, forceBomb] = [2680, 2885, 1978, 2681, 4186];
const charging = { modes: [modes.mountedCharge] };

// A critical hit multiplies the weapon's dice and the fixed bonus, but adds the extra dice once.
// The oathbow hits for 1d8+7 and 2d6; four times the first part is 4d8+28, and the 2d6 stay as
// they are. The dwarven thrower has 1d8 of its 2d8 as extra: three times 1d8+6, plus 1d8, is
// 4d8+18. With Vital Strike, 3d8 of the 4d8 are extra, hence 5d8+8 and not 8d8+8.
it.each<[rule: string, who: string, attack: Attack, more: More, hit: string, critical: string]>([
  ['a plain sword', 'human fighter 6, Str 18', { weapons: [items.longsword] }, {}, '1d8+4', '2d8+8'],
  ['what an item deals instead', 'human fighter 6, Str 18', shot(javelinOfLightning), {}, '5d6', '10d6'],
  ['no hit points for a loss of abilities', 'human fighter 6', { weapons: [rodOfWithering] }, {}, '0', '0'],
  [
    'dice beside the damage, once on a critical hit',
    'human fighter 6, Str 18',
    shot(0, { weapons: [{ item: oathbow, powers: [[laid.swornEnemy, 1]] }] }),
    {},
    '1d8+2d6+7',
    '4d8+2d6+28',
  ],
  ['or of an item', 'dwarf fighter 6, Str 16', shot(dwarvenThrower), {}, '2d8+6', '4d8+18'],
  ['and of force', 'human alchemist 9, Int 18', shot(forceBomb), {}, '5d4+4', '6d4+8'],
  [
    'a critical hit in a charge with a lance: four times in all',
    'human fighter 6, Str 18',
    { weapons: [items.lance], ...charging },
    {},
    '2d8+8',
    '4d8+16',
  ],
  [
    'five times with Spirited Charge',
    'human fighter 6, Str 18',
    { weapons: [items.lance], ...charging },
    owning(spiritedCharge),
    '3d8+12',
    '5d8+20',
  ],
  [
    'the dice of Vital Strike count once',
    'human fighter 16, Str 18',
    { weapons: [items.longsword], modes: [modes.greaterVitalStrike] },
    owning(modes.greaterVitalStrike),
    '4d8+4',
    '5d8+8',
  ],
])('%s', (_, who, attack, more, hit, critical) => {
  // The attack goes into the record as att1, through a `with` that replaces any in `more`. Only
  // the first entry is looked at.
  const [entry] = rollsOf(character(who, { ...more, with: { att1: attackCode(attack) } }));
  expect([entry.damage, entry.critical]).toEqual([hit, critical]);
});

// `first` describes an attack that differs from the rest of its series. With Manyshot two arrows
// deal 2d8, but only one is multiplied: three times 1d8 plus 1d8 makes 4d8. With Backswing the
// bonus of 4 from Strength counts one and a half times, which gives +6, doubled to +12.
it.each<[rule: string, attack: Attack, more: More, first: object]>([
  [
    'Manyshot: two arrows, one of which can be a critical hit',
    shot(items.longbow, { modes: [modes.manyshot] }),
    owning(modes.manyshot),
    { damage: '2d8', critical: '4d8', arrows: 2 },
  ],
  [
    'Backswing: less Strength than in the others',
    { weapons: [items.greatsword], hands: 2 },
    owning(backswing),
    { damage: '2d6+6', critical: '4d6+12', arrows: 1 },
  ],
])('the first attack - %s', (_, attack, more, first) => {
  const [entry] = rollsOf(character('human fighter 7, Str 18', { ...more, with: { att1: attackCode(attack) } }));
  expect(entry.first).toEqual(first);
});

const sword = attackCode({ weapons: [items.longsword] });
const tiger = 1015;
/**
 * The sword is stored as att1 on purpose: the case must show that it is passed over while the
 * druid has the body of a tiger.
 */
const asTiger: More = {
  on: [[powerIds.wildShape, tiger]],
  with: { sort_metamorphose: powerIds.wildShape, creature_metamorphosee: tiger, att1: sword },
};

// The cases set out an order of preference. An attack put together displaces the weapon in hand,
// and the attacks of a shape displace both. Without any of these, bombs or claws are offered, and
// if there are none of them either, the list is empty.
it.each<[rule: string, who: string, more: More, names: string[]]>([
  [
    'the weapon in hand, until an attack is put together',
    'human bard 1',
    { worn: { arme1: items.dagger } },
    ['dagger'],
  ],
  ['then that', 'human bard 1', { worn: { arme1: items.dagger }, with: { att1: sword } }, ['longsword']],
  ['the attacks of a shape that cannot hold it', 'human druid 8', asTiger, ['2 claws', 'bite']],
  ['a bomb, without a weapon', 'human alchemist 3', {}, ['bomb']],
  ['claws', 'human sorcerer 6', owning(powerIds.abyssalClaws), ['2 claws']],
  ['nothing for empty hands', 'human wizard 1', {}, []],
])('what is rolled - %s', (_, who, more, names) => {
  expect(rollsOf(character(who, more)).map(({ name }) => name)).toEqual(names);
});
