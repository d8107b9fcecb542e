/** Resistance to an energy is an amount, or this for immunity. */
export const IMMUNE = 99;
