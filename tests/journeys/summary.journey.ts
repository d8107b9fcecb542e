/*
 * Checks how the sheet and the pages of its allies fit screens from a small phone to a wide
 * window. A character made from a code is opened at a given size, and the journeys then swipe,
 * tap, turn the screen or use the keyboard. What counts as visible is measured by the browser as
 * the share of an element that is not scrolled away or cut off. Because pages glide into place,
 * most of these measurements are repeated until they hold.
 */
import type { Locator, Page } from 'playwright-core';
import { expect, it } from 'vitest';
import { codeOf, importCode } from './player';
import { type OpenedApp, openEmptyApp } from './setup';
import { swipe, swipeToRest } from './touch';
import { idle } from './waiting';

const seesTruly = '2570_-1_-1_-1,';
const quarterstaff = `0101100200${'0'.repeat(33)}///33_0_12${'0'.repeat(80)}///`;
const lyra = {
  ...{ nom: 'Lyra', race: 6, classe1: 5, classe1_niv: 11, pv_classes: 70, force: 16, affiche_allies: 'true' },
  ...{ pouvoirs_actives: seesTruly, att1: quarterstaff, objets_equipes_arme1_base: 33 },
};
const wolverineAndEagle = { allie1: 83, allie1_aff: 'true', allie2: 5, allie2_aff: 'true' };

async function opened(width: number, height: number, allies = {}): Promise<OpenedApp> {
  const app = await openEmptyApp();
  // The size is set before the character is opened, so the sheet is laid out for it from the
  // start.
  await app.page.setViewportSize({ width, height });
  await importCode(app.page, codeOf(lyra, allies));
  await app.page.locator('.disclose').click();
  await pageOf(app.page, 'Lyra').getByText('Fighter 11').waitFor();
  await idle(app.page);
  return app;
}

const pageOf = (page: Page, name: string) => page.getByRole('region', { name });
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/**
 * Reads the one pressed button; if two were pressed at once, the locator would be ambiguous and
 * fail.
 */
const nameShown = (page: Page) => page.locator('[data-item=pageNames] [aria-pressed=true]').innerText();
const scrolled = (region: Locator) => region.evaluate((element) => element.scrollTop);

/** How much of the window it fills, less what is scrolled away or cut off. */
function shareInSight(locator: Locator): Promise<{ ofWindow: number; ofItself: number }> {
  return locator.evaluate(
    (element) =>
      new Promise((resolve) => {
        // An observer reports once soon after it starts, even if nothing is in sight, so the
        // promise resolves either way. An element of 360 by 320 shown whole in a window of 360 by
        // 640 gives 0.5 of the window and 1 of itself. Being covered by something else does not
        // lower either number.
        new IntersectionObserver(([{ intersectionRect, intersectionRatio }], observer) => {
          observer.disconnect();
          const ofWindow = (intersectionRect.width * intersectionRect.height) / (innerWidth * innerHeight);
          resolve({ ofWindow, ofItself: intersectionRatio });
        }).observe(element);
      }),
  );
}

/**
 * Slightly less than the whole is enough, as edges may fall between pixels.
 */
const isInSight = async (locator: Locator) => (await shareInSight(locator)).ofItself > 0.98;

it('leaves half of a small phone to the sheet in the thick of a fight, with the hit points in sight', async () => {
  const { page } = await opened(360, 640, wolverineAndEagle);
  const sheet = pageOf(page, 'Lyra');
  expect(await sheet.innerText()).toContain('true seeing');
  await button(page, 'Commands').click();
  await button(page, 'Combat').click();
  await button(page, 'No Delay').click();
  await button(page, 'Dice').click();
  expect((await shareInSight(sheet)).ofWindow).toBeGreaterThan(0.5);
  expect(await isInSight(sheet.getByText('70/70'))).toBe(true);
  await swipe(sheet, 'up');
  await expect.poll(() => scrolled(sheet)).toBeGreaterThan(100);
  // The sheet has moved by more than 100 pixels, yet the hit points must still be there: they may
  // not scroll away with the rest.
  expect(await isInSight(sheet.getByText('70/70'))).toBe(true);

  await swipe(page.locator('[data-item=rtb_des]'), 'left');
  // The row of dice is wider than the phone and moves under the finger, which takes its first
  // button out of sight.
  await expect.poll(() => isInSight(button(page, 'Attack'))).toBe(false);
});

