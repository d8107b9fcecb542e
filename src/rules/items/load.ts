/** How much a creature can carry, in pounds. */

const heavyLoads: Readonly<Record<number, number>> = {
  11: 115,
  12: 130,
  13: 150,
  14: 175,
  15: 200,
  16: 230,
  17: 260,
  18: 300,
  19: 350,
  20: 400,
  21: 460,
  22: 520,
  23: 600,
  24: 700,
  25: 800,
  26: 920,
  27: 1040,
  28: 1200,
  29: 1400,
};

/** Ten points of Strength more carry four times as much. */
function heavyLoad(strength: number): number {
  if (strength <= 10) return 10 * Math.max(0, strength);
  const tens = Math.max(0, Math.floor(strength / 10) - 2);
  return 4 ** tens * heavyLoads[strength - 10 * tens];
}

/** By size, from Fine to Colossal. */
const factors = {
  biped: [0.125, 0.25, 0.5, 0.75, 1, 2, 4, 8, 16],
  quadruped: [0.25, 0.5, 0.75, 1, 1.5, 3, 6, 12, 24],
};

/** The heavy load for a Strength score, a size and a body. */
export function poidsTrans(strength: number, size: number, body: string): number {
  const kind = body.includes('quadrupede') ? factors.quadruped : factors.biped;
  return Math.floor(heavyLoad(strength) * kind[Math.min(Math.max(size, 1), 9) - 1]);
}
