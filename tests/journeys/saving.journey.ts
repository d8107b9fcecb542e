/** What a player did is there after the page was dropped, whatever screen was open. What was not meant does nothing. */
import type { BrowserContext, Page } from 'playwright-core';
import { expect, it } from 'vitest';
import { characters, choose, chooseEnglish, command, importCharacter, item, manage } from './player';
import { type OpenedApp, openApp, openEmptyApp, openInOwnBrowser, openOnOwnPhone } from './setup';
import { goBack, idle, isSaved, restart, saved } from './waiting';

/**
 * The journeys below count on these values: 14 is what a refused Strength falls back to, and 5000
 * is what added experience starts from. The list of powers ends with a comma, so that another id
 * can be appended as it is.
 */
const brom = {
  ...{ nom: 'Brom', race: 7, pouvoirs_du_perso_base: '3,140,141,142,143,144,145,146,2824,4383,' },
  ...{ classe1: 1, classe1_niv: 3, pv_classes: 25, px: 5000, force: 14, constitution: 14 },
};
/**
 * The first is appended to the powers a character has, the other two begin entries of its active
 * effects.
 */
const [DAZING, FATIGUED, BARKSKIN] = [3521, 1277, 1036];
/** Rounds a day. */
const rage = '10';

const input = (page: Page, itemId: string) => item(page, itemId).locator('input').first();
/**
 * Exact, since "Character" would otherwise also match "Character Management".
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const tabs = (page: Page) => page.locator('.tab-bar .button');

/**
 * Needs a list with a single character, as a click on a locator that matches several elements
 * throws. The class and level only appear once the sheet is filled in.
 */
async function open(page: Page): Promise<void> {
  await page.locator('.disclose').click();
  await item(page, 'viewResume').getByText('Barbarian 3').waitFor();
}

async function opened(): Promise<OpenedApp> {
  const app = await openEmptyApp();
  await importCharacter(app.page, brom);
  await open(app.page);
  return app;
}

/**
 * Filling alone sends an input event; the change event comes when the field loses focus. A journey
 * about unfinished typing has to fill the field itself.
 */
async function type(page: Page, itemId: string, text: string): Promise<void> {
  await input(page, itemId).fill(text);
  await input(page, itemId).blur();
}

it('keeps what was entered on a screen that was never left', async () => {
  const { page } = await opened();
  // Restarts straight from the open screen, so nothing can rely on being saved by the way back.
  const dropped = async () => {
    await restart(page);
    await open(page);
  };

  await command(page, 'Daily uses');
  await type(page, 'utilpougest_nbPou', '4');
  await dropped();
  await command(page, 'XP');
  await type(page, 'xp_xpAmount', '500');
  await button(page, 'Add').click();
  await dropped();
  await choose(page, 'Character Management');
  await type(page, 'gestPer_force', '17');
  await dropped();

  await item(page, 'viewResume')
    .getByText(/Str\s*17/)
    .waitFor();
  await command(page, 'XP');
  await expect.poll(() => input(page, 'xp_xpactuel').inputValue()).toBe('5500');
  // Cancelling the next level must leave the 5000 + 500 points as they were, also after another
  // restart.
  await button(page, 'Next Level').click();
  await button(page, 'Cancel').click();
  await dropped();
  await command(page, 'XP');
  await expect.poll(() => input(page, 'xp_xpactuel').inputValue()).toBe('5500');
  await button(page, 'Character').click();
  await command(page, 'Daily uses');
  // Entered before the first of four restarts, so it also shows that later saves don't overwrite
  // earlier ones.
  await expect.poll(() => input(page, 'utilpougest_nbPou').inputValue()).toBe('4');
});

it.each([
  [
    'the page goes to the background',
    (page: Page) => page.evaluate(() => document.dispatchEvent(new Event('visibilitychange'))),
  ],
  ['the page is closed', isSaved],
  [
    'the page is left, and goes on after all',
    (page: Page) => page.evaluate(() => dispatchEvent(new Event('pagehide'))),
  ],
  ['the phone goes back', goBack],
])('keeps a number that was still being typed when %s', async (_, leave) => {
  const { page } = await opened();
  await choose(page, 'Character Management');
  // Without a blur, so that the app has to fetch the number from a field that still has the focus.
  await input(page, 'gestPer_force').fill('17');
  await leave(page);
  // Runs on whatever fields there are, even none, so it doesn't fail if leaving has already
  // removed the field.
  await input(page, 'gestPer_force').evaluateAll((fields: HTMLInputElement[]) => {
    // Nothing later may find the number in its field.
    for (const field of fields) field.readOnly = true;
  });
  await restart(page);
  await open(page);
  await item(page, 'viewResume')
    .getByText(/Str\s*17/)
    .waitFor();
});

