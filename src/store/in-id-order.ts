/** The rows of several data files as one list, by their ids. */
export function inIdOrder<R extends { id: number }>(...files: readonly (readonly R[])[]): R[] {
  return files.flat().sort((a, b) => a.id - b.id);
}
