/** The small tables that the attack roller fills. */

/** Rows 0 to n, each a pair of zeros. */
export function createZeroDblAr(n: number): [number, number][] {
  return Array.from({ length: n + 1 }, () => [0, 0]);
}

/** Positions 0 to n, each the empty text. */
export function createEmptyAr(n: number): string[] {
  return Array<string>(n + 1).fill('');
}

export function copyAr<T>(table: readonly (readonly T[])[]): T[][] {
  return table.map((row) => [...row]);
}
