/** What all tables of rules have in common: rows by the id of a power, and never two for one id. */

export interface IdTable<Row> {
  /** What its rows are, for messages: "variables", "bonus CA_esq". */
  readonly name: string;
  add(...rows: readonly Readonly<Record<number, Row>>[]): void;
  get(id: number): Row | undefined;
  ids(): number[];
}

const tables: IdTable<unknown>[] = [];

/** Every table there is, for checks that compare the rules with the catalogue. */
export const idTables: readonly Pick<IdTable<unknown>, 'name' | 'ids'>[] = tables;

export function idTable<Row>(name: string): IdTable<Row> {
  const rows = new Map<number, Row>();
  const table: IdTable<Row> = {
    name,
    add(...added) {
      for (const [id, row] of added.flatMap((some) => Object.entries(some))) {
        if (rows.has(Number(id))) throw new Error(`Two rows for power ${id} in ${name}`);
        rows.set(Number(id), row);
      }
    },
    get: (id) => rows.get(id),
    ids: () => [...rows.keys()],
  };
  tables.push(table);
  return table;
}
