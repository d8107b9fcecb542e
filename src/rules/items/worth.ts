/** What lies in a place: its weight, its value, its text. */

import { itemKinds } from '../../model/ids/item-kinds';
import type { Objet } from '../../model/objet';
import type { Perso } from '../../model/perso';
import { storagePlaces } from '../../model/tables/storage-places';
import { safeText } from '../../text/entities';
import { type ItemEntry, readEntries } from '../../text/item-entries';
import { type Language, languageSuffix } from '../../text/language';
import { cutTo } from '../../text/numbers';
import { things } from '../texts/markup';
import { isCoin } from './coins';
import { computedItem } from './computed-items';
import { type ListField, listAt } from './places';
import { withAllValues } from './units';

/** The weight of a list in pounds. */
export function calcPoidsEnt(list: string): number {
  return readEntries(list).reduce((sum, { id, count }) => sum + count * (computedItem(id)?.poids ?? 0), 0);
}

/** The weight of a place, with the stores that were put there. */
export function calcPoidsTotEnt(perso: Perso, field: ListField): number {
  const pickerId = storagePlaces.find((place) => place.field === field)?.pickerId;
  const within = storagePlaces.filter((place) => !('label' in place) && perso[`${place.field}_emp`] === pickerId);
  return [field, ...within.map((place) => place.field)].reduce(
    (sum, name) => sum + calcPoidsEnt(listAt(perso, name)),
    0,
  );
}

/** Coins and valuables sell for what they are worth. */
const valuables: readonly number[] = [itemKinds.coin, itemKinds.artObject, itemKinds.gem, itemKinds.jewellery];

/** At which ratio an item sells, where most things do at the one given. */
export const saleRatio = ({ type1 }: Objet, ratio: number): number => (valuables.includes(type1) ? 1 : ratio);

/** What one unit costs. Charges that were spent make it cheaper. */
export function unitPrice({ prix, prix_non_variable, charges_max }: Objet, charges = charges_max): number {
  if (charges_max <= 0) return prix;
  return prix_non_variable + ((prix - prix_non_variable) * charges) / charges_max;
}

function worthOf({ id, count, charges }: ItemEntry, ratio: number): number {
  const item = computedItem(id);
  if (!item) return 0;
  const price =
    item.charges_max > 0 ? charges.reduce((sum, left) => sum + unitPrice(item, left), 0) : count * item.prix;
  return saleRatio(item, ratio) * price;
}

/** What a list brings in gold pieces when everything is sold at a ratio, in whole copper pieces. */
export function calcValEnt(perso: Perso, field: ListField, ratio: number): number {
  const entries = readEntries(listAt(perso, field)).map(withAllValues);
  return cutTo(
    2,
    entries.reduce((sum, entry) => sum + worthOf(entry, ratio), 0),
  );
}

/** The text of a list: things first, then coins, as in "Firewood (1 d) (x2), 15 gp". */
export function genLiObjEnt(list: string, language: Language): string {
  const entries = readEntries(list).filter(({ id }) => computedItem(id));
  const nameOf = (id: number) => {
    const item = computedItem(id);
    return safeText(item?.[`nomV_${languageSuffix(language)}`] ?? '');
  };
  const goods = entries
    .filter(({ id }) => !isCoin(id))
    .map(({ id, count }) => nameOf(id) + (count > 1 ? ` (x${count})` : ''));
  const coins = entries.filter(({ id }) => isCoin(id)).map(({ id, count }) => `${count} ${nameOf(id)}`);
  return things([...goods, ...coins]);
}
