/*
 * Checks speeds at three levels: `calcVD` for one movement, whole characters through `speedsOf`,
 * and a sweep over the powers that touch speed. The first table isolates single rules, the later
 * ones show the order in which armour, lameness, shapes and haste act on each other. Eidolons and
 * other allies are reached by a slot prefix; without one the character's own record is read. The
 * sweep needs no expected values, as it compares each speed with and without haste.
 */
import { expect, it } from 'vitest';
import type { AlliesPer } from '../../../src/model/allies-per';
import { powerIds } from '../../../src/model/ids/powers';
import type { Perso } from '../../../src/model/perso';
import type { Pouvoir } from '../../../src/model/pouvoir';
import type { PouvoirBaz } from '../../../src/model/pouvoir-baz';
import type { SlotPrefix } from '../../../src/model/tables/creature-slots';
import { contextOf } from '../../../src/rules/character-context';
import { switchOn } from '../../../src/rules/play/switching';
import { recalculate } from '../../../src/rules/recalculation/recalculate';
import { contextNamed } from '../../../src/rules/slots/slots';
import { calcVD, type Movement } from '../../../src/rules/stats/speeds';
import { ruledFields } from '../../../src/rules/tables/bonuses';
import { Pouvoirs } from '../../../src/store/powers';
import { twinOf } from '../../catalogue/sheet';
import { entryFor } from '../../catalogue/switches';
import { character, type More } from '../character';
import { form, type Who } from '../creature';
import { under, workedOut } from './worked-out';

const medium = { typ_armure_portee: 2 };
const gnome = { race: 4 }; // 20 ft
/**
 * Rows that use this also put 866 in `has`, so the creature has both the bonus and the power's own
 * id.
 */
const haste = [{ id: 866, VD_bon: 30 }];

// Penalties chain without rounding: blinded and entangled, 30 is halved twice to 7.5. Haste adds
// 30 but at most doubles, so 20 becomes 40 and 30 becomes 60. VD_change replaces the own speed
// before bonuses are added: 40 + 10 = 50.
it.each([
  ['a half-elf', 'VD', [], {}, 30],
  ['medium armour slows', 'VD', [], { record: medium }, 20],
  ['one step more', 'VD', [{ VD_reduite: 1 }], { record: medium }, 15],
  ['a medium load does the same', 'VD', [], { record: { charge_transportee: 2 } }, 20],
  ['dwarves are slow and steady', 'VD', [], { record: medium, owns: [4383] }, 30],
  ['armour training helps in medium armour', 'VD', [], { record: medium, owns: [3382] }, 30],
  ['and later in heavy armour', 'VD', [], { record: { typ_armure_portee: 3 }, owns: [3382] }, 20],
  ['blinded and entangled', 'VD', [], { has: [1268, 1273] }, 7.5],
  ['invigorated, the exhausted run on', 'VD', [], { has: [1274, 5799] }, 30],
  ['haste doubles a low speed', 'VD', haste, { record: gnome, has: [866] }, 40],
  ['and gives 30 ft at most', 'VD', haste, { has: [866] }, 60],
  ['a better speed counts instead of the own one', 'VD', [{ VD_change: 40 }, { VD_bon: 10 }], {}, 50],
  ['half-dragons fly twice as fast as they run', 'VD_vol', [], { owns: [2394] }, 60],
  ['a cloud only flies', 'VD', [], { has: [1076] }, 0],
  ['a form has its own speed', 'VD', [], { shape: [2543, form('animal', 6, { VD_base: 50 } as object)] }, 50],
  ['and swims only by a power', 'VD_nag', [{ VD_nag_change: 30 }], { shape: [2543, form('animal', 6)] }, 30],
  ['a tree stands still', 'VD', [], { has: [3168] }, 0],
  ['the rooted hardly move', 'VD', [], { has: [6396] }, 5],
] as [string, Movement, Partial<PouvoirBaz>[], Who, number][])('%s', (_, movement, bonuses, who, expected) => {
  expect(calcVD(under(bonuses, who), movement)).toBe(expected);
});

// The number entered for power 5434 selects the place of the hit. Only 1, the wing, lowers
// manoeuvrability, from 3 to 2.
it.each([
  ['in the wing', 1, 2],
  ['in the leg', 0, 3],
])('a critical hit %s', (_, choice, expected) => {
  expect(workedOut(under([], { has: [5434], entered: { 5434: choice } }), 'vol_man').vol_man).toBe(expected);
});

