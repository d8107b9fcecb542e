/** Every screen and section, in every window, both languages, light and dark: all can be read, and worked by keyboard. */
import type { Locator, Page } from 'playwright-core';
import { expect, it } from 'vitest';
import { turningTime } from '../../src/platform/ui/screen';
import { patience } from '../patience';
import { openApp, openEmptyApp } from './setup';
import { accessibilityFaults, bringAxe } from './tour/accessibility';
import { keyboardFaults } from './tour/keyboard';
import { layoutFaults } from './tour/layout';
import { allScreens, tour } from './tour/route';
import { type Browsing, Visitor } from './tour/visitor';
import { buriedAtEdges, laidOut, type Size, takenEdges, windows } from './tour/windows';

/**
 * Gives one text for each fault, and an empty list when it found none.
 */
type Check = (page: Page) => Promise<string[]>;
/**
 * The checks stand last, in any number, so that a view can be split into size, scheme and the
 * rest.
 */
type View = [size: Size, scheme: 'light' | 'dark', ...checks: Check[]];

/**
 * The function is sent to the page as source text and runs there, so it must not use anything
 * defined outside itself.
 */
const layout: Check = (page) => page.evaluate(layoutFaults);
/**
 * For the same reason `takenEdges` goes along as an argument and is not read from the module.
 */
const edges: Check = (page) => page.evaluate(buriedAtEdges, takenEdges);

/**
 * Colours move nothing and words colour nothing: so each window has one scheme in each language. The tour goes on in
 * the last window.
 */
const inEnglish: View[] = [
  [windows.phone, 'light', layout],
  [windows.phoneOnItsSide, 'light', layout, edges],
  [windows.tablet, 'dark', layout],
  [windows.desktop, 'dark', layout, accessibilityFaults],
  [windows.smallPhone, 'dark', layout, keyboardFaults],
];
/**
 * Each scheme is the opposite of the English one. The accessibility check thus sees the dark
 * desktop there and the light small phone here, while the keyboard is tried in English alone.
 */
const inFrench: View[] = [
  [windows.phone, 'dark', layout],
  [windows.phoneOnItsSide, 'dark', layout, edges],
  [windows.tablet, 'light', layout],
  [windows.desktop, 'light', layout],
  [windows.smallPhone, 'light', layout, accessibilityFaults],
];

/** Wider windows show all panes at once. */
const hasOnePane = ([{ width }]: View) => width <= windows.phone.width;

/** The page is laid out for its window, but no more of it is painted than on the small phone: that costs most. */
const unpainted = { deviceScaleFactor: 1, mobile: false, dontSetVisibleSize: true };

const browsing = (page: Page): Browsing => ({
  page,
  // The part of a visit that differs between the browser libraries. The Firefox journey brings its
  // own.
  choose: (selector, label) => page.locator(selector).selectOption({ label }),
});

it.each([
  ['english', inEnglish],
  ['francais', inFrench],
] as const)(
  'all screens are whole, named and within reach: %s',
  { timeout: 3 * patience.test },
  async (language, views) => {
    const { page } = await openApp({ viewport: windows.smallPhone });
    await bringAxe(page);
    // The edges and the window size are set through Chromium's own protocol, so this test cannot
    // run in another browser.
    const device = await page.context().newCDPSession(page);
    const faults: string[] = [];
    const visitor = new Visitor(browsing(page), async (place, isFurtherPane) => {
      // A wide window showed the further panes already with the first one, so they are checked
      // again only where one pane fills the width.
      for (const [size, colorScheme, ...checks] of isFurtherPane ? views.filter(hasOnePane) : views) {
        await page.emulateMedia({ colorScheme });
        // The size is compared as an object, so a view must use the one from `windows` and not a
        // copy. The other windows get empty insets, or the edges of the phone on its side would
        // stay in force.
        const insets = size === windows.phoneOnItsSide ? takenEdges : {};
        await device.send('Emulation.setSafeAreaInsetsOverride', { insets });
        await device.send('Emulation.setDeviceMetricsOverride', { ...size, ...unpainted });
        // Waits until the page is laid out in the new size. A check made earlier would judge the
        // previous window.
        expect(await page.evaluate(laidOut, turningTime)).toEqual(size);
        for (const check of checks)
          faults.push(...(await check(page)).map((fault) => `${place}, ${size.width}: ${fault}`));
      }
    });
    // Faults are gathered on the way and compared once at the end, so one run reports every place
    // that has any.
    await tour(visitor, language);
    expect(faults).toEqual([]);
    // A screen the tour never reached would have no faults either, so the list of visited screens
    // has to be complete.
    expect(allScreens.filter((name) => !visitor.screens.has(name))).toEqual([]);
  },
);

// A check that finds nothing could also be one that does not work. Here each row spoils one thing
// and names the check that must notice it.
it('its checks find what is wrong', async () => {
  const { page } = await openEmptyApp();
  await bringAxe(page);
  await page.getByRole('button', { name: 'Options' }).click();
  const line = page.locator('[data-item=slc_PH]');
  const words = line.locator('.words');
  const toggle = line.locator('input');
  const spoilt: [Locator, attribute: string, value: string, Check, fault: RegExp][] = [
    [words, 'style', 'flex: none; width: 30px; white-space: nowrap; overflow: hidden', layout, /^cut: "Hero Points"/],
    [words, 'style', 'display: block; flex: none; width: 30px', layout, /^broken: "Points"/],
    [words, 'style', 'translate: 0 -52px', layout, /^overlap: .*"Hero Points"/],
    [words, 'style', 'color: silver', accessibilityFaults, /^color-contrast/],
    [toggle, 'tabindex', '-1', keyboardFaults, /^out of reach/],
  ];
  for (const [what, attribute, value, check, fault] of spoilt) {
    // The page has to be free of faults before it is spoilt. From the second row on, this also
    // shows that the row before was undone.
    expect(await check(page)).toEqual([]);
    await what.evaluate(
      (element, [name, given]) => {
        // Setting `cssText` also works under a content policy that forbids inline styles, where
        // `setAttribute('style', …)` would have no effect.
        if (name === 'style') element.style.cssText = given;
        else element.setAttribute(name, given);
      },
      [attribute, value],
    );
    expect(await check(page)).toContainEqual(expect.stringMatching(fault));
    // Removes the attribute altogether, so a row may only name one that the element does not have
    // of its own accord.
    await what.evaluate((element, name) => element.removeAttribute(name), attribute);
  }
});
