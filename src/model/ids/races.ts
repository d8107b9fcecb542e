/** The races that rules name, in alphabetical order. */
export const raceIds = {
  dwarf: 7,
  elf: 3,
  gnome: 4,
  halfElf: 1,
  halfling: 5,
  halfOrc: 2,
  human: 6,
} as const;
