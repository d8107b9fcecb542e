import type { Locator } from 'playwright-core';
import { expect } from 'vitest';

const directions = { left: [-1, 0], right: [1, 0], up: [0, -1], down: [0, 1] } as const;
const steps = 8;

/** Draws a finger through the middle of something, over most of its width or height, and lets it come to rest. */
export async function swipe(over: Locator, direction: keyof typeof directions): Promise<void> {
  const box = await over.boundingBox();
  if (!box) throw new Error('There is nothing to swipe over');
  const [right, down] = directions[direction];
  const at = (step: number) => {
    const along = (step / steps - 0.5) * 0.8;
    return [{ x: box.x + box.width * (0.5 + right * along), y: box.y + box.height * (0.5 + down * along) }];
  };
  const watch = await over.page().evaluateHandle(() => {
    const seen = { isAtRest: false };
    addEventListener('scrollend', () => Object.assign(seen, { isAtRest: true }), { capture: true, once: true });
    return seen;
  });
  const screen = await over.page().context().newCDPSession(over.page());
  await screen.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: at(0) });
  for (let step = 1; step <= steps; step++) {
    await screen.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: at(step) });
  }
  await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await expect.poll(() => watch.evaluate(({ isAtRest }) => isAtRest)).toBe(true);
  await screen.detach();
}
