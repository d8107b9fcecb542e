import type { Store } from '../platform/store';
import { entriesOf } from '../text/id-lists';

/** Takes the listed records out of a store that a screen fills for itself. */
export function effacerStore<T extends { id: number }>(ids: string, store: Store<T>): void {
  const listed = entriesOf(ids).map((id) => store.getById(Number(id) as T['id']));
  store.remove(...listed.filter((record) => record !== undefined));
}
