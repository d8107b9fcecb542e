/** Items are computed when they are first needed, and keep their statistics until the app ends. */

import { findStudiedPerso } from '../../app/studied';
import type { Objet } from '../../model/objet';
import { Perso } from '../../model/perso';
import { calculating } from '../../platform/calculation';
import { recompute } from '../../platform/record';
import { Objets } from '../../store/items';
import { contextOf } from '../character-context';
import type { Context } from '../context';
import { statistics, statisticsOfWielder } from './statistics';
import { canAwaken, isAwakened } from './wielded';

let nobody: Perso | undefined;

/**
 * The catalogue is shared, so an item is computed for the character in use: a weapon that awakens in its hands also has
 * the price and the hit points of its full power.
 */
function anyone(): Context {
  nobody ??= new Perso();
  return contextOf(findStudiedPerso() ?? nobody);
}

/** The weapons that were awake when they were last computed. */
const awake = new WeakSet<Objet>();

const hasChangedHands = (item: Objet) => canAwaken(item) && isAwakened(anyone(), item) !== awake.has(item);

/** An item with its statistics; undefined for an id that no item has. */
export function computedItem(id: number): Objet | undefined {
  const item = Objets.getById(id);
  if (item && (!item.calcFait || hasChangedHands(item))) {
    const c = anyone();
    calculating(c, () => recompute(item, ...statistics));
    if (isAwakened(c, item)) awake.add(item);
    else awake.delete(item);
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
