export const RUNS = 5;

/** The median of each of the times that a run gives. */
export async function mediansOf(measure) {
  const runs = [];
  for (let run = 0; run < RUNS; run++) runs.push(await measure(run));
  return medians(runs);
}

export function medians(runs) {
  const median = (name) => runs.map((times) => times[name]).sort((a, b) => a - b)[Math.floor(RUNS / 2)];
  return Object.fromEntries(Object.keys(runs[0]).map((name) => [name, median(name)]));
}

export const medianOf = async (measure) => (await mediansOf(async (run) => ({ time: await measure(run) }))).time;
