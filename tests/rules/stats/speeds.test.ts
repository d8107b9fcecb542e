import { expect, it } from 'vitest';
import type { PouvoirBaz } from '../../../src/model/pouvoir-baz';
import { calcVD, type Movement } from '../../../src/rules/stats/speeds';
import { form, type Who } from '../creature';
import { under, workedOut } from './worked-out';

const medium = { typ_armure_portee: 2 };
const gnome = { race: 4 }; // 20 ft
const haste = [{ VD_aut: 30 }];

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
  ['the incorporeal only fly', 'VD', [], { record: { intangible: true } }, 0],
  ['a form has its own speed', 'VD', [], { shape: [2543, form('animal', 6, { VD_base: 50 } as object)] }, 50],
  ['and swims only by a power', 'VD_nag', [{ VD_nag_change: 30 }], { shape: [2543, form('animal', 6)] }, 30],
  ['a tree stands still', 'VD', [], { has: [3168] }, 0],
  ['the rooted hardly move', 'VD', [], { has: [6396] }, 5],
] as [string, Movement, Partial<PouvoirBaz>[], Who, number][])('%s', (_, movement, bonuses, who, expected) => {
  expect(calcVD(under(bonuses, who), movement)).toBe(expected);
});

it.each([
  ['in the wing', 1, 2],
  ['in the leg', 0, 3],
])('a critical hit %s', (_, choice, expected) => {
  expect(workedOut(under([], { has: [5434], entered: { 5434: choice } }), 'vol_man').vol_man).toBe(expected);
});
