/**
 * Calculation mode. While a creature is being computed, setting a computed field of a record runs the
 * field's rule; at any other time the field takes the value that it is given.
 */

let current: unknown;

/** Computes with one creature's context; whatever happens inside, the mode ends as it was before. */
export function calculating<R>(context: NonNullable<unknown>, work: () => R): R {
  const before = current;
  current = context;
  try {
    return work();
  } finally {
    current = before;
  }
}

/** Loads, copies and creates records as if nothing were being computed. */
export function storing<R>(work: () => R): R {
  const before = current;
  current = undefined;
  try {
    return work();
  } finally {
    current = before;
  }
}

export function isCalculating(): boolean {
  return current !== undefined;
}

export function calculationContext(): unknown {
  return current;
}
