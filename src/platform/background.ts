/** Milliseconds of work after which the page attends to the player again. */
const STRETCH = 12;

/** Does short steps one after the other, and lets taps and frames pass between them. */
export async function inBackground(steps: Iterable<() => unknown>): Promise<void> {
  let until = 0;
  for (const step of steps) {
    if (performance.now() >= until) {
      await pause();
      until = performance.now() + STRETCH;
    }
    step();
  }
}

/** Not `requestIdleCallback`: Safari has none, and Chromium calls back only twenty times a second. */
function pause(): Promise<unknown> {
  return new Promise((resolve) => setTimeout(resolve));
}
