import type { Perso } from '../../model/perso';
import { storagePlaces } from '../../model/tables/storage-places';
import { safeText } from '../../text/entities';
import { type ItemEntry, readEntries } from '../../text/item-entries';
import { categories } from './categories';
import { isCoin } from './coins';
import { computedItem } from './computed-items';
import { type ListField, listAt, type PlaceField } from './places';

/** What lies in a place: its weight, its value, its text. */

/** The weight of a list in pounds. */
export function calcPoidsEnt(list: string): number {
  return readEntries(list).reduce((sum, { id, count }) => sum + count * (computedItem(id)?.poids ?? 0), 0);
}

/** The weight of a fixed place, with the stores that were put there. */
export function calcPoidsTotEnt(perso: Perso, field: PlaceField): number {
  const pickerId = storagePlaces.find((place) => place.field === field)?.pickerId;
  const within = storagePlaces.filter((place) => !('label' in place) && perso[`${place.field}_emp`] === pickerId);
  return [field, ...within.map((place) => place.field)].reduce((sum, name) => sum + calcPoidsEnt(perso[name]), 0);
}

/** Coins and valuables sell for what they are worth. */
const valuables: readonly number[] = [categories.coin, categories.artObject, categories.gem, categories.jewellery];

function worthOf({ id, count, charges }: ItemEntry, ratio: number): number {
  const item = computedItem(id);
  if (!item) return 0;
  const share = valuables.includes(item.type1) ? 1 : ratio;
  if (item.charges_max <= 0) return share * count * item.prix;
  const perCharge = (item.prix - item.prix_non_variable) / item.charges_max;
  return charges.reduce((sum, left) => sum + share * (item.prix_non_variable + perCharge * left), 0);
}

/** What a list brings in gold pieces when everything is sold at a ratio, in whole copper pieces. */
export function calcValEnt(perso: Perso, field: ListField, ratio: number): number {
  const copper = 100 * readEntries(listAt(perso, field)).reduce((sum, entry) => sum + worthOf(entry, ratio), 0);
  return Math.floor(Number(copper.toFixed(6))) / 100;
}

/** The text of a list: things first, then coins, as in "Firewood (1 d) (x2), 15 gp". */
export function genLiObjEnt(list: string, language: string): string {
  const entries = readEntries(list).filter(({ id }) => computedItem(id));
  const nameOf = (id: number) => {
    const item = computedItem(id);
    return safeText((language === 'francais' ? item?.nomV_FR : item?.nomV_EN) ?? '');
  };
  const things = entries
    .filter(({ id }) => !isCoin(id))
    .map(({ id, count }) => nameOf(id) + (count > 1 ? ` (x${count})` : ''));
  const coins = entries.filter(({ id }) => isCoin(id)).map(({ id, count }) => `${count} ${nameOf(id)}`);
  return [...things, ...coins].join(', ');
}
