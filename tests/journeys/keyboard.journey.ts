/** The app without a finger and without a look: what the keyboard meets, and what is said. */
import type { Page } from 'playwright-core';
import { expect, it } from 'vitest';
import { importCharacter } from './player';
import { openEmptyApp } from './setup';
import { idle } from './waiting';

/**
 * The aria-label comes before the text. Focus moves some time after a key, so the tests poll this
 * instead of reading it once.
 */
const focusedName = (page: Page) =>
  page.locator(':focus').evaluate((element) => element.ariaLabel ?? element.textContent);
/**
 * Pressing through the locator focuses the button first, so a later Escape has an opener to return
 * to. The exact name keeps "More" apart from "More, Lethal", and the last match counts where
 * several buttons share a name.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().press('Enter');
const said = (page: Page) => page.locator('p.only-said').textContent();

async function sheetByKeyboard(): Promise<Page> {
  const { page } = await openEmptyApp();
  await importCharacter(page, { nom: 'Lyra', classe1: 1, classe1_niv: 3, pv_classes: 25 });
  await page.getByRole('button', { name: 'Open, Lyra' }).press('Enter');
  await page.locator('[data-item=viewResume]').getByText('Barbarian 3').waitFor();
  return page;
}

it('Escape leads back to where a screen was left, and closes the commands before it leaves the sheet', async () => {
  const page = await sheetByKeyboard();
  await press(page, 'Commands');
  await press(page, 'Hit Points');
  await page.getByRole('button', { name: 'More, Lethal' }).first().click();
  await press(page, 'Injure, Lethal');
  await press(page, 'Night of Rest');
  await page.keyboard.press('Escape');
  await expect.poll(() => focusedName(page)).toBe('Commands');
  // Enter goes to whatever has the focus, so this opens the commands only because the focus was
  // just seen on their button.
  await page.keyboard.press('Enter');
  await press(page, 'Text size');
  await press(page, 'Larger');
  // The first Escape leaves the text size for its entry in the commands, the second closes the
  // commands and returns to their button. The list follows that order.
  for (const opener of ['Text size', 'Commands']) {
    await page.keyboard.press('Escape');
    await expect.poll(() => focusedName(page)).toBe(opener);
  }
  await page.locator('[data-item=rtb_viewer]').waitFor({ state: 'hidden' });
  await press(page, 'More');
  await press(page, 'Character Management');
  await page.keyboard.press('Escape');
  await expect.poll(() => focusedName(page)).toBe('Character Management');
});

it('a wound is said with its number, and on the sheet with the armour class', async () => {
  const page = await sheetByKeyboard();
  await press(page, 'Commands');
  await press(page, 'Hit Points');
  const total = await page.locator('[data-item=pougest_hpactuels] input').inputValue();
  // The field reads as current/maximum. From "31/31" the maximum is 31, and one lethal point must
  // then be said as "Total 30/31".
  const [, maximum] = total.split('/').map(Number);
  await page.getByRole('button', { name: 'More, Lethal' }).first().click();
  await press(page, 'Injure, Lethal');
  await expect.poll(() => said(page)).toContain(`Total ${maximum - 1}/${maximum}`);
  await page.keyboard.press('Escape');
  await expect.poll(() => said(page)).toMatch(new RegExp(`^AC \\d+.* ${maximum - 1}/${maximum}$`));
});

it('a refusal is said whole and gives the focus back, and Escape leaves a family of skills before the step, which it asks about', async () => {
  const { page } = await openEmptyApp();
  await press(page, 'New character');
  const box = page.getByRole('dialog');
  // The number of steps before a refusal is left open. Without the wait for idle, the dialog could
  // be counted before it appears, and Next pressed once too often.
  while ((await box.count()) === 0) {
    await press(page, 'Next');
    await idle(page);
  }
  const text = await box.locator('.message').textContent();
  // Comparing with a list of one text demands that a single element describes the dialog, and that
  // it is the whole message.
  expect(await box.evaluate((dialog) => dialog.ariaDescribedByElements?.map((part) => part.textContent))).toEqual([
    text,
  ]);
  await page.keyboard.press('Enter');
  await expect.poll(() => focusedName(page)).toBe('Next');
  await press(page, 'Open, Knowledge');
  await press(page, 'Add, Knowledge (Arcana)');
  await page.keyboard.press('Escape');
  await expect.poll(() => focusedName(page)).toBe('Open, Knowledge');
  // The family is closed by now, so the second Escape concerns the step itself and has to bring up
  // the question.
  await page.keyboard.press('Escape');
  await page.keyboard.press('Tab');
  await page.getByText('What you have chosen since then will be lost.').waitFor();
});
