/** The kinds of item that rules name: values of `type1` and `type2`. */
export const itemKinds = {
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
