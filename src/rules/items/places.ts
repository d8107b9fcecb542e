/** Where things are: in the ten places of a character, and with each of its allies. */

import { labelText } from '../../app/language';
import { findStudiedAlliesPer } from '../../app/studied';
import { namedPlaces } from '../../data/pick-lists';
import type { Monstre } from '../../model/monstre';
import type { Perso } from '../../model/perso';
import type { SlotPrefix } from '../../model/tables/creature-slots';
import { type StoragePlace, type Store, storagePlaces } from '../../model/tables/storage-places';
import {
  changeVarObj,
  type EntryPart,
  findCodeObj2,
  getVarObj,
  readEntries,
  replaceEntry,
} from '../../text/item-entries';
import { type Language, languageSuffix } from '../../text/language';
import { creatureIn, slotNamed } from '../slots/slots';

export type PlaceField = StoragePlace['field'];
type AllyList = `${SlotPrefix}possessions`;
export type ListField = PlaceField | AllyList;

const ofAllies = 'possessions';

/** The prefix of the slot that a list belongs to; '' for the character's places. */
export function slotPrefixOf(field: ListField): SlotPrefix | '' {
  return field.endsWith(`_${ofAllies}`) ? (field.slice(0, -ofAllies.length) as SlotPrefix) : '';
}

/** The lists of allies stand on the allies record. */
function ownerOf(perso: Perso, field: ListField): Partial<Record<ListField, string>> {
  const owner = slotPrefixOf(field) === '' ? perso : findStudiedAlliesPer(perso);
  return owner ?? {};
}

export function listAt(perso: Perso, field: ListField): string {
  return ownerOf(perso, field)[field] ?? '';
}

export function setListAt(perso: Perso, field: ListField, list: string): void {
  ownerOf(perso, field)[field] = list;
}

/** The field of a place by its number, 0 to 9. */
export function convEntNum(place: number): PlaceField {
  return (storagePlaces[place] ?? storagePlaces[0]).field;
}

/** The name that the player gave to a store; without one it has the usual name in the language wanted. */
export function storeName(perso: Perso, field: Store['field'], language: Language): string {
  const name = perso[`${field}_nom`];
  const usual = namedPlaces.find(({ codeEnt, nom_EN }) => codeEnt === field && nom_EN === name);
  return usual ? usual[`nom_${languageSuffix(language)}`] : name;
}

/** The name of a place by its number. */
export function convEntNum2(perso: Perso, number: number, language: Language): string {
  const place = storagePlaces[number] ?? storagePlaces[0];
  return 'label' in place ? labelText(place.label, language) : storeName(perso, place.field, language);
}

// Single items

/** An item's entry in a list, '' when it is not there. */
export function findCodeObj(perso: Perso, field: ListField, item: number): string {
  return findCodeObj2(listAt(perso, field), item);
}

export function calcNbObj(perso: Perso, field: ListField, item: number): number {
  return Number(getVarObj(findCodeObj(perso, field, item), 'nb')) || 0;
}

/** How many the character ('') or the ally of a slot has in all. */
export function calcNbTotObj(perso: Perso, prefix: SlotPrefix | '', item: number): number {
  if (prefix !== '') return calcNbObj(perso, `${prefix}${ofAllies}`, item);
  return storagePlaces.reduce((sum, { field }) => sum + calcNbObj(perso, field, item), 0);
}

/** Sets the charges or the hit points of one unit, counted from 1. */
export function changeChPrObj(
  perso: Perso,
  field: ListField,
  item: number,
  unit: number,
  part: EntryPart,
  value: string | number,
): void {
  const entry = findCodeObj(perso, field, item);
  if (entry === '') return;
  setListAt(perso, field, replaceEntry(listAt(perso, field), item, changeVarObj(entry, part, unit, value)));
}

/** Where the character has the n-th unit of an item: the name of the place or its number; '' without so many. */
export function findEntObj(perso: Perso, item: number, n: number, language: Language): string;
export function findEntObj(perso: Perso, item: number, n: number, language: Language, asNumber: true): number | '';
export function findEntObj(
  perso: Perso,
  item: number,
  n: number,
  language: Language,
  asNumber = false,
): string | number {
  let found = 0;
  for (const { field, number } of storagePlaces) {
    found += readEntries(listAt(perso, field)).reduce((sum, { id, count }) => sum + (id === item ? count : 0), 0);
    if (found >= n) return asNumber ? number : convEntNum2(perso, number, language);
  }
  return '';
}

/** Who carries what lies in a place. */
export function getRecFromEnt(perso: Perso, field: ListField): Perso | Monstre | undefined {
  const slot = slotNamed(slotPrefixOf(field));
  return slot ? creatureIn(findStudiedAlliesPer(perso), slot) : perso;
}
