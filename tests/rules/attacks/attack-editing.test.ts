/*
 * Follows an attack through its life in the form: what can be chosen for it, what is proposed
 * first, how a change of type, weapon or effect alters the rest, and how it is stored and read
 * again. The editing functions take an attack and return the changed one, mostly judged against a
 * context built from a fighter with a given bag. Attacks are compared in short form, as type,
 * hands and weapon ids, so that a row shows what matters. Stored attacks are checked by going from
 * code to attack and back.
 */
import { describe, expect, it } from 'vitest';
import { powerIds } from '../../../src/model/ids/powers';
import {
  offeredAmmunition,
  offeredModes,
  offeredPowers,
  offeredWeapons,
} from '../../../src/rules/attacks/attack-choices';
import {
  newAttack,
  resized,
  withEffect,
  withTraining,
  withType,
  withWeapon,
} from '../../../src/rules/attacks/attack-editing';
import { codeOf, isChanged, movedUp, storedAttack } from '../../../src/rules/attacks/attack-options';
import { modes } from '../../../src/rules/attacks/combat-modes';
import { type DefinedAttack, definedAttack, genCodeAtt } from '../../../src/rules/attacks/defined-attack';
import { laid } from '../../../src/rules/attacks/laid-powers';
import {
  offeredAbilities,
  readWeaponEffect,
  worthOf,
  writeWeaponEffect,
} from '../../../src/rules/attacks/weapon-effects';
import { contextOf } from '../../../src/rules/character-context';
import type { Context } from '../../../src/rules/context';
import { peupleArmesStore } from '../../../src/rules/items/weapon-choices';
import { attackTypes, readAttack, writeAttack } from '../../../src/text/attack-code';
import { character, type More } from '../character';
import { textOf } from '../sheet/text';
import { attackCode, items } from './attack';

const { dagger, greatsword, lightCrossbow, longbow, longsword, quarterstaff, unarmedStrike } = items;
const improvisedWeapon = 4241;
const heavyShield = 1639;
const arrow = 1966;
const bolt = 1967;
const bomb = 4183;
const lasso = 115;

/** A fighter who carries these things. */
function carrying(things: readonly number[], more: More = {}): Context {
  const sac_a_dos = things.map((item) => `${item}_1_-1/_-1/,`).join('');
  // The bag is merged into the other stored values instead of being replaced by them, so a test
  // can give both things and attacks. A sac_a_dos in more.with would win over the list.
  const perso = character('human fighter 1, Str 14', { ...more, with: { sac_a_dos, ...more.with } });
  // The weapon choices are filled from the character before its context is made, because the
  // offers are asked of that context.
  peupleArmesStore(perso);
  return contextOf(perso);
}

const ids = (records: readonly { id: number }[]) => records.map(({ id }) => id);
const types = attackTypes;

/** The attack in short: its type, its hands, its weapons. */
const short = ({ type, hands, weapons }: DefinedAttack) => [type, hands, ...weapons.map(({ item }) => item)];

describe('what can be attacked with', () => {
  // The bag is not in the order of the expected lists: the offers are sorted by name, and toEqual
  // checks that order, too.
  const things = [dagger, lasso, longsword, longbow, quarterstaff];

  // Fists, improvised weapons and bombs are expected without being in the bag. The dagger shows up
  // in both melee and ranged lists since it can be thrown, the lasso in the ranged one alone.
  it.each([
    ['one melee weapon', types.oneWeapon, [dagger, improvisedWeapon, longsword, quarterstaff, unarmedStrike]],
    ['a double weapon', types.doubleWeapon, [quarterstaff]],
    [
      'at a distance: what shoots, what can be thrown, and bombs',
      types.ranged,
      [bomb, dagger, improvisedWeapon, lasso, longbow],
    ],
    ['natural attacks only', types.natural, []],
  ])('%s', (_, type, offered) => {
    expect(ids(offeredWeapons(carrying(things, { owns: [38] }), type))).toEqual(offered);
  });

  it('weapons shoot what is made for them', () => {
    const c = carrying([longbow, lightCrossbow, dagger, arrow, bolt]);
    const shot = (weapon: number) => ids(offeredAmmunition(c, types.ranged, weapon));
    // The bag holds both arrow and bolt, so each list shows a selection by weapon. A dagger shoots
    // nothing and gets an empty list, not an error.
    expect([shot(longbow), shot(lightCrossbow), shot(dagger)]).toEqual([[arrow], [bolt], []]);
  });
});

