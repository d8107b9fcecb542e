import { findStudiedPerso } from '../../app/studied';
import type { Objet } from '../../model/objet';
import { Perso } from '../../model/perso';
import { calculating } from '../../platform/calculation';
import { recompute } from '../../platform/record';
import { Objets } from '../../store/items';
import { entriesOf } from '../../text/id-lists';
import { readEntry } from '../../text/item-entries';
import type { Context } from '../context';
import { contextOf } from '../contexts';
import { statistics, statisticsOfWielder } from './statistics';

/** Items are computed when they are first needed, and keep their statistics until the app ends. */

let nobody: Perso | undefined;

function anyone(): Context {
  nobody ??= new Perso();
  return contextOf(findStudiedPerso() ?? nobody);
}

/** Works the statistics of an item out anew, for the creature being computed. */
export function recalcObj(id: number): void {
  const item = Objets.getById(id);
  if (!item) return;
  recompute(item, ...statistics);
  item.calcFait = true;
}

/** An item with its statistics; undefined for an id that no item has. */
export function computedItem(id: number): Objet | undefined {
  const item = Objets.getById(id);
  if (item && !item.calcFait) calculating(anyone(), () => recalcObj(id));
  return item;
}

/** The same, as the item is in the hands or on the body of a creature. */
export function itemFor(c: Context, id: number): Objet | undefined {
  const item = computedItem(id);
  if (item) calculating(c, () => recompute(item, ...statisticsOfWielder));
  return item;
}

/** The attacks of powers are items, too: bombs. */
const attackItems: Readonly<Record<number, number>> = {
  38: 4183,
  4918: 4184,
  4919: 4185,
  4924: 4186,
  4925: 4187,
  4926: 4188,
};

export function recalcPouObj(c: Context): void {
  calculating(c, () => {
    for (const [power, item] of Object.entries(attackItems)) if (c.owns(Number(power))) recalcObj(item);
  });
}

/** Computes the items of a storage list that were not yet. */
export function recalcEntObj(list: string): void {
  for (const entry of entriesOf(list)) computedItem(readEntry(entry).id);
}
