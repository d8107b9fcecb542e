import type { BrowserContext, BrowserContextOptions, Page } from 'playwright-core';
import { inject } from 'vitest';
import { version } from '../../package.json';
import { seedRandom } from '../seeded-random';
import { newPhone, newProfile, phoneWith } from './browser';
import { signOfWork } from './waiting';

export interface OpenOptions extends BrowserContextOptions {
  /** Address of the page to open, as seen from the app's; without it, the app itself. */
  path?: string;
}

export interface OpenedApp {
  page: Page;
  context: BrowserContext;
  /** What the pages reported as errors so far. */
  errors: string[];
}

/** Opens the built app as a new player does. */
export async function openApp({ path, ...options }: OpenOptions = {}): Promise<OpenedApp> {
  return open(await newPhone(options), path);
}

/** Opens it as a player does who chose English and has no characters. */
export async function openEmptyApp(): Promise<OpenedApp> {
  const context = await newPhone();
  await context.addInitScript(
    (settings) => {
      if (location.protocol === 'http:') localStorage['set-store'] ??= settings;
    },
    JSON.stringify({ langue: 'english', version }),
  );
  const app = await open(context);
  await app.page.getByText('No characters found.').waitFor();
  return app;
}

interface OwnBrowserOptions extends OpenOptions {
  /** Folder of an earlier browser, whose stored data this one finds again. */
  profile?: string;
  /** What the browser is started with. */
  args?: string[];
}

/** Opens it in a browser that stores on disk, and that the test may close or kill. */
export async function openInOwnBrowser({ path, profile, ...options }: OwnBrowserOptions = {}) {
  const folder = profile ?? (await newProfile());
  return { ...(await open(await phoneWith(folder, options), path)), profile: folder };
}

async function open(context: BrowserContext, path = ''): Promise<OpenedApp> {
  await context.addInitScript(seedRandom);
  const errors: string[] = [];
  context.on('weberror', (error) => errors.push(error.error().message));
  context.on('console', (message) => {
    if (message.type() === 'error') errors.push(message.text());
  });
  const page = context.pages()[0] ?? (await context.newPage());
  // Before each gesture the player lets the app finish: what is typed beneath its mask would be lost.
  await page.addLocatorHandler(signOfWork(page), async () => {});
  await page.goto(new URL(path, inject('address')).href);
  return { page, context, errors };
}
