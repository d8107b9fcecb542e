import '../src/rules';
import { remember } from '../src/platform/record';
import { Store } from '../src/platform/store';
import { settings } from '../src/store/settings';

/** The test files of one worker share the app's stores: each file begins with what the app ships. */
type AnyStore = Store<{ id: string | number }>;

const modules = Object.values(import.meta.glob<object>('../src/store/*.ts', { eager: true }));
const stores = modules.flatMap(Object.values).filter((value): value is AnyStore => value instanceof Store);

const isSame = (now: readonly unknown[], before: readonly unknown[]) =>
  now.length === before.length && now.every((value, place) => value === before[place]);

/** A file changes few of the records, and looking at one is quicker than writing it anew. */
function keep(record: object): () => void {
  const { $: ruled } = record as { $: unknown[] };
  const [restore, plainBefore, ruledBefore] = [remember(record), Object.values(record), [...ruled]];
  return () => {
    if (!isSame(Object.values(record), plainBefore) || !isSame(ruled, ruledBefore)) restore();
  };
}

const shipped = stores.map((store) => ({ store, records: store.records }));
const restoreRecords = [settings(), ...shipped.flatMap(({ records }) => records)].map(keep);

export function restoreStores(): void {
  for (const restore of restoreRecords) restore();
  for (const { store, records } of shipped) store.replace(records);
}
