/**
 * Character codes are enciphered with this phrase of 72 letters. Only apps that were built with the same one can
 * read each other's codes.
 */
export const keyPhrase: string =
  import.meta.env.VITE_KEY_PHRASE || 'Nine companions shared one lantern and eleven stories in a flooded crypt';