it('takes a closed question for no answer, and saves what an answer brings', async () => {
  const { page } = await opened();
  const left = input(page, 'utilpougest_nbPou');
  await command(page, 'Daily uses');
  await type(page, 'utilpougest_nbPou', '4');
  await button(page, 'Rest').click();
  await page.locator('dialog').press('Escape');
  // An unchanged value gives nothing to wait for, so the app must be done before the field is
  // read.
  await idle(page);
  expect(await left.inputValue()).toBe('4');
  await button(page, 'Rest').click();
  // "No" is an answer as well: unlike Escape it goes on with the rest, and the 4 becomes 10.
  await button(page, 'No').click();
  await expect.poll(() => left.inputValue()).toBe(rage);
  await saved(page);
});

it('asks for the language until one is chosen', async () => {
  const { page } = await openApp();
  // Escape must not count as a choice: the button is still expected afterwards.
  await page.locator('dialog').press('Escape');
  await button(page, 'English').click();
  await page.getByText('Corvin').waitFor();
});

it('takes no feat from a character when the settings were lost', async () => {
  const { page } = await openApp();
  await chooseEnglish(page);
  // The list then ends in "4383,3521,".
  await importCharacter(page, { ...brom, pouvoirs_du_perso_base: `${brom.pouvoirs_du_perso_base}${DAZING},` });
  // The settings are in local storage, so the language is asked for again while the character is
  // still there.
  await restart(page, () => localStorage.clear());
  await button(page, 'English').click();
  await open(page);
  await item(page, 'viewResume').getByText('Dazing Assault').first().waitFor();
});

it('refuses numbers out of all bounds, and changes nothing', async () => {
  const { page } = await opened();
  await choose(page, 'Character Management');
  await type(page, 'gestPer_force', '7647');
  await page.getByText('This number is too large.').waitFor();
  await button(page, 'OK').click();
  // The refused 7647 must not stay in the field; it shows the imported 14 again.
  expect(await input(page, 'gestPer_force').inputValue()).toBe('14');
  await button(page, 'Character').click();

  await tabs(page).filter({ hasText: 'Inventory' }).click();
  await item(page, 'inv_addDetails').click();
  await type(page, 'inv_addObjQte', '5000000');
  await button(page, 'Add').click();
  await page.getByText('There is no room for so many in one place.').waitFor();
});

it('lets neither the second tap of a double tap nor a second key answer what the first brought up', async () => {
  const { page } = await opened();
  await command(page, 'Rest');
  // A detail of 2 marks a click as the second of a double click. The question has to stay open,
  // and the plain click on "No" below then answers it.
  await button(page, 'Yes').dispatchEvent('click', { detail: 2 });
  expect(await page.locator('dialog[open]').count()).toBe(1);
  await button(page, 'No').click();

  // Collected only from here on, so that what was logged earlier doesn't count.
  const calls: string[] = [];
  page.on('console', (message) => calls.push(message.text()));
  await item(page, 'rtb_viewer')
    .getByRole('button', { name: 'Daily uses' })
    .evaluate((opener: HTMLElement) => {
      // Both clicks come within one task, before the page can react to the first in a later one.
      // Clicks made this way have a detail of 0, as those of a key do, so the click count can't
      // tell them apart.
      opener.click();
      opener.click();
    });
  await item(page, 'utilpougest_nbPou').waitFor();
  await idle(page);
  expect(calls).toHaveLength(1);
});

it('wounds once and ends one effect for a double tap, while each tap of a spinner counts', async () => {
  const { page } = await openEmptyApp();
  // Two active effects, so that one is left if the double tap ends just one.
  await importCharacter(page, { ...brom, pouvoirs_actives: `${FATIGUED}_-1_-1_-1,${BARKSKIN}_3_-1_-1,` });
  await open(page);
  await command(page, 'Hit Points');
  // Both taps count here and make the wound 2 points. The double tap below inflicts it once: 31 -
  // 2 = 29, where twice would give 27.
  await item(page, 'pougest_Deg').getByRole('button', { name: 'More' }).dblclick();
  await item(page, 'pougest_valdeg').dblclick();
  expect(await input(page, 'pougest_hpactuels').inputValue()).toBe('29/31');

  await button(page, 'Character').click();
  await command(page, 'Effects');
  const removers = item(page, 'pougest_activ').locator('.disclose');
  await removers.first().dblclick();
  // A second tap that also counted would leave none.
  expect(await removers.count()).toBe(1);
});

