/** What the fields of a character and of its allies can hold: all that the app writes, and nothing that stops it. */

import { itemKinds } from '../model/ids/item-kinds';
import { allySlots } from '../model/tables/creature-slots';
import { storagePlaces } from '../model/tables/storage-places';
import type { FieldInfo } from '../platform/record';
import { Classes } from '../store/classes';
import { Objets } from '../store/items';
import { Races } from '../store/races';
import { entriesOf } from '../text/id-lists';
import { readEntries } from '../text/item-entries';
import { isBetween, isInt, largestNumber } from '../text/numbers';

export type Check = (value: string) => boolean;
/** Checks by the names of fields, which stand without the prefix of an ally's slot. The first that fits holds. */
type Checks = readonly (readonly [names: RegExp, check: Check])[];

const highestScore = 999;
/** Of things that are not coins, in one place. Each unit may have charges and hit points of its own. */
export const mostThings = 99_999;

const matching = (form: RegExp) => (value: string) => form.test(value);
export const whole = (least: number, most: number) => (value: string) => isInt(value) && isBetween(value, least, most);
const listOf = (entry: RegExp) => (list: string) => entriesOf(list).every(matching(entry)) && /^$|^[^,].*,$/.test(list);

const numbers: Checks = [
  [/^classe1$/, (id) => Classes.has(Number(id))],
  [/^classe\d$/, (id) => id === '0' || Classes.has(Number(id))],
  [/^race$/, (id) => Races.has(Number(id))],
  [/^classe\d_niv$|_DM$/, whole(0, 100)],
  [/^(force|dexterite|constitution|intelligence|sagesse|charisme)$/, whole(-highestScore, highestScore)],
  [/^(att_utilisee|sorts_etude_du_moment|categorie_age)$/, whole(0, 10)],
  [/^px_prog$/, whole(1, 3)],
];

export const isCoin = (item: number): boolean => Objets.getById(item)?.type1 === itemKinds.coin;

export const countOfThings = (list: string): number =>
  readEntries(list).reduce((sum, { id, count }) => sum + (isCoin(id) ? 0 : count), 0);

const isItemList: Check = (list) =>
  listOf(/^\d{1,9}_\d{1,15}(_[-\d./]*){0,2}$/)(list) && countOfThings(list) <= mostThings;

/** No keyboard writes these, but a damaged code is full of them. */
export const controlCharacters = /[^\P{Cc}\t\n\r]/gu;
export const isTypedText: Check = (text) => text.search(controlCharacters) < 0;

const texts: Checks = [
  [new RegExp(`^(${storagePlaces.map(({ field }) => field).join('|')}|possessions)$`), isItemList],
  [
    /^(pouvoirs_du_perso_base|pouvoirs_sup|langues|raccourcis|grimoire\d|dons|tours(_sup)?)$|_liId$/,
    listOf(/^\d{1,9}$/),
  ],
  [/^(pouvoirs_actives(_latents)?|abi_mem\d)$/, listOf(/^\d{1,9}(_|$)/)],
  [/^evolutions_base$/, listOf(/^\d{1,3}_\d{1,2}_/)],
  [/^competences$/, listOf(/^\d{1,3}_\d{1,3}$/)],
  [/^(equip_mem\d|objets_equipes)$/, matching(/^[\d/]*$/)],
  [/^att(def)?\d+$/, matching(/^$|^\d+\/{3}/)],
  [/^(sorts_cla\d|sorts_spon)$/, matching(/^[-\d_,/]*$/)],
  [/^bonus(Carac|DemiCeleste|DemiFielon)$/, matching(/^\d*$/)],
  [/^langue$/, matching(/^(english|francais)$/)],
];

const slotPrefix = new RegExp(`^(${allySlots.map(({ prefix }) => prefix).join('|')})`);

/** Whether a field can hold a value, which is given as it is written. */
export function canHold({ name, type }: FieldInfo, value: string): boolean {
  const own = name.replace(slotPrefix, '');
  const checkAmong = (checks: Checks) => checks.find(([names]) => names.test(own))?.[1];
  if (type === 'bool') return value === 'true' || value === 'false';
  if (type === 'string' || type === 'any') return isTypedText(value) && (checkAmong(texts)?.(value) ?? true);
  // The undead have no Constitution.
  if (own === 'constit_temp' && value === '-') return true;
  return checkAmong(numbers)?.(value) ?? isBetween(value, -largestNumber, largestNumber);
}