describe('the first attack that is proposed', () => {
  // The characters are wrapped in functions because armed and shielded are constants declared
  // further down: calling them while the table is built would fail, but by the time a test runs
  // they exist.
  it.each<[rule: string, c: () => Context, used: number[], attack: number[]]>([
    ['the weapon in hand, with the hands that it takes', () => armed(), [], [types.oneWeapon, 2, greatsword]],
    ['another one once it is in use', () => armed(), [greatsword], [types.ranged, 1, longbow]],
    ['what is carried, when the hands are empty', () => carrying([longbow]), [], [types.ranged, 1, longbow]],
    ['the same again, when there is no other', () => carrying([dagger]), [dagger], [types.oneWeapon, 1, dagger]],
    ['... nor anything but a shield', () => shielded(), [dagger], [types.oneWeapon, 1, dagger]],
    ['bare hands at last', () => carrying([]), [], [types.oneWeapon, 1, unarmedStrike]],
  ])('%s', (_, c, used, attack) => {
    expect(short(newAttack(c(), used))).toEqual(attack);
  });

  // The dagger comes first in the bag, yet the weapons worn go before it: first the greatsword
  // with two hands, then, with that one in use, the longbow.
  const armed = () => carrying([dagger, greatsword, longbow], { worn: { arme1: greatsword, arme2: longbow } });
  // The shield is held in a hand but is not proposed, so the dagger comes up again although it is
  // in use.
  const shielded = () => carrying([dagger, heavyShield], { worn: { arme1: dagger, bouclier: heavyShield } });
});

