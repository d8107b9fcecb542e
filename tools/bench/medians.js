const RUNS = 5;

/**
 * The median of each of the times that a run gives, for every build. Builds take turns, since a machine that is busy
 * with other things slows all of them.
 */
export async function mediansOf(builds, measure) {
  const runs = builds.map(() => []);
  for (let run = 0; run < RUNS; run++) {
    for (const [place, build] of builds.entries()) runs[place].push(await measure(build, run));
  }
  return runs.map(medians);
}

function medians(runs) {
  const median = (name) => runs.map((times) => times[name]).sort((a, b) => a - b)[Math.floor(RUNS / 2)];
  return Object.fromEntries(Object.keys(runs[0]).map((name) => [name, median(name)]));
}
