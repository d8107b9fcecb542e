import { inOrder, type Store } from '../../platform/store';
import { entriesOf } from '../../text/id-lists';
import { isInt } from '../../text/numbers';

/** Catalogue records by their names in one language. */
export interface Named {
  id: number;
  nom_FR: string;
  nom_EN: string;
  nomCS_FR: string;
  nomCS_EN: string;
  /** The name that the sheet shows, where it differs. */
  nomV_FR?: string;
  nomV_EN?: string;
}

export type NameLanguage = 'FR' | 'EN';

/** The ending of the fields in a language: `record[`nom_${ending('francais')}`]`. */
export function ending(language: string): NameLanguage {
  return language === 'francais' ? 'FR' : 'EN';
}

export function shownName(entry: Named, language: string): string {
  return entry[`nomV_${ending(language)}`] || entry[`nom_${ending(language)}`];
}

/** The names of an id list, or "-". */
export function idToName<T extends Named>(ids: string, store: Store<T>, language: string): string {
  const entries = entriesOf(ids).map((id) => (isInt(id) ? store.getById(Number(id) as T['id']) : undefined));
  return (
    entries
      .filter((entry) => entry !== undefined)
      .map((entry) => shownName(entry, language))
      .join(', ') || '-'
  );
}

/** The names of an id list in the order of the alphabet. */
export function orgStrOnAdd<T extends Named>(store: Store<T>, ids: string, language: string): string {
  const entries = entriesOf(ids)
    .map((id) => store.getById(Number(id) as T['id']))
    .filter((entry) => entry !== undefined);
  return inOrder<Named>(entries, [`nomCS_${ending(language)}` as const])
    .map((entry) => entry[`nom_${ending(language)}`])
    .join(', ');
}
