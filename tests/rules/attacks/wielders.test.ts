/** What classes, races and spells make of an attack. */

import { expect, it } from 'vitest';
import { attCodeToTxt } from '../../../src/rules/attacks/attack-line';
import { modes } from '../../../src/rules/attacks/combat-modes';
import { laid } from '../../../src/rules/attacks/laid-powers';
import { attackTypes, readAttack } from '../../../src/text/attack-code';
import { creature, type Who } from '../creature';
import { textOf } from '../sheet/text';
import { attackCode, items } from './attack';

type Attack = Parameters<typeof attackCode>[0];

/**
 * The three numbers are classes and serve as keys of `levels`. The base attack is not derived from
 * them, so most cases give it as BBA.
 */
const monk = 7;
const fighter = 5;
const paladin = 8;
/**
 * A list of feats, closed by a comma, to be spread into a record.
 */
const improvedUnarmedStrike = { dons: '1490,' };
/**
 * In the archery case, 9 from BBA and 2 from Dexterity 14 make +11. The line says +15: training
 * and gloves add 4 together, to the damage as well, and the second attack follows 5 lower at +10.
 */
const bowTraining2 = 3406;
const glovesOfDueling = 7118;
/**
 * The entry '1/8' holds the choice of weapon and the number that sets the bonus, here +2. With
 * Strength 14, the chosen claw strikes at 2 + 2 = +4 and the other stays at +2. Only one claw
 * gains, so the line has to split '2 claws' in two.
 */
const greaterMagicFang = 3163;
const slam = 3551;

/**
 * Writes the attack as a code, reads it back and turns it into a line, so a case fails if anything
 * is lost on the way. The creature has only what the case states, which keeps the sums short.
 */
const lineOf = (who: Who, attack: Attack) => textOf(attCodeToTxt(creature(who), readAttack(attackCode(attack))));

