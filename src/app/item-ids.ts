import type { AlliesPer } from '../model/allies-per';
import type { Perso } from '../model/perso';
import { allySlots } from '../model/tables/creature-slots';
import { equipmentSlots } from '../model/tables/equipment-slots';
import { storagePlaces } from '../model/tables/storage-places';

type Change = (id: number) => number;
type FieldForm = (value: string, change: Change) => string;

const inForm =
  (itemIds: RegExp): FieldForm =>
  (value, change) =>
    value.replace(itemIds, (id) => String(change(Number(id))));

/** "12_1_-1/_-1/,": an item, how many there are, their charges and hit points. */
const itemList = inForm(/(?<=^|,)\d+(?=_)/g);
/** "12/12/7": an item for each place on the body. */
const equipmentSet = inForm(/\d+/g);
/** An attack names a weapon after "///" and its ammunition between two "_". */
const attack = inForm(/(?<=\/\/\/|_)\d+(?=_)/g);

const numbered = (stem: string, count: number) => Array.from({ length: count }, (_, index) => `${stem}${index + 1}`);
const all = (names: readonly string[], form: FieldForm) => names.map((name) => [name, form] as const);

/** The fields of a character and of its allies record that name items. */
const fields = [
  ...all(
    storagePlaces.map((place) => place.field),
    itemList,
  ),
  ...all(
    equipmentSlots.map((slot) => `objets_equipes_${slot}_base`),
    equipmentSet,
  ),
  ...all(numbered('equip_mem', 3), equipmentSet),
  ...all(numbered('att', 10), attack),
  ...allySlots.flatMap(({ prefix }) => [
    ...all([`${prefix}possessions`], itemList),
    ...all([`${prefix}objets_equipes`], equipmentSet),
    ...all(numbered(`${prefix}attdef`, 5), attack),
  ]),
];

/** Passes every item id that a record names through a change. */
export function changeItemIds(record: Perso | AlliesPer, change: Change): void {
  const values = record as unknown as Record<string, string | number>;
  for (const [name, form] of fields) {
    const before = values[name];
    if (before === undefined) continue;
    const after = form(String(before), change);
    if (after !== String(before)) values[name] = typeof before === 'number' ? Number(after) : after;
  }
}
