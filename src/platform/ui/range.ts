/** The values that a spinner can take. */
export interface Range {
  min?: number;
  max?: number;
  step?: number;
  /** A step past one end goes to the other. */
  cycle?: boolean;
}

const decimals = (value: number): number => String(value).split('.')[1]?.length ?? 0;

/** Keeps a value in its range, without the crumbs of binary fractions. */
export function fitted(value: number, { min = -Infinity, max = Infinity, step = 1 }: Range): number {
  const places = Math.max(decimals(step), Number.isFinite(min) ? decimals(min) : 0);
  return Math.max(min, Math.min(max, Number(value.toFixed(places))));
}

export function stepped(value: number, direction: 'up' | 'down', range: Range): number {
  const { min, max, step = 1, cycle } = range;
  const next = fitted(value + (direction === 'up' ? step : -step), { step, min: undefined, max: undefined });
  if (cycle && max !== undefined && next > max) return min ?? max;
  if (cycle && min !== undefined && next < min) return max ?? min;
  return fitted(next, range);
}
