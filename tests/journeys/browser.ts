import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type BrowserContext, type BrowserContextOptions, chromium } from 'playwright-core';
import { onTestFinished } from 'vitest';
import { findBrowser } from '../../tools/install.js';
import { patience } from '../patience';
import { chromiumSwitches, oneProcess } from './thrift';

const launching = { executablePath: findBrowser(), timeout: patience.test };

/** It moves nothing and keeps no files for offline use. A journey about either asks for it. */
const phone: BrowserContextOptions = {
  viewport: { width: 390, height: 844 },
  reducedMotion: 'reduce',
  serviceWorkers: 'block',
};

/** A phone that keeps in memory what it stores. Unless its browser is closed, it ends with the worker. */
export async function phoneInMemory(options: BrowserContextOptions): Promise<BrowserContext> {
  const browser = await chromium.launch({ ...launching, args: [...chromiumSwitches, oneProcess] });
  return patient(await browser.newContext({ ...phone, ...options }));
}

/** For a test that changes the phone itself: its clock, its network, what it permits. It costs more than `newTab`. */
export async function newPhone(options: BrowserContextOptions = {}): Promise<BrowserContext> {
  const context = await phoneInMemory(options);
  onTestFinished(() => context.browser()?.close());
  return context;
}

/** A folder in which browsers keep what is stored, until the test ends. */
export async function newProfile(): Promise<string> {
  const folder = await mkdtemp(join(tmpdir(), 'browser-'));
  onTestFinished(() => rm(folder, { recursive: true, force: true, maxRetries: 5 }));
  return folder;
}

/** A phone whose browser stores on disk and has all its usual processes. It costs more than `newPhone`. */
export async function phoneWith(profile: string, args: string[] = []): Promise<BrowserContext> {
  const options = { ...launching, ...phone, args: [...chromiumSwitches, ...args] };
  const context = await chromium.launchPersistentContext(profile, options);
  onTestFinished(() => context.close());
  return patient(context);
}

function patient(context: BrowserContext): BrowserContext {
  context.setDefaultTimeout(patience.step);
  return context;
}
