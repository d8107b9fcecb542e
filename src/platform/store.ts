/**
 * Stores: ordered collections of records with lookup by id. Screens read views, each with its own filter and
 * order, so that no screen changes what another one sees.
 */

export interface Rows<T> {
  /** Grows at each change of the rows. */
  readonly version: number;
  readonly records: readonly T[];
}

/** What a list shows until it is told what to show. */
export const noRows: Rows<never> = { version: 0, records: [] };

export interface ViewOptions<T> {
  where?: (record: T) => boolean;
  /** Fields to sort by; none keeps the store's order. */
  orderBy?: readonly (keyof T & string)[];
}

const collator = new Intl.Collator('en', { numeric: true });

export function inOrder<T>(records: readonly T[], orderBy: readonly (keyof T & string)[]): T[] {
  // Sort names are derived fields, worked out at every read.
  const keyed = records.map((record) => ({ record, keys: orderBy.map((field) => String(record[field])) }));
  return keyed.sort((a, b) => compareKeys(a.keys, b.keys)).map(({ record }) => record);
}

function compareKeys(a: readonly string[], b: readonly string[]): number {
  for (let at = 0; at < a.length; at++) {
    const order = collator.compare(a[at], b[at]);
    if (order !== 0) return order;
  }
  return 0;
}

export class Store<T extends { id: string | number }> implements Rows<T> {
  private held: Map<string | number, T> | undefined;
  private listed: readonly T[] | undefined;
  version = 0;

  /** Given as a function, its first records are gathered when the store is first asked for any. */
  constructor(private readonly first: readonly T[] | (() => readonly T[]) = []) {}

  protected get byId(): Map<string | number, T> {
    if (!this.held) {
      const records = typeof this.first === 'function' ? this.first() : this.first;
      this.held = new Map(records.map((record) => [record.id, record]));
    }
    return this.held;
  }

  get records(): readonly T[] {
    this.listed ??= [...this.byId.values()];
    return this.listed;
  }

  get size(): number {
    return this.byId.size;
  }

  getById(id: T['id']): T | undefined {
    return this.byId.get(id);
  }

  has(id: T['id']): boolean {
    return this.byId.has(id);
  }

  /** The first record whose field has exactly this value. */
  find<K extends keyof T>(field: K, value: T[K]): T | undefined {
    return this.records.find((record) => record[field] === value);
  }

  where(test: (record: T) => boolean): T[] {
    return this.records.filter(test);
  }

  /** The largest value of a number field, 0 for an empty store. */
  largest(field: keyof T): number {
    return this.records.reduce((largest, record) => Math.max(largest, Number(record[field])), 0);
  }

  /** Adds records at the end; an id that is held already keeps its place and takes the new record. */
  add(...records: T[]): void {
    for (const record of records) this.byId.set(record.id, record);
    this.changed();
  }

  remove(...records: T[]): void {
    for (const record of records) this.byId.delete(record.id);
    this.changed();
  }

  clear(): void {
    this.replace([]);
  }

  replace(records: readonly T[]): void {
    this.held = new Map(records.map((record) => [record.id, record]));
    this.changed();
  }

  /** Tells the lists that show this store that its records hold other values. */
  changed(): void {
    this.listed = undefined;
    this.version++;
  }

  view(options: ViewOptions<T> = {}): View<T> {
    return new View(this, options);
  }
}

export class View<T extends { id: string | number }> implements Rows<T> {
  private seen = -1;
  private shown: readonly T[] = [];
  private changes = 0;

  constructor(
    private readonly store: Store<T>,
    private options: ViewOptions<T>,
  ) {}

  get version(): number {
    return this.store.version + this.changes;
  }

  get records(): readonly T[] {
    if (this.seen !== this.version) {
      const { where, orderBy } = this.options;
      const found = where ? this.store.records.filter(where) : this.store.records;
      this.shown = orderBy ? inOrder(found, orderBy) : found;
      this.seen = this.version;
    }
    return this.shown;
  }

  /** Shows other records of the same store, or the same ones in another order. */
  show(options: ViewOptions<T>): void {
    this.options = { ...this.options, ...options };
    this.changes++;
  }
}
