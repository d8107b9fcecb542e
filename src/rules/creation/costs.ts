const costOfScores: Readonly<Record<number, number>> = { 7: -4, 14: 5, 15: 7, 16: 10, 17: 13, 18: 17 };

/** What an ability score costs when scores are bought with points. */
export function coutCar(score: number): number {
  if (Number.isNaN(score) || score < 7) return 0;
  return costOfScores[Math.min(score, 18)] ?? score - 10;
}
