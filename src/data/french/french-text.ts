/**
 * English stands first and French second; both are plain strings, so the compiler would not notice
 * a swapped pair.
 */
export type FrenchText = readonly [english: string, french: string];
