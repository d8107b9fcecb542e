/** The evolutions that several files name, in alphabetical order. */
export const evolutionIds = {
  abilityIncrease: 29,
  bite: 21,
  grab: 31,
  large: 47,
  legs: 11,
  mount: 20,
  poison: 40,
  pull: 4,
  push: 25,
} as const;
