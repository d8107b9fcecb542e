/*
 * Checks what single powers give to attacks, and to the rolls that share a choice with them. The
 * first cases ask for one field at a time. Others ask for a whole range of fields at once, because
 * a single entered value there decides which rolls gain, which lose and which are left alone. The
 * last ones take the bonus from the active powers of a mount instead of those of the rider.
 */
import { describe, expect, it } from 'vitest';
import type { BonusField } from '../../../src/model/pouvoir-baz';
import { creature, type Who } from '../creature';
import { gives } from './gives';

type Case = [name: string, field: BonusField, power: number, who: Who, entered: string | number, bonus: number];

const inquisitor = (alignement: string, has: number[] = []): Who => ({
  levels: { 15: 10 },
  has,
  record: { alignement },
});

// Transformation gives the difference, not the total: level 9 less a base of 4 is 5. Negative
// levels are added up, 1 from the record and 2 entered, for -3. The judgment is asked for under
// both its types, so that it cannot count twice.
it.each([
  [
    'transformation gives the base attack of a fighter',
    'BBA',
    2981,
    { levels: { 6: 9 }, record: { BBA_base: 4 } },
    '',
    5,
  ],
  ['to fight defensively costs accuracy', 'attaque_aut', 1351, {}, '', -4],
  ['but less with a steel net', 'attaque_aut', 1351, { owns: [7369] }, '', -2],
  ['rage makes blows surer', 'attaque_mor', 1236, { levels: { 1: 8 }, has: [3] }, '', 3],
  ['a good inquisitor judges by sacred power', 'attaque_sac', 5011, inquisitor('LG'), '', 3],
  ['and by no profane power', 'attaque_mal', 5011, inquisitor('LG'), '', 0],
  ['a frightened one does not judge', 'attaque_sac', 5011, inquisitor('LG', [1272]), '', 0],
  ['a dervish inspires in light armour', 'attaque_comp', 4455, { record: { typ_armure_portee: 1 } }, '', 2],
  ['and not in medium armour', 'attaque_comp', 4455, { record: { typ_armure_portee: 2 } }, '', 0],
  ['haste comes once with a rain of blows', 'attaque_aut', 866, { record: { pouvoirs_actives_liId: '4457,' } }, '', 0],
  ['negative levels also spoil skills', 'comp_glob_aut', 1304, { record: { niveaux_negatifs_sup: 1 } }, 2, -3],
] as Case[])('%s', (_, field, power, who, entered, expected) => {
  expect(gives(field, power, who, entered)).toBe(expected);
});

describe('one choice for several rolls', () => {
  const fields = ['attaque_aut', 'attaque_cha', 'attaque_int', 'degats_aut', 'degats_cha', 'CA_int'] as const;
  // Rolls other than attacks and damage are asked for as well, to show that a choice does not
  // spill over into them.
  const others = ['JS_cha', 'JS_int', 'JS_comp', 'comp_glob_aut', 'comp_glob_com', 'comp_glob_int', 'NLS_pui'] as const;

  function helped(power: number, who: Who, entered: string | number): Record<string, unknown> {
    const bonuses = [...fields, ...others].map((field) => [field, gives(field, power, who, entered)]);
    // Drops the fields that come back as 0 or as the entered value itself; what is left is what
    // the power changes. With 1 entered, the -1 of the prayer therefore stays.
    return Object.fromEntries(bonuses.filter(([, bonus]) => bonus !== 0 && bonus !== entered));
  }

  // A field missing from the expected object must not change, as whole objects are compared. In
  // '5/0' and '5/2' the first part is the amount and the second the choice: the same 5 is added to
  // attacks and taken from skills, or the reverse. The harrow finds its choice in the creature's
  // `entered`, so the last argument is empty.
  it.each([
    ['prayer for friends', 3094, {}, 0, { attaque_cha: 1, degats_cha: 1, JS_cha: 1 }],
    ['prayer against enemies', 3094, {}, 1, { attaque_aut: -1, degats_aut: -1, comp_glob_aut: -1 }],
    ['the harrow: hammers', 7595, { entered: { 7595: 0 } }, '', { attaque_int: 1, comp_glob_com: 1 }],
    ['the harrow: books', 7595, { entered: { 7595: 3 } }, '', { JS_comp: 1, comp_glob_int: 1 }],
    ['a vision that helps attacks', 3722, {}, '5/0', { attaque_aut: 5, comp_glob_aut: -5 }],
    ['a vision that helps skills', 3722, {}, '5/2', { attaque_aut: -5, comp_glob_aut: 5 }],
    ['an evil eye on attacks', 5207, {}, '8/2', { attaque_aut: -4 }],
  ] as [string, number, Who, string | number, Record<string, number>][])('%s', (_, power, who, entered, expected) => {
    expect(helped(power, who, entered)).toEqual(expected);
  });
});

it.each([
  ['a steadfast mount nearby', '6490_1_-1_-1,', 2],
  ['a swift one', '6490_2_-1_-1,', 0],
  ['no such mount', '', 0],
])('a cavalier with mounted mettle and %s', (_, destrier_pouvoirs_actives, expected) => {
  // The list of numbers follows from the list of powers: '6490,' if there is one, otherwise the
  // empty string. It is the same for both mounts, so only the value behind the number, 1 or 2, can
  // tell the steadfast from the swift.
  const destrier_pouvoirs_actives_liId = destrier_pouvoirs_actives && '6490,';
  const cavalier = creature({
    levels: { 5: 9 },
    allies: { destrier_pouvoirs_actives, destrier_pouvoirs_actives_liId } as Who['allies'],
  });
  expect(gives('attaque_aut', 6492, cavalier)).toBe(expected);
});
