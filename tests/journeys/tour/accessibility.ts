import axe from 'axe-core';
import type { Page } from 'playwright-core';

/** Once for a page. It is no script of the page, so the page's policy does not keep it out. */
export const bringAxe = (page: Page): Promise<unknown> => page.evaluate(axe.source);

/** What axe-core finds critical or serious. The rows of a list are all alike: it reads the first ones. */
export function accessibilityFaults(page: Page): Promise<string[]> {
  return page.evaluate(async () => {
    const inPage = (window as unknown as { axe: typeof axe }).axe;
    const exclude = ['.block ~ .block', '.block > :nth-child(n + 7):not([aria-current])'];
    // What the rule about regions finds is never more than moderate, and it is slow.
    const { violations } = await inPage.run(
      { exclude },
      { resultTypes: ['violations'], selectors: false, preload: false, rules: { region: { enabled: false } } },
    );
    return violations
      .filter(({ impact }) => impact === 'critical' || impact === 'serious')
      .map(({ id, nodes }) => `${id}: ${nodes[0].html.slice(0, 160)}`);
  });
}
