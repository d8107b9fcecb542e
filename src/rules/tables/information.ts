import type { Telling } from './telling';

/**
 * What stands after a power's name, "(DC 15, 3/d)", as rows `id: (telling) => text`. A row writes its parentheses; one
 * that has nothing to say gives ''.
 */
export type Told = (t: Telling) => string;

const rows = new Map<number, Told>();

export function information(...tables: readonly Readonly<Record<number, Told>>[]): void {
  for (const table of tables) {
    for (const [id, row] of Object.entries(table)) {
      if (rows.has(Number(id))) throw new Error(`two texts for power ${id}`);
      rows.set(Number(id), row);
    }
  }
}

export function informationRow(id: number): Told | undefined {
  return rows.get(id);
}
