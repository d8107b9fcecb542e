/** Runs of numbers, and of names that differ only by a number. */

/** All whole numbers from the first to the last, both included. */
export function range(first: number, last: number): number[] {
  return Array.from({ length: last - first + 1 }, (_, place) => first + place);
}

/** `numbered('att#_txt', 10)` is `att1_txt` to `att10_txt`. */
export function numbered(pattern: string, count: number): string[] {
  return range(1, count).map((number) => pattern.replace('#', String(number)));
}
