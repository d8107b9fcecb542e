import { findStudiedPerso } from '../../app/studied';
import type { Objet } from '../../model/objet';
import { Perso } from '../../model/perso';
import { calculating } from '../../platform/calculation';
import { recompute } from '../../platform/record';
import { Objets } from '../../store/items';
import type { Context } from '../context';
import { contextOf } from '../contexts';
import { statistics, statisticsOfWielder } from './statistics';

/** Items are computed when they are first needed, and keep their statistics until the app ends. */

let nobody: Perso | undefined;

function anyone(): Context {
  nobody ??= new Perso();
  return contextOf(findStudiedPerso() ?? nobody);
}

/** An item with its statistics; undefined for an id that no item has. */
export function computedItem(id: number): Objet | undefined {
  const item = Objets.getById(id);
  if (item && !item.calcFait) {
    calculating(anyone(), () => recompute(item, ...statistics));
    item.calcFait = true;
  }
  return item;
}

/** The same, as the item is in the hands or on the body of a creature. */
export function itemFor(c: Context, id: number): Objet | undefined {
  const item = computedItem(id);
  if (item) calculating(c, () => recompute(item, ...statisticsOfWielder));
  return item;
}