/** Sets the room that the device has; without a size, there is enough again. */
async function roomOf(context: BrowserContext, page: Page) {
  // Such sessions exist only in browsers based on Chromium. The limit holds for an origin, hence
  // the address is cut down to that.
  const session = await context.newCDPSession(page);
  const { origin } = new URL(page.url());
  return (quotaSize?: number) => session.send('Storage.overrideQuotaForOrigin', { origin, quotaSize });
}

it('starts on a device that has no room left, and saves with whatever comes next once there is some', async () => {
  const { page, context } = await openInOwnBrowser();
  await chooseEnglish(page);
  await importCharacter(page, brom);
  // Brom has to be stored before the room is taken away, or there would be nothing to start from.
  await saved(page);
  const leaveRoom = await roomOf(context, page);
  await leaveRoom(1);
  await restart(page);
  // The list and the message may come in either order, and either one shows that the app has
  // started.
  await page
    .getByText(/Brom|No room left/)
    .first()
    .waitFor();
  expect(await characters(page)).toEqual(['Brom']);
  // The copy exists only in the open page for now: there is no room to save it.
  await manage(page, 'Brom', 'Copy the character', 'Yes');
  await button(page, 'Later').click();
  expect(await isSaved(page)).toBe(false);

  await leaveRoom();
  // Nothing is imported. The tap is merely the next thing to happen, and it has to bring the save
  // of the copy with it.
  await button(page, 'Import a character').click();
  await restart(page);
  await expect.poll(() => characters(page)).toEqual(['Brom', 'Brom']);
});

it('opens its database anew when the browser has closed the files, and says so until that works', async () => {
  const { page, errors } = await opened();
  await saved(page);
  // Makes the next write in the worker fail as if the browser had closed the file: the handle is
  // closed first, and the real write then throws. The change lives in that worker alone, so a new
  // worker has the untouched method, and a second failure needs another call.
  const closeFiles = () =>
    page.workers()[0].evaluate(() => {
      const files = FileSystemSyncAccessHandle.prototype;
      const { write } = files;
      files.write = function (...contents) {
        this.close();
        return write.apply(this, contents);
      };
    });
  await choose(page, 'Character Management');
  await closeFiles();
  await type(page, 'gestPer_force', '17');
  await saved(page);

  await closeFiles();
  // Without its script no new worker can start, so this time the failure lasts and the player has
  // to be told.
  await page.route(/assets\/worker-.*\.js/, (route) => route.abort());
  await type(page, 'gestPer_dext', '15');
  await page.getByText('send yourself its code').waitFor();
  await button(page, 'Later').click();
  expect(await isSaved(page)).toBe(false);
  await page.unrouteAll();
  // This change comes once the script can be loaded again. The restart must then find all three
  // scores, including the 15 that could not be saved.
  await type(page, 'gestPer_sagesse', '13');
  await restart(page);
  await open(page);
  await item(page, 'viewResume')
    .getByText(/Str\s*17.*Dex\s*15.*Wis\s*13/)
    .waitFor();
  // Emptying the array in place matters: the check at the end of each test looks at the same one.
  // Failed loads are expected here, any other error still fails the test.
  expect(errors.splice(0).filter((error) => !error.startsWith('Failed to '))).toEqual([]);
});

it('lets another tab go on with its last changes when the browser keeps a page that was left', async () => {
  const { page } = await openEmptyApp();
  // Comes before the import, so that the character can't reach the files by the usual way.
  await page.workers()[0].evaluate(() => {
    // A save that was under way gets no further.
    FileSystemDirectoryHandle.prototype.getDirectoryHandle = () => new Promise(() => {});
  });
  await importCharacter(page, brom);
  await page.evaluate(() => {
    // A kept page stands still.
    Object.assign(globalThis, { setTimeout: () => 0 });
    dispatchEvent(new Event('pagehide'));
  });
  // A tab of the same context shares the stored data, and so has to find what the first page left
  // behind.
  const otherTab = await page.context().newPage();
  await otherTab.goto(page.url());
  await expect.poll(() => characters(otherTab)).toEqual(['Brom']);
  await manage(otherTab, 'Brom', 'Copy the character', 'Yes');
  await saved(otherTab);
  await otherTab.close();

  // This is the event a browser sends when it shows a kept page again. The page must then take
  // over the copy made in the other tab instead of going on with its own single Brom.
  await page.evaluate(() => dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true })));
  await expect.poll(() => characters(page)).toEqual(['Brom', 'Brom']);
});

