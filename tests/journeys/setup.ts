import type { BrowserContext, BrowserContextOptions, Page } from 'playwright-core';
import { expect, inject, onTestFinished } from 'vitest';
import { version } from '../../package.json';
import { seedRandom } from '../seeded-random';
import { newPhone, newProfile, phoneWith } from './browser';
import { newTab, type TabOptions } from './tab';
import { signOfWork } from './waiting';

interface Place {
  /** Address of the page to open, as seen from the app's; without it, the app itself. */
  path?: string;
}

export interface OpenedApp {
  page: Page;
  /** What the page reported as errors so far. A test that causes some on purpose takes them out. */
  errors: string[];
}

/** Opens the built app as a new player does. */
export async function openApp({ path, ...options }: Place & TabOptions = {}): Promise<OpenedApp> {
  return openWithoutErrors(await newTab(options), path);
}

/** Opens it as a player does who chose English and has no characters. */
export async function openEmptyApp(): Promise<OpenedApp> {
  const page = await newTab();
  await page.addInitScript(
    (settings) => {
      if (location.protocol === 'http:') localStorage['set-store'] ??= settings;
    },
    JSON.stringify({ langue: 'english', version }),
  );
  const app = await openWithoutErrors(page);
  await page.getByText('No characters found.').waitFor();
  return app;
}

/** Opens it on a phone that the test may change, as no other test gets it. */
export async function openOnOwnPhone({ path, ...options }: Place & BrowserContextOptions) {
  return openOn(await newPhone(options), path);
}

interface OwnBrowserOptions extends Place {
  /** Folder of an earlier browser, whose stored data this one finds again. */
  profile?: string;
  /** What the browser is started with. */
  args?: string[];
}

/** Opens it in a browser that stores on disk, and that the test may close or kill. */
export async function openInOwnBrowser({ path, profile, args }: OwnBrowserOptions = {}) {
  const folder = profile ?? (await newProfile());
  return { ...(await openOn(await phoneWith(folder, args), path)), profile: folder };
}

async function openOn(context: BrowserContext, path?: string) {
  return { ...(await open(context.pages()[0] ?? (await context.newPage()), path)), context };
}

/** An error that the page reports fails the test, whatever that looks at. */
async function openWithoutErrors(page: Page, path?: string): Promise<OpenedApp> {
  const app = await open(page, path);
  onTestFinished(() => expect(app.errors, 'errors of the page').toEqual([]));
  return app;
}

async function open(page: Page, path = ''): Promise<OpenedApp> {
  await page.addInitScript(seedRandom);
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(error.message));
  page.on('console', (message) => {
    if (message.type() === 'error') errors.push(message.text());
  });
  // Before each gesture the player lets the app finish: what is typed beneath its mask would be lost.
  await page.addLocatorHandler(signOfWork(page), async () => {});
  await page.goto(new URL(path, inject('address')).href);
  return { page, errors };
}
