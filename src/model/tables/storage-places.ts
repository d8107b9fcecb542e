/**
 * Where a character keeps its things. `field` holds the items of a place and `field` with `_pds` their weight; the
 * place picker offers a place under `pickerId`. The player names the stores, and can put them into the fixed places:
 * a store's `_emp` is then the `pickerId` of that place.
 */
export const storagePlaces = [
  { number: 0, pickerId: 1, field: 'sac_a_dos', label: 'Backpack' },
  { number: 1, pickerId: 2, field: 'dos', label: 'Back' },
  { number: 2, pickerId: 3, field: 'ceinture', label: 'Belt ' },
  { number: 3, pickerId: 4, field: 'bottes', label: 'Boots' },
  { number: 4, pickerId: 5, field: 'monture', label: 'Mount' },
  { number: 5, pickerId: 6, field: 'entrepot1' },
  { number: 6, pickerId: 7, field: 'entrepot2' },
  { number: 7, pickerId: 8, field: 'entrepot3' },
  { number: 8, pickerId: 9, field: 'entrepot4' },
  { number: 9, pickerId: 10, field: 'entrepot5' },
] as const;

export type StoragePlace = (typeof storagePlaces)[number];
type FixedPlace = Extract<StoragePlace, { label: string }>;
export type Store = Exclude<StoragePlace, FixedPlace>;

/** What the body that a character possesses carries: computed, and never changed by the player. */
export const possessedBodyPlace = { number: 10, field: 'entrepot_sup' } as const;
