import { sizes } from '../../model/ids/sizes';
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

/** How an item of the equipment lists is made. */
export interface Quality {
  /** An item's id is this plus the id of its kind in the weapon or armour catalogue. */
  run: number;
  /** Enhancement. */
  bonus?: number;
  masterwork?: boolean;
  small?: boolean;
}

export const enhancements = [1, 2, 3, 4, 5];

/** "Dagger, Masterwork, S" and "Dague P de maître", "Chainmail +1" and "Cotte de mailles +1". */
export function made(kind: { nom_EN: string; nom_FR: string }, { bonus, masterwork, small }: Omit<Quality, 'run'>) {
  const plus = bonus ? ` +${bonus}` : '';
  return {
    nom_EN: `${kind.nom_EN}${plus}${masterwork ? ', Masterwork' : ''}${small ? ', S' : ''}`,
    nom_FR: `${kind.nom_FR}${plus}${small ? ' P' : ''}${masterwork ? ' de maître' : ''}`,
    ...(masterwork && { maitre_base: true }),
    ...(small && { taille: sizes.small }),
  };
}
