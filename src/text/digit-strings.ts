/**
 * Rows of small counters, one digit each: "111000". The sum stays one digit a position, so that no later counter
 * moves; a counter that b lacks adds nothing.
 */
export function addStrLetByLet(a: string, b: string, cap = 9): string {
  let sum = '';
  for (let i = 0; i < a.length; i++) sum += Math.min(Number(a[i]) + Number(b[i] ?? 0), cap, 9);
  return sum;
}
