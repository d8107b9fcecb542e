import { itemKinds } from '../../model/ids/item-kinds';

type Category = keyof typeof itemKinds;

/** Whether an item belongs to a category, by its first or second one. */
export function isA(item: { type1: number; type2: number }, category: Category): boolean {
  return item.type1 === itemKinds[category] || item.type2 === itemKinds[category];
}
