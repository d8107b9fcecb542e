/*
 * Checks how damage, cures, potions and rest change hit points, and that the sheet and the rules
 * agree on the result. Each row of the table builds a hurt character, applies one treatment and
 * reads the total twice, from the recalculated sheet and from lifeOf. What is stored is the
 * damage, so the points left are the maximum minus the lethal damage and can fall below zero.
 */
import { expect, it, vi } from 'vitest';
import type { Perso } from '../../../src/model/perso';
import { lifeOf, setHitPoints, type Treatment, treat } from '../../../src/rules/play/hit-points';
import { recalculate } from '../../../src/rules/recalculation/recalculate';
import { AlliesPers } from '../../../src/store/persisted';
import { character } from '../character';

const FALSE_LIFE = 2865;
const DOG = 83;

/** 30 hit points at level 5. */
const hurt = (deg_let: number, deg_non_let: number, temporary = 0): Perso =>
  character('human barbarian 5, Con 10', {
    with: { pv_classes: 30, deg_let, deg_non_let },
    on: temporary ? [[FALSE_LIFE, temporary]] : [],
  });

/** On the sheet: "18/30, non-lethal 5" */
function lineOf(perso: Perso): string {
  recalculate(perso);
  // The first group is the total, the second the comma-separated parts that end in a digit; the
  // bracketed text between them is dropped. A sheet that does not match gives an empty string,
  // which no row expects.
  const line = perso.html_pv.match(/<span>(.*?)<\/span> \(.*?\)((?:, [^,;]*\d)*)/);
  return line?.slice(1).join('') ?? '';
}

it.each<[string, Treatment, number, [lethal: number, nonLethal: number, temporary?: number], string]>([
  ['a cure heals both kinds of damage', 'soins', 8, [12, 5], '26/30'],
  ['a cure heals no more than there is', 'soins', 6, [2, 10], '30/30, non-lethal 4'],
  ['non-lethal damage heals by itself', 'soinsNL', 3, [12, 5], '18/30, non-lethal 2'],
  ['temporary hit points go first', 'deg', 10, [0, 0, 4], '24/30'],
  ['temporary hit points can be enough', 'deg', 3, [0, 0, 4], '30/30, temporary 1'],
  ['non-lethal damage passes them by', 'degNL', 3, [0, 0, 4], '30/30, non-lethal 3, temporary 4'],
  ['a rest heals by the level', 'nightRest', 0, [12, 50], '23/30, non-lethal 10'],
  ['complete healing', 'soinsComp', 0, [50, 50], '30/30'],
  ['a potion of 1d8+1', 'soinsLeg', 0, [40, 0], '-3/30'],
  ['a potion of 2d8+3', 'soinsMod', 0, [40, 0], '5/30'],
  ['a potion of 3d8+5', 'soinsImp', 0, [40, 0], '13/30'],
  ['a potion of 4d8+7', 'soinsCri', 0, [40, 0], '21/30'],
])('%s', (_, treatment, amount, [lethal, nonLethal, temporary], line) => {
  // With 0.63 a d8 shows 6, since 0.63 * 8 is 5.04, so 1d8+1 heals 7 and lifts -10 to -3, and
  // 4d8+7 heals 31 and reaches 21.
  vi.spyOn(Math, 'random').mockReturnValue(0.63);
  const perso = hurt(lethal, nonLethal, temporary);
  treat(perso, '', treatment, amount);
  expect(lineOf(perso)).toBe(line);
  const { current, maximum } = lifeOf(perso, '');
  expect(`${current}/${maximum}`).toBe(line.split(',')[0]);
  vi.restoreAllMocks();
});

it('can be set to what is left', () => {
  const perso = hurt(12, 0);
  setHitPoints(perso, '', 25);
  expect([perso.deg_let, lineOf(perso)]).toEqual([5, '25/30']);
  // A negative total is kept as damage beyond the maximum: 30 - (-3) = 33.
  setHitPoints(perso, '', -3);
  expect([perso.deg_let, lineOf(perso)]).toEqual([33, '-3/30']);
});

it('are those of a creature once it is worked out', () => {
  const perso = character('human barbarian 1', { allies: { allie2: DOG } });
  recalculate(perso);
  const before = lifeOf(perso, 'allie2_');
  expect(before.maximum).toBeGreaterThan(0);
  treat(perso, 'allie2_', 'deg', 4);
  expect(lifeOf(perso, 'allie2_')).toMatchObject({ current: before.maximum - 4, maximum: before.maximum });
  // The damage goes to the ally record under the prefix of the slot, and the character's own stays
  // 0.
  expect([AlliesPers.records[0].allie2_deg_let, perso.deg_let]).toEqual([4, 0]);
});
