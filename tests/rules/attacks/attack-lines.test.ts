/*
 * Compares finished attack lines with results worked out from the rules. A row names a character,
 * an attack and whatever else is owned, worn or in effect, and attackLine turns them into the text
 * of the sheet. The first table groups full lines by character, so rows can be read against their
 * neighbours; the last one compares just the beginning of a line for special cases. Between them,
 * a set of combinations makes sure that whatever allows one attack alone also removes the extras
 * of a full attack.
 */
import { describe, expect, it } from 'vitest';
import { rapidReloadWith } from '../../../src/data/firearms';
import { powerIds } from '../../../src/model/ids/powers';
import { modes } from '../../../src/rules/attacks/combat-modes';
import { laid } from '../../../src/rules/attacks/laid-powers';
import { attackTypes } from '../../../src/text/attack-code';
import type { More } from '../character';
import { attackLine, items } from './attack';

/** Attacks worked out by hand from the rulebook. */
type Attack = Parameters<typeof attackLine>[1];
/**
 * The rule stands first because the first value of a row fills the title of its test.
 */
type Row = readonly [rule: string, attack: Attack, more: More, line: string];

const {
  bite,
  claws,
  compositeLongbowPlus1,
  dagger,
  flamingLongsword,
  greatsword,
  hooves,
  lance,
  lightCrossbow,
  longbow,
  longsword,
  longswordPlus1,
  quarterstaff,
  shortSword,
  sling,
  smallLongsword,
  smallShortSword,
  unarmedStrike,
} = items;

/**
 * Plain ids of items, used where a row needs something that the shared items do not name.
 */
const [club, bastardSword, net, lasso, pistol] = [29, 92, 114, 115, 8300];
const bomb = 4183;
/**
 * This sword does not use base attack or Strength: for a wizard 14 with Intelligence 20, caster
 * level 14, 5 for Intelligence and 3 for enhancement make +22.
 */
const magesSword = 3872;
const bleedingTouch = 3912;
/**
 * Spirits strike with base attack and Charisma. For a barbarian 6 that is +6, whether he has
 * Strength 18, rages or holds two swords, and haste gives them neither a bonus nor another attack.
 */
const spirits = 4240;
/**
 * With cartridges a pistol keeps up with its shooter: base attack 11 and Dexterity 16 give
 * +14/+9/+4, where loose loading leaves a single +14.
 */
const cartridge = 40200;
/**
 * A monk in armour loses the flurry and, untrained in wearing it, takes its penalty on attacks: 6
 * + 3 - 2 = 7, so +7/+2 replaces +9/+9/+4/+4.
 */
const chainShirt = 1621;
/**
 * The penalty of the shield counts against Weapon Finesse. A fighter 8 with Dexterity 17 would
 * have 8 + 3 - 2 = 9, so Strength 14 with 8 + 2 = 10 is the better choice and has to be taken.
 */
const heavyShield = 1639;

/**
 * The later spread lets a row add modes or natural attacks, or replace what the helper has set.
 * This helper leaves type and hands to the defaults of attackLine, and the next two set one of
 * them.
 */
const one = (item: number, more: Attack = {}): Attack => ({ weapons: [item], ...more });
const held = (item: number, more: Attack = {}): Attack => ({ weapons: [item], hands: 2, ...more });
const shot = (item: number, more: Attack = {}): Attack => ({ weapons: [item], type: attackTypes.ranged, ...more });
/**
 * The second number is what the player enters for a power, such as the caster level 9 for Wrath.
 * Powers that ask for none can leave it at 1.
 */
const bearing = (item: number, power: number, entered: string | number = 1): Attack => ({
  weapons: [{ item, powers: [[power, entered]] }],
});
/**
 * Owned means known for good, as a feat or class power is. What is in effect for the moment goes
 * into on instead, where a pair adds the entered number.
 */
const owning = (...powers: number[]): More => ({ owns: powers });

