import type { AlliesPer } from '../model/allies-per';
import type { Perso } from '../model/perso';
import { allySlots } from '../model/tables/creature-slots';
import { emptySlotItem, equipmentSlots } from '../model/tables/equipment-slots';
import { storagePlaces } from '../model/tables/storage-places';
import { replaceEntry } from '../text/item-entries';
import { numbered } from '../text/sequences';

type Change = (id: number) => number;

/** How a field names items, and what is left of it without one of them. */
interface FieldForm {
  itemIds: RegExp;
  without: (value: string, id: number) => string;
}

const changed = (value: string, { itemIds }: Pick<FieldForm, 'itemIds'>, change: Change) =>
  value.replace(itemIds, (id) => String(change(Number(id))));

/** "12_1_-1/_-1/,": an item, how many there are, their charges and hit points. */
const itemList: FieldForm = {
  itemIds: /(?<=^|,)\d+(?=_)/g,
  without: (list, id) => replaceEntry(list, id, ''),
};
/** "12/12/7": an item for each place on the body. */
const equipmentSet: FieldForm = {
  itemIds: /\d+/g,
  without: (set, id) => changed(set, equipmentSet, (worn) => (worn === id ? emptySlotItem : worn)),
};
/** An attack names a weapon after "///" and its ammunition between two "_". Without its weapon there is none. */
const attack: FieldForm = {
  itemIds: /(?<=\/\/\/|_)\d+(?=_)/g,
  without: (code, id) =>
    code.includes(`///${id}_`) ? '' : changed(code, attack, (ammunition) => (ammunition === id ? 0 : ammunition)),
};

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
  ...all(numbered('equip_mem#', 3), equipmentSet),
  ...all(numbered('att#', 10), attack),
  ...allySlots.flatMap(({ prefix }) => [
    ...all([`${prefix}possessions`], itemList),
    ...all([`${prefix}objets_equipes`], equipmentSet),
    ...all(numbered(`${prefix}attdef#`, 5), attack),
  ]),
];

/** Rewrites the fields that name items, and gives the names of those that changed. */
function rewrite(record: Perso | AlliesPer, written: (value: string, form: FieldForm) => string): string[] {
  const values: Record<string, unknown> = record;
  return fields.flatMap(([name, form]) => {
    const before = values[name];
    if (before === undefined) return [];
    const after = written(String(before), form);
    if (after === String(before)) return [];
    values[name] = typeof before === 'number' ? Number(after) : after;
    return [name];
  });
}

/** Passes every item id that a record names through a change. */
export function changeItemIds(record: Perso | AlliesPer, change: Change): void {
  rewrite(record, (value, form) => changed(value, form, change));
}

/** Takes an item out of a record: out of its places and slots, with the attacks made with it. Names what changed. */
export function forgetItem(record: Perso | AlliesPer, id: number): string[] {
  return rewrite(record, (value, form) => form.without(value, id));
}
