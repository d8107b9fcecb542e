import type { Perso } from '../model/perso';
import type { Database } from '../platform/database/database';
import { inOrder, type Rows } from '../platform/store';
import { Persos } from './persisted';

const listedFields = ['id', 'nom', 'campagne', 'campagneCS', 'avatar', 'txt_classes2'] as const;
const orderBy = ['campagneCS', 'nom'] as const;

/** As much of a character as the list of all characters needs. */
export type ListedCharacter = Pick<Perso, (typeof listedFields)[number]>;

export const characterList = (): Rows<ListedCharacter> => Persos.view({ orderBy });

/**
 * The same list before any record exists, from the columns as they were saved. It follows the records once they are
 * loaded, but counts that as no change where they agree: a row that is written anew under a finger loses its tap.
 */
export async function storedCharacterList(database: Database): Promise<Rows<ListedCharacter>> {
  const columns = Persos.table.columns.filter(({ name }) => listedFields.some((field) => field === name));
  const rows = await database.read({ ...Persos.table, columns });
  const stored = inOrder(rows.map(listed), orderBy);
  const loaded = characterList();
  const now = () => (Persos.version === 0 ? stored : loaded.records);
  return {
    get version() {
      return agree(stored, now()) ? 0 : Persos.version;
    },
    get records() {
      return now();
    },
  };
}

function listed(row: Record<string, unknown>): ListedCharacter {
  return Object.fromEntries(listedFields.map((field) => [field, String(row[field] ?? '')])) as ListedCharacter;
}

function agree(a: readonly ListedCharacter[], b: readonly ListedCharacter[]): boolean {
  return a.length === b.length && a.every((entry, at) => listedFields.every((field) => entry[field] === b[at][field]));
}
