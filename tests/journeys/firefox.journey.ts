/** The other journeys run in Chromium. These show that a second browser keeps characters and lays screens out. */
import { launch, type Page } from 'puppeteer-core';
import { beforeEach, expect, inject, it, onTestFinished } from 'vitest';
import { findFirefox } from '../../tools/install.js';
import { patience } from '../patience';
import { newProfile } from './browser';
import { firefoxPreferences } from './thrift';
import { layoutFaults } from './tour/layout';
import { tour } from './tour/route';
import { tapOn } from './tour/tap';
import { type Browsing, Visitor } from './tour/visitor';
import { windows } from './tour/windows';

/**
 * May be empty on a machine without Firefox. `beforeEach` then skips each test before `start`
 * could use it.
 */
const executablePath = findFirefox();

/** An older Firefox takes the size, but has no orientation to set beside it. */
function tolerateNoOrientation(error: Error): void {
  // Any other failure to set the window is thrown on, since the layout would otherwise be judged
  // in the wrong size.
  if (!error.message.includes('unknown command emulation.setScreenOrientationOverride')) throw error;
}

/**
 * `profile` is the folder the browser stores into: two starts with the same one see the same
 * characters. Errors of the page go into the caller's list, which the test compares with an empty
 * one at its end.
 */
async function start(profile: string, errors: unknown[], preferences = {}): Promise<Page> {
  const browser = await launch({
    browser: 'firefox',
    executablePath,
    userDataDir: profile,
    timeout: patience.test,
    protocolTimeout: patience.test,
    networkEnabled: false,
    extraPrefsFirefox: { 'ui.prefersReducedMotion': 1, ...firefoxPreferences, ...preferences },
  });
  // Registered right after the launch, so the browser is closed even when a later step fails.
  onTestFinished(() => browser.close());
  const [page] = await browser.pages();
  await page.setViewport(windows.smallPhone).catch(tolerateNoOrientation);
  page.setDefaultTimeout(patience.step);
  // Set before the address is opened, so that errors during the start are caught too.
  page.on('pageerror', (error) => errors.push(error));
  await page.goto(inject('address'));
  return page;
}

/** Only what the player can reach: nothing beneath the mask or another screen. */
const reachable = (selector: string) => `:is(${selector}):not([inert] *)`;

const tap = (page: Page, selector: string) => tapOn(page, reachable(selector));

/**
 * The inner function runs in the page and sees nothing from here, so the selector is handed over.
 * An element that is missing gives '', which lets a poll go on waiting.
 */
const textOf = (page: Page, selector: string) =>
  page.evaluate((selector) => document.querySelector(selector)?.textContent ?? '', reachable(selector));

/**
 * `dispatchEvent` gives false when a listener cancels the event, as a page does to hold back a
 * player who would lose something. True means that nothing objects to leaving.
 */
const isSaved = (page: Page) => page.evaluate(() => dispatchEvent(new Event('beforeunload', { cancelable: true })));

const corvin = '.disclose[aria-label*=Corvin]';
const sheet = '[data-item=viewResume]';
const strength = '[data-item=gestPer_force]';

beforeEach(({ skip }) => {
  if (executablePath) return;
  const reason = 'Firefox was not found: install it (Debian: apt install firefox-esr) or name it in FIREFOX_PATH.';
  console.warn(`A journey in Firefox was skipped. ${reason}`);
  skip(reason);
});

// Both starts share one profile, so what the second browser shows can come only from what the
// first one stored.
it('starts in Firefox, and finds a change again after the browser was closed', async () => {
  const profile = await newProfile();
  const errors: unknown[] = [];
  const first = await start(profile, errors);
  await tap(first, 'dialog button[value=yes]');
  await tap(first, corvin);
  await expect.poll(() => textOf(first, sheet)).toMatch(/Str\s*\d+/);
  // The poll above has made sure that the number is there; without a match this would be NaN. If
  // the sheet says 'Str 14', the second browser must show 'Str 15'.
  const before = Number(/Str\s*(\d+)/.exec(await textOf(first, sheet))?.[1]);
  await tap(first, '.tab-bar .button:last-child');
  await tap(first, '[data-screen=menulist] [data-id="12"]');
  await tap(first, `${strength} .more`);
  // Closing the browser earlier could cut off the writing, and the change would be missing for a
  // reason that is not under test.
  await expect.poll(() => isSaved(first)).toBe(true);
  await first.browser().close();

  const second = await start(profile, errors);
  await tap(second, corvin);
  await expect.poll(() => textOf(second, sheet)).toMatch(new RegExp(`Str\\s*${before + 1}`));
  expect(errors).toEqual([]);
});

const browsing = (page: Page): Browsing => ({
  page,
  // Puppeteer selects by the value of an option, not by its label. The two agree where an option
  // has no value of its own, as its text then serves as value.
  choose: (selector, text) => page.select(selector, text),
});

it('cuts nothing on any screen where room is scarcest: on a small phone, in French', async () => {
  const errors: unknown[] = [];
  // Service workers are switched off by preference, so in this test the pages come straight from
  // the host.
  const page = await start(await newProfile(), errors, { 'dom.serviceWorkers.enabled': false });
  const faults: string[] = [];
  // The second argument, which tells of a further pane, is not needed here: with one small window,
  // every place is checked once.
  const visitor = new Visitor(browsing(page), async (place) => {
    faults.push(...(await page.evaluate(layoutFaults)).map((fault) => `${place}: ${fault}`));
  });
  await tour(visitor, 'francais');
  expect(faults).toEqual([]);
  expect(errors).toEqual([]);
});
