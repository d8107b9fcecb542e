import type { ObjetRow } from '../../model/objet';

/** Items of one category: `inCategory(5, [{ id: 2129, ... }])`. */
export function inCategory(type1: number, rows: readonly ObjetRow[]): ObjetRow[] {
  return rows.map((row) => ({ type1, ...row }));
}

/** An item that gives a power while it is carried. */
export function carried(power: number): Partial<ObjetRow> {
  return { pou_lie_possession: true, id_pou_lie_possession: power };
}

/** An item that gives a power while it is worn or wielded. */
export function worn(power: number): Partial<ObjetRow> {
  return { pou_lie: true, id_pou_lie: power };
}
