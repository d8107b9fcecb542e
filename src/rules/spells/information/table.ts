import type { SpellTelling } from './telling';

/**
 * What stands first in the brackets after a spell's name, "(12d6 dam., DC 17)", as rows `id: (telling) => text`. A spell
 * without a row tells its caster level.
 */
export type SpellNote = (t: SpellTelling) => string | number;

const rows = new Map<number, SpellNote>();

export function spellNotes(...tables: readonly Readonly<Record<number, SpellNote>>[]): void {
  for (const table of tables) {
    for (const [id, row] of Object.entries(table)) {
      if (rows.has(Number(id))) throw new Error(`two texts for spell ${id}`);
      rows.set(Number(id), row);
    }
  }
}

export const spellNote = (id: number) => rows.get(id);
