/** The creatures that several files name, in alphabetical order. */
export const creatureIds = {
  centipedeSwarm: 376,
  eidolon: 4,
  homunculus: 1699,
  summonedShadow: 445,
} as const;

/** The giants whose forms a Mask of Giants opens to druids. */
export const giants: readonly number[] = [138, 147, 148, 700, 753];