/**
 * Fighting with two weapons costs 4 and 8 when the second is light: +9 becomes +5 and +1. The feat
 * turns both into 2, which makes +7 and +7, or into 4 if the second weapon is not light.
 */
const twoWeaponFighting = 863;
/**
 * The further attack of the second weapon comes 5 lower, +7/+2, at the same damage.
 */
const improvedTwoWeaponFighting = 864;
/**
 * Adds 1 to hit and repeats the highest attack: +9/+4 becomes +10/+10/+5.
 */
const haste = 866;
/**
 * For the barbarian with Strength 18 the gain and the loss to hit cancel out: 1 + 5 - 1 is the
 * same +5 as before. The damage shows the change, 3d6 for the larger sword and one and a half
 * times 5, rounded down to 7.
 */
const enlargePerson = 1165;
/**
 * Two steps of size add up here: the small longsword grows from 1d6 to 1d8 with its halfling, and
 * to 2d6 with this power. Strength 8 rises to 10, so the -1 on damage is gone, and the name loses
 * its S.
 */
const leadBlades = 4750;
/**
 * The halfling has 0 base attack, 1 for size and -4 for the lack of training. With Strength 8 that
 * makes -4, with Dexterity 18 it makes +1. The damage stays at -1, since the feat changes the
 * attack alone.
 */
const weaponFinesse = 1316;
/**
 * Such feats have one id for each weapon: a start of their own plus the same 42 for the longsword.
 * Doubling the range makes four faces out of two, 17-20 from 19-20, and Keen Edge on top of it
 * must not double again.
 */
const improvedCriticalLongsword = 756 + 42;
const weaponFocusLongsword = 254 + 42;
/**
 * Adds 2 to damage where Weapon Focus adds 1 to hit, so together they turn +9 (1d8+3) into +10
 * (1d8+5).
 */
const weaponSpecializationLongsword = 546 + 42;
/**
 * A light crossbow shoots once a round unless this is owned; then the attacks of base attack +6
 * return, +8/+3. Rapid Shot does not replace it.
 */
const rapidReloadLightCrossbow = 1479;
/**
 * Without it the fists strike as often, but the line says that their damage is nonlethal.
 */
const improvedUnarmedStrike = 1490;
/**
 * Thrown weapons need it to use the further attacks of a high base attack: one dagger at +8
 * becomes +8/+3.
 */
const quickDraw = 1313;
/**
 * Gives damage that differs between attacks: the first has one and a half times Strength, 4, and
 * the later ones twice, 6, so the line must show both.
 */
const backswing = 6432;
/**
 * Triples the whole damage of the lance and not just its dice: 1d8+3 becomes 3d8+9. The +11 comes
 * from the charge, 9 + 2.
 */
const spiritedCharge = 1348;
/**
 * Lowers the penalty of secondary attacks from 5 to 2, so the bite beside a sword goes from +4 to
 * +7. Its damage keeps half of the Strength.
 */
const multiattack = 862;
/**
 * The field takes the flames and the enhancement on damage, +4 down to +3, but a magic weapon is
 * still a masterwork one, and that keeps the +10 to hit.
 */
const antimagicField = 2957;

/**
 * The first character sets the numbers for most rows: base attack 6 and Strength 16 give 6 + 3 =
 * 9, with a second attack 5 lower. One hand adds 3 to damage, two hands one and a half times that,
 * rounded down to 4, and a second hand or a secondary attack half, rounded down to 1. At a
 * distance Dexterity 14 counts to hit, 6 + 2 = 8. When natural attacks stand alone, bite and claws
 * are primary at +9 and hooves secondary at +4; beside a weapon the bite is secondary as well.
 */
