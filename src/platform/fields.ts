/** What a record's table of fields is made of: one small description a field. */

export type FieldType = 'string' | 'int' | 'float' | 'bool' | 'any';

/**
 * plain: holds what it is given.
 * computed: its rule runs in calculation mode; at other times it holds what it is given.
 * always: its rule runs at creation and at every set.
 * derived: never stored in memory; worked out from the record whenever it is read.
 */
export type FieldKind = 'plain' | 'computed' | 'always' | 'derived';

export interface Field<V> {
  readonly type: FieldType;
  readonly kind: FieldKind;
  readonly initial: V;
  /** What a computed field takes outside calculation mode when it is given nothing. */
  readonly whenEmpty?: V;
  /** The same, read from another field of the record. */
  readonly whenEmptyField?: string;
  readonly derive?: (record: never) => V;
}

export function text<V = string>(initial = '' as V): Field<NoInfer<V>> {
  return { type: 'string', kind: 'plain', initial };
}

export function int<V = number>(initial = 0 as V): Field<NoInfer<V>> {
  return { type: 'int', kind: 'plain', initial };
}

export function real<V = number>(initial = 0 as V): Field<NoInfer<V>> {
  return { type: 'float', kind: 'plain', initial };
}

export function flag(initial = false): Field<boolean> {
  return { type: 'bool', kind: 'plain', initial };
}

/** A field that keeps any value as it is. */
export function any<V>(initial: V): Field<V> {
  return { type: 'any', kind: 'plain', initial };
}

/** `computed(int(10))`, `computed(int(10), 0)`, `computed(int(5), { field: 'typ_taille' })`. */
export function computed<V>(field: Field<V>, whenEmpty?: V | { field: string }): Field<V> {
  if (typeof whenEmpty === 'object' && whenEmpty !== null && 'field' in whenEmpty) {
    return { ...field, kind: 'computed', whenEmptyField: whenEmpty.field };
  }
  return { ...field, kind: 'computed', whenEmpty: whenEmpty ?? field.initial };
}

export function alwaysComputed<V>(field: Field<V>): Field<V> {
  return { ...field, kind: 'always' };
}

/** `derived(text(), (feat: { nom_FR: string }) => chgtCharHtmlNorm(feat.nom_FR))`. */
export function derived<V, R>(field: Field<V>, derive: (record: R) => V): Field<V> {
  return { ...field, kind: 'derived', derive: derive as (record: never) => V };
}

/** The value as the field's type holds it: "12" becomes 12, 1 becomes true. */
export function convert(type: FieldType, value: unknown): unknown {
  switch (type) {
    case 'int':
    case 'float': {
      if (typeof value === 'number') return value;
      if (value === '' || value === null || value === undefined) return 0;
      const number = Number(value);
      return Number.isNaN(number) ? value : number;
    }
    case 'bool':
      return value === true || value === 1 || value === '1' || value === 'true';
    case 'string':
      return value === null || value === undefined ? '' : String(value);
    case 'any':
      return value;
  }
}

/** One like field for every name of a family: `withSuffix(skills, '_DM', int())`. */
export function withSuffix<const N extends readonly string[], S extends string, V>(
  names: N,
  suffix: S,
  field: Field<V>,
): { [K in `${N[number]}${S}`]: Field<V> } {
  return Object.fromEntries(names.map((name) => [name + suffix, field])) as { [K in `${N[number]}${S}`]: Field<V> };
}

type Words<S extends string> = S extends `${infer First} ${infer Rest}` ? First | Words<Rest> : S;

/** Several like fields by their names: `named('force_alc force_alt force_inn', int())`. */
export function named<S extends string, V>(names: S, field: Field<V>): { [K in Words<S>]: Field<V> } {
  return Object.fromEntries(names.split(' ').map((name) => [name, field])) as { [K in Words<S>]: Field<V> };
}

/** A whole table under a prefix: `withPrefix('allie3_', allyFields)`. */
export function withPrefix<P extends string, T extends object>(
  prefix: P,
  table: T,
): { [K in keyof T & string as `${P}${K}`]: T[K] } {
  return Object.fromEntries(Object.entries(table).map(([name, field]) => [prefix + name, field])) as never;
}
