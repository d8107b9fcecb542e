/*
 * Checks which creatures formsFor offers to a creature that changes shape through a given power.
 * Some cases compare exact ids, limited to the known records so that other creatures in the store
 * do not matter, while others compare types and sizes over the whole result. Druid level,
 * archetype and the haste argument change what wild shape offers.
 */
import { expect, it } from 'vitest';
import type { MonstreB } from '../../../src/model/monstre-b';
import '../../../src/rules';
import { formsFor } from '../../../src/rules/play/forms';
import { MonstresB } from '../../../src/store/creatures';
import { among, known } from '../../data/known-records';
import { creature, type Who } from '../creature';

const WILD_SHAPE = 2825;
/**
 * The same list serves Beast Shape, a druid of level 4, and one of level 8 who shifts four levels
 * lower.
 */
const smallAndMedium = [5, 6, 7, 31, 36, 72, 83, 85, 86, 87, 92, 93, 96];
/**
 * The spread comes last, so a second argument with its own owns would replace the wild shape power
 * instead of adding to it.
 */
const druid = (level: number, more: Who = {}): Who => ({ levels: { 3: level }, owns: [WILD_SHAPE], ...more });
const idsFor = (who: Who, power: number, haste?: number) =>
  among(known.creatures, formsFor(creature(who), power, haste))
    .map(({ id }) => id)
    .sort((a, b) => a - b);

it.each<[string, number, readonly number[]]>([
  ['no familiar, no companion, no template', 2542, smallAndMedium],
  ['the nine humanoids', 2577, [490, 492, 494, 496, 498, 500, 502, 504, 505]],
  ['a small elemental', 2835, [40]],
  ['harmless animals', 2944, [5, 6, 420, 422, 437, 438, 439, 440, 441, 442, 443]],
])('a shape-changing power offers %s', (_, power, ids) => {
  expect(idsFor({}, power)).toEqual(ids);
});

it('takes over only a body with a mind', () => {
  const all = MonstresB.records.filter(({ vrai_monstre }) => vrai_monstre);
  // Only undead without intelligence are ruled out, and a missing score counts the same as 0.
  // Every other real monster must be offered.
  const mindless = all.filter((form) => form.type_base === 'mort-vivant' && !form.intelligence);
  expect(formsFor(creature({}), 2566)).toHaveLength(all.length - mindless.length);
});

it.each<[string, Who, number | undefined, (ids: number[]) => void]>([
  ['at level 4', druid(4), 0, (ids) => expect(ids).toEqual(smallAndMedium)],
  ['at level 6, an elemental too', druid(6), 0, (ids) => expect(ids).toContain(40)],
  ['as a swift action, four levels lower', druid(8), 2, (ids) => expect(ids).toEqual(smallAndMedium)],
  [
    'of a lion shaman, every cat',
    druid(6, { record: { arch1: 36 } }),
    0,
    (ids) => {
      const felines = MonstresB.where(({ type_chamane }) => type_chamane.includes('felin'));
      const cats = among(known.creatures, felines).map(({ id }) => id);
      // An empty list of cats would satisfy arrayContaining for any result, so there have to be
      // some to look for.
      expect(cats.length).toBeGreaterThan(3);
      expect(ids).toEqual(expect.arrayContaining(cats));
    },
  ],
])('wild shape %s', (_, who, haste, check) => {
  check(idsFor(who, WILD_SHAPE, haste));
});

const formsOf = (who: Who, power: number) => formsFor(creature(who), power);
/**
 * Each size is one digit, so the joined string shows a missing size and an unwanted one alike:
 * 34567 means five sizes without a gap.
 */
const sizesOf = (forms: readonly MonstreB[]) => [...new Set(forms.map(({ typ_taille }) => typ_taille))].sort().join('');

it.each<[spell: string, power: number, type: string, sizes: string]>([
  ['Beast Shape IV', 2545, 'animal', '234567'],
  ['Beast Shape IV', 2545, 'creature magique', '3456'],
  ['Vermin Shape II', 7402, 'vermine', '3456'],
  ['Giant Form II', 2828, 'humanoide', '67'],
  ['Plant Shape III', 2831, 'plante', '4567'],
  ['Form of the Dragon I', 2832, 'dragon', '5'],
  ['Form of the Dragon II', 2833, 'dragon', '6'],
  ['Form of the Dragon III', 2834, 'dragon', '7'],
  ['Undead Anatomy III', 7908, 'mort-vivant', '34567'],
  ['Monstrous Physique III', 8032, 'humanoide monstrueux', '4567'],
])('%s (%i) has a form of the type %s in the sizes %s', (_, power, type, sizes) => {
  expect(sizesOf(formsOf({}, power).filter(({ type_base }) => type_base === type))).toBe(sizes);
});

it.each(['air', 'eau', 'feu', 'terre'])('a druid becomes an elemental of %s in four sizes', (element) => {
  const forms = formsOf(druid(12), WILD_SHAPE).filter(({ sous_types_base }) =>
    sous_types_base.includes(`_${element}:`),
  );
  expect(sizesOf(forms.filter(({ corps_ele }) => corps_ele > 0))).toBe('4567');
});

it('no shape is that of a young companion', () => {
  // The vermin power is used here, and a single form marked as an animal companion would make the
  // list differ from empty.
  expect(formsOf({}, 7402).filter(({ compagnon_animal }) => compagnon_animal)).toEqual([]);
});
