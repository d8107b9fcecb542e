/*
 * Tests the senses that powers, forms and masters give. The first table compares five senses by
 * position; the later tests ask for single fields, one of them on a creature whose active powers
 * are set by hand.
 */
import { expect, it } from 'vitest';
import { type BonusField, PouvoirBaz } from '../../../src/model/pouvoir-baz';
import { creature, form, type Who } from '../creature';
import { gives } from './gives';

const SENSES = ['vis_noc', 'vis_noi', 'per_av', 'vis_av', 'odorat'] as const;

function senses(power: number, who: Who): unknown[] {
  // A sense may come back as '' or another empty value; turning these into 0 lets the expected
  // lists hold plain numbers.
  return SENSES.map((sense) => gives(sense, power, who) || 0);
}

/**
 * The power limits what a form passes on: of this bat's 120 feet of darkvision 90 are left and its
 * vis_noc of 2 becomes 1, while per_av 60 and the scent stay.
 */
const bat = form('animal', 3, { vis_noc: 2, vis_noi: 120, per_av: 60, odorat: 1 });
const elemental = form('exterieur', 6, { sous_types_base: '__elementaire:true__', vis_noi: 60, vis_noc: 1 });

it.each([
  ['keen senses at level 13', 1264, { levels: { 1: 13 } }, [1, 60, 0, 0, 1]],
  ['and those of a shadowdancer', 1264, { levels: { 1: 13 }, owns: [4208] }, [1, 90, 0, 0, 1]],
  ['a cloudy eye grown used to it', 1194, { levels: { 16: 15 } }, [0, 60, 30, 15, 0]],
  ['a bat, by a strong spell', 2953, { shape: [2953, bat] }, [1, 90, 60, 0, 1]],
  ['an elemental has the darkvision of its spell alone', 3062, { shape: [3062, elemental] }, [0, 60, 0, 0, 0]],
] as [string, number, Who, number[]][])('%s', (_, power, who, expected) => {
  expect(senses(power, who)).toEqual(expected);
});

it("a hunter's companion sees by the hunter's level", () => {
  // Level 15 belongs to the hunter; the companion has none of its own.
  const companion = creature({ of: creature({ levels: { 46: 15 } }), slot: 'compagnon_animal' });
  expect([gives('vis_noi', 4707, companion), gives('per_av', 4707, companion)]).toEqual([90, 10]);
});

it.each([
  ['a race that sees in the dark sees farther', 822, { vis_noc: 1 }, 90],
  ['not one that needs light', 822, { vis_noc: 0 }, 0],
  ['a tunnel runner sees farther than before', 6256, {}, 120],
])('%s', (_, power, race, expected) => {
  const c = creature({});
  // Darkvision is extended from what the other active power gives: 60 becomes 90 with 822 and 120
  // with 6256. The 500 on the asked power itself is there to prove that its own value is left out.
  // Without vis_noc on the race, 822 gives 0.
  c.active = [
    new PouvoirBaz({ id: 1, type: 'trait racial', vis_noi: 60, ...race }),
    new PouvoirBaz({ id: power, type: 'trait racial', vis_noi: 500 }),
  ];
  expect(gives('vis_noi' as BonusField, power, c)).toBe(expected);
});