describe('changing an attack', () => {
  const c = () => carrying([dagger, greatsword, longbow, quarterstaff, arrow]);
  // The number of weapons decides the type, and an empty call gives a one-weapon attack without
  // any weapon, which other helpers fill. Charge is set from the start so that a test can see
  // whether the modes are dropped.
  const attack = (...weapons: number[]): DefinedAttack => ({
    type: weapons.length > 1 ? types.twoWeapons : types.oneWeapon,
    hands: 1,
    weapons: weapons.map((item) => ({ item, ammunition: 0, trained: false, powers: [] })),
    natural: [],
    modes: [modes.charge],
  });
  // Puts a single power with the entry 1 on one weapon, so a changed number can be told from the
  // initial one.
  const bearing = (power: number, item: number): DefinedAttack => {
    const [weapon] = attack(item).weapons;
    return { ...attack(), weapons: [{ ...weapon, powers: [[power, 1]] }] };
  };

  it('another type keeps the weapons that it can use, and drops the ways to attack', () => {
    // The greatsword cannot be thrown, so the dagger moves up from the second place to the first.
    const thrown = withType(c(), attack(dagger, greatsword), types.ranged);
    expect([short(thrown), thrown.modes]).toEqual([[types.ranged, 1, dagger], []]);
    // Here nothing of the old attack can stay, and a fitting weapon is taken from the bag.
    expect(short(withType(c(), attack(greatsword), types.ranged))).toEqual([types.ranged, 1, dagger]);
  });

  it('empty hands throw what lies about, and then strike as fists again', () => {
    const thrown = withType(carrying([]), attack(unarmedStrike), types.ranged);
    expect(short(thrown)).toEqual([types.ranged, 1, improvisedWeapon]);
    // Starts from the result above, not from a new attack: the improvised weapon must not stick
    // once the fists are available again.
    expect(short(withType(carrying([]), thrown, types.oneWeapon))).toEqual([types.oneWeapon, 1, unarmedStrike]);
  });

  it('a weapon that the second hand keeps is not taken in the first', () => {
    // There is one dagger, and it stays in the second hand. The first hand needs a replacement for
    // the improvised weapon and gets a fist, as the dagger would otherwise be held twice.
    const thrown = { ...attack(improvisedWeapon, dagger), type: types.ranged };
    expect(short(withType(carrying([dagger]), thrown, types.twoWeapons))).toEqual([
      types.twoWeapons,
      1,
      unarmedStrike,
      dagger,
    ]);
  });

  // A dagger worn in both hands counts as a pair, so the second hand takes it even though the
  // longbow is in the bag as well. Fists come in pairs without being worn.
  it.each([
    ['a fist', () => carrying([]), unarmedStrike],
    ['the twin of a weapon', () => carrying([dagger, longbow], { worn: { arme1: dagger, arme2: dagger } }), dagger],
  ])('the second hand takes %s', (_, c, item) => {
    expect(short(withType(c(), attack(item), types.twoWeapons))).toEqual([types.twoWeapons, 1, item, item]);
  });

  it('natural attacks alone begin with one', () => {
    const { weapons, natural } = withType(c(), attack(dagger), types.natural);
    expect([weapons.length, natural.length]).toEqual([0, 1]);
  });

  it('a double weapon is the same at both ends, and so is the training with it', () => {
    // The single quarterstaff in the bag fills both places, one for each end.
    const double = withType(c(), attack(dagger), types.doubleWeapon);
    expect(short(double)).toEqual([types.doubleWeapon, 1, quarterstaff, quarterstaff]);
    // Training is set at place 1 and appears at both, while for two separate weapons it stays with
    // the one at that place.
    expect(withTraining(double, 1, true).weapons.map(({ trained }) => trained)).toEqual([true, true]);
    expect(withTraining(attack(dagger, longsword), 1, true).weapons.map(({ trained }) => trained)).toEqual([
      false,
      true,
    ]);
  });

  it('a weapon takes the hands and the ammunition that it needs', () => {
    expect(short(withWeapon(c(), attack(dagger), 0, greatsword))).toEqual([types.oneWeapon, 2, greatsword]);
    // The longbow changes more than the weapon: the type turns to ranged, and the arrows from the
    // bag are chosen with it.
    const bow = withWeapon(c(), attack(dagger), 0, longbow);
    expect([short(bow), bow.weapons[0].ammunition]).toEqual([[types.ranged, 1, longbow], arrow]);
  });

  it('what cannot be laid on another weapon gives way to Magic Weapon', () => {
    // The power starts on a quarterstaff, which is then exchanged for the given item, so the
    // result tells whether the power survives the change.
    const powers = (power: number, item: number) =>
      withWeapon(c(), bearing(power, quarterstaff), 0, item).weapons[0].powers;
    // Shillelagh does not fit a dagger and is replaced by Magic Weapon with the number 1, so the
    // place in the list is not left empty. Keen Edge fits and stays.
    expect(powers(laid.shillelagh, dagger)).toEqual([[laid.magicWeapon, 1]]);
    expect(powers(laid.keenEdge, dagger)).toEqual([[laid.keenEdge, 1]]);
  });

  // Wrath takes the level of the inquisitor, 7 for 7, but stops at 9 for level 12. Greater Magic
  // Weapon grows by one for four caster levels, and a paladin's are three below the class level:
  // 12 - 3 = 9 gives 2, not 3. A fighter casts nothing and begins with 1.
  it.each([
    ['human inquisitor 7', laid.wrath, 7],
    ['human inquisitor 12', laid.wrath, 9],
    ['human paladin 12', laid.greaterMagicWeapon, 2],
    ['human fighter 1', laid.greaterMagicWeapon, 1],
    ['human fighter 8', laid.keenEdge, 1],
  ])('an effect begins with the number of its caster: %s, %i', (who, power, number) => {
    // The zeros are places, the first weapon and its first power. The entry was 1 before, so 7, 9
    // and 2 can come from the caster alone.
    const changed = withEffect(contextOf(character(who)), bearing(power, dagger), 0, 0);
    expect(changed.weapons[0].powers).toEqual([[power, number]]);
  });

  it('what is thrown cannot be keen', () => {
    const hunter = carrying([dagger], { owns: [3656] });
    const [weapon] = attack(dagger).weapons;
    // Of the two abilities, 7 is keen and 24 is speed. Turning to ranged has to take out the first
    // and leave the second and the bonus as they are.
    const effect = writeWeaponEffect(hunter, powerIds.holyWeapon, { bonus: 1, abilities: [7, 24] });
    const keen = { ...attack(), weapons: [{ ...weapon, powers: [[powerIds.holyWeapon, effect]] as const }] };
    const [[, entry]] = withType(hunter, keen, types.ranged).weapons[0].powers;
    // An entry can be a number or a text, and the reader wants text.
    expect(readWeaponEffect(hunter, powerIds.holyWeapon, String(entry))).toEqual({ bonus: 1, abilities: [24] });
  });

  it('a longer list takes what is not on it yet, as far as there is any', () => {
    // Existing choices keep their order and come first: [3] grown to three becomes [3, 1, 2],
    // without a second 3. Shrinking cuts from the end, and asking for five out of two gives two.
    expect([resized([3], 3, [1, 2, 3]), resized([3, 1], 1, [1, 2, 3]), resized([], 5, [1, 2])]).toEqual([
      [3, 1, 2],
      [3],
      [1, 2],
    ]);
  });

  it('only those who can lay a power on a weapon are offered it', () => {
    const offers = (power: number, owns: number[]) =>
      ids(offeredPowers(carrying([], { owns }), attack(unarmedStrike))).includes(power);
    expect([offers(powerIds.holyWeapon, []), offers(powerIds.holyWeapon, [3656])]).toEqual([false, true]);
    expect([offers(laid.woodenFist, []), offers(laid.woodenFist, [laid.woodenFist])]).toEqual([false, true]);
  });

  it('anyone can charge, and who has learned more can do more', () => {
    const offered = (type: 1 | 4) =>
      ids(offeredModes(carrying([], { owns: [modes.powerAttack, modes.rapidShot] }), type));
    // Both charges are offered although neither is owned; Power Attack needs to be. None of the
    // three appears for ranged attacks, where Rapid Shot does.
    expect(offered(types.oneWeapon)).toEqual([modes.charge, modes.mountedCharge, modes.powerAttack]);
    expect(offered(types.ranged)).toEqual([modes.rapidShot]);
  });

  it('what classes teach for any weapon is offered for a bow, too', () => {
    const { flurryOfBlows, leapingAttack, additionalAttack, doublestrike, knightsChallenge } = modes;
    const taught = [flurryOfBlows, leapingAttack, additionalAttack, doublestrike, knightsChallenge];
    const c = carrying([], { owns: taught });
    // Both sides are sorted because the order of the offer is not what this test is about.
    expect(ids(offeredModes(c, types.ranged)).toSorted()).toEqual(taught.toSorted());
    expect(ids(offeredPowers(c, { ...attack(longbow), type: types.ranged }))).toContain(powerIds.arcanePool);
  });
});