// Owning 2389 makes the creature proficient with all weapons, so no penalty for that blurs the
// numbers. In the flurry, the level of 8 replaces the BBA of 6: 8 + 3 for Strength - 2 is +9,
// twice, and 5 less for the second pair. The longsword is no weapon for a flurry and falls back on
// 6 + 3 = +9, then +4, without a mode in the line. The composite bow adds 1, but costs a creature
// with Strength 8 two points: -1 to hit, while +1 and -1 cancel out in the damage.
it.each<[rule: string, who: Who, attack: Attack, line: string]>([
  [
    'a flurry of blows: the monk level counts in full, and two weapons strike',
    { levels: { [monk]: 8 }, record: { ...improvedUnarmedStrike, force_temp: 16, BBA: 6 } },
    { weapons: [items.unarmedStrike], modes: [modes.flurryOfBlows] },
    'Melee unarmed strike, +9/+9/+4/+4 (1d10+3) [Flurry of Blows]',
  ],
  [
    'no flurry with a longsword',
    { levels: { [monk]: 8 }, record: { expertise: '', force_temp: 16, BBA: 6 }, owns: [2389] },
    { weapons: [items.longsword], modes: [modes.flurryOfBlows] },
    'Melee longsword, +9/+4 (1d8+3, 19-20/x2)',
  ],
  [
    'weapon training with bows, and Gloves of Dueling',
    {
      levels: { [fighter]: 9 },
      record: { BBA: 9, dexterite_temp: 14 },
      owns: [2389, bowTraining2],
      has: [glovesOfDueling],
    },
    { weapons: [items.longbow], type: attackTypes.ranged },
    'Distance longbow, +15/+10 (1d8+4, 20/x3, 100 ft ; ammunition - normal)',
  ],
  [
    'too weak for a composite bow',
    { record: { force_temp: 8 }, owns: [2389] },
    { weapons: [items.compositeLongbowPlus1], type: attackTypes.ranged },
    'Distance composite longbow [+2] +1, -1 (1d8, 20/x3, 110 ft ; ammunition - normal)',
  ],
  [
    'Greater Magic Fang on one of two claws',
    { record: { force_temp: 14 }, has: [greaterMagicFang], entered: { [greaterMagicFang]: '1/8' } },
    { natural: [items.claws] },
    'Melee claw, +4 (1d4+4) and claw, +2 (1d4+2)',
  ],
  [
    'and on one of two slams, the last kind that is offered',
    { record: { force_temp: 14 }, has: [greaterMagicFang], entered: { [greaterMagicFang]: '12/8' } },
    { natural: [slam] },
    'Melee slam, +4 (1d4+4) and slam, +2 (1d4+2)',
  ],
  [
    'a burst on a flaming sword burns no more on every hit',
    { owns: [2389] },
    { weapons: [{ item: items.flamingLongsword, powers: [[63, '100001']] }] },
    'Melee longsword +1, flaming, +1 (1d8+1 and 1d6 fire, 19-20/x2 and 1d10 fire ; effects : flaming, flaming burst ; spells/options - arcane pool [flaming burst])',
  ],
  [
    'two arrows bring the fire of both',
    { record: { BBA: 6 }, owns: [2389] },
    {
      weapons: [{ item: items.longbow, powers: [[laid.flameArrow, 1]] }],
      type: attackTypes.ranged,
      modes: [modes.manyshot],
    },
    'Distance longbow, +6/+1 (1d8 and 1d6 fire - 1st attack 2d8 and 2d6 fire, 20/x3, 100 ft ; ammunition - normal ; effects : flaming ; spells/options - flame arrow) [Manyshot]',
  ],
  [
    'a Holy Avenger in the hands of a paladin',
    { levels: { [paladin]: 1 }, record: { BBA: 1 }, owns: [2389] },
    { weapons: [2612] },
    'Melee holy avenger, +6 (1d8+5 / +2d6 against evil creatures, 19-20/x2 ; effects : holy)',
  ],
  [
    'and in other hands',
    { levels: { [fighter]: 1 }, record: { BBA: 1 }, owns: [2389] },
    { weapons: [2612] },
    'Melee holy avenger, +3 (1d8+2, 19-20/x2)',
  ],
  [
    'Bladethirst: a bonus and an ability of choice',
    { owns: [2389] },
    { weapons: [{ item: items.longswordPlus1, powers: [[3235, '1200000000100']] }] },
    'Melee longsword +1, +3 (1d8+3, 19-20/x2 ; effects : defending (+3) ; spells/options - bladethirst [bonus +2, defending])',
  ],
  [
    'an inquisitor makes a weapon the bane of dragons',
    { owns: [2389] },
    { weapons: [{ item: items.longsword, powers: [[laid.bane, '104']] }] },
    'Melee longsword, +0 (1d8, 19-20/x2 ; against Dragons - enhancement bonus +2 and damages +2d6 ; effects : bane ; spells/options - bane [dragons])',
  ],
  [
    'a holy and axiomatic weapon tells one of them',
    { owns: [2389] },
    {
      weapons: [
        {
          item: items.longsword,
          powers: [
            [laid.holyLance, 1],
            [laid.staffOfOrder, 1],
          ],
        },
      ],
    },
    'Melee longsword, +0 (1d8 / +2d6 against evil creatures, 19-20/x2 ; effects : axiomatic, holy ; spells/options - holy lance, staff of order)',
  ],
  [
    'a flame blade burns by caster level, not by Strength',
    { record: { force_temp: 18, nls_divin_max: 7 } },
    { weapons: [3868] },
    'Melee flame blade, +4 contact (1d8+3 fire, 18-20/x2)',
  ],
  [
    'in French, in metres',
    { record: { langue: 'francais' }, owns: [2389] },
    { weapons: [items.longbow], type: attackTypes.ranged },
    'Distance arc long, +0 (1d8, 20/x3, 30 m ; munitions - normal)',
  ],
])('%s', (_, who, attack, line) => {
  // The complete line is compared, down to spaces and semicolons. That makes visible where each
  // effect is told: the burst adds its 1d10 behind the critical range and leaves the 1d6 of a hit
  // alone, and Manyshot doubles the fire only in the part for the first attack. The flame blade
  // shows Strength 18 in its +4 to hit, but its damage of +3 is half of caster level 7, rounded
  // down.
  expect(lineOf(who, attack)).toBe(line);
});
