import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type BrowserContext, chromium, type Page } from 'playwright-core';
import { inject, onTestFinished } from 'vitest';
import { findBrowser } from '../../tools/install.js';

type BrowserOptions = NonNullable<Parameters<typeof chromium.launchPersistentContext>[1]>;

export interface OpenOptions extends BrowserOptions {
  /** Address of the page to open, as seen from the app's; without it, the app itself. */
  path?: string;
  /** Folder of an earlier browser, whose stored data this one finds again. */
  profile?: string;
}

export interface OpenedApp {
  page: Page;
  context: BrowserContext;
  profile: string;
  /** What the pages reported as errors so far. */
  errors: string[];
}

/** Opens the built app as on a phone, in a browser of its own that is closed when the test ends. */
export async function openApp({ path = '', profile, ...options }: OpenOptions = {}): Promise<OpenedApp> {
  const folder = profile ?? (await mkdtemp(join(tmpdir(), 'browser-')));
  if (!profile) onTestFinished(() => rm(folder, { recursive: true, force: true, maxRetries: 5 }));
  const context = await chromium.launchPersistentContext(folder, {
    executablePath: findBrowser(),
    viewport: { width: 390, height: 844 },
    ...options,
  });
  onTestFinished(() => context.close());
  const errors: string[] = [];
  context.on('weberror', (error) => errors.push(error.error().message));
  context.on('console', (message) => {
    if (message.type() === 'error') errors.push(message.text());
  });
  const page = context.pages()[0] ?? (await context.newPage());
  await page.goto(new URL(path, inject('address')).href);
  return { page, context, profile: folder, errors };
}
