/** The kinds of armour and shield that several files name, in alphabetical order. */
export const armourIds = {
  buckler: 18,
  hellknightPlate: 29,
  towerShield: 25,
} as const;
