/*
 * Checks what a player sees at a start while the script with the rules is still on its way. A
 * route holds that script back, the page is started again and a character is tapped; what appears
 * then must come from what the browser has stored. Where a stored sheet matters, it is opened once
 * beforehand, and its entry in local storage is awaited. The route has to be in place before the
 * restart, or the script would already have arrived.
 */
import type { Page } from 'playwright-core';
import { expect, it } from 'vitest';
import { importCharacter, manage, sheet } from './player';
import { openApp } from './setup';
import { goBack, restart, saved } from './waiting';

/**
 * The exact match applies to names given as text; a regular expression decides for itself how much
 * it matches.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).first();
const tab = (page: Page, name: string) => page.locator('.tab-bar').getByRole('button', { name }).click();

const waits = (page: Page) => expect.poll(() => page.locator('.mask').count()).toBe(1);

/** Holds the rules back at the next start, until they are let through. */
async function holdRulesBack(page: Page): Promise<() => void> {
  // A promise runs its function at once, so by the time of the return this is the real release and
  // no longer the empty function.
  let letThrough = () => {};
  const heldBack = new Promise<void>((resolve) => {
    letThrough = resolve;
  });
  await page.route(/assets\/whole-app-.*\.js/, async (route) => {
    // Once released, the promise stays resolved, and later requests for the script pass without
    // delay.
    await heldBack;
    const response = await route.fetch();
    const note =
      "'use strict'; globalThis.sheetBeforeRules = document.querySelector('[data-item=viewResume]')?.textContent;";
    // The note runs ahead of the script's own code and so records the sheet as it was before the
    // rules could touch it. It begins with the strict directive because one that follows other
    // statements has no effect.
    await route.fulfill({ response, body: note + (await response.text()) });
  });
  return letThrough;
}

/**
 * A missing entry becomes the text "undefined", so callers can compare it like any other.
 */
const sheetsNoted = (page: Page) => page.evaluate(() => String(localStorage['stored-sheets']));

/** The app with a paladin whose sheet was opened once. */
async function openedOnce(): Promise<Page> {
  const { page } = await openApp();
  await button(page, 'English').click();
  await button(page, /^Open, Orlane/).click();
  await sheet(page).waitFor();
  // The sheet can be visible before its entry is written, and a restart in between would find
  // nothing stored.
  await expect.poll(() => sheetsNoted(page)).toContain('Orlane');
  return page;
}

/** Serves the app as if its scripts had changed. */
const update = (page: Page) =>
  page.route(page.url(), async (route) => {
    const response = await route.fetch();
    // Only the address in the page changes, for example index-ab1.js to index-ab1.js?newer; the
    // script behind it stays the same.
    await route.fulfill({ response, body: (await response.text()).replace(/(index-[\w-]+\.js)/, '$1?newer') });
  });

/** What a tap on the paladin shows at the next start, before the rules have come. */
async function shownBeforeRules(page: Page): Promise<string | undefined> {
  const letThrough = await holdRulesBack(page);
  await restart(page);
  await button(page, /^Open, Orlane/).click();
  letThrough();
  // Asks whether the note was written, not what it holds: undefined is a valid answer and means
  // that no sheet was shown.
  await page.waitForFunction(() => 'sheetBeforeRules' in globalThis);
  return page.evaluate(() => sheetBeforeRules);
}

it('lists the characters before the rules have come, and a tap waits for them', async () => {
  const { page } = await openApp();
  await button(page, 'English').click();
  const rows = page.locator('[data-screen=persoscontainer] .item');
  await expect.poll(() => rows.count()).toBe(2);
  const listed = await rows.allTextContents();
  // The list must have reached the storage, or the reload would have nothing to show without the
  // rules.
  await saved(page);

  const letThrough = await holdRulesBack(page);
  await page.reload();
  await expect.poll(() => rows.allTextContents()).toEqual(listed);
  await button(page, /^Open, Orlane/).click();
  await waits(page);

  letThrough();
  await page.locator('[data-screen=persoviewer]').getByRole('heading', { name: 'Orlane' }).first().waitFor();
});

it('shows the stored sheet before the rules have come, and goes on with it once they have', async () => {
  const page = await openedOnce();
  const before = await sheet(page).innerHTML();
  const letThrough = await holdRulesBack(page);
  await restart(page);
  await button(page, /^Open, Orlane/).click();
  await sheet(page).waitFor();
  await goBack(page);
  await button(page, /^Open, Orlane/).click();
  expect(await sheet(page).innerHTML()).toBe(before);
  // A handle stays with this very element, whereas a locator would also find a replacement. That
  // is how the check further down can tell that the rules took over the sheet without redrawing it
  // or losing its scroll position.
  const shown = await sheet(page).elementHandle();
  await shown?.evaluate((element) => element.scrollTo(0, 200));

  // The commands need the rules, so this tap has to wait, unlike the one that opened the stored
  // sheet.
  await button(page, 'Commands').click();
  await waits(page);
  letThrough();
  await page.locator('[data-item=rtb_viewer]').waitFor();
  expect(await shown?.evaluate(({ isConnected, scrollTop }) => [isConnected, scrollTop])).toEqual([true, 200]);
  await goBack(page);
  await button(page, /^Open, Corvin/).waitFor();
});

it.each<[what: string, change: (page: Page) => unknown]>([
  ['the app was updated', update],
  [
    'an option was changed',
    async (page) => {
      await tab(page, 'More');
      await button(page, 'Options').click();
      await page.getByLabel('Non-Encumbrance').check();
    },
  ],
  [
    'an ally was called',
    async (page) => {
      await tab(page, 'Allies');
      await button(page, 'Search for a creature').click();
      await page.locator('dialog').getByRole('searchbox').fill('eagle');
      await page.locator('dialog .item').first().click();
    },
  ],
  [
    'another character has taken its name',
    async (page) => {
      // The new character has the same name but another class, so a sheet looked up by name alone
      // would be the wrong one.
      await goBack(page);
      await manage(page, 'Orlane', 'Delete the character', 'Yes');
      await importCharacter(page, { nom: 'Orlane', race: 7, classe1: 5, classe1_niv: 3 });
    },
  ],
])('shows no stored sheet after %s', async (_, change) => {
  const page = await openedOnce();
  await change(page);
  expect(await shownBeforeRules(page)).toBeUndefined();
});

it('has the sheets of an updated app ready again once the list was read', async () => {
  const page = await openedOnce();
  const before = await sheetsNoted(page);
  await update(page);
  await restart(page);
  // No sheet is opened after this restart: the entry has to be renewed by the start itself.
  await expect.poll(() => sheetsNoted(page)).not.toBe(before);
  expect(await shownBeforeRules(page)).toContain('Paladin');
});

declare global {
  var sheetBeforeRules: string | undefined;
}
