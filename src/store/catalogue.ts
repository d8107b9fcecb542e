/**
 * Catalogue stores. Their data files write French letters plainly; records hold them as named entities, as every
 * text that goes into a page does.
 */

import { Store } from '../platform/store';
import { letterEntities } from '../text/entities';

interface Named {
  nom_EN?: string;
  nom_FR?: string;
  nomV_EN?: string;
  nomV_FR?: string;
}

const names = ['nom_EN', 'nom_FR', 'nomV_EN', 'nomV_FR'] as const;
const notAscii = /[\u0080-\uffff]/;

export function catalogueValues<R extends object>(row: R): R {
  const values = { ...row } as Record<string, unknown>;
  for (const field in values) {
    const value = values[field];
    if (typeof value === 'string' && notAscii.test(value)) values[field] = letterEntities(value);
  }
  return values as R;
}

const RECORDS_A_STEP = 200;

/** Makes each record when it is first asked for: a start needs few of them, a list all. */
class Catalogue<T extends { id: number }, R extends { id: number }> extends Store<T> {
  private readonly rows = new Map<T['id'], R>();

  constructor(
    rows: readonly R[],
    private readonly create: (row: R) => T,
  ) {
    super();
    for (const row of rows) {
      this.rows.set(row.id, row);
      // Keeps the record's place in the order.
      this.byId.set(row.id, undefined as never);
    }
  }

  override getById(id: T['id']): T | undefined {
    const row = this.rows.get(id);
    if (row) {
      this.rows.delete(id);
      this.byId.set(id, this.create(row));
    }
    return super.getById(id);
  }

  override get records(): readonly T[] {
    for (const id of this.rows.keys()) this.getById(id);
    return super.records;
  }

  /** Short steps that make the records ahead of time. */
  makingSteps(): (() => unknown)[] {
    const ids = [...this.rows.keys()];
    return Array.from({ length: Math.ceil(ids.length / RECORDS_A_STEP) }, () => () => {
      for (const id of ids.splice(0, RECORDS_A_STEP)) this.getById(id);
    });
  }

  override add(...records: T[]): void {
    for (const record of records) this.rows.delete(record.id);
    super.add(...records);
  }

  override remove(...records: T[]): void {
    for (const record of records) this.rows.delete(record.id);
    super.remove(...records);
  }

  override replace(records: readonly T[]): void {
    this.rows.clear();
    super.replace(records);
  }
}

/** A store of records of one type from its data files, in their order. */
export function catalogue<T extends { id: number }, R extends { id: number }>(
  Type: new (given: R) => T,
  ...files: readonly (readonly R[])[]
): Store<T> {
  return catalogueOf(files.flat(), (row) => new Type(withNameEntities(catalogueValues(row))));
}

/** Names are searched and compared in entity form, so their apostrophes are entities, too. */
export function withNameEntities<R extends object>(values: R): R {
  for (const field of names) {
    const name = (values as Named)[field];
    if (name?.includes("'")) (values as Named)[field] = name.replaceAll("'", '&apos;');
  }
  return values;
}

export function catalogueOf<T extends { id: number }, R extends { id: number }>(
  rows: readonly R[],
  create: (row: R) => T,
): Catalogue<T, R> {
  return new Catalogue(rows, create);
}

/** A name that is not given is the other language's; a display name that is not given is the name. */
export function withNames<R extends Named>(row: R): R {
  const nom_FR = row.nom_FR || row.nom_EN;
  return { ...row, nom_FR, nomV_FR: row.nomV_FR || nom_FR, nomV_EN: row.nomV_EN || row.nom_EN };
}
