import { inOrder } from '../../platform/store';
import { Objets } from '../../store/items';
import { entriesOf, listOf } from '../../text/id-lists';
import { type Language, languageSuffix } from '../../text/language';

/** The entries of a storage list in the order of their items' names. */
export function orgPoss(list: string, language: Language): string {
  const named = entriesOf(list).map((entry) => ({
    entry,
    name: Objets.getById(Number.parseInt(entry, 10))?.[`nom_${languageSuffix(language)}`] ?? '',
  }));
  return listOf(inOrder(named, ['name']).map(({ entry }) => entry));
}