const characters: readonly (readonly [who: string, rows: readonly Row[]])[] = [
  [
    'human paladin 6, Str 16, Dex 14',
    [
      ['a second attack from base attack +6', one(longsword), {}, 'Melee longsword, +9/+4 (1d8+3, 19-20/x2)'],
      ['two hands: one and a half times Strength', held(longsword), {}, 'Melee longsword, +9/+4 (1d8+4, 19-20/x2)'],
      ['two hands on a light weapon: no more', held(shortSword), {}, 'Melee short sword, +9/+4 (1d6+3, 19-20/x2)'],
      [
        'Backswing: twice the Strength from the second attack on',
        held(greatsword),
        owning(backswing),
        'Melee greatsword, +9/+4 (2d6+6 - 1st attack 2d6+4, 19-20/x2)',
      ],
      [
        'Power Attack: -2 for +4, with two hands for +6',
        held(greatsword, { modes: [modes.powerAttack] }),
        owning(modes.powerAttack),
        'Melee greatsword, +7/+2 (2d6+10, 19-20/x2) [Power Attack]',
      ],
      [
        'Vital Strike: one attack with twice the dice',
        held(greatsword, { modes: [modes.vitalStrike] }),
        owning(modes.vitalStrike),
        'Melee greatsword, +9 (4d6+4, 19-20/x2) [Vital Strike]',
      ],
      [
        'and with one of two claws',
        { natural: [claws], modes: [modes.vitalStrike] },
        owning(modes.vitalStrike),
        'Melee claw, +9 (2d4+3) [Vital Strike]',
      ],
      [
        'Weapon Focus and Weapon Specialization',
        one(longsword),
        owning(weaponFocusLongsword, weaponSpecializationLongsword),
        'Melee longsword, +10/+5 (1d8+5, 19-20/x2)',
      ],
      [
        'Improved Critical doubles the threat range',
        one(longsword),
        owning(improvedCriticalLongsword),
        'Melee longsword, +9/+4 (1d8+3, 17-20/x2)',
      ],
      [
        'and Keen Edge does not double it again',
        bearing(longsword, laid.keenEdge),
        owning(improvedCriticalLongsword),
        'Melee longsword, +9/+4 (1d8+3, 17-20/x2 ; spells/options - keen edge)',
      ],
      [
        'and so does Wrath from caster level 12 on',
        one(longsword),
        { on: [[laid.wrath, 12]] },
        'Melee longsword, +12/+7 (1d8+6, 17-20/x2)',
      ],
      ['a magic weapon', one(longswordPlus1), {}, 'Melee longsword +1, +10/+5 (1d8+4, 19-20/x2)'],
      [
        'Magic Weapon gives no more to a magic weapon',
        bearing(longswordPlus1, laid.magicWeapon),
        {},
        'Melee longsword +1, +10/+5 (1d8+4, 19-20/x2 ; spells/options - magic weapon)',
      ],
      ['haste: one attack more', one(longsword), { on: [haste] }, 'Melee longsword, +10/+10/+5 (1d8+3, 19-20/x2)'],
      [
        'charging: +2 and one attack',
        one(longsword, { modes: [modes.charge] }),
        {},
        'Melee longsword, +11 (1d8+3, 19-20/x2) [Charge]',
      ],
      [
        'a lance in a mounted charge with Spirited Charge: three times the damage',
        one(lance, { modes: [modes.mountedCharge] }),
        owning(spiritedCharge),
        'Melee lance, +11 (3d8+9, 20/x3 ; special: reach) [Mounted Charge]',
      ],
      [
        'smiting evil with Charisma 10',
        one(longsword, { modes: [modes.smiteEvil] }),
        {},
        'Melee longsword, +9/+4 (1d8+9 / +6 on the first successful attack against especially evil creatures, 19-20/x2) [Smite Evil]',
      ],
      [
        'a flaming weapon',
        one(flamingLongsword),
        {},
        'Melee longsword +1, flaming, +10/+5 (1d8+4 and 1d6 fire, 19-20/x2 ; effects : flaming)',
      ],
      [
        'is a common one in an antimagic field',
        one(flamingLongsword),
        { on: [antimagicField] },
        'Melee longsword +1, flaming, +10/+5 (1d8+3, 19-20/x2)',
      ],
      [
        'two weapons without the feat: -4 and -8 with a light second one, and half of the Strength',
        { weapons: [longsword, shortSword] },
        {},
        'Melee longsword, +5/+0 (1d8+3, 19-20/x2) and short sword, +1 (1d6+1, 19-20/x2)',
      ],
      [
        'Two-Weapon Fighting: -2 with both',
        { weapons: [longsword, shortSword] },
        owning(twoWeaponFighting),
        'Melee longsword, +7/+2 (1d8+3, 19-20/x2) and short sword, +7 (1d6+1, 19-20/x2)',
      ],
      [
        'the second weapon is not light: -4 with both',
        { weapons: [longsword, longsword] },
        owning(twoWeaponFighting),
        'Melee longsword, +5/+0 (1d8+3, 19-20/x2) and longsword, +5 (1d8+1, 19-20/x2)',
      ],
      [
        'Improved Two-Weapon Fighting: a second attack with the second weapon',
        { weapons: [longsword, shortSword] },
        owning(twoWeaponFighting, improvedTwoWeaponFighting),
        'Melee longsword, +7/+2 (1d8+3, 19-20/x2) and short sword, +7/+2 (1d6+1, 19-20/x2)',
      ],
      [
        'both ends of a double weapon: the other one is light',
        { weapons: [quarterstaff, quarterstaff], type: attackTypes.doubleWeapon },
        owning(twoWeaponFighting),
        'Melee quarterstaff, +7/+2 (1d6+3) and quarterstaff, +7 (1d6+1)',
      ],
      ['a longbow', shot(longbow), {}, 'Distance longbow, +8/+3 (1d8, 20/x3, 100 ft ; ammunition - normal)'],
      [
        'Rapid Shot: one attack more, all at -2',
        shot(longbow, { modes: [modes.rapidShot] }),
        owning(modes.rapidShot),
        'Distance longbow, +6/+6/+1 (1d8, 20/x3, 100 ft ; ammunition - normal) [Rapid Shot]',
      ],
      [
        'Deadly Aim: -2 for +4',
        shot(longbow, { modes: [modes.deadlyAim] }),
        owning(modes.deadlyAim),
        'Distance longbow, +6/+1 (1d8+4, 20/x3, 100 ft ; ammunition - normal) [Deadly Aim]',
      ],
      [
        'a composite bow lets Strength count up to its rating',
        shot(compositeLongbowPlus1),
        {},
        'Distance composite longbow [+2] +1, +9/+4 (1d8+3, 20/x3, 110 ft ; ammunition - normal)',
      ],
      [
        'a crossbow is loaded once a round',
        shot(lightCrossbow),
        {},
        'Distance light crossbow, +8 (1d8, 19-20/x2, 80 ft ; ammunition - normal)',
      ],
      [
        'but with Rapid Reload as often as it shoots',
        shot(lightCrossbow),
        owning(rapidReloadLightCrossbow),
        'Distance light crossbow, +8/+3 (1d8, 19-20/x2, 80 ft ; ammunition - normal)',
      ],
      ['a thrown dagger', shot(dagger), {}, 'Distance dagger, +8 (1d4+3, 19-20/x2, 10 ft)'],
      ['and more with Quick Draw', shot(dagger), owning(quickDraw), 'Distance dagger, +8/+3 (1d4+3, 19-20/x2, 10 ft)'],
      ['a sling', shot(sling), {}, 'Distance sling, +8 (1d4+3, 50 ft ; ammunition - normal)'],
      ['a smaller weapon: -2', one(smallLongsword), {}, 'Melee longsword S, +7/+2 (1d6+3, 19-20/x2)'],
      [
        'a light one for a halfling is too small',
        one(smallShortSword),
        {},
        'Melee short sword S, impossible (1d4+3, 19-20/x2)',
      ],
      [
        'fists, with the feat',
        one(unarmedStrike),
        owning(improvedUnarmedStrike),
        'Melee unarmed strike, +9/+4 (1d3+3)',
      ],
      ['and as often without it', one(unarmedStrike), {}, 'Melee unarmed strike, +9/+4 (1d3+3 ; special: nonlethal)'],
      [
        'a fist beside a sword is the weapon of the second hand, also as a natural attack',
        { weapons: [longsword], natural: [unarmedStrike] },
        owning(improvedUnarmedStrike),
        'Melee longsword, +5/+0 (1d8+3, 19-20/x2) and unarmed strike, +1 (1d3+1)',
      ],
      [
        'beside fists, natural attacks are secondary',
        { natural: [claws, unarmedStrike] },
        owning(improvedUnarmedStrike),
        'Melee unarmed strike, +9/+4 (1d3+3) and 2 claws, +4 (1d4+1)',
      ],
      [
        'but one attack alone is made with the first chosen',
        { natural: [claws, unarmedStrike], modes: [modes.charge] },
        {},
        'Melee claw, +11 (1d4+3) [Charge]',
      ],
      ['an only natural attack: one and a half times Strength', { natural: [bite] }, {}, 'Melee bite, +9 (1d6+4)'],
      [
        'a bite beside a bow is one in melee',
        shot(longbow, { natural: [bite], modes: [modes.deadlyAim] }),
        owning(modes.deadlyAim),
        'Distance longbow, +6/+1 (1d8+4, 20/x3, 100 ft ; ammunition - normal) and bite, +4 (1d6+1) [Deadly Aim]',
      ],
      [
        'natural attacks: primary, and secondary ones at -5 with half of the Strength',
        { natural: [bite, claws, hooves] },
        {},
        'Melee bite, +9 (1d6+3) and 2 claws, +9 (1d4+3) and 2 hooves, +4 (1d4+1)',
      ],
      [
        'all of them are secondary beside a weapon',
        { weapons: [longsword], natural: [bite] },
        {},
        'Melee longsword, +9/+4 (1d8+3, 19-20/x2) and bite, +4 (1d6+1)',
      ],
      [
        'Multiattack: at -2',
        { weapons: [longsword], natural: [bite] },
        owning(multiattack),
        'Melee longsword, +9/+4 (1d8+3, 19-20/x2) and bite, +7 (1d6+1)',
      ],
    ],
  ],
  [
    'human barbarian 1, Str 18, Dex 12',
    [
      ['a greatsword', held(greatsword), {}, 'Melee greatsword, +5 (2d6+6, 19-20/x2)'],
      [
        'enlarged: +2 Strength, -1 for size, and a larger sword',
        held(greatsword),
        { on: [enlargePerson] },
        'Melee greatsword, +5 (3d6+7, 19-20/x2)',
      ],
      ['raging', held(greatsword), { on: [3] }, 'Melee greatsword, +7 (2d6+9, 19-20/x2)'],
    ],
  ],
  [
    'halfling sorcerer 1, Str 8, Dex 18',
    [
      [
        'a weapon of the own size, not trained: -4',
        one(smallShortSword),
        {},
        'Melee short sword, -4 (1d4-1, 19-20/x2)',
      ],
      [
        'Weapon Finesse: Dexterity with light weapons',
        one(smallShortSword),
        owning(weaponFinesse),
        'Melee short sword, +1 (1d4-1, 19-20/x2)',
      ],
      ['a greatsword for a human', held(greatsword), {}, 'Melee greatsword, impossible (2d6-1, 19-20/x2)'],
      [
        'a sword that is Large by magic has the dice of one',
        one(smallLongsword),
        { on: [enlargePerson, leadBlades] },
        'Melee longsword, -4 (2d6, 19-20/x2)',
      ],
    ],
  ],
  [
    'human barbarian 6, Str 18',
    [
      [
        'a second weapon does not hinder spirits',
        { weapons: [longsword, shortSword] },
        { on: [powerIds.rage], owns: [powerIds.lesserSpiritTotem] },
        'Melee longsword, +8/+3 (1d8+6, 19-20/x2) and short sword, +4 (1d6+3, 19-20/x2) and spirit totem, +6 (1d4 negative energy)',
      ],
    ],
  ],
  [
    'human monk 8, Str 16',
    [
      [
        'a flurry of fists among the natural attacks',
        { natural: [unarmedStrike], modes: [modes.flurryOfBlows] },
        {},
        'Melee unarmed strike, +9/+9/+4/+4 (1d10+3) [Flurry of Blows]',
      ],
      [
        'either fist has all the Strength',
        { weapons: [unarmedStrike, unarmedStrike] },
        owning(twoWeaponFighting),
        'Melee unarmed strike, +7/+2 (1d10+3) and unarmed strike, +7 (1d10+3)',
      ],
    ],
  ],
];

