/** Answers about the items of a creature and of its powers. */

import { itemFiles } from '../../data/items';
import { inIdOrder } from '../../store/in-id-order';
import { Objets } from '../../store/items';
import { Armes } from '../../store/weapons';
import { readEntries } from '../../text/item-entries';
import type { Context } from '../context';
import { listsOfBelongings } from './belongings';
import { computedItem } from './computed-items';

/** How many of an item a creature has, and all their charges: "3_38". */
export function getNbItCh(c: Context, itemId: number): string {
  const lists = listsOfBelongings(c.record);
  const entries = lists.flatMap(readEntries).filter(({ id }) => id === itemId);
  const units = entries.reduce((sum, { count }) => sum + count, 0);
  const charges = entries.flatMap((entry) => entry.charges).reduce((sum, left) => sum + left, 0);
  return `${units}_${charges}`;
}

/** The shipped items by the powers that they give: the first that is carried, else the first that is worn. */
const givers = new Map(
  (['id_pou_lie', 'id_pou_lie_possession'] as const).flatMap((link) =>
    inIdOrder(...itemFiles)
      .toReversed()
      .map((item) => [item[link], item.id]),
  ),
);

/** The item that gives a power while it is carried, else while it is worn; 0 when none does. */
export function findObjPou(power: number): number {
  if (power === 0) return 0;
  const made = () => Objets.find('id_pou_lie_possession', power) ?? Objets.find('id_pou_lie', power);
  return givers.get(power) ?? made()?.id ?? 0;
}

/** Whether a bow shoots without magic ammunition. */
export function isNormalMuni(weapon: number, ammunition: number): boolean {
  if (!Armes.getById(weapon)?.gpe_arcs) return false;
  return ammunition === 0 || computedItem(ammunition)?.arme_alt === 0;
}
