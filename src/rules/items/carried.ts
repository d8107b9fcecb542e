/** What follows when things come and go: the load, the wealth, the powers of carried items, what is worn. */

import { itemKinds } from '../../model/ids/item-kinds';
import type { Perso } from '../../model/perso';
import { emptySlotItem } from '../../model/tables/equipment-slots';
import { storagePlaces } from '../../model/tables/storage-places';
import { calculating } from '../../platform/calculation';
import { recompute } from '../../platform/record';
import { Objets } from '../../store/items';
import { contextOf } from '../character-context';
import { changeRecalcPerso } from '../slots/requests';
import { contextNamed } from '../slots/slots';
import { chosenItem, takeOff } from './equip';
import { isEqObj } from './equipment-sets';
import { calcNbTotObj, type ListField, slotPrefixOf } from './places';

const weights = storagePlaces.map(({ field }) => `${field}_pds` as const);

/** Works out what everything weighs, how heavy the load is, and what the coins are worth. */
function weigh(perso: Perso): void {
  const c = contextOf(perso);
  calculating(c, () => recompute(perso, ...weights, 'poids_porte', 'charge_transportee', 'richesse'));
}

/** Asks to recompute what an item changes for whoever carries it. */
function requestCarried(perso: Perso, field: ListField, id: number): void {
  const prefix = slotPrefixOf(field);
  const item = Objets.getById(id);
  // Even a power that only adds a text comes from what is carried, not from what is switched on.
  if (item?.pou_lie_possession) changeRecalcPerso(perso, prefix, 'obj,', item.id_pou_lie_possession);
  if (item?.type1 === itemKinds.scroll) changeRecalcPerso(perso, prefix, 'pou_bag,');
  if (item && item.charges_max > 0) changeRecalcPerso(perso, prefix, 'pou_bag,pou_bat,');
  // What protects can be broken now, or whole again.
  const c = contextNamed(perso, prefix);
  const isWorn = c && [chosenItem(c, 'armure'), chosenItem(c, 'bouclier')].includes(id);
  if (isWorn && id !== emptySlotItem) changeRecalcPerso(perso, prefix, 'base,obj,comp,');
}

/** Takes an item off when whoever has the place has none left. Whether it was worn. */
function takeOffLost(perso: Perso, field: ListField, id: number): boolean {
  const prefix = slotPrefixOf(field);
  const c = contextNamed(perso, prefix);
  if (!c || id === emptySlotItem || calcNbTotObj(perso, prefix, id) > 0) return false;
  const isWorn = isEqObj(perso, c.slot.number, id);
  if (isWorn) takeOff(c, id);
  return isWorn;
}

/** Changes what lies in some places, with all that follows. Whether something worn was lost, which is then taken off. */
export function changeThings(
  perso: Perso,
  places: readonly ListField[],
  items: readonly number[],
  change: () => void,
): boolean {
  const load = perso.charge_transportee;
  change();
  weigh(perso);
  if (perso.charge_transportee !== load) changeRecalcPerso(perso, '', 'poids,');
  let isLost = false;
  for (const place of places) {
    for (const item of items) {
      requestCarried(perso, place, item);
      isLost = takeOffLost(perso, place, item) || isLost;
    }
    // An ally's load is worked out with its page.
    const ally = slotPrefixOf(place);
    if (ally) changeRecalcPerso(perso, ally, 'poids,');
  }
  return isLost;
}
