/** What a player does with things. */

import { countOfThings, isCoin, mostThings } from '../../app/field-values';
import type { Perso } from '../../model/perso';
import { type ItemEntry, readEntries, readEntry, replaceEntry, writeEntry } from '../../text/item-entries';
import { cutTo } from '../../text/numbers';
import { changeThings } from './carried';
import { addOr, depenserOr } from './coins';
import { calcNbObj, findCodeObj, type ListField, listAt, setListAt } from './places';
import { addObjEnt, areAlike, jeterObjEnt, withAllValues } from './units';
import { calcValEnt } from './worth';

/** Some units of an item in a place. Where they differ, `unit` says which one, counted from 1. */
export interface Lot {
  place: ListField;
  item: number;
  count: number;
  unit: number;
}

/** An item in a place with the values of each unit. */
export function heldIn(perso: Perso, place: ListField, item: number): ItemEntry | undefined {
  const entry = findCodeObj(perso, place, item);
  return entry === '' ? undefined : withAllValues(readEntry(entry));
}

/** How many units can be handled at once. */
export function mostAtOnce(held: ItemEntry): number {
  return areAlike(held) ? held.count : 1;
}

/** Sets the charges or the hit points of one unit. */
export function changeUnit(
  perso: Perso,
  { place, item, unit }: Lot,
  { charges, hitPoints }: { charges?: number; hitPoints?: number },
): void {
  const held = heldIn(perso, place, item);
  if (!held) return;
  const set = (values: readonly number[], value?: number) =>
    value === undefined ? values : values.with(unit - 1, value);
  const entry = { ...held, charges: set(held.charges, charges), hitPoints: set(held.hitPoints, hitPoints) };
  changeThings(perso, [place], [item], () =>
    setListAt(perso, place, replaceEntry(listAt(perso, place), item, writeEntry(entry))),
  );
}

/** Each unit may have charges and hit points of its own, and a line wherever they are listed. */
const mostUnits = 9_999;

export function hasRoomFor(perso: Perso, place: ListField, item: number, count: number): boolean {
  return (
    isCoin(item) ||
    (calcNbObj(perso, place, item) + count <= mostUnits && countOfThings(listAt(perso, place)) + count <= mostThings)
  );
}

export function addThings(perso: Perso, place: ListField, item: number, count: number): void {
  changeThings(perso, [place], [item], () => addObjEnt(perso, place, item, count));
}

/** False, and nothing has changed, when the character cannot pay. */
export function buyThings(perso: Perso, place: ListField, item: number, count: number, price: number): boolean {
  if (!depenserOr(perso, price)) return false;
  addThings(perso, place, item, count);
  return true;
}

// These tell whether something worn was lost, which is then taken off.

function take(perso: Perso, { place, item, count, unit }: Lot): void {
  jeterObjEnt(perso, place, item, count, unit);
}

export function throwThings(perso: Perso, lot: Lot): boolean {
  return changeThings(perso, [lot.place], [lot.item], () => take(perso, lot));
}

export function sellThings(perso: Perso, lot: Lot, price: number): boolean {
  return changeThings(perso, [lot.place], [lot.item], () => {
    take(perso, lot);
    addOr(perso, price, false);
  });
}

/** Units keep their charges and hit points. */
export function moveThings(perso: Perso, lot: Lot, to: ListField): boolean {
  const held = heldIn(perso, lot.place, lot.item);
  if (!held) return false;
  const count = Math.min(lot.count, mostAtOnce(held));
  return changeThings(perso, [lot.place, to], [lot.item], () => {
    take(perso, { ...lot, count });
    const [charges = '', hitPoints = ''] = [held.charges[lot.unit - 1], held.hitPoints[lot.unit - 1]];
    addObjEnt(perso, to, lot.item, count, charges, hitPoints);
  });
}

export function throwAll(perso: Perso, place: ListField): boolean {
  const items = readEntries(listAt(perso, place)).map(({ id }) => id);
  return changeThings(perso, [place], items, () => setListAt(perso, place, ''));
}

/** What each of some people gets when everything in a place is sold at a ratio. */
export function shareOf(perso: Perso, place: ListField, ratio: number, people: number): number {
  return cutTo(2, calcValEnt(perso, place, ratio) / people);
}

export function sellAll(perso: Perso, place: ListField, share: number): boolean {
  const items = readEntries(listAt(perso, place)).map(({ id }) => id);
  return changeThings(perso, [place], items, () => {
    setListAt(perso, place, '');
    addOr(perso, share, false);
  });
}
