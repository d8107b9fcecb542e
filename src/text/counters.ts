import { signed } from './signs';

const USED = /\((-?\d+)\//;

/** Changes what is used in a label such as "Tricks (2/3)": one less, one more, or to a value. */
export function chgtPriPar(label: string, value: number, step = 0): string {
  return label.replace(USED, (_, used) => `(${step === 1 || step === -1 ? Number(used) + step : value}/`);
}

/** Attack bonuses, the highest first: "3/8/-1" becomes "+8/+3/-1". */
export function reorgMod(bonuses: string): string {
  if (bonuses === '') return '';
  const sorted = bonuses
    .split('/')
    .map((bonus) => Number.parseInt(bonus, 10))
    .sort((a, b) => b - a);
  return sorted.map((bonus) => signed(bonus)).join('/');
}
