/*
 * Checks which slots a body has, which possessions are offered for each slot, what counts as worn,
 * and what the shop sells under a category and kind. Two made-up items join the shared item store
 * when the module loads, so they are there before a test looks them up. Possessions are given as
 * text in the format of the stored lists.
 */
import { describe, expect, it } from 'vitest';
import { Objet } from '../../../src/model/objet';
import { slotsOf } from '../../../src/rules/items/body-slots';
import { isOffered } from '../../../src/rules/items/for-sale';
import { outfitOf } from '../../../src/rules/play/outfit';
import { Objets } from '../../../src/store/items';
import { character } from '../character';

const others = ['autre1', 'autre2', 'autre3', 'autre4', 'autre5'];

describe('a body', () => {
  it.each([
    ['without limbs', 'sans', 0, others],
    [
      'of a horse',
      'quadrupede_sabots',
      0,
      ['tete', 'front', 'yeux', 'cou', 'torse', 'armure', 'selle', 'epaules', 'poignets', 'sabots', ...others],
    ],
  ])('%s', (_, body, hands, slots) => expect(slotsOf(body, hands)).toEqual(slots));

  it('holds a weapon in each hand', () => {
    // The prefix picks the weapon slots alone, because "armure" does not begin with "arme".
    const weapons = slotsOf('bipede_mains', 4).filter((slot) => slot.startsWith('arme'));
    expect(weapons).toEqual(['arme1', 'arme2', 'arme3', 'arme4']);
  });
});

const [LONGSWORD, HEAVY_SHIELD, CHAIN_SHIRT, HAND_OF_GLORY] = [58, 1639, 1621, 3112];
const ring = 2_000_020;
const gauntlet = 2_000_021;
Objets.add(
  new Objet({ id: ring, nom_EN: 'Ring', nom_FR: 'Ring', type1: 15, emplacement: 'doigt' }),
  new Objet({ id: gauntlet, nom_EN: 'Gauntlet', nom_FR: 'Gauntlet', type1: 13, emplacement: 'mains' }),
);
/**
 * Writes one entry for each item, a single piece with -1 in the remaining fields, and ends each
 * with a comma as the stored lists do.
 */
const have = (...items: number[]) => items.map((item) => `${item}_1_-1/_-1/,`).join('');

it('offers each thing where it fits, after nothing', () => {
  // The things lie in two different places, and both must feed the same offers.
  const hero = character('human barbarian 1', {
    with: { monture: have(LONGSWORD, ring), entrepot3: have(HEAVY_SHIELD, gauntlet, CHAIN_SHIRT, HAND_OF_GLORY) },
  });
  const offered = outfitOf(hero, 0)?.offered;
  const idsFor = (slot: Parameters<NonNullable<typeof offered>>[0]) => offered?.(slot).map(({ id }) => id);
  // Id 12 is the entry for wearing nothing and comes first in each offer. The shield is offered
  // here as well as under "bouclier", and the gauntlet as well as under "mains", so one thing may
  // fit several slots.
  expect(idsFor('arme2')).toEqual([12, gauntlet, LONGSWORD, HEAVY_SHIELD]);
  expect([idsFor('mains'), idsFor('bouclier')]).toEqual([
    [12, gauntlet],
    [12, HEAVY_SHIELD],
  ]);
  expect([idsFor('doigt2'), idsFor('cou_anneau'), idsFor('cou')]).toEqual([
    [12, ring],
    [12, ring],
    [12, HAND_OF_GLORY],
  ]);
  expect([idsFor('armure'), idsFor('autre5')]).toEqual([[12, CHAIN_SHIRT], [12]]);
});

it('shows nothing where the thing worn is no longer there', () => {
  const worn = { armure: CHAIN_SHIRT, arme1: LONGSWORD };
  // The chain shirt is worn but lies in none of the places, so its slot falls back to 12, while
  // the longsword is found in "dos".
  const outfit = outfitOf(character('human barbarian 1', { worn, with: { dos: have(LONGSWORD) } }), 0);
  expect([outfit?.worn('armure'), outfit?.worn('arme1')]).toEqual([12, LONGSWORD]);
});

it.each([
  ['longswords', 13, 42, LONGSWORD, true],
  ['no dagger among longswords', 13, 5, LONGSWORD, false],
  ['heavy shields, which are weapons too', 13, 40, HEAVY_SHIELD, true],
  ['coins', 21, undefined, 1, true],
  ['no natural weapon', 13, 1, 17, false],
])('the shop offers %s', (_, category, kind, item, isSold) => {
  const found = Objets.getById(item);
  // An item that is not in the store gives undefined here, not false, so the rows that expect
  // false cannot pass by a wrong id.
  expect(found && isOffered(found, category, kind)).toBe(isSold);
});
