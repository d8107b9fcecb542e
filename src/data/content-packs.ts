/** By catalogue, the records of a book as texts: "id: 5***nom_EN: Foo***|||id: 6***nom_EN: Bar***". */
export type ContentPack = Readonly<Record<string, string>>;

/** Books in the order in which they are added. None is shipped: all records stand in the data files. */
export const contentPacks: readonly ContentPack[] = [];