it('tries once more where the browser refuses to open its files for no reason', async () => {
  const { page } = await openEmptyApp();
  // Put in front of the worker's own code, so every attempt to open a file within that worker is
  // refused.
  const refusal = `FileSystemFileHandle.prototype.createSyncAccessHandle = async () => {
    throw new DOMException('', 'InvalidStateError');
  };`;
  await page.route(
    /assets\/worker-.*\.js/,
    async (route) => {
      const response = await route.fetch();
      await route.fulfill({ response, body: refusal + (await response.text()) });
    },
    { times: 1 },
  );
  // The changed script is served a single time, so a worker started after the refusal gets the
  // real one and can open the files.
  await restart(page);
  await page.getByText('No characters found.').waitFor();
});

/**
 * Deletes the files and the settings beneath the open page, which keeps running with what it has
 * in memory.
 */
async function deleteAllData(page: Page, context: BrowserContext): Promise<void> {
  const session = await context.newCDPSession(page);
  const { origin } = new URL(page.url());
  await session.send('Storage.clearDataForOrigin', { origin, storageTypes: 'file_systems,local_storage' });
}

it.each([
  ['on disk', openInOwnBrowser],
  ['in memory', openOnOwnPhone],
])('keeps all characters when a browser that stores %s deletes what is in use', async (_, openBrowser) => {
  const { page, context } = await openBrowser({});
  await button(page, 'English').click();
  await saved(page);
  await deleteAllData(page, context);
  // The copy is the change that has to bring everything back: Orlane, whom it doesn't touch, must
  // be there after the restart too.
  await manage(page, 'Corvin', 'Copy the character', 'Yes');
  await restart(page);
  await expect.poll(() => characters(page)).toEqual(['Corvin', 'Corvin', 'Orlane']);
});

it.each([
  ['looks away', (page: Page) => page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))],
  ['reads for some minutes', (page: Page) => page.clock.fastForward('05:00')],
])('keeps them also when the player only %s before the next start', async (_, pass) => {
  const { page, context } = await openInOwnBrowser({});
  // The reload lets the app start under the replaced clock; timers it set before would not follow
  // it.
  await page.clock.install();
  await page.reload();
  await button(page, 'English').click();
  await saved(page);
  await deleteAllData(page, context);
  await pass(page);
  // The root folder has no entries if the very first step through its names is already the end.
  const isEmpty = () => page.evaluate(async () => (await (await navigator.storage.getDirectory()).keys().next()).done);
  // Waits for the files before the restart, so that they must come from what the player did and
  // not from the restart itself.
  await expect.poll(isEmpty).toBe(false);
  await restart(page);
  await expect.poll(() => characters(page)).toEqual(['Corvin', 'Orlane']);
});

it('starts as for a new player when all that it stored was deleted before a reload', async () => {
  const { page, context } = await openInOwnBrowser({});
  await button(page, 'English').click();
  await saved(page);
  await deleteAllData(page, context);
  // Nothing happens between the deletion and the reload. The language question and both sample
  // characters have to return, as on a first visit.
  await page.reload();
  await button(page, 'English').click();
  await expect.poll(() => characters(page)).toEqual(['Corvin', 'Orlane']);
});

it.each([
  ['its first script', /assets\/index-.*\.js/],
  ['its first screen', /assets\/launch-.*\.js/],
  ['its rules', /assets\/whole-app-.*\.js/],
])('says so when %s cannot be loaded', async (_, script) => {
  const { page, errors } = await openEmptyApp();
  // The message must not show while all is well; otherwise finding it later would prove nothing.
  expect(await page.getByText('Tavrel has not loaded.').count()).toBe(0);
  await page.route(script, (route) => route.abort());
  await page.reload();
  // Jumps to the end of the animations that hold the message back, so the journey needn't sit
  // through them.
  await page.locator('#not-loaded').evaluate((message) => {
    for (const waiting of message.getAnimations()) waiting.finish();
  });
  await page.getByText('Tavrel has not loaded.').waitFor();
  // Closed, it reports no more of what it could not load.
  await page.close();
  expect(errors.splice(0).filter((error) => !error.startsWith('Failed to '))).toEqual([]);
});