/**
 * The order of the keys is the order in the expected texts. These are field names of the record,
 * which differ from those `calcVD` takes: VD_nage here, VD_nag there.
 */
const movements = {
  VD: 'land',
  VD_vol: 'fly',
  VD_escalade: 'climb',
  VD_nage: 'swim',
  VD_creusement: 'burrow',
} as const;
/**
 * `Object.keys` is typed as `string[]`, so the cast restores the exact field names.
 */
const ways = Object.keys(movements) as (keyof typeof movements)[];

/** "land 30, fly 60" */
function speedsOf(perso: Perso, prefix: '' | SlotPrefix = ''): string {
  const record = contextNamed(perso, prefix)?.record;
  // A speed of 0 or a missing one gives an empty text, which the filter drops; this is why mist
  // shows only "fly 600". An absent slot gives an empty result instead of an error.
  const speeds = ways.map((way) => (record?.[way] ? `${movements[way]} ${record[way]}` : ''));
  return speeds.filter(Boolean).join(', ');
}

const HASTE = powerIds.haste;
const SLOW = 2689;
const WOLF = 1009;
const fullPlate = { armure: 1632 };

// Haste works on what the slowing effects leave: full plate brings 30 down to 20, which doubles to
// 40. Lameness takes 10 ft from a wolf's 50 but does not touch flight. From oracle level 10 on,
// full plate takes nothing further from the lame 20.
it.each([
  ['haste doubles what full plate leaves', 'human cleric 8', { worn: fullPlate, on: [HASTE] }, 'land 40'],
  ['and what a lame leg leaves', 'halfling oracle 3', { owns: [1189], on: [HASTE] }, 'land 30'],
  ['a dwarf monk is faster than haste', 'dwarf monk 12', { on: [HASTE] }, 'land 60'],
  ['wings are slowed and hastened', 'human sorcerer 9', { on: [2100, HASTE] }, 'land 60, fly 90'],
  ['burrowing as fast as walking, once hastened', 'human wizard 8', { on: [6516, HASTE] }, 'land 60, burrow 60'],
  ['and once slowed', 'human wizard 8', { on: [6516, SLOW] }, 'land 15, burrow 15'],
  ['an aspect flies as fast as the monk runs', 'human monk 17', { on: [6586] }, 'land 80, fly 80'],
  ['ghostly, one walks on', 'human oracle 12', { on: [1283] }, 'land 30'],
  ['but slowly on the ethereal plane', 'human oracle 12', { on: [2575] }, 'land 15'],
  ['mist flies', 'human oracle 12', { on: [3121] }, 'fly 600'],
  ['and no armour slows it', 'human oracle 12', { worn: fullPlate, on: [3121] }, 'fly 600'],
  ['nor a lame oracle from level 10 on', 'human oracle 10', { owns: [1189], worn: fullPlate }, 'land 20'],
  [
    'a limp costs fast legs 10 ft',
    'human oracle 3 druid 8',
    { owns: [1189], on: [[2825, WOLF]], with: { sort_metamorphose: 2825, creature_metamorphosee: WOLF } },
    'land 40',
  ],
  ['wings do not limp', 'human oracle 3', { owns: [1189], on: [2100] }, 'land 20, fly 60'],
  [
    'who walks with a limp glides through earth no faster',
    'human oracle 8',
    { owns: [1189], on: [5125] },
    'land 20, burrow 20',
  ],
  ['bears are slow', 'human ranger 5', { on: [6632] }, 'land 20'],
  ['but not as slow as dwarves in a hurry', 'dwarf ranger 5', { on: [6632, HASTE] }, 'land 40'],
] as [string, string, More, string][])('%s', (_, who, more, expected) => {
  expect(speedsOf(character(who, more))).toBe(expected);
});

const biped = { eidolon_profil_modele: '1_0_5', eidolon_evolutions_base: '10_1_0,11_1_0,18_1_0,' };
const quadruped = { eidolon_profil_modele: '2_0_5', eidolon_evolutions_base: '11_2_0,21_1_0,' };
const serpent = { eidolon_profil_modele: '3_0_5', eidolon_evolutions_base: '12_1_0,13_1_0,15_1_0,21_1_0,' };

