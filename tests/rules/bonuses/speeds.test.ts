/*
 * Tests speeds and flying skill. Each way to move has its own fields, and the cases keep apart a
 * speed that is granted (_change) from a bonus to one that exists (_aut). Most cases describe the
 * creature in the table; two set the active powers directly, and the last goes through a complete
 * character.
 */
import { expect, it } from 'vitest';
import type { BonusField } from '../../../src/model/pouvoir-baz';
import { PouvoirBaz } from '../../../src/model/pouvoir-baz';
import { character } from '../character';
import { creature, form, type Who } from '../creature';
import { gives } from './gives';

const FOR_DRUIDS = 2825;
const SHAPECHANGE = 3062;

type Case = [name: string, field: BonusField, power: number, who: Who, entered: string | number, value: number];

const human = { race: 6 };
/**
 * The cast to `object` hides the property names from the type checker, so a misspelt field here
 * would show up as a failing case, not as a type error.
 */
const eagle = form('animal', 5, { VD_vol_base: 120, vol_man_base: 5 } as object);
const giant = form('humanoide', 6, { sous_types_base: '__geant:true__', VD_nag_base: 80 } as object);
const tree = form('plante', 6, { VD_base: 0 } as object);
/**
 * FOR_DRUIDS appears twice on purpose: the druid owns the power and the form was taken with it.
 */
const druid = (shape: number): Who => ({ levels: { 3: 8 }, owns: [FOR_DRUIDS], shape: [FOR_DRUIDS, shape] });

// Forms are held to the limit of the power used: the eagle's 120 becomes 90 and its
// manoeuvrability 5 becomes 4, the giant's swimming 80 becomes 60. The tree's 0 is raised to 5. In
// '1/60/4' the parts are the way to move, the speed and the manoeuvrability, so asking for
// swimming gives 0.
it.each([
  ['a druid flies like an eagle, up to 90 feet', 'VD_vol_change', FOR_DRUIDS, druid(eagle), '', 90],
  ['and not quite as well', 'vol_man', FOR_DRUIDS, druid(eagle), '', 4],
  ['a druid in no other form does not fly', 'VD_vol_change', FOR_DRUIDS, { levels: { 3: 8 } }, '', 0],
  ['a giant swims as a giant', 'VD_nag_change', SHAPECHANGE, { shape: [SHAPECHANGE, giant] }, '', 60],
  ['a rooted plant can still creep', 'VD_change', 2829, { shape: [2829, tree] }, '', 5],
  ['fleet feet count each time', 'VD_aut', 1475, { owns: [1475, 1475], record: { typ_armure_portee: 1 } }, '', 10],
  ['but not under a load', 'VD_aut', 1475, { owns: [1475], record: { charge_transportee: 2 } }, '', 0],
  ['an entered speed is for one way to move', 'VD_vol_change', 8044, {}, '1/60/4', 60],
  ['with its manoeuvrability', 'vol_man', 8044, {}, '1/60/4', 4],
  ['and for no other way', 'VD_nag_change', 8044, {}, '1/60/4', 0],
  ['an ape climbs as fast as it walks', 'VD_esc_change', 6588, { record: human }, '', 30],
  ['who cannot swim learns it', 'VD_nag_change', 5866, { record: human }, '', 20],
  ['goblins teach rangers to run', 'VD_aut', 6646, { record: { option_baz: '__adaptation:3799_2,4,__' } }, 3799, 10],
] as Case[])('%s', (_, field, power, who, entered, expected) => {
  expect(gives(field, power, who, entered)).toBe(expected);
});

it('who swims already swims faster, whatever else the same power gave before', () => {
  const merfolk = creature({ record: human });
  // Both powers give a swimming speed, and the one asked about is among them. The 30 of 5265 is
  // what makes the creature a swimmer, so 5866 adds 20 as a bonus and grants no speed. For the
  // human above, who cannot swim, the same power grants 20.
  merfolk.active = [new PouvoirBaz({ id: 5265, VD_nag_change: 30 }), new PouvoirBaz({ id: 5866, VD_nag_change: 20 })];
  expect([gives('VD_nag_aut', 5866, merfolk), gives('VD_nag_change', 5866, merfolk)]).toEqual([20, 0]);
});

it('a flying spell is steered better with a talent for it', () => {
  const flier = creature({});
  // The talent has no manoeuvrability of its own to return; it starts from the 4 of the active
  // spell and gives one step more.
  flier.active = [new PouvoirBaz({ id: 2599, type: 'sort', VD_vol_change: 60, vol_man: 4 })];
  expect(gives('vol_man', 6259, flier)).toBe(5);
});

// Goes through a built character instead of `gives`, so 40 is the finished walking speed and not a
// bonus.
it('a barbarian is faster, though not in heavy armour', () => {
  expect(character('human barbarian 1').VD).toBe(40);
});