describe.each(characters)('%s', (who, rows) => {
  it.each(rows)('%s', (_, attack, more, line) => {
    // The complete line has to fit, with critical range, effects and modes, so a change of wording
    // in the sheet shows up here as well as a wrong number.
    expect(attackLine(who, attack, more)).toBe(line);
  });
});

describe('one attack alone has nothing of a full attack, whatever makes it one', () => {
  // These ways to attack are tried in melee and at a distance; the next list is for melee alone.
  const everywhere = [modes.vitalStrike, modes.improvedVitalStrike, modes.greaterVitalStrike, modes.charge];
  const inMelee = [
    ...[modes.lastWord, modes.mountedCharge, modes.overhandChop, modes.devastatingBlow],
    ...[modes.handOfTheApprentice, modes.handOfTheAcolyte],
  ];
  const twinBlades = 6422;
  // The same things are owned and in effect on both sides of each comparison. Haste is there on
  // purpose: its additional attack belongs to a full attack, so it has to vanish, too, when a mode
  // leaves one attack.
  const more = {
    on: [haste],
    owns: [twoWeaponFighting, twinBlades, improvedUnarmedStrike],
  };
  // The list of modes in brackets at the end is cut off, because the compared attacks differ in it
  // by design.
  const withoutModes = (attack: Attack) =>
    attackLine('human monk 8 fighter 8, Str 16, Dex 14', attack, more).replace(/ \[.*/, '');

  // Each row holds an ordinary attack, the same with extras of a full attack, and the modes that
  // should take the extras away again.
  it.each<[full: string, attack: Attack, ofFullAttack: Attack, alone: readonly number[]]>([
    ['two weapons', one(longsword), { weapons: [longsword, shortSword] }, [...everywhere, ...inMelee]],
    ['a flurry', one(unarmedStrike), one(unarmedStrike, { modes: [modes.flurryOfBlows] }), [...everywhere, ...inMelee]],
    [
      'Lightning Strike and Spell Combat',
      one(longsword),
      one(longsword, { modes: [modes.additionalAttack, modes.spellCombat] }),
      [...everywhere, ...inMelee],
    ],
    [
      'Rapid Shot and Manyshot',
      shot(longbow),
      shot(longbow, { modes: [modes.rapidShot, modes.manyshot] }),
      [...everywhere, modes.focusedShot],
    ],
  ])('%s', (_, attack, ofFullAttack, alone) => {
    // Makes the loop below meaningful: if the extras changed nothing even without a mode, finding
    // equal lines afterwards would prove nothing.
    expect(withoutModes(ofFullAttack)).not.toBe(withoutModes(attack));
    for (const mode of alone) {
      const line = withoutModes({ ...attack, modes: [mode] });
      // A single bonus directly before the bracket, with no slash and no second weapon in between.
      expect(line).toMatch(/, \+\d+ \(/);
      // The mode added to the full attack must give the very line that it gives on the ordinary
      // one, so penalties of the extras, such as those for two weapons, must be gone along with
      // the attacks.
      expect(withoutModes({ ...ofFullAttack, modes: [...(ofFullAttack.modes ?? []), mode] })).toBe(line);
    }
  });
});

/** The name, the bonuses and the damage. */
const beginning = (line: string) => line.replace(/(\(\d+d?\d*[+-]?\d*).*/, '$1)');

// Some results traced: Furious Focus leaves the first attack at 12 + 4 + 1 = 17, while the others
// lose 4 to Power Attack, 17/12/7 becoming 13/8/3. Medusa's Wrath adds two strikes at the highest
// bonus to the flurry of +12/+12/+7/+7/+2. Wrath at 9 gives the paladin 3 to hit and to damage, 12
// + 3 = 15, and must do the same as a power on the weapon and as an effect. Two charges together
// add 2 once: 5 + 2 + 2 = 9.
it.each<[rule: string, who: string, attack: Attack, more: More, line: string]>([
  [
    'Haste: no second bomb',
    'human alchemist 8, Int 18',
    shot(bomb),
    { on: [haste] },
    'Distance bomb, +8 contact (1d6+4)',
  ],
  [
    'but with Fast Bombs',
    'human alchemist 8, Int 18',
    shot(bomb),
    { on: [haste], owns: [4933] },
    'Distance bomb, +8/+8/+3 contact (1d6+4)',
  ],
  [
    'Deadly Aim: no more damage with a touch',
    'human alchemist 8, Int 18',
    shot(bomb, { modes: [modes.deadlyAim] }),
    owning(modes.deadlyAim),
    'Distance bomb, +5 contact (1d6+4)',
  ],
  [
    'Rapid Shot: a crossbow is loaded once all the same',
    'human fighter 8, Dex 14',
    shot(lightCrossbow, { modes: [modes.rapidShot] }),
    owning(modes.rapidShot),
    'Distance light crossbow, +10 (1d8)',
  ],
  [
    'Furious Focus spares the first attack alone',
    'human fighter 12, Str 18',
    held(greatsword, { modes: [modes.powerAttack] }),
    { on: [haste], owns: [modes.powerAttack, 5409] },
    'Melee greatsword, +17/+13/+8/+3 (2d6+18)',
  ],
  [
    "Medusa's Wrath: two more unarmed strikes",
    'human monk 11, Str 16',
    one(unarmedStrike, { modes: [modes.flurryOfBlows, modes.medusasWrath] }),
    {},
    'Melee unarmed strike, +12/+12/+12/+12/+7/+7/+2 (1d10+3)',
  ],
  [
    'a flurry counts no feats',
    'human fighter 6 monk 2, Str 16',
    one(unarmedStrike, { modes: [modes.flurryOfBlows] }),
    owning(twoWeaponFighting, improvedTwoWeaponFighting),
    'Melee unarmed strike, +9/+9/+4 (1d6+3)',
  ],
  [
    'a raging Brawler with the feat: fists of 1d6',
    'human barbarian 4, Str 16',
    one(unarmedStrike),
    { on: [3], owns: [6073, improvedUnarmedStrike] },
    'Melee unarmed strike, +9 (1d6+5)',
  ],
  [
    'and Stone Fist makes them no harder',
    'human barbarian 4, Str 16',
    one(unarmedStrike),
    { on: [3, laid.stoneFist], owns: [6073, improvedUnarmedStrike] },
    'Melee unarmed strike, +9 (1d6+5)',
  ],
  [
    'there is none in armour',
    'human monk 8, Str 16',
    one(unarmedStrike, { modes: [modes.flurryOfBlows] }),
    { worn: { armure: chainShirt } },
    'Melee unarmed strike, +7/+2 (1d10+3)',
  ],
  [
    'with an empty hand, anything will do',
    'human monk 8, Str 16',
    one(club, { modes: [modes.flurryOfBlows] }),
    owning(6568, 1500),
    'Melee club, +9/+9/+4/+4 (1d6+3)',
  ],
  [
    'a bastard sword is exotic in one hand',
    'human fighter 1, Str 16',
    one(bastardSword),
    {},
    'Melee bastard sword, +0 (1d10+3)',
  ],
  ['not in two', 'human fighter 1, Str 16', held(bastardSword), {}, 'Melee bastard sword, +4 (1d10+4)'],
  [
    'Weapon Finesse with a heavy shield that costs more than it gives',
    'human fighter 8, Str 14, Dex 17',
    one(dagger),
    { owns: [weaponFinesse], worn: { bouclier: heavyShield } },
    'Melee dagger, +10/+5 (1d4+2)',
  ],
  [
    'and with the touch of a power',
    'human wizard 10, Str 8, Dex 18',
    one(bleedingTouch),
    owning(weaponFinesse),
    'Melee bleeding touch, +9 contact (1d6)',
  ],
  [
    'Wrath: a bonus on damage, too',
    'human paladin 9, Str 16',
    bearing(longsword, laid.wrath, 9),
    {},
    'Melee longsword, +15/+10 (1d8+6)',
  ],
  [
    'and the same as an effect',
    'human paladin 9, Str 16',
    one(longsword),
    { on: [[laid.wrath, 9]] },
    'Melee longsword, +15/+10 (1d8+6)',
  ],
  [
    "Mage's Sword: its enhancement counts",
    'human wizard 14, Int 20',
    one(magesSword),
    { on: [2996] },
    "Melee mage's sword, +22 (4d6+3)",
  ],
  [
    'what is for melee spares the bow',
    'human cavalier 8, Dex 14',
    shot(longbow),
    { on: [1377, 824, 3521, [7959, 12]], owns: [1377] },
    'Distance longbow, +10/+5 (1d8)',
  ],
  [
    'two charges are one',
    'human fighter 5, Str 14',
    one(longsword, { modes: [modes.charge, modes.mountedCharge] }),
    {},
    'Melee longsword, +9 (1d8+2)',
  ],
  ['one fog is enough', 'human ranger 5, Str 18', one(longsword), { on: [2912] }, 'Melee longsword, +7 (1d8+2)'],
  [
    'light for the other hand is what is light in it',
    'human fighter 8, Str 18',
    { weapons: [longsword, smallLongsword] },
    owning(twoWeaponFighting),
    'Melee longsword, +10/+5 (1d8+4)',
  ],
  [
    'Singleton: one hand with the other free',
    'human fighter 8, Str 16',
    held(greatsword),
    owning(6438),
    'Melee greatsword, +11/+6 (2d6+4)',
  ],
  [
    'claws are no weapon in one hand',
    'human fighter 8, Str 16',
    { natural: [claws] },
    owning(6438),
    'Melee 2 claws, +11 (1d4+3)',
  ],
  [
    'spirits strike once, by Charisma alone',
    'human barbarian 6, Str 18',
    { natural: [spirits] },
    { on: [haste] },
    'Melee spirit totem, +6 (1d4)',
  ],
  ['a lasso has no range', 'human fighter 11, Str 18', shot(lasso), {}, 'Distance lasso, +7 contact (0)'],
  ['a net is thrown once', 'human fighter 11, Str 18', shot(net), {}, 'Distance net, +7 contact (0)'],
  [
    'a pistol shoots once',
    'human gunslinger 11, Dex 16',
    shot(pistol),
    owning(rapidReloadWith(830)),
    'Distance pistol, +14 (1d8)',
  ],
  [
    'and more often with cartridges',
    'human gunslinger 11, Dex 16',
    { weapons: [{ item: pistol, ammunition: cartridge }], type: attackTypes.ranged },
    owning(rapidReloadWith(830)),
    'Distance pistol, +14/+9/+4 (1d8)',
  ],
])('%s', (_, who, attack, more, line) => {
  // Whatever follows the damage is cut off, so that (1d8+3, 19-20/x2) is compared as (1d8+3). The
  // pattern also accepts a plain number, which the net and the lasso need for their 0.
  expect(beginning(attackLine(who, attack, more))).toBe(line);
});
