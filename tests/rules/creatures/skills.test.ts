/*
 * Checks where one skill of a creature takes its ranks from: the player's choices, the kind of
 * creature, or the value passed in. Each row fills a slot in its own way and states the ranks that
 * getCompMonstre must give back.
 */
import { expect, it } from 'vitest';
import { skillIds } from '../../../src/model/tables/skills-list';
import { getCompMonstre } from '../../../src/rules/creatures/skills';
import { creature, form } from '../creature';

const ranks = `${skillIds.perception}_3,`;

it.each([
  [
    'a companion has the ranks chosen for it',
    'compagnon_animal',
    (kind: number) => ({ compagnon_animal: kind, compagnon_animal_competences: ranks }),
    7,
    3,
  ],
  ['none where none were chosen', 'destrier', (kind: number) => ({ destrier: kind }), 7, 0],
  ['so has an eidolon', 'eidolon', () => ({ eidolon: 4, eidolon_competences: ranks }), 7, 3],
  ['a familiar has those of its kind', 'familier', (kind: number) => ({ familier: kind }), 7, 2],
  ['an empty slot keeps what is given', 'destrier', () => ({ destrier_competences: ranks }), 7, 7],
  ['nothing given is 0', 'allie1', (kind: number) => ({ allie1: kind }), '', 0],
] as const)('one skill of a creature: %s', (_, slot, alliesWith, given, expected) => {
  // The kind has 2 ranks of Perception itself, which the familiar keeps but the mount does not.
  // The given 7 comes through just for the empty slot.
  const c = creature({ of: creature({}), slot, allies: alliesWith(form('animal', 2, { perception_DM: 2 })) });
  expect(getCompMonstre(c, given, 'perception_DM', skillIds.perception)).toBe(expected);
});