describe('abilities that an effect lends a weapon', () => {
  const defending = 2;
  const keen = 7;
  const speed = 24;

  it('are worth their bonuses together, and keep their places in the code', () => {
    const c = carrying([]);
    const effect = { bonus: 2, abilities: [keen, speed] };
    // The plain bonus counts along with the abilities: 2, 1 for keen and 3 for speed make 6.
    expect(worthOf(effect)).toBe(6);
    // Written and read for the same character and power, the effect must come back with both
    // abilities where they were.
    expect(readWeaponEffect(c, powerIds.holyWeapon, writeWeaponEffect(c, powerIds.holyWeapon, effect))).toEqual(effect);
  });

  it('who hunts dragons lays a bane on the weapon, and neither mercy nor disruption', () => {
    const offered = (owns: number[]) => ids(offeredAbilities(carrying([], { owns }), powerIds.holyWeapon));
    // These are the numbers that the abilities have in the weapon effect, in the order of the
    // names.
    const [bane, merciful, disruption, brilliantEnergy] = [1, 9, 17, 25];
    expect(offered([])).toEqual(expect.arrayContaining([defending, merciful, disruption, brilliantEnergy]));
    expect(offered([7762])).toContain(bane);
    // The second list is not just longer: the same three abilities that everybody else gets must
    // be gone from it.
    for (const ability of [merciful, disruption, brilliantEnergy]) expect(offered([7762])).not.toContain(ability);
  });
});

