/** The spoken languages that several files name, in alphabetical order. */
export const languageIds = {
  draconic: 13,
} as const;
