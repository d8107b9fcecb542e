import type { Page } from 'playwright-core';
import { genEncrypt } from '../../src/app/cipher';
import { idle } from './waiting';

/** Starts in English, without the characters that come with the app. */
export async function chooseEnglish(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'English' }).click();
  for (const sample of ['Orlane', 'Corvin']) await manage(page, sample, 'Delete the character', 'Yes');
  await page.getByText('No characters found.').waitFor();
}

type Fields = Record<string, string | number>;

/** The code of a new character that differs in these fields, and in those of its allies. */
export function codeOf(fields: Fields, allies: Fields = {}): string {
  const written = (given: Fields) =>
    Object.entries(given)
      .map(([name, value]) => `${name}||${typeof value === 'number' ? 'int' : 'string'}_$$_${value}§§§`)
      .join('');
  return genEncrypt(`${written(fields)}**||**||**${written(allies)}%%%££%%%`);
}

export async function importCode(page: Page, code: string): Promise<void> {
  await page.getByRole('button', { name: 'Import a character' }).click();
  await page.getByRole('textbox').fill(code);
  await page.getByRole('button', { name: 'OK' }).click();
}

export async function importCharacter(page: Page, fields: Record<string, string | number>): Promise<void> {
  await importCode(page, codeOf(fields));
  await page
    .getByRole('button', { name: String(fields.nom) })
    .first()
    .waitFor();
}

/** Selects a character, taps a button of the home screen and answers its question. */
export async function manage(page: Page, character: string, button: string, answer: 'Yes' | 'No'): Promise<void> {
  await page.getByRole('button', { name: character }).first().click();
  await page.getByRole('button', { name: button }).click();
  await page.getByRole('button', { name: answer, exact: true }).click();
}

/** The names in the list, in order. */
export async function characters(page: Page): Promise<string[]> {
  await idle(page);
  return page.locator('[data-screen=persoscontainer] .item strong').allTextContents();
}

export const item = (page: Page, itemId: string) => page.locator(`[data-item="${itemId}"]`);

/** The opened character's page. */
export const sheet = (page: Page) => item(page, 'viewResume');

/** The screen that the player can reach. */
export const shown = (page: Page) => page.locator('.stage > .screen:not([inert], .beneath)');

export const leave = (page: Page) => shown(page).locator('.toolbar.top .back').click();

/** Taps a button beside the sheet of the opened character. */
export async function command(page: Page, name: string): Promise<void> {
  const commands = item(page, 'rtb_viewer');
  if (await commands.isHidden()) await page.getByRole('button', { name: 'Commands' }).click();
  await commands.getByRole('button', { name, exact: true }).click();
}

/** Opens a screen from the last tab's list. */
export async function choose(page: Page, entry: string): Promise<void> {
  await page.locator('.tab-bar .button').last().click();
  await page.locator('[data-screen=menulist]').getByRole('button', { name: entry, exact: true }).click();
}
