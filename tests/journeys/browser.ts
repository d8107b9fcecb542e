import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type Browser, type BrowserContext, type BrowserContextOptions, chromium } from 'playwright-core';
import { onTestFinished } from 'vitest';
import { findBrowser } from '../../tools/install.js';
import { patience } from '../patience';

const launching = { executablePath: findBrowser(), timeout: patience.test };

/** It moves nothing and keeps no files for offline use. A journey about either asks for it. */
const phone: BrowserContextOptions = {
  viewport: { width: 390, height: 844 },
  reducedMotion: 'reduce',
  serviceWorkers: 'block',
};

let shared: Promise<Browser> | undefined;

/** A new phone for one test, in the browser that the tests of a file share. What it stores stays in memory. */
export async function newPhone(options: BrowserContextOptions = {}): Promise<BrowserContext> {
  shared ??= chromium.launch(launching);
  return forThisTest(await (await shared).newContext({ ...phone, ...options }));
}

export async function closeSharedBrowser(): Promise<void> {
  const browser = shared;
  shared = undefined;
  await (await browser)?.close();
}

/** A folder in which browsers keep what is stored, until the test ends. */
export async function newProfile(): Promise<string> {
  const folder = await mkdtemp(join(tmpdir(), 'browser-'));
  onTestFinished(() => rm(folder, { recursive: true, force: true, maxRetries: 5 }));
  return folder;
}

/** A phone with a browser of its own, which stores on disk. It costs more than `newPhone`. */
export async function phoneWith(
  profile: string,
  options: BrowserContextOptions & { args?: string[] },
): Promise<BrowserContext> {
  return forThisTest(await chromium.launchPersistentContext(profile, { ...launching, ...phone, ...options }));
}

function forThisTest(context: BrowserContext): BrowserContext {
  onTestFinished(() => context.close());
  context.setDefaultTimeout(patience.step);
  return context;
}
