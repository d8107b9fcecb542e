/**
 * Record types. A record type is a table of fields; a record is an object with these fields as properties.
 * Defaults stand on the prototype, so that a catalogue record holds only what it was given. The values of fields that
 * can have a rule stand in the list `$`.
 */

import { calculationContext, isCalculating } from './calculation';
import { convert, type Field, type FieldKind, type FieldType } from './fields';

// biome-ignore lint/suspicious/noExplicitAny: a table holds fields of every value type
export type FieldTable = Record<string, Field<any>>;

export type Values<T extends FieldTable> = { -readonly [K in keyof T]: T[K] extends Field<infer V> ? V : never };

type GeneratedId<T extends FieldTable> = 'id' extends keyof T ? unknown : { id: string };

type RecordOf<T extends FieldTable> = Values<T> & GeneratedId<T>;

export interface FieldInfo {
  readonly name: string;
  readonly type: FieldType;
  readonly kind: FieldKind;
  readonly initial: unknown;
  /** Its place in `$`, -1 for a plain or derived field. */
  readonly place: number;
}

/** A computed field's rule: the creature's context, the value given ('' asks for a fresh one), the record. */
type FieldRule<C, V, R> = (context: C, given: V | '', record: R) => V;
type AlwaysRule<V, R> = (record: R, given: V | '') => V;

export interface RecordType<T extends FieldTable> {
  new (given?: Partial<RecordOf<T>>): RecordOf<T>;
  readonly typeName: string;
  /** The declared fields in order; a generated id is not among them. */
  readonly fields: readonly FieldInfo[];
  /** Attaches the rules of computed fields. A second rule for one field is an error. */
  rules<C>(table: { [K in keyof T]?: FieldRule<C, Values<T>[K], RecordOf<T>> }): void;
  /** Attaches the rules of the fields that follow from the record alone. */
  alwaysRules(table: { [K in keyof T]?: AlwaysRule<Values<T>[K], RecordOf<T>> }): void;
  hasRule(field: string): boolean;
  /** A record from stored or foreign values, each converted to its field's type. */
  from(values: Record<string, unknown>): RecordOf<T>;
  /** A new record with a new id and equal values. */
  copy(record: RecordOf<T>): RecordOf<T>;
  /** The fields in which two records hold other values. */
  differences(a: RecordOf<T>, b: RecordOf<T>): string[];
}

type Rule = (first: unknown, second: unknown, third?: unknown) => unknown;
// biome-ignore lint/suspicious/noExplicitAny: fields are reached by name here
type AnyRecord = any;

/** Not `crypto.randomUUID`: browsers offer that only to pages from HTTPS or localhost. */
function newId(): string {
  const bytes = crypto.getRandomValues(new Uint8Array(16));
  return Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
}

