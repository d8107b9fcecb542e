/*
 * Drives the screens where a player adds and removes powers, and checks the outcome as the player
 * reads it. Each journey imports a character whose class, level and list of powers are fixed
 * beforehand, then opens it and works through lists that are found by their data-item, with rows
 * found by their text. A locator is looked up anew at each use, so one made before a screen was
 * left still serves when the screen is open again. Steps within a journey build on each other and
 * can't be reordered.
 */
import type { Page } from 'playwright-core';
import { expect, it } from 'vitest';
import { importCharacter, item } from './player';
import { openEmptyApp } from './setup';
import { idle } from './waiting';

/**
 * Text matches anywhere in a row and in any case, so several rows can fit; the first one counts.
 */
const row = (page: Page, list: string, name: string) => item(page, list).locator('.item', { hasText: name }).first();
const show = (page: Page, pane: string) =>
  page.locator('[data-item=pane]:visible').getByRole('button', { name: pane }).click();

async function kind(page: Page, label: string): Promise<void> {
  await item(page, 'gestPer_typeAbi').locator('select').selectOption({ label });
}

it('gives a character any power and takes it away, and the sheet follows', async () => {
  const { page } = await openEmptyApp();
  await importCharacter(page, { nom: 'Brom', classe1: 1, classe1_niv: 3, pouvoirs_du_perso_base: '2,' });
  await page.locator('.disclose').click();
  await page.locator('.tab-bar .button').last().click();
  await page.getByRole('button', { name: 'Character Management' }).click();
  await item(page, 'gestPer_segAbi').click();

  const acrobatic = row(page, 'gestPer_abiDons1', 'Acrobatic');
  for (let times = 0; times < 3; times++) await acrobatic.getByRole('button', { name: 'Add' }).click();
  await show(page, 'Character');
  const taken = row(page, 'gestPer_abiDons3', 'Acrobatic');
  await taken.getByText('[x3]').waitFor();
  // Leaving and coming back shows that the count belongs to the character and not just to the open
  // screen.
  await page.locator('[data-screen=gestperso] .toolbar.top .back').first().click();
  await page.getByRole('button', { name: 'Character Management' }).click();
  await item(page, 'gestPer_segAbi').click();
  await show(page, 'Character');
  await taken.getByText('[x3]').waitFor();
  for (let times = 0; times < 2; times++) await taken.getByRole('button', { name: 'Remove' }).click();
  // The whole text has to match: 3 taken less 2 removed leaves one, which is listed without a
  // counter.
  await expect.poll(() => taken.textContent()).toBe('Acrobatic');

  await kind(page, 'Templates');
  await show(page, 'Add');
  await row(page, 'gestPer_abiArch1', 'Half-Celestial').getByRole('button', { name: 'Add' }).click();
  await show(page, 'Character');
  await item(page, 'gestPer_archDemiCelCarac')
    .locator('select')
    .selectOption({ label: 'Strength, Constitution, Charisma' });

  await page.locator('[data-screen=gestperso] .toolbar.top .back').first().click();
  await page.locator('.tab-bar .button').first().click();
  const sheet = item(page, 'viewResume');
  await sheet.getByText('Feats Acrobatic').waitFor();
  // The scores are read once, without retrying, so the app has to be done before.
  await idle(page);
  const scores = await sheet.locator('.statistics', { hasText: 'Wis' }).textContent();
  // Only the first, third and sixth scores stand at 14, for the three abilities chosen with the
  // template; the others stay at 12.
  expect(scores?.match(/\d+/g)).toEqual(['14', '12', '14', '12', '12', '14']);
});

it('gives a bard one feat of a family back for a masterpiece, never the family itself', async () => {
  const { page } = await openEmptyApp();
  await importCharacter(page, { nom: 'Lyra', classe1: 2, classe1_niv: 7, pouvoirs_du_perso_base: '8139,' });
  await page.locator('.disclose').click();
  await page.locator('.tab-bar .button').last().click();
  await page.getByRole('button', { name: 'Masterpieces' }).click();
  await item(page, 'chefdoeuvre_segb1').getByRole('button', { name: 'Remove' }).click();
  await item(page, 'chefdoeuvre_ret').locator('.item').click();
  await page.getByRole('button', { name: 'Next' }).click();

  const validate = page.getByRole('button', { name: 'Validate' });
  await row(page, 'chefdoeuvre_List3', 'Alignment Channel').click();
  // With the family clicked after its row, validating must find nothing selected.
  await item(page, 'chefdoeuvre_family').click();
  await validate.click();
  await page.getByText('No feat/spell selected').waitFor();
  await page.getByRole('button', { name: 'OK' }).click();

  // The row is picked again before one of the feats in the second list, which is what makes the
  // choice valid.
  await row(page, 'chefdoeuvre_List3', 'Alignment Channel').click();
  await row(page, 'chefdoeuvre_List4', 'Good').click();
  await validate.click();
  await item(page, 'chefdoeuvre_ret').getByText('No Data found.').waitFor();
});
