/*
 * Checks the editing of an eidolon's evolutions: what is offered, what a change does to the list,
 * and what has to go afterwards. A `Body` gives the limits, `offers` turns it and the list into
 * rows, and `withRank` or `withOption` applies a row and returns a new list string. A row belongs
 * to the list it was made from, so each step asks for a new offer after the list has changed.
 */
import { describe, expect, it } from 'vitest';
import { Perso } from '../../../src/model/perso';
import {
  type Body,
  type Offer,
  offers,
  settled,
  withinPoints,
  withOption,
  withRank,
} from '../../../src/rules/creatures/evolving';

const [biped, serpentine] = [1, 3];
const [small, medium] = [4, 5];
const ofBiped = '10_1_0,11_1_0,18_1_0,';

/**
 * `level` goes only into the master, whose size stays medium; the other fields override the body.
 * Points are given separately, so a low level does not reduce them.
 */
function body({ level = 13, ...more }: Partial<Body> & { level?: number } = {}): Body {
  const master = new Perso({ classe1: 14, classe1_niv: level, pouvoirs_du_perso: '48,', typ_taille: medium });
  return { master, form: biped, size: medium, points: 20, ...more };
}

function offer(who: Body, list: string, name: string, place = 0): Offer {
  const found = offers(who, list)
    .flat()
    .find((row) => row.evolution.nom_EN === name && row.place === place);
  // Throwing keeps "not offered at all" apart from "offered but not allowed", and two tests rely
  // on it.
  if (!found) throw new Error(`${name} is not offered`);
  return found;
}

describe('what an eidolon can take', () => {
  it.each([
    ['a bite', {}, 'Bite', true],
    ['what its base form has stays', {}, 'Claws [Arms]', true],
    ['a pounce needs four legs', {}, 'Pounce', false],
    ['a web needs to climb', {}, 'Web', false],
    ['wings come at level 5', { level: 4 }, 'Flight', false],
    ['nothing without points', { points: 0 }, 'Gills', false],
    ['arms that claw have no hand free for pincers', {}, 'Pincers', false],
    ['a small body does not grow large', { size: small }, 'Large', false],
    ['a mount is larger than its rider', {}, 'Mount', false],
  ])('%s', (_, who, name, isAllowed) => expect(offer(body(who), ofBiped, name).isAllowed).toBe(isAllowed));

  it('no more attacks than its level allows', () => {
    const who = body({ level: 1 });
    const list = withRank(who, ofBiped, offer(who, ofBiped, 'Bite'), 1);
    // Level 1 allows 3 attacks: the biped's two claws and the bite use them up, so a gore would be
    // the fourth.
    expect(offer(who, list, 'Gore').isAllowed).toBe(false);
    expect(offer(who, list, 'Bite')).toMatchObject({ rank: 1, most: 2 });
  });

  // Of the 25 typed, 3 remain at level 10, since two of five attacks are the claws, and 2 remain
  // with 2 points at one point each.
  it.each([
    ['attacks', { level: 10 }, 3],
    ['points', { points: 2 }, 2],
  ])('a rank that is typed stops where the %s do', (_, limits, rank) => {
    const who = body(limits);
    const list = withRank(who, ofBiped, offer(who, ofBiped, 'Tentacle'), 25);
    expect(offer(who, list, 'Tentacle').rank).toBe(rank);
  });

  it('a summoner takes on no ability increase', () => {
    expect(() => offer(body({ form: 0 }), '10_1_0,11_1_0,', 'Ability Increase')).toThrow();
  });

  it('each energy once, one offer at a time', () => {
    const who = body();
    // The first free option is filled in, here 3 for acid. It is then missing from the choices of
    // the second row, and a third row appears only after the second is taken.
    const first = withRank(who, ofBiped, offer(who, ofBiped, 'Resistance'), 1);
    expect(first).toBe(`${ofBiped}26_1_3,`);
    const second = offer(who, first, 'Resistance', 1);
    expect(second.choices.map(({ text }) => text)).toEqual(['cold', 'electricity', 'fire', 'sonic']);
    expect(() => offer(who, first, 'Resistance', 2)).toThrow();
  });
});

describe('what goes when something else does', () => {
  const withTail = `${ofBiped}13_1_0,12_1_0,5_1_queue,1_1_queue1,`;

  it('the attacks of a limb, and what was bound to them', () => {
    const who = body();
    // Removing the tail takes its slap along, and then the two entries bound to `queue` and
    // `queue1`, which leaves the bare biped.
    expect(withRank(who, withTail, offer(who, withTail, 'Tail'), 0)).toBe(ofBiped);
  });

  it('what a body of this size or form cannot have', () => {
    expect(settled(body({ size: small }), `${ofBiped}47_1_0,7_1_0,`)).toBe(`${ofBiped}7_1_0,`);
    expect(settled(body(), `${ofBiped}6_1_0,`)).toBe(ofBiped);
  });

  it('a base form keeps what it has free of charge', () => {
    const free = '1_1_morsure,12_1_0,13_1_0,15_1_0,21_1_0,';
    expect(settled(body({ form: serpentine }), free)).toBe(free);
  });

  // Growing large doubles the price of Strength. With 10 points the old increases cost 6 and the
  // size 4, which just fits, but doubling makes 14, so ranks are dropped until 8 is spent. A lone
  // increase of another ability still fits at 2 + 4 = 6.
  it.each([
    ['enough points', 30, '29_2_1,29_1_3,', '29_2_1,29_1_3,'],
    ['points for its own cost only', 10, '29_2_1,29_1_3,', '29_1_1,'],
    ['one rank each', 8, '29_1_1,29_1_3,', '29_1_3,'],
    ['other abilities cost what they did', 6, '29_1_2,', '29_1_2,'],
  ])('strength and toughness for growing large, with %s', (_, points, increases, left) => {
    const who = body({ points });
    const list = ofBiped + increases;
    expect(withRank(who, list, offer(who, list, 'Large'), 1)).toBe(`${ofBiped}${left}47_1_0,`);
  });

  it('ranks that are no longer paid for', () => {
    // The biped's own entries cost nothing, so the single point is left for 7, while both ranks of
    // 21 go.
    expect(withinPoints(body({ points: 1 }), `${ofBiped}21_2_0,7_1_0,`)).toBe(`${ofBiped}7_1_0,`);
  });
});

it('strength costs a large eidolon more than grace', () => {
  const list = `${ofBiped}47_1_0,29_1_2,`;
  const increase = (who: Body) => withOption(who, list, offer(who, list, 'Ability Increase'), 1);
  // The size costs 4 and the present increase 2, which fits 6 points. Strength would cost 4 and
  // make 8, so the change is refused with `undefined` rather than trimmed.
  expect(increase(body({ points: 6 }))).toBeUndefined();
  expect(increase(body({ points: 8 }))).toBe(`${ofBiped}47_1_0,29_1_1,`);
});
