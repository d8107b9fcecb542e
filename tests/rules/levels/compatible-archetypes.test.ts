/*
 * Checks which pairs of archetypes one character may have together. Two of them clash when they
 * replace the same feature at the same level, belong to different classes or both give up spells;
 * bards have a check of their own.
 */
import { expect, it } from 'vitest';
import { Archetype } from '../../../src/model/archetype';
import { areCompatibleArch, isBardArchComp } from '../../../src/rules/levels/compatible-archetypes';
import { Archetypes } from '../../../src/store/archetypes';

const names = { nom_EN: 'Variant', nom_FR: 'Variante' };
// 921 and 922 both replace 1214 at level 3 and clash. 923 replaces 1213 too, but at level 4, so it
// goes with 921.
Archetypes.add(
  new Archetype({ ...names, id: 921, classe: 1, pou_remp_niv3: '1213,1214,' }),
  new Archetype({ ...names, id: 922, classe: 1, pou_remp_niv3: '1214,' }),
  new Archetype({ ...names, id: 923, classe: 1, pou_remp_niv4: '1213,' }),
  new Archetype({ ...names, id: 924, classe: 3 }),
);

it.each([
  ['take one feature at one level', 921, 922, false],
  ['take it at different levels', 921, 923, true],
  ['belong to different classes', 921, 924, false],
  ['both give up the spells of their class', 73, 89, false],
  ['are only one', 921, 0, true],
])('archetypes that %s', (_, first, second, expected) => {
  // Asked in both orders, because the answer must not depend on which archetype was chosen first.
  expect([areCompatibleArch(first, second), areCompatibleArch(second, first)]).toEqual([expected, expected]);
});

it('archetypes of the bard must leave each performance to one of them', () => {
  expect([isBardArchComp(11, 12), isBardArchComp(19, 20)]).toEqual([true, false]);
});