// Hasted speeds follow the same limit: 30 becomes 60, 40 becomes 70, and the serpent's 20 becomes
// 40 for both of its movements. The last expectation reads the summoner's own record, without a
// prefix, because the twin form puts the eidolon's legs on the character.
it.each([
  ['biped', biped, 'land 30', 'land 60'],
  ['quadruped', quadruped, 'land 40', 'land 70'],
  ['serpent', serpent, 'land 20, climb 20', 'land 40, climb 40'],
])('the legs of a %s carry the eidolon and its twin', (_, allies, plain, hasted) => {
  // Haste goes into the eidolon's own list of active powers; switching it on for the summoner
  // would not test the prefix.
  const haste = { eidolon_pouvoirs_actives: `${HASTE}_-1_-1_-1,` };
  expect(speedsOf(character('human summoner 8', { allies }), 'eidolon_')).toBe(plain);
  expect(speedsOf(character('human summoner 8', { allies: { ...allies, ...haste } }), 'eidolon_')).toBe(hasted);
  expect(speedsOf(character('human summoner 20', { allies, on: [powerIds.twinEidolon] }))).toBe(plain);
});

/**
 * The last number of the entry for 8044 becomes the grade in vol_man. The wing hit takes one off,
 * 4 to 3, but 1 is the lowest grade.
 */
const [good, clumsy, hitInTheWing] = [
  [8044, '1/60/4'],
  [8044, '1/60/1'],
  [5434, 1],
] as const;

it.each<[string, More['on'], number]>([
  ['clumsy', [clumsy], 1],
  ['good', [good], 4],
  ['worse after a critical hit', [good, hitInTheWing], 3],
  ['no worse than clumsy', [clumsy, hitInTheWing], 1],
])('lent flight can be %s', (_, on, grade) => {
  expect(character('human wizard 8', { on }).vol_man).toBe(grade);
});

/**
 * A power may change speeds through ruled fields or through its opt_bazar text, so both are
 * searched. Haste is excluded because the sweep adds it itself.
 */
function changesSpeed({ activation_utile, numId, opt_bazar }: Pouvoir): boolean {
  const isRuled = ruledFields(numId).some((field) => field.startsWith('VD_'));
  return activation_utile && numId !== HASTE && (isRuled || opt_bazar.includes('VD_'));
}

it('haste adds up to 30 feet to every speed and never lowers one', () => {
  const haste = Pouvoirs.getById(HASTE) as Pouvoir;
  const odd: string[] = [];
  // Compares one creature with and without haste, optionally with another power active in both
  // runs, and notes a mismatch in `odd` instead of failing at once.
  const hasten = (who: Perso, prefix: '' | SlotPrefix, allies: Partial<AlliesPer>, other?: Pouvoir, place = 0) => {
    const [before, after] = [[], [haste]].map((more) => {
      // Each run asks for its own character, so that what is switched on in the first cannot reach
      // the second.
      const perso = twinOf(who, {}, allies);
      // The other power goes first, so haste meets a creature already changed by it. The entry is
      // built from a fresh context at each step for the same reason.
      for (const power of [...(other ? [other] : []), ...more]) {
        switchOn(perso, prefix, power, entryFor(contextOf(perso), power, place));
      }
      recalculate(perso, { everything: true });
      const record = contextNamed(perso, prefix)?.record;
      return ways.map((way) => record?.[way] ?? 0);
    });
    // The upper limit is the smaller of double and 30 more: 20 may reach 40, 50 may reach 80. A
    // speed of 0 must stay 0, so haste cannot create a movement.
    const isRight = (speed: number, hasted: number) => hasted >= speed && hasted <= Math.min(2 * speed, speed + 30);
    if (!before.every((speed, i) => isRight(speed, after[i]))) {
      odd.push(`${who.nom} ${prefix}${other?.nom_EN ?? ''}: ${before} becomes ${after}`);
    }
  };
  const monk = character('dwarf monk 12');
  hasten(monk, '', {});
  hasten(character('gnome oracle 8', { owns: [powerIds.lame], worn: fullPlate }), '', {});
  for (const allie1 of [102, 411, 1069]) hasten(monk, 'allie1_', { allie1 }); // a wolf, a horse, a shadow
  for (const eidolon of [biped, quadruped, serpent]) hasten(character('human summoner 8'), 'eidolon_', eidolon);
  const sorcerer = character('human sorcerer 9', { worn: fullPlate });
  // SLOW is added by name, so it is covered whether or not the filter selects it.
  for (const other of [...Pouvoirs.records.filter(changesSpeed), Pouvoirs.getById(SLOW)]) {
    for (const place of [0, -1]) hasten(sorcerer, '', {}, other, place);
  }
  // Comparing the whole list makes a failure show every odd case with its speeds.
  expect(odd).toEqual([]);
});
