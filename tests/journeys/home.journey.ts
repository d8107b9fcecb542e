/*
 * Tests the list of characters on the home screen and, above all, that nothing in it is lost:
 * through restarts, an interrupted upgrade, a table that lacks columns, cleared settings, a second
 * tab and a storage that is full or absent. Each test opens an app of its own and fills it through
 * `importCharacter`. It then compares the names shown, often by way of `reloaded`, which reads
 * them after a new start. Before a test closes a page or looks into the stored settings, it waits
 * for `saved`.
 */
import type { Page } from 'playwright-core';
import { expect, inject, it } from 'vitest';
import { version } from '../../package.json';
import { characters, chooseEnglish, importCharacter, manage } from './player';
import { openApp, openEmptyApp, openInOwnBrowser } from './setup';
import { databaseReleased, goBack, isSaved, restart, saved } from './waiting';

const lyra = { nom: 'Lyra', campagne: 'Winter Road' };

/** The list as the next start shows it. */
async function reloaded(page: Page, meanwhile?: () => void): Promise<string[]> {
  // `meanwhile` is for changes to the stored data between two runs of the app. The functions given
  // here work on the page's `localStorage`.
  await restart(page, meanwhile);
  // `characters` reads what is there at that moment, so the first row has to be waited for; an
  // empty list would time out here.
  await page.locator('.item').first().waitFor();
  return characters(page);
}

it('asks a new player for a language, once, greets with two characters and remembers the options', async () => {
  const { page } = await openApp();
  await page.getByRole('button', { name: 'Français' }).click();
  await page.getByText('Ensorceleur 4').waitFor();
  await expect.poll(() => characters(page)).toEqual(['Corvin', 'Orlane']);
  await page.getByRole('button', { name: 'Options' }).click();
  await page.getByLabel("Points d'héroïsme").check();
  // One press of "less", whose result is read after the restart as 41.
  await page.getByRole('button', { name: 'Moins' }).click();
  await page.getByLabel('Langue').selectOption('English');
  // The box was ticked under its French label and is found ticked under the English one, so the
  // option does not depend on the language.
  await expect.poll(() => page.getByLabel('Hero Points').isChecked()).toBe(true);
  await page.getByRole('button', { name: 'Home' }).click();
  await page.getByRole('heading', { name: 'My Characters' }).waitFor();

  await restart(page);
  // Waits at once for English words of the home screen: after the first start the language must
  // not be asked for again.
  await page.getByText('Sorcerer 4').waitFor();
  await page.getByRole('button', { name: 'Options' }).click();
  await expect.poll(() => page.getByLabel('Hero Points').isChecked()).toBe(true);
  await expect.poll(() => page.getByRole('spinbutton', { name: 'Allies View (%)' }).inputValue()).toBe('41');
});

it('lists, copies and deletes characters, and keeps them', async () => {
  const { page } = await openApp();
  await chooseEnglish(page);
  // Nothing is selected yet, so the button must answer with a message and copy nothing.
  await page.getByRole('button', { name: 'Copy the character' }).click();
  await page.getByText('No character selected').waitFor();
  await page.getByRole('button', { name: 'OK' }).click();

  await importCharacter(page, lyra);
  await importCharacter(page, { nom: 'Odran', campagne: 'Écho' });
  await importCharacter(page, { nom: 'Bran', campagne: 'Winter Road' });
  // The groups come in alphabetical order, and within one the names do: Bran before Lyra, though
  // imported after. 'Écho' must stand before 'Winter Road', while a plain comparison of character
  // codes would put É behind W.
  await expect.poll(() => characters(page)).toEqual(['Odran', 'Bran', 'Lyra']);
  await expect.poll(() => page.locator('.group').allTextContents()).toEqual(['Écho', 'Winter Road']);

  await manage(page, 'Lyra', 'Copy the character', 'Yes');
  await manage(page, 'Odran', 'Delete the character', 'No');
  await manage(page, 'Bran', 'Delete the character', 'Yes');
  // Lyra is there twice through the copy, Odran stays because of the "No", and Bran is gone.
  expect(await reloaded(page)).toEqual(['Odran', 'Lyra', 'Lyra']);
});

it('opens a character, and the back button leads home and then out', async () => {
  // Motion is left on, so the back button is tried with the transitions running.
  const { page } = await openApp({ reducedMotion: 'no-preference' });
  await chooseEnglish(page);
  await importCharacter(page, { ...lyra, langue: 'francais' });
  await page.locator('.disclose').click();
  await page.getByRole('heading', { name: 'Lyra' }).waitFor();
  // The character carries its own language, and the page follows it although the app was set to
  // English. Back home, the heading is English again.
  await expect.poll(() => page.locator('html').getAttribute('lang')).toBe('fr');
  await goBack(page);
  await page.getByRole('heading', { name: 'My Characters' }).waitFor();
  await page.getByRole('button', { name: 'Options' }).click();
  await page.getByRole('button', { name: 'OGL' }).click();
  await page.getByText('15. COPYRIGHT NOTICE').waitFor();
  await goBack(page);
  await page.getByRole('heading', { name: 'Options' }).waitFor();
  // The first step back leads from the options home, the second one out, which has to be asked
  // about.
  await goBack(page);
  await goBack(page);
  await page.getByText('Do you want to quit the app?').waitFor();
});

