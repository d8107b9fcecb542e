/** How much a creature carries: the values of `charge_transportee`. */
export const loads = { light: 1, medium: 2, heavy: 3 } as const;
