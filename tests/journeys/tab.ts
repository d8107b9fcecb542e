/**
 * Most of what a start costs is a new process that fetches and compiles the app. So the tests of a worker hand a phone
 * on. Each gets a new tab and empty stores; one tab that never closes keeps the process, and with it the compiled code.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import type { BrowserContextOptions, Page } from 'playwright-core';
import { expect, inject, onTestFinished } from 'vitest';
import { phoneInMemory } from './browser';
import { databaseReleased } from './waiting';

export type TabOptions = Pick<BrowserContextOptions, 'viewport' | 'reducedMotion' | 'hasTouch'>;

/** By whether their phone has a touch screen. */
const keepers = new Map<boolean, Page>();

/** A tab for one test, on a phone that has nothing stored. */
export async function newTab({ viewport, reducedMotion, hasTouch = false }: TabOptions = {}): Promise<Page> {
  const keeper = keepers.get(hasTouch) ?? (await newKeeper(hasTouch));
  keepers.delete(hasTouch);
  const context = keeper.context();
  onTestFinished(async () => {
    for (const page of context.pages()) if (page !== keeper) await page.close();
    await emptyStores(keeper);
    // A phone that did not come this far is not handed on.
    keepers.set(hasTouch, keeper);
  });
  const page = await context.newPage();
  if (viewport) await page.setViewportSize(viewport);
  if (reducedMotion) await page.emulateMedia({ reducedMotion });
  return page;
}

async function newKeeper(hasTouch: boolean): Promise<Page> {
  const keeper = await (await phoneInMemory({ hasTouch })).newPage();
  await keeper.goto(`${inject('address')}tests/journeys/pages/platform.html`);
  // The database's code, too, is shared as long as somebody holds it.
  const code = readdirSync(join(inject('built'), 'assets')).find((file) => file.endsWith('.wasm'));
  await keeper.evaluateHandle((file) => WebAssembly.compileStreaming(fetch(`/assets/${file}`)), code);
  return keeper;
}

async function emptyStores(keeper: Page): Promise<void> {
  await databaseReleased(keeper);
  const session = await keeper.context().newCDPSession(keeper);
  await session.send('Storage.clearDataForOrigin', { origin: new URL(keeper.url()).origin, storageTypes: 'all' });
  await session.detach();
  const stored = async () => {
    const names = Object.keys(localStorage);
    for await (const name of (await navigator.storage.getDirectory()).keys()) names.push(name);
    return names;
  };
  await expect.poll(() => keeper.evaluate(stored)).toEqual([]);
}
