import { expect, it } from 'vitest';
import { openApp } from './setup';
import { saved } from './waiting';

it('lists the characters before the rules have come, and a tap waits for them', async () => {
  const { page } = await openApp();
  await page.getByRole('button', { name: 'English' }).click();
  const rows = page.locator('[data-screen=persoscontainer] .item');
  await expect.poll(() => rows.count()).toBe(2);
  const listed = await rows.allTextContents();
  await saved(page);

  let letThrough = () => {};
  const heldBack = new Promise<void>((resolve) => {
    letThrough = resolve;
  });
  await page.route(/assets\/whole-app-.*\.js/, (route) => heldBack.then(() => route.continue()));
  await page.reload();
  await expect.poll(() => rows.allTextContents()).toEqual(listed);
  await page.getByRole('button', { name: /^Open, Orlane/ }).click();
  await expect.poll(() => page.locator('.mask').count()).toBe(1);

  letThrough();
  await page.locator('[data-screen=persoviewer]').getByRole('heading', { name: 'Orlane' }).first().waitFor();
});
