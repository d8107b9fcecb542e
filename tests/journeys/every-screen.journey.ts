/** Every screen and section, in every window, both languages, light and dark: all can be read, and worked by keyboard. */
import type { Page } from 'playwright-core';
import { expect, it } from 'vitest';
import { turningTime } from '../../src/platform/ui/screen';
import { openApp, openEmptyApp } from './setup';
import { accessibilityFaults, bringAxe } from './tour/accessibility';
import { keyboardFaults } from './tour/keyboard';
import { layoutFaults } from './tour/layout';
import { tour } from './tour/route';
import { type Browsing, Visitor } from './tour/visitor';
import { laidOut, type Size, windows } from './tour/windows';

const views: Record<string, string> = import.meta.glob('../../src/view/**/*.ts', {
  query: '?raw',
  import: 'default',
  eager: true,
});
const allScreens = Object.values(views).flatMap((view) => [...view.matchAll(/\bscreen\(\s*'(\w+)'/g)].map(([, name]) => name));

type Check = (page: Page) => Promise<string[]>;
type View = [size: Size, scheme: 'light' | 'dark', ...checks: Check[]];

const layout: Check = (page) => page.evaluate(layoutFaults);

/**
 * Colours move nothing and words colour nothing: so each window has one scheme in each language. The tour goes on in
 * the last window.
 */
const inEnglish: View[] = [
  [windows.phone, 'dark', layout],
  [windows.phoneOnItsSide, 'light', layout],
  [windows.tablet, 'dark', layout],
  [windows.desktop, 'dark', layout, accessibilityFaults],
  [windows.smallPhone, 'dark', layout, keyboardFaults],
];
const inFrench: View[] = [
  [windows.phone, 'light', layout],
  [windows.phoneOnItsSide, 'dark', layout],
  [windows.tablet, 'light', layout],
  [windows.desktop, 'light', layout],
  [windows.smallPhone, 'light', layout, accessibilityFaults],
];

const browsing = (page: Page): Browsing => ({
  page,
  gone: (selector) => page.locator(selector).first().waitFor({ state: 'detached' }),
  choose: (selector, label) => page.locator(selector).selectOption({ label }),
});

it.each([
  ['english', inEnglish],
  ['francais', inFrench],
] as const)('all screens are whole, named and within reach: %s', async (language, views) => {
  const { page, errors } = await openApp({ viewport: windows.smallPhone });
  await bringAxe(page);
  const faults: string[] = [];
  const visitor = new Visitor(browsing(page), async (place) => {
    for (const [size, colorScheme, ...checks] of views) {
      await page.emulateMedia({ colorScheme });
      await page.setViewportSize(size);
      await page.evaluate(laidOut, turningTime);
      for (const check of checks) faults.push(...(await check(page)).map((fault) => `${place}, ${size.width}: ${fault}`));
    }
  });
  await tour(visitor, language);
  expect(faults).toEqual([]);
  expect(allScreens.filter((name) => !visitor.screens.has(name))).toEqual([]);
  expect(errors).toEqual([]);
});
