/** Long lists and strips, by finger and by keyboard. */

import type { Page } from 'playwright-core';
import { describe, expect, inject, it } from 'vitest';
import { isInSight } from '../journeys/sight';
import { newTab } from '../journeys/tab';
import { swipe } from '../journeys/touch';
import type {} from './demo';

/**
 * The default size is that of a narrow phone. Waiting for the home screen makes sure that
 * window.demo is there, as the module shows home before its last lines run in the same turn.
 */
async function demo(width = 360, height = 640): Promise<Page> {
  const page = await newTab({ viewport: { width, height }, hasTouch: true });
  await page.goto(`${inject('address')}tests/ui/demo.html`);
  await page.locator('[data-screen=home]').waitFor();
  return page;
}

/** 3,000 rows, "Acid 1" to "Wall 3000", 250 of each word. */
async function longList(width?: number, height?: number): Promise<Page> {
  // An undefined size falls through to the defaults of demo. The powers screen is created
  // directly, without the viewer around it.
  const page = await demo(width, height);
  await page.evaluate(() => window.demo.powersScreen.create().show());
  await page.getByRole('searchbox').waitFor();
  return page;
}

const focused = (page: Page) => page.locator(':focus');
/**
 * An aria-label comes before the text, which counts only where the label is null.
 */
const focusedName = (page: Page) => focused(page).evaluate((element) => element.ariaLabel ?? element.textContent);

/**
 * Presses the keys one after another and returns the name of what has the focus at the end; the
 * stops between are not looked at.
 */
async function press(page: Page, ...keys: string[]): Promise<string> {
  for (const key of keys) await page.keyboard.press(key);
  return focusedName(page);
}

it('a list without rows says so, also where its screen has no words for that', async () => {
  const page = await demo();
  const said = await page.evaluate(() => {
    const { list } = window.demo.ui;
    // A plain object stands in for a view here, and no empty text is given, so the words must come
    // from the list itself.
    return list({ rows: { version: 0, records: [] }, row: String }).element.textContent;
  });
  expect(said).toBe('Nothing found');
});

describe('the keyboard', () => {
  it('meets a list as one stop, and goes through it by arrows, by names and by its index', async () => {
    const page = await longList();
    expect(await press(page, 'Tab', 'Tab')).toBe('Alphabetical index');
    // Two steps down the index go from A to C, and Tab then enters the list at the first row of
    // Cone, 2 × 250 + 1 = 501.
    expect(await press(page, 'ArrowDown', 'ArrowDown', 'Tab')).toMatch(/^Cone 501 /);
    // ArrowRight moves from a row to its own Open button, and ArrowLeft below comes back to the
    // row.
    expect(await press(page, 'ArrowDown', 'ArrowRight')).toMatch(/^Open, Cone 502 /);
    expect(await press(page, 'End', 'ArrowLeft')).toMatch(/^Wall 3000 /);
    // Typed without the accent, "ep" must still find Épée.
    await page.keyboard.type('ep');
    expect(await focusedName(page)).toMatch(/^Épée 1001 /);
    await expect.poll(() => isInSight(focused(page))).toBe(true);
    await page.keyboard.press('Enter');
    expect(await page.locator('.item[aria-current]').innerText()).toMatch(/^Épée 1001 /);
    expect(await press(page, 'Shift+Tab')).toBe('Alphabetical index');
    // In the index m leads to Mist, whose first row is 9 × 250 + 1 = 2251. In the list each
    // further m goes one row on, to 2253.
    expect(await press(page, 'm', 'Tab', 'm', 'm')).toMatch(/^Mist 2253 /);
  });

  // Repeating a letter usually steps through the rows that begin with it, as m does above. Here
  // "ooz" has to be read as the start of Ooze and not end on Oak.
  it('comes to a name that begins with the same letter twice', async () => {
    const page = await longList();
    await page.evaluate(() => {
      const { ui, powers } = window.demo;
      ui.run(() => powers.add({ id: 3001, nom: 'Ooze', type: '' }, { id: 3002, nom: 'Oak', type: '' }));
    });
    expect(await press(page, 'Tab', 'Tab', 'Tab', 'o', 'o', 'z')).toMatch(/^Ooze/);
  });

  it('stays in its column where there are two', async () => {
    const page = await longList(1180, 820);
    // With two columns the rows lie as 1 2, 3 4, 5 6. Down from Acid 1 is therefore Acid 3; two
    // steps right pass its Open button to Acid 4, and down from there is Acid 6.
    expect(await press(page, 'Tab', 'Tab', 'Tab', 'ArrowDown')).toMatch(/^Acid 3 /);
    expect(await press(page, 'ArrowRight', 'ArrowRight', 'ArrowDown')).toMatch(/^Acid 6 /);
    expect(await press(page, 'ArrowUp', 'ArrowLeft')).toMatch(/^Open, Acid 3 /);
  });

  it('keeps its row when the list changes, or its place when the row is gone', async () => {
    const page = await longList();
    await press(page, 'Tab', 'Tab', 'Tab', 'm', 'ArrowRight');
    // The id is handed over as an argument because the callback runs in the page and cannot see
    // this function's variables.
    const without = (id: number) =>
      page.evaluate((id) => {
        const { ui, powers } = window.demo;
        ui.run(() => powers.remove(powers.records.find((power) => power.id === id) as never));
      }, id);
    // A row far above goes, so all places shift by one, yet the focus stays on Mist 2251. When
    // that row goes too, its successor takes the focus, again on the Open button.
    await without(1);
    expect(await focusedName(page)).toMatch(/^Open, Mist 2251 /);
    await without(2251);
    expect(await focusedName(page)).toMatch(/^Open, Mist 2252 /);
    await expect.poll(() => isInSight(focused(page))).toBe(true);
  });

  it('scrolls a page that long work has just put on the screen', async () => {
    const page = await demo();
    // Nothing is tapped or focused before PageDown, so the key has to reach the sheet by itself.
    await page.evaluate(() => window.demo.ui.masked(() => window.demo.viewer.create().show()));
    await page.keyboard.press('PageDown');
    await expect.poll(() => isInSight(page.locator('[data-item=sheet] h2'))).toBe(false);
  });

  it('goes from the search field into what is found', async () => {
    const page = await demo();
    await page.getByRole('button', { name: 'Options' }).tap();
    await page.getByRole('combobox', { name: 'Power' }).tap();
    // The words come in another order, in capitals and without accents. The first match is Épée
    // 1100, so the second ArrowDown lands on 1101.
    await page.getByRole('searchbox').fill('110 EPEE');
    await press(page, 'ArrowDown', 'ArrowDown');
    await page.keyboard.press('Enter');
    await expect.poll(() => page.getByRole('combobox', { name: 'Power' }).innerText()).toBe('Épée 1101');
  });
});

