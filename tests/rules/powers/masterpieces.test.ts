/*
 * Follows a bard who pays for masterpieces with a feat or a spell and later gets one back.
 * `learnt` and `returned` give the changed fields, and the test assigns them to the same
 * character, so each step builds on the one before. The price is kept in option_baz, as in
 * 8139/sor3 for a level 3 spell or 8141/don for a feat.
 */
import { expect, it } from 'vitest';
import type { Perso } from '../../../src/model/perso';
import { learnt, masterpieces, priceOf, returned } from '../../../src/rules/powers/masterpieces';
import { Pouvoirs } from '../../../src/store/powers';
import { character } from '../character';

const bard = 2;
const [symphony, lullaby, tripleTime] = masterpieces();
const power = (id: number) => Pouvoirs.getById(id) as never;
const [dodge, cureSerious, haste] = [1372, 2358, 866].map(power);

function musician(): Perso {
  // Dodge is owned twice to show that paying with a feat removes one copy and not both.
  return character('human sorcerer 1', {
    owns: [1372, 1372],
    with: { classe2: bard, classe2_niv: 7, grimoire2: '1136,2358,' },
  });
}

const chosenIn = ({ pouvoirs_du_perso_base, grimoire2, option_baz }: Perso) => [
  pouvoirs_du_perso_base
    .split(',')
    .filter((id) => ['1372', '8139', '8140', '8141'].includes(id))
    .join(),
  grimoire2,
  option_baz,
];

it('takes the place of one feat or of a spell, and gives one of the same kind back', () => {
  const perso = musician();
  const exchange = (values: Partial<Perso>) => chosenIn(Object.assign(perso, values));
  expect(exchange(learnt(perso, symphony, cureSerious))).toEqual([
    '1372,1372,8139',
    '1136,',
    '__chefoeuvre:8139/sor3__',
  ]);
  expect(exchange(learnt(perso, tripleTime, dodge))).toEqual([
    '1372,8139,8141',
    '1136,',
    '__chefoeuvre:8139/sor3,8141/don__',
  ]);
  // The lullaby was not learnt and still has a price, so an answer of 'feat' does not prove that a
  // feat was paid.
  expect([symphony, tripleTime, lullaby].map((masterpiece) => priceOf(perso, masterpiece))).toEqual([
    { spellLevel: 3 },
    'feat',
    'feat',
  ]);
  expect(exchange(returned(perso, symphony, haste))).toEqual(['1372,8141', '1136,866,', '__chefoeuvre:8141/don__']);
  expect(exchange(returned(perso, tripleTime, dodge))).toEqual(['1372,1372', '1136,866,', '']);
});
