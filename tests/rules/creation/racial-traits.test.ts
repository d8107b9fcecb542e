/*
 * Checks how alternate racial traits replace standard ones. A `RacialTraits` splits the traits of
 * a race into chosen and available, and `swapTrait` moves one across together with whatever it
 * displaces or gives back. The first tests use a small made-up race, the others the real records
 * and the text of ids in which the choice is stored.
 */
import { describe, expect, it } from 'vitest';
import { Pouvoir } from '../../../src/model/pouvoir';
import {
  type RacialTraits,
  standardTraits,
  swapTrait,
  traitsAsChosen,
  transIdTraitRacial,
  withoutHeritage,
} from '../../../src/rules/creation/racial-traits';
import { Races } from '../../../src/store/races';

/**
 * The second and third number are the ids of the standard traits that this one replaces; a
 * standard trait has neither.
 */
const trait = (id: number, trait_remplace1?: number, trait_remplace2?: number) =>
  new Pouvoir({ id, trait_remplace1, trait_remplace2 });

/**
 * The ids spell out the replacement: 12 stands for 1 and 2, 23 for 2 and 3. 99 needs a trait 9,
 * which this race does not have.
 */
const race: RacialTraits = {
  chosen: [trait(1), trait(2), trait(3), trait(4)],
  available: [trait(11, 1), trait(12, 1, 2), trait(23, 2, 3), trait(34, 3, 4), trait(99, 1, 9)],
};

/**
 * Sorted as numbers, because the default sort compares text and would put 11 before 2.
 */
const ids = (traits: readonly Pouvoir[]) => traits.map(({ id }) => id).sort((a, b) => a - b);

/**
 * Takes the traits one after another, each from the result of the last. The rows share `race` as
 * their start, so `swapTrait` has to return new lists and leave its argument as it is.
 */
function taking(...taken: number[]): RacialTraits {
  return taken.reduce((traits, id) => {
    // Searched anew at each step: a standard trait such as 2 becomes available once 12 has
    // replaced it.
    const next = traits.available.find((other) => other.id === id);
    return next ? swapTrait(traits, next) : traits;
  }, race);
}

describe('taking a racial trait', () => {
  it.each([
    ['takes the place of the standard one', [11], [2, 3, 4, 11]],
    ['takes the place of two', [12], [3, 4, 12]],
    ['takes the place of another for the same', [11, 12], [3, 4, 12]],
    ['gives back what only the other had replaced', [12, 11], [2, 3, 4, 11]],
    ['gives back one from each of two others', [12, 34, 23], [1, 4, 23]],
    ['gives back all that a trait had replaced, when one of these is taken', [12, 2], [1, 2, 3, 4]],
    ['does nothing where the race lacks what it replaces', [99], [1, 2, 3, 4]],
  ])('%s', (_, taken, expected) => {
    const { chosen, available } = taking(...taken);
    // For 12, 34, 23: the first leaves 3, 4, 12 and the second 12, 34. Then 23 needs 2 and 3, so
    // both others go, and 1 and 4 return: 1, 4, 23.
    expect(ids(chosen)).toEqual(expected);
    // Whatever is swapped, no trait may be lost or stand in both lists.
    expect(ids([...chosen, ...available])).toEqual(ids([...race.chosen, ...race.available]));
  });
});

it('every race can take each of its alternate traits', () => {
  const refused = Races.records.flatMap((race) => {
    const standard = standardTraits(race);
    // A refused swap shows in that the trait is missing from `chosen` afterwards. Each one is
    // tried alone, from the standard traits.
    return standard.available.filter((other) => !swapTrait(standard, other).chosen.includes(other));
  });
  // Compares names instead of a count, so a failure says which traits were refused.
  expect(refused.map(({ nom_EN }) => nom_EN)).toEqual([]);
});

it('finds the traits of a gnome as they were chosen', () => {
  const gnome = Races.getById(4);
  if (!gnome) throw new Error('no gnome');
  const giftOfTongues = standardTraits(gnome).available.find(({ id }) => id === 116);
  if (!giftOfTongues) throw new Error('no such trait');
  const { chosen, available } = swapTrait(standardTraits(gnome), giftOfTongues);
  // Ids joined by commas, with one at the end, are the stored form; reading it must restore both
  // lists, not just the chosen one.
  const again = traitsAsChosen(gnome, `${ids(chosen).join(',')},`);
  expect([ids(again.chosen), ids(again.available)]).toEqual([ids(chosen), ids(available)]);
});

it('keeps two traits in the form of the heritage, and finds the plain ones again', () => {
  // Heritage 20 gives two of the traits ids of their own; others, like 98, pass unchanged, and
  // heritage 0 changes nothing.
  expect([4491, 4492, 98].map((id) => transIdTraitRacial(id, 20))).toEqual([8069, 8070, 98]);
  expect(transIdTraitRacial(4491, 0)).toBe(4491);
  // 8069 and 8076 both lead back to plain traits without the heritage being named.
  expect(withoutHeritage('98,8069,8076,')).toBe('98,4491,4492,');
});
