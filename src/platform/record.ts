/**
 * Record types. A record type is a table of fields; a record is an object with these fields as properties.
 * Defaults stand on the prototype, so that a catalogue record holds only what it was given.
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
  const fields = Object.entries(table).map(([name, field]) => ({ name, ...field }));
  const byName = new Map(fields.map((field) => [field.name, field]));
  const rules = new Map<string, Rule>();
  const alwaysFields = fields.filter((field) => field.kind === 'always').map((field) => field.name);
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
      return rules.has(name);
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
      const copied: AnyRecord = new Entry();
      for (const { name, kind } of fields) {
        if (kind === 'plain' && Object.hasOwn(source, name)) copied[name] = source[name];
      }
      Object.assign(copied.$, source.$);
      if (generatesId) copied.id = newId();
      return copied;
    }
  }

  const initialValues = Object.fromEntries(fields.map(({ name, initial }) => [name, initial]));
  // A prototype that grows field by field takes twenty times as long.
  const members: AnyRecord = {};
  for (const field of fields) {
    const { name, kind, initial, derive } = field;
    if (kind === 'plain') {
      members[name] = initial;
      continue;
    }
    Object.defineProperty(members, name, {
      enumerable: true,
      get(this: AnyRecord) {
        return kind === 'derived' ? (derive as unknown as Rule)(this, undefined) : this.$[name];
      },
      set(this: AnyRecord, given: unknown) {
        if (kind === 'derived') return;
        const rule = rules.get(name);
        if (rule && kind === 'always') this.$[name] = rule(this, given);
        else if (rule && isCalculating()) this.$[name] = rule(calculationContext(), given, this);
        else this.$[name] = valueGiven(field, given, this);
      },
    });
  }
  Object.setPrototypeOf(Entry.prototype, members);

  function fill(record: AnyRecord, given: Record<string, unknown>): void {
    record.$ = Object.create(initialValues);
    if (generatesId) record.id = given.id ?? newId();
    for (const name in given) {
      const field = byName.get(name);
      if (!field) {
        if (name !== 'id') throw new Error(`${typeName} has no field ${name}`);
      } else if (field.kind === 'plain') record[name] = given[name];
      else if (field.kind === 'computed') record.$[name] = valueGiven(field, given[name], record);
    }
    for (const name of alwaysFields) {
      const rule = rules.get(name);
      const value = given[name] ?? '';
      if (rule) record.$[name] = rule(record, value);
      else if (value !== '') record.$[name] = value;
    }
  }

  function attach(added: Record<string, Rule>, kind: FieldKind): void {
    for (const [name, rule] of Object.entries(added)) {
      if (byName.get(name)?.kind !== kind) throw new Error(`${typeName} has no ${kind} field ${name}`);
      if (rules.has(name)) throw new Error(`${typeName} has two rules for ${name}`);
      rules.set(name, rule);
    }
  }

  return Entry as unknown as RecordType<T>;
}

function valueGiven(field: Field<unknown>, given: unknown, record: AnyRecord): unknown {
  if (given !== '' && given !== undefined && given !== null) return given;
  return field.whenEmptyField ? record[field.whenEmptyField] : field.whenEmpty;
}

/** Asks computed fields for fresh values, in the order given. */
export function recompute<R extends object>(record: R, ...names: (keyof R & string)[]): void {
  for (const name of names) (record as AnyRecord)[name] = '';
}

/** Sends a field's own value through its rule again. */
export function reapply<R extends object>(record: R, ...names: (keyof R & string)[]): void {
  for (const name of names) (record as AnyRecord)[name] = (record as AnyRecord)[name];
}
