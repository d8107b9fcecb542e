/*
 * Gives a fighter one item at a time, for items whose linked power has daily uses, and compares
 * seven texts of the sheet with those he has without it. Items that change nothing are listed by
 * name.
 */
import { expect, it } from 'vitest';
import type { Perso } from '../../src/model/perso';
import { Objets } from '../../src/store/items';
import { Pouvoirs } from '../../src/store/powers';
import { character } from '../rules/character';
import { owner } from '../rules/items/owner';

const FIGHTER = 'human fighter 6, Str 14, Dex 12';

it('the sheet says of every item with uses what they are for', () => {
  const lines = ({ txtCA, txtJS, txtRes, txtComb, txtSorts, txtMan, txtComp }: Perso) =>
    [txtCA, txtJS, txtRes, txtComb, txtSorts, txtMan, txtComp].join();
  const without = lines(character(FIGHTER));
  const counted = Objets.where(({ id_pou_lie, id_pou_lie_possession }) =>
    Boolean(Pouvoirs.getById(id_pou_lie || id_pou_lie_possession)?.utilisations_quotidiennes),
  );
  // Without this, a filter that matched nothing would pass the next check.
  expect(counted.length).toBeGreaterThan(100);
  expect(counted.filter((item) => lines(owner(FIGHTER, item)) === without).map(({ nom_EN }) => nom_EN)).toEqual([]);
});
