import type { Locator } from 'playwright-core';
import { expect } from 'vitest';

const directions = { left: [-1, 0], right: [1, 0], up: [0, -1], down: [0, 1] } as const;
const steps = 8;

/** Draws a finger through the middle of something, over most of its width or height. */
export async function swipe(over: Locator, direction: keyof typeof directions): Promise<void> {
  const box = await over.boundingBox();
  if (!box) throw new Error('There is nothing to swipe over');
  const [right, down] = directions[direction];
  const at = (step: number) => {
    const along = (step / steps - 0.5) * 0.8;
    return [{ x: box.x + box.width * (0.5 + right * along), y: box.y + box.height * (0.5 + down * along) }];
  };
  const screen = await over.page().context().newCDPSession(over.page());
  // The events bear their own times: however busy the machine is, the finger halts before it lifts, and flings nothing.
  const start = Date.now() / 1000;
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', touchPoints: ReturnType<typeof at>, seconds: number) =>
    screen.send('Input.dispatchTouchEvent', { type, touchPoints, timestamp: start + seconds });
  await touch('touchStart', at(0), 0);
  for (let step = 1; step <= steps; step++) await touch('touchMove', at(step), step / 50);
  await touch('touchEnd', [], 0.5);
  await screen.detach();
}

/** The same for what snaps into place after the finger has left it. */
export async function swipeToRest(over: Locator, direction: keyof typeof directions): Promise<void> {
  const watch = await over.evaluateHandle((element) => {
    const seen = { isAtRest: false };
    const notice = ({ target }: Event) => {
      seen.isAtRest ||= (target as Node).contains(element);
    };
    addEventListener('scrollend', notice, { capture: true });
    return seen;
  });
  await swipe(over, direction);
  await expect.poll(() => watch.evaluate(({ isAtRest }) => isAtRest)).toBe(true);
}
