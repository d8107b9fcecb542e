/** Cantrips and orisons are of level 0. */
export const spellLevels = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9] as const;
