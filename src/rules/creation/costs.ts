import { getValTiretCode } from '../../text/numbered-codes';

const costOfScores: Readonly<Record<number, number>> = { 7: -4, 14: 5, 15: 7, 16: 10, 17: 13, 18: 17 };

/** What an ability score costs when scores are bought with points. */
export function coutCar(score: number): number {
  if (Number.isNaN(score) || score < 7) return 0;
  return costOfScores[Math.min(score, 18)] ?? score - 10;
}

/** What the ranks above `from` cost up to `rank`: "1_2_3" has the cost of each rank, the last one for all further. */
export function calcCoutRang(costs: string, rank: number, from = 0): number {
  const given = costs.split('_').length;
  let cost = 0;
  for (let i = from + 1; i <= rank; i++) cost += getValTiretCode(costs, Math.min(i, given));
  return cost;
}
