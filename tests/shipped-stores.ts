import '../src/rules';
import { Store } from '../src/platform/store';
import { settings } from '../src/store/settings';

/** The test files of one worker share the app's stores: each file begins with what the app ships. */
type Fields = Record<string, unknown>;
type AnyStore = Store<{ id: string | number }>;

const modules = Object.values(import.meta.glob<object>('../src/store/*.ts', { eager: true }));
const stores = modules.flatMap(Object.values).filter((value): value is AnyStore => value instanceof Store);

/** Computed fields stand in an object of their own. */
const partsOf = (record: object) => [record, (record as { $?: object }).$ ?? {}] as Fields[];

function keep(record: object): () => void {
  const shipped = partsOf(record).map((part) => ({ ...part }));
  return () => {
    for (const [place, part] of partsOf(record).entries()) {
      for (const field of Object.keys(part)) if (!(field in shipped[place])) delete part[field];
      Object.assign(part, shipped[place]);
    }
  };
}

const shipped = stores.map((store) => ({ store, records: store.records }));
const restoreRecords = [settings(), ...shipped.flatMap(({ records }) => records)].map(keep);

export function restoreStores(): void {
  for (const restore of restoreRecords) restore();
  for (const { store, records } of shipped) store.replace(records);
}