it.each([
  ['upright', 390, 844, ['Lyra', 'Wolverine', 'Eagle']],
  ['sideways', 844, 390, ['Wolverine', 'Eagle']],
])('turns the pages by a swipe or a tap, and says whose is shown: %s', async (_, width, height, names) => {
  const { page } = await opened(width, height, wolverineAndEagle);
  for (const [place, name] of names.entries()) {
    // The first page is there without a swipe; each later one is reached by swiping over the page
    // before it.
    if (place > 0) await swipeToRest(pageOf(page, names[place - 1]), 'left');
    await expect.poll(() => isInSight(pageOf(page, name))).toBe(true);
    // The button may say more than the name, as in "Ally #1 - Wolverine".
    expect(await nameShown(page)).toContain(name);
  }
  await button(page, 'Ally #1 - Wolverine').click();
  await expect.poll(() => isInSight(pageOf(page, 'Wolverine'))).toBe(true);

  await page.setViewportSize({ width: height, height: width });
  // Width and height are still those of the start. Begun at 390 by 844 the screen now lies
  // sideways, and 844 < 390 is false: Lyra needs no button, as her sheet stays beside the allies.
  // Begun at 844 by 390 it now stands upright, and her button must appear.
  await expect.poll(() => button(page, 'Lyra').isVisible()).toBe(height < width);
  // Turning the screen must not change whose page is open.
  await expect.poll(() => isInSight(pageOf(page, 'Wolverine'))).toBe(true);
  await button(page, 'Ally #2 - Eagle').click();
  await expect.poll(() => isInSight(pageOf(page, 'Eagle'))).toBe(true);
});

it('uses the room of a wide screen, in letters no smaller than those of a phone', async () => {
  const { page } = await opened(1440, 900, wolverineAndEagle);
  const sheet = pageOf(page, 'Lyra');
  for (const region of [sheet, pageOf(page, 'Wolverine')]) {
    const size = await region.getByText('Speed').evaluate((word) => Number.parseFloat(getComputedStyle(word).fontSize));
    expect(size).toBeGreaterThanOrEqual(16);
  }
  // Measured without scrolling, so all three have to fit on the screen together.
  for (const text of ['70/70', '+14/+9/+4', 'BAB']) expect(await isInSight(sheet.getByText(text))).toBe(true);
});

it('bears the name of the other self only while the mutagen lasts', async () => {
  const { page } = await openEmptyApp();
  const changed = { pouvoirs_du_perso_base: '5981,', option_baz: '__forme_mutee:CE_Hyde__' };
  // The active effect comes after the spread of the common fields and replaces the one they bring.
  await importCode(page, codeOf({ ...lyra, ...changed, pouvoirs_actives: '4940_1_-1_-1,' }));
  await page.locator('.disclose').click();
  await page.getByRole('heading', { name: 'Hyde' }).waitFor();
  // Choosing no effects ends the mutagen, and with it the other name.
  for (const name of ['Commands', 'Effect presets', 'None']) await button(page, name).click();
  await page.getByRole('heading', { name: 'Lyra' }).waitFor();
});

it('is read by the keyboard at once, also after it was worked out anew', async () => {
  const { page } = await opened(360, 640);
  const sheet = pageOf(page, 'Lyra');
  await sheet.getByRole('img', { name: 'In both hands' }).waitFor();
  // Nothing was tapped on the sheet before, so the key works only if the sheet already has the
  // focus.
  await page.keyboard.press('PageDown');
  await expect.poll(() => scrolled(sheet)).toBeGreaterThan(300);
  await button(page, 'Commands').press('Enter');
  // Pressing a key on a button moves the focus there. The Home key below reaches the sheet only if
  // the focus has come back to it.
  await button(page, 'Recalculate').press('Enter');
  await idle(page);
  await page.keyboard.press('Home');
  await expect.poll(() => scrolled(sheet)).toBe(0);
});
