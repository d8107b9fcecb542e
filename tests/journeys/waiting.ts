/** What journeys wait for. It is always a state of the app, never a time. */
import type { Locator, Page } from 'playwright-core';
import { expect } from 'vitest';

const masking = 'body:not(:has(dialog[open])) > .mask';
const closingDialog = 'body:has(dialog:not([open])) .stage';

/** Found during long work that waits for no answer, and until the answer of a closed dialog is acted on. */
export const atWork = `${masking}, ${closingDialog}`;

export const signOfWork = (page: Page): Locator => page.locator(atWork).first();

/** Until the app has done what it was asked for. */
export function idle(page: Page): Promise<void> {
  return signOfWork(page).waitFor({ state: 'detached' });
}

/** The app lets the browser close it without a question once everything is saved. */
export function isSaved(page: Page): Promise<boolean> {
  return page.evaluate(() => dispatchEvent(new Event('beforeunload', { cancelable: true })));
}

export async function saved(page: Page): Promise<void> {
  await idle(page);
  await expect.poll(() => isSaved(page)).toBe(true);
}

/** The phone's back button, which the app ignores while it works. */
export async function goBack(page: Page): Promise<void> {
  await idle(page);
  await page.goBack();
  await idle(page);
}

/**
 * Leaves the app once all is saved, and starts it again once it has let go of its database. What happens meanwhile runs
 * in the page, where the app cannot write over it.
 */
export async function restart(page: Page, meanwhile?: () => void): Promise<void> {
  const address = page.url();
  await saved(page);
  await page.goto(new URL('tests/journeys/pages/platform.html', address).href);
  await databaseReleased(page);
  if (meanwhile) await page.evaluate(meanwhile);
  await page.goto(address);
}

/** A page that was closed or left holds its database for a moment longer. */
export async function databaseReleased(page: Page): Promise<void> {
  await expect.poll(() => page.evaluate(async () => (await navigator.locks.query()).held)).toEqual([]);
}
