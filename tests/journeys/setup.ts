import { existsSync } from 'node:fs';
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { delimiter, join } from 'node:path';
import { type BrowserContext, chromium, type Page } from 'playwright-core';
import { inject, onTestFinished } from 'vitest';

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
    executablePath: browserPath(),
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

function browserPath(): string {
  const names = ['chromium', 'chromium-browser', 'google-chrome', 'chrome.exe'];
  const folders = (process.env.PATH ?? '').split(delimiter);
  const found = process.env.CHROMIUM_PATH ?? folders.flatMap((f) => names.map((n) => join(f, n))).find(existsSync);
  if (!found) throw new Error('No Chromium found: put it on PATH or name it in CHROMIUM_PATH.');
  return found;
}
