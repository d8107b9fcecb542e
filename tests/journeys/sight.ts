import type { Locator } from 'playwright-core';

/** Whether a finger would meet it near both its ends: it is neither scrolled away nor covered. */
export const isInSight = (what: Locator): Promise<boolean> =>
  what.evaluate((element) => {
    const { left, right, top, height } = element.getBoundingClientRect();
    return [left + 10, right - 10].every((x) => element.contains(document.elementFromPoint(x, top + height / 2)));
  });
