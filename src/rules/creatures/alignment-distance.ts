/** Order and morals of the alignments; everything else counts as neutral. */
const places: Readonly<Record<string, readonly [order: number, morals: number]>> = {
  LG: [1, 1],
  NG: [0, 1],
  CG: [-1, 1],
  LN: [1, 0],
  CN: [-1, 0],
  LE: [1, -1],
  NE: [0, -1],
  CE: [-1, -1],
};

/** How many steps lie between two alignments. */
export function calcEcartAlig(alignment: string, other: string): number {
  const [order, morals] = places[alignment] ?? [0, 0];
  const [otherOrder, otherMorals] = places[other] ?? [0, 0];
  return Math.abs(order - otherOrder) + Math.abs(morals - otherMorals);
}
