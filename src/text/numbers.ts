export type Scalar = string | number | boolean;

/** Whether a value is written just as a whole number of 32 bits is: "12" and 12 are, "012" and "3.0" are not. */
export function isInt(value: unknown): boolean {
  if (typeof value === 'number') return (value | 0) === value;
  const text = String(value);
  return String(Number(text) | 0) === text;
}

export function integerOrText(text: string): number | string {
  return isInt(text) ? Number(text) : text;
}

/** Two texts are equal when they are the same text, other values when they count the same: 12 and "12", 0 and "". */
export function looselyEqual(a: Scalar, b: Scalar): boolean {
  return typeof a === 'string' && typeof b === 'string' ? a === b : Number(a) === Number(b);
}

/** Cuts off further decimals. What binary fractions lose on the way does not count: 0.57 has two and stays 0.57. */
export function cutTo(decimals: number, value: number): number {
  const factor = 10 ** decimals;
  return Math.floor(Number((factor * value).toFixed(6))) / factor;
}

/** No field holds more, be it experience, a price or a year. */
export const largestNumber = 999_999_999;

/** Whether a text is a number within two bounds, both included. */
export function isBetween(text: string, least: number, most: number): boolean {
  return /^-?[\d.][\d.e-]*$/.test(text) && Number(text) >= least && Number(text) <= most;
}
