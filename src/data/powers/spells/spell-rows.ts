import type { Pouvoir, PouvoirRow } from '../../../model/pouvoir';

/** The class lists, by the first letters of the French class names; `Ens` serves wizards too, `Pre` oracles. */
type ClassList = Extract<
  keyof Pouvoir,
  'Ens' | 'Mag' | 'Pre' | 'Bar' | 'Sor' | 'Dru' | 'Pal' | 'Rod' | 'Alc' | 'Inq' | 'Con' | 'Ant' | 'Ade' | 'Ass' | 'Cha'
>;

type Flag = { [field in keyof Pouvoir]: Pouvoir[field] extends boolean ? field : never }[keyof Pouvoir];

/** A spell: its level on the class lists that have it, what is true of it, and what a player enters to cast it. */
export type SpellRow = Omit<PouvoirRow, 'variable_a_entrer'> & {
  readonly levels?: { readonly [list in ClassList]?: number };
  readonly flags?: readonly Flag[];
  readonly variable_a_entrer?: string;
};

/** The spells of one school. */
export function spells(ecole: string, rows: readonly SpellRow[]): PouvoirRow[] {
  return rows.map(({ levels, flags = [], ...row }) => ({
    type: 'sort',
    typ_ExtSurMag: 'Mag',
    ecole,
    ...levels,
    ...Object.fromEntries(flags.map((flag) => [flag, true])),
    ...(row as PouvoirRow),
  }));
}
