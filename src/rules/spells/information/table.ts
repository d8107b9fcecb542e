/**
 * What stands first in the brackets after a spell's name, "(12d6 dam., DC 17)", as rows `id: (t) => text`. A spell
 * without a row tells its caster level.
 */

import { idTable } from '../../tables/id-table';
import type { SpellTextContext } from './text-context';

export type SpellNote = (t: SpellTextContext) => string | number;

const table = idTable<SpellNote>('spell notes');

export const spellNotes = table.add;

export const spellNote = table.get;
