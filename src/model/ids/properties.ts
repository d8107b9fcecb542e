/** The special abilities of magic weapons and armour that several files name, in alphabetical order. */
export const propertyIds = {
  bane: 1,
  disruption: 17,
  merciful: 9,
} as const;