describe('a long list', () => {
  it('shows its middle when it is scrolled there at once', async () => {
    const page = await longList();
    const body = page.locator('[data-screen=powers] .body');
    await body.hover();
    await page.mouse.wheel(0, await body.evaluate(({ scrollHeight }) => scrollHeight / 2));
    // Reads the id of the row drawn at a fixed point. With no row there it gives NaN, and the poll
    // goes on. A precision of -2 allows less than 50 rows of difference from 1500.
    const rowSeen = () =>
      page.evaluate(() => Number(document.elementFromPoint(100, 300)?.closest<HTMLElement>('.item')?.dataset.id));
    await expect.poll(rowSeen).toBeCloseTo(1500, -2);
  });

  it('has its whole index in a low window', async () => {
    const page = await longList(844, 240);
    const index = page.getByRole('slider');
    const reach = () => index.evaluate((bar) => bar.getBoundingClientRect().bottom);
    await expect.poll(reach).toBeLessThanOrEqual(240);
    // Four pixels above the lower end is the last letter, W, whose first row is 11 × 250 + 1 =
    // 2751.
    await page.touchscreen.tap(((await index.boundingBox())?.x ?? 0) + 12, (await reach()) - 4);
    await expect.poll(() => isInSight(page.getByRole('button', { name: /^Wall 2751 / }))).toBe(true);
  });

  it('leaves no hole in two columns', async () => {
    const page = await longList(1180, 820);
    await press(page, 'Tab', 'Tab', 'Tab', ...Array(7).fill('PageDown'));
    // Writes 0 for a row on the left and 1 for one on the right. A hole would put two equal digits
    // side by side in the alternating row of 70.
    const columns = await page
      .locator('[data-item=powers] .item')
      .evaluateAll((rows) => rows.slice(0, 70).map((row) => Number(row.getBoundingClientRect().left > 500)));
    expect(columns.join('')).toBe('01'.repeat(35));
  });
});

it('a strip shows where it goes on, and keeps the chosen section in sight', async () => {
  const page = await demo();
  await page.getByRole('button', { name: 'Options' }).tap();
  const strip = page.locator('[data-item=section]');
  // Gives the visibility of the two arrows as [back, forward]; at the start of the strip only
  // forward shows.
  const arrows = () => Promise.all(['back', 'forward'].map((side) => strip.locator(`.onward.${side}`).isVisible()));
  await expect.poll(arrows).toEqual([false, true]);
  await strip.locator('.onward.forward').tap();
  await expect.poll(async () => (await arrows())[0]).toBe(true);
  await swipe(strip, 'left');
  await expect.poll(arrows).toEqual([true, false]);
  await strip.getByRole('button', { name: 'Equipment' }).click();

  // In the wide window the whole strip fits and both arrows go. Narrowing it again must bring the
  // chosen last section back into sight.
  await page.setViewportSize({ width: 1180, height: 820 });
  await expect.poll(arrows).toEqual([false, false]);
  await page.setViewportSize({ width: 360, height: 640 });
  await expect.poll(() => isInSight(strip.getByRole('button', { name: 'Equipment' }))).toBe(true);
});
