import { Store } from '../platform/store';
import { letterEntities } from '../text/entities';

/**
 * Catalogue stores. Their data files write French letters plainly; records hold them as named entities, as every
 * text that goes into a page does.
 */
interface Named {
  nom_EN?: string;
  nom_FR?: string;
  nomV_EN?: string;
  nomV_FR?: string;
}

const notAscii = /[\u0080-\uffff]/;

export function catalogueValues<R extends object>(row: R): R {
  const values = { ...row } as Record<string, unknown>;
  for (const field in values) {
    const value = values[field];
    if (typeof value === 'string' && notAscii.test(value)) values[field] = letterEntities(value);
  }
  return values as R;
}

/** A store of records of one type from its data files, in their order. */
export function catalogue<T extends { id: number }, R extends object>(
  Type: new (given: R) => T,
  ...files: readonly (readonly R[])[]
): Store<T> {
  return new Store(files.flat().map((row) => new Type(catalogueValues(row))));
}

/** A name that is not given is the other language's; a display name that is not given is the name. */
export function withNames<R extends Named>(row: R): R {
  const nom_FR = row.nom_FR || row.nom_EN;
  return { ...row, nom_FR, nomV_FR: row.nomV_FR || nom_FR, nomV_EN: row.nomV_EN || row.nom_EN };
}
