/** The archetypes that several files name, in alphabetical order. */
export const archetypeIds = {
  archivist: 19,
  blightDruid: 34,
  caveDruid: 28,
  dervishDancer: 13,
  desertDruid: 29,
  hospitaler: 17,
  monkOfTheEmptyHand: 56,
  monkOfTheLotus: 60,
  mountainDruid: 31,
  sacredServant: 66,
  sandman: 24,
  trapper: 89,
  urbanDruid: 33,
  zenArcher: 53,
} as const;