export function recordType<T extends FieldTable>(typeName: string, table: T): RecordType<T> {
  const fields = Object.entries(table).map(([name, field]) => ({ name, place: -1, ...field }));
  const ruledFields = fields.filter(({ kind }) => kind === 'computed' || kind === 'always');
  for (const [place, field] of ruledFields.entries()) field.place = place;
  const byName = new Map(fields.map((field) => [field.name, field]));
  const rules: (Rule | undefined)[] = ruledFields.map(() => undefined);
  const initialValues = ruledFields.map((field) => field.initial);
  const alwaysFields = fields.filter((field) => field.kind === 'always');
  const generatesId = !byName.has('id');

  class Entry {
    constructor(given: Record<string, unknown> = {}) {
      fill(this, given);
    }

    static typeName = typeName;
    static fields = fields;

    static rules(added: Record<string, Rule>): void {
      attach(added, 'computed');
    }

    static alwaysRules(added: Record<string, Rule>): void {
      attach(added, 'always');
    }

    static hasRule(name: string): boolean {
      const field = byName.get(name);
      return field !== undefined && rules[field.place] !== undefined;
    }

    static from(values: Record<string, unknown>): Entry {
      const known: Record<string, unknown> = {};
      if (generatesId && values.id) known.id = values.id;
      for (const { name, type, kind, initial } of fields) {
        const stored = values[name];
        if (stored === undefined || kind === 'derived') continue;
        // Scores such as "-" stand in number fields, and an untouched number field may hold ''.
        const value = stored === '' && kind !== 'plain' ? initial : convert(type, stored);
        if (value !== initial) known[name] = value;
      }
      return new Entry(known);
    }

    static copy(source: AnyRecord): Entry {
      const copied: AnyRecord = Object.assign(Object.create(Entry.prototype), source);
      copied.$ = [...source.$];
      if (generatesId) copied.id = newId();
      return copied;
    }

    static differences(a: AnyRecord, b: AnyRecord): string[] {
      const given = [...Object.keys(a), ...Object.keys(b).filter((name) => !Object.hasOwn(a, name))];
      return [
        ...given.filter((name) => a[name] !== b[name] && byName.has(name)),
        ...ruledFields.filter(({ place }) => a.$[place] !== b.$[place]).map(({ name }) => name),
      ];
    }
  }

  // A prototype that grows field by field takes twenty times as long.
  const members: AnyRecord = {};
  for (const field of fields) {
    const { name, kind, initial, derive, place } = field;
    if (kind === 'plain') {
      members[name] = initial;
      continue;
    }
    Object.defineProperty(members, name, {
      enumerable: true,
      get(this: AnyRecord) {
        return kind === 'derived' ? (derive as unknown as Rule)(this, undefined) : this.$[place];
      },
      set(this: AnyRecord, given: unknown) {
        if (kind === 'derived') return;
        const rule = rules[place];
        if (rule && kind === 'always') this.$[place] = rule(this, given);
        else if (rule && isCalculating()) this.$[place] = rule(calculationContext(), given, this);
        else this.$[place] = valueGiven(field, given, this);
      },
    });
  }
  Object.setPrototypeOf(Entry.prototype, members);

  function fill(record: AnyRecord, given: Record<string, unknown>): void {
    record.$ = [...initialValues];
    if (generatesId) record.id = given.id ?? newId();
    for (const name in given) {
      const field = byName.get(name);
      if (!field) {
        if (name !== 'id') throw new Error(`${typeName} has no field ${name}`);
      } else if (field.kind === 'plain') record[name] = given[name];
      else if (field.kind === 'computed') record.$[field.place] = valueGiven(field, given[name], record);
    }
    for (const { name, place } of alwaysFields) {
      const rule = rules[place];
      const value = given[name] ?? '';
      if (rule) record.$[place] = rule(record, value);
      else if (value !== '') record.$[place] = value;
    }
  }

  function attach(added: Record<string, Rule>, kind: FieldKind): void {
    for (const [name, rule] of Object.entries(added)) {
      const field = byName.get(name);
      if (field?.kind !== kind) throw new Error(`${typeName} has no ${kind} field ${name}`);
      if (rules[field.place]) throw new Error(`${typeName} has two rules for ${name}`);
      rules[field.place] = rule;
    }
  }

  return Entry as unknown as RecordType<T>;
}

function valueGiven(field: Field<unknown>, given: unknown, record: AnyRecord): unknown {
  if (given !== '' && given !== undefined && given !== null) return given;
  return field.whenEmptyField ? record[field.whenEmptyField] : field.whenEmpty;
}

/** Reads many fields of a record at once, none of them derived. That is much quicker than asking it for each. */
export function readerOf(fields: readonly FieldInfo[]): (record: object) => unknown[] {
  const positions = new Map(fields.map(({ name }, position) => [name, position]));
  return (record: AnyRecord) => {
    const values = fields.map(({ place, initial }) => (place < 0 ? initial : record.$[place]));
    for (const name of Object.keys(record)) {
      const position = positions.get(name);
      if (position !== undefined) values[position] = record[name];
    }
    return values;
  };
}

/** Asks computed fields for fresh values, in the order given. */
export function recompute<R extends object>(record: R, ...names: (keyof R & string)[]): void {
  for (const name of names) (record as AnyRecord)[name] = '';
}

/** Sends a field's own value through its rule again. */
export function reapply<R extends object>(record: R, ...names: (keyof R & string)[]): void {
  for (const name of names) (record as AnyRecord)[name] = (record as AnyRecord)[name];
}

/** Gives what tells whether a record is this one, unchanged. That is much quicker than reading its fields. */
export function recognise(record: object): (other: object) => boolean {
  const before: AnyRecord = { ...record };
  const names = Object.keys(before);
  const ruled = [...before.$];
  return (other: AnyRecord) =>
    other === record &&
    Object.keys(other).length === names.length &&
    names.every((name) => other[name] === before[name] && Object.hasOwn(other, name)) &&
    ruled.every((value, place) => value === other.$[place]);
}

/** Gives what puts the record back as it is now. */
export function remember(record: object): () => void {
  const before: AnyRecord = { ...record };
  const ruled = [...before.$];
  return () => {
    for (const name of Object.keys(record)) if (!(name in before)) Reflect.deleteProperty(record, name);
    Object.assign(record, before);
    Object.assign(before.$, ruled);
  };
}
