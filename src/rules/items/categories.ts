/** Item categories that rules ask for: `type1` and `type2` of an item. */
export const categories = {
  gem: 9,
  artObject: 10,
  armour: 11,
  shield: 12,
  weapon: 13,
  potion: 14,
  ring: 15,
  rod: 16,
  scroll: 17,
  staff: 18,
  wand: 19,
  wondrous: 20,
  coin: 21,
  jewellery: 22,
  ammunition: 23,
} as const;

type Category = keyof typeof categories;

/** Whether an item belongs to a category, by its first or second one. */
export function isA(item: { type1: number; type2: number }, category: Category): boolean {
  return item.type1 === categories[category] || item.type2 === categories[category];
}
