/*
 * Takes a paladin through three tools at the gaming table: dice formulas, sending the sheet, and
 * the versions kept at each level. Every journey imports the character into an empty app and waits
 * for its sheet. From there it moves by the tab bar, whose first button leads to the sheet and
 * whose last leads to the management screens.
 */
import { readFile } from 'node:fs/promises';
import type { Page } from 'playwright-core';
import { expect, it } from 'vitest';
import { importCharacter, sheet } from './player';
import { type OpenedApp, openEmptyApp } from './setup';
import { restart } from './waiting';

const paladin = {
  race: 6,
  classe1: 8,
  classe1_niv: 1,
  intelligence: 14,
  intelligence_comp_dernier_niv: 14,
  pv_choix: 2,
};
const ranks = { perception_DM: 1, survie_DM: 1, natation_DM: 1, escalade_DM: 1 };

async function opened(more: Record<string, string | number> = {}): Promise<OpenedApp> {
  const app = await openEmptyApp();
  // Later fields win, so a journey can replace what the common ones set.
  await importCharacter(app.page, { nom: 'Lyra', ...paladin, ...ranks, ...more });
  await app.page.locator('.disclose').click();
  await sheet(app.page).getByText('Paladin 1').waitFor();
  return app;
}

const dialog = (page: Page) => page.locator('dialog');
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const more = (page: Page) => page.locator('.tab-bar .button').last().click();

it('rolls the dice that a player wrote down, and says when they make no sense', async () => {
  // The import brings a formula that makes no sense, the next step types a good first one, and the
  // third stays empty: one case for each answer below.
  const { page } = await opened({ formule_de2: 'abc' });
  await more(page);
  await button(page, 'Dice Formula Definition');
  // Dice with one side make the result certain: 4 times 1 and 1 more are 5. The answer also shows
  // the formula tidied, with d1 written as 1d1.
  await page.getByLabel('Formula #1').fill('4D1+d1');
  await button(page, 'Validate');
  await button(page, 'Character');
  await page.locator('.tab-bar .button').first().click();
  await button(page, 'Commands');
  await button(page, 'Dice');
  for (const [formula, told] of [
    ['Formula 1', '4d1+1d1 : 5'],
    ['Formula 2', "The formula isn't properly defined."],
    ['Formula 3', "The formula isn't defined."],
    ['Attack', 'No attack is set.'],
  ]) {
    await button(page, formula);
    await dialog(page).getByText(told).waitFor();
    // The dialog has to be closed before the next formula can be tapped.
    await button(page, 'OK');
  }
});

it('sends the sheet as a message', async () => {
  const { page } = await opened();
  await button(page, 'Commands');
  // The wait begins together with the tap, so a download that starts at once is not missed.
  const [message] = await Promise.all([page.waitForEvent('download'), button(page, 'Send')]);
  const text = await readFile(await message.path(), 'utf8');
  // In a mail, the first empty line parts the head from the body.
  const [head, body] = text.split('\r\n\r\n');
  expect([message.suggestedFilename(), head]).toEqual([
    'Tavrel Character Sheet - Lyra.eml',
    expect.stringContaining('Content-Type: text/html'),
  ]);
  expect(Buffer.from(body, 'base64').toString()).toContain('Paladin 1');
  await button(page, 'OK');
});

it('keeps a version at each level, and goes back to it', async () => {
  // These points are enough for the second level, so the sheet offers to level up.
  const { page } = await opened({ px: 2500, recSave: 'true' });
  await more(page);
  await page.getByText('Level Up').click();
  await button(page, 'Next');
  await button(page, '+1');
  await button(page, 'Next');
  await page.locator('[data-screen=persoviewer]').waitFor();
  await page.locator('.tab-bar .button').first().click();
  await sheet(page).getByText('Paladin 2').waitFor();

  // Ends on the list of saves and does not go back; the steps after it go on from there.
  const versions = async () => {
    await more(page);
    await button(page, 'Character Management');
    await button(page, 'Saves');
    return page.locator('[data-item=gestPer_liPersos] .row-text').allInnerTexts();
  };
  // What is kept is the state before the level was gained, not the new one.
  expect(await versions()).toEqual(['Paladin 1']);
  await button(page, 'Paladin 1');
  await page.locator('[data-item=gestPer_viewPerso]').getByText('Paladin 1').waitFor();
  await page.getByRole('button', { name: 'Load this version' }).click();
  await page.locator('.tab-bar .button').first().click();
  await sheet(page).getByText('Paladin 1').waitFor();
  // Loading swaps the two: level 2 is kept in turn, and the loaded version leaves the list.
  expect(await versions()).toEqual(['Paladin 2']);

  // Starting again shows that the loaded version was stored and not merely displayed.
  await restart(page);
  await page.locator('.disclose').click();
  await sheet(page).getByText('Paladin 1').waitFor();
});