it('starts an upgrade again that was interrupted, and loses no character', async () => {
  const { page } = await openApp();
  await chooseEnglish(page);
  await importCharacter(page, { ...lyra, pouvoirs_du_perso_base: '3952,' });
  await saved(page);
  // Hides the imported `version` within this test: this one reads what the settings in the page
  // say now.
  const version = () => page.evaluate(() => JSON.parse(localStorage.getItem('set-store') ?? '{}').version);
  const current = await version();
  // Puts an older version number into the settings and leaves the rest as it is, so that the next
  // start finds an upgrade to do on data already upgraded.
  const setBack = () => {
    const settings = JSON.parse(localStorage.getItem('set-store') ?? '');
    localStorage.setItem('set-store', JSON.stringify({ ...settings, version: '1.0.4', calcMonsterSet: true }));
  };
  // Done twice, so the second round begins with what the first upgrade left behind.
  for (let start = 0; start < 2; start++) {
    expect(await reloaded(page, setBack)).toEqual(['Lyra']);
    await expect.poll(version).toBe(current);
  }
});

it('gives a table that lacks columns those of this build, and keeps its characters', async () => {
  // Opens the platform's test page and not the app, so the table can be made before the app has
  // ever run on this storage.
  const { page } = await openApp({ path: 'tests/journeys/pages/platform.html' });
  await page.evaluate(async (version) => {
    // Few columns, and one named 'retired' besides. The settings written below carry the current
    // version, so the version number cannot be what tells the app that columns are lacking.
    const columns = ['id', 'nom', 'saveId', 'retired'].map((name) => ({ name, type: 'TEXT' as const }));
    const database = await platform.openDatabase('Velmar');
    await database.save([{ table: { name: 'PersoAct10', columns }, put: [{ id: 'a', nom: 'Lyra', saveId: 7 }] }]);
    localStorage.setItem('set-store', JSON.stringify({ langue: 'english', version }));
  }, version);
  await page.goto(inject('address'));
  await page.getByText('Lyra').waitFor();
  // The copy shows that the table can be written to as well as read, and the reload that the new
  // row was kept.
  await manage(page, 'Lyra', 'Copy the character', 'Yes');
  expect(await reloaded(page)).toEqual(['Lyra', 'Lyra']);
});

it('asks for the language again when the settings were lost, and keeps the characters', async () => {
  const { page } = await openApp();
  await chooseEnglish(page);
  await importCharacter(page, lyra);
  expect(await reloaded(page)).toEqual(['Lyra']);
  // Clears the settings alone. The characters lie in the database, which this does not touch.
  await restart(page, () => localStorage.clear());
  await page.getByRole('button', { name: 'English' }).click();
  await page.getByText('Lyra').waitFor();
  // Exactly one name: choosing a language here must not bring the two characters that greet a new
  // player.
  await expect.poll(() => characters(page)).toEqual(['Lyra']);
});

it('tells a second tab to wait, and opens there once the first one is closed', async () => {
  const { page } = await openEmptyApp();
  await importCharacter(page, lyra);
  // A page in the same context shares the storage with the first, as a second tab does.
  const second = await page.context().newPage();
  await second.goto(inject('address'));
  await second.getByText('Tavrel is open in another tab').waitFor();
  await saved(page);
  await page.close();
  // Closing a page does not free the database at once. Trying again too early could meet the lock
  // of the first tab.
  await databaseReleased(second);
  await second.getByRole('button', { name: 'Try again' }).click();
  await second.getByText('Lyra').waitFor();
});

it('tells when a change cannot be saved, keeps it and saves it when asked again', async () => {
  const { page, context } = await openInOwnBrowser();
  await chooseEnglish(page);
  await saved(page);
  const quota = await context.newCDPSession(page);
  const { origin } = new URL(page.url());
  // With room for one byte, the next write has to fail. The long text in the import makes sure
  // that there is much to write.
  await quota.send('Storage.overrideQuotaForOrigin', { origin, quotaSize: 1 });
  await importCharacter(page, { nom: 'Lyra', option_baz: 'x'.repeat(1_200_000) });
  await page.getByText('This device has no room left.').waitFor();
  expect(await isSaved(page)).toBe(false);
  // Without a `quotaSize` the limit is lifted, so the same change can now be saved on request.
  await quota.send('Storage.overrideQuotaForOrigin', { origin });
  await page.getByRole('button', { name: 'Try again' }).click();
  expect(await reloaded(page)).toEqual(['Lyra']);
});

it('works in a browser that keeps nothing, and says so', async () => {
  // Over plain http, a browser treats localhost as a secure context but not another name, even one
  // that leads to the same machine. Storage offered only to secure contexts is therefore missing
  // here.
  const path = inject('address').replace('localhost', 'records.test');
  const { page } = await openInOwnBrowser({ path, args: ['--host-resolver-rules=MAP records.test 127.0.0.1'] });
  await page.getByRole('button', { name: 'English' }).click();
  await page.getByText('This browser keeps nothing for the app').waitFor();
  await page.getByRole('button', { name: 'OK' }).click();
  await importCharacter(page, lyra);
  await expect.poll(() => characters(page)).toEqual(['Corvin', 'Orlane', 'Lyra']);
});
