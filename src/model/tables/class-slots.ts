/** A character has up to five classes: `classe1` to `classe5`. */
export const classSlots = [1, 2, 3, 4, 5] as const;
export type ClassSlot = (typeof classSlots)[number];
