/** The armour that is worn (`typ_armure_portee`), and the heaviest that someone is proficient with. */
export const armourGrades = { none: 0, light: 1, medium: 2, heavy: 3 } as const;

/** The shield that is carried, and the largest that someone is proficient with. */
export const shieldGrades = { none: 0, shield: 1, towerShield: 2 } as const;

/** The training that a weapon asks for: the values of `typ_entr`. */
export const weaponGrades = { simple: 1, martial: 2, exotic: 3 } as const;

/** Manoeuvrability: the values of `vol_man`. */
export const flightGrades = { clumsy: 1, poor: 2, average: 3, good: 4, perfect: 5 } as const;