describe('stored attacks', () => {
  it.each([
    [
      'two weapons with powers',
      { weapons: [{ item: longsword, trained: true, powers: [[1516, 3]] as const }, dagger] },
    ],
    ['a weapon beside natural attacks', { weapons: [longsword], natural: [items.bite, items.claws] }],
    ['a bow', { type: types.ranged, weapons: [{ item: longbow, ammunition: arrow }], modes: [modes.rapidShot] }],
  ])('come back as they were put together: %s', (_, chosen) => {
    // The code is the measure on both ends: it is read, turned into the attack of the form and
    // written again. If reading failed, stored would be empty and the comparison would fail, too.
    const code = attackCode(chosen);
    const stored = readAttack(code);
    expect(stored && writeAttack(genCodeAtt(definedAttack(stored)))).toBe(code);
  });

  it('the same effect laid twice counts once, with what was entered first', () => {
    const powers = [
      [laid.greaterMagicWeapon, 2],
      [laid.greaterMagicWeapon, 4],
    ] as const;
    const stored = readAttack(attackCode({ weapons: [{ item: longsword, powers }] }));
    // The first entry wins, 2 and not 4, and it comes back as text since it was read from a code.
    expect(stored && definedAttack(stored).weapons[0].powers).toEqual([[laid.greaterMagicWeapon, '2']]);
  });

  // The attack in use is the second one. With a bow there, the dagger in hand gets the first line.
  // If the second has no code yet, or already strikes with the dagger, it shows the dagger itself
  // and the first line stays empty.
  it.each([
    ['a bow', attackCode({ type: types.ranged, weapons: [longbow] }), ['Melee dagger', 'Distance longbow']],
    ['one that is still to be put together', '', ['', 'Melee dagger']],
    ['but for one with the same weapon', attackCode({ weapons: [dagger] }), ['', 'Melee dagger']],
  ])('leave the weapon in hand on the sheet when another is in use: %s', (_, att2, lines) => {
    const { att1_txt, att2_txt } = character('human fighter 1', {
      worn: { arme1: dagger },
      with: { att2, att_utilisee: 2 },
    });
    // The empty alternative at the end of the pattern always matches, so a line without a weapon
    // gives an empty text instead of no match.
    const shown = [att1_txt, att2_txt].map((line) => /(Melee|Distance) \w+|$/.exec(textOf(line))?.[0]);
    expect(shown).toEqual(lines);
  });

  it('go up with their name, and stay in use', () => {
    const { master } = carrying([], {
      with: { att1: 'a', att2: attackCode({ weapons: [dagger] }), att2nom: 'Dagger', att2dis: false, att_utilisee: 2 },
    });
    const first = { att1: master.att2, att1nom: 'Dagger', att1dis: false };
    // The attacks change places together with their names and their dis flags, and att_utilisee
    // follows from 2 to 1, so the same attack stays in use. Nothing stands above the first one,
    // hence no changes for it.
    expect(movedUp(master, 2)).toEqual({ ...first, att2: 'a', att2nom: '', att2dis: true, att_utilisee: 1 });
    expect(movedUp(master, 1)).toEqual({});
  });

  it('differ from the form only when something else would be stored', () => {
    const { master } = carrying([dagger], { with: { att1: attackCode({ weapons: [dagger] }) } });
    const attack = storedAttack(master, 1) as DefinedAttack;
    // The comparison goes by what would be stored: the attack as read from place 1 is unchanged,
    // the same with two hands is not.
    expect([isChanged(master, 1, attack), isChanged(master, 1, { ...attack, hands: 2 })]).toEqual([false, true]);
    // Place 2 is empty, so the same attack counts as a change there, and its code is exactly the
    // one it was read from.
    expect([isChanged(master, 2, attack), codeOf(attack)]).toEqual([true, master.att1]);
  });
});
